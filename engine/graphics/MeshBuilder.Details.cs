/*
 * Adds details to a mesh and sets the pixel sizes between which they show. Greebles and Windows
 * walk the places that Spots throws on the skin, build each piece around the origin, then let
 * Settle carry it there and Show limit it. Both put newest back, so further details land on the
 * same part; Girder makes itself the newest part instead.
 */
namespace Shardwake.Engine;

public sealed partial class MeshBuilder
{
    /// <summary>In pixels: nobody misses the small boxes on a hull that is seen smaller.</summary>
    const float LeastForGreebles = 200;

    /// <summary>Where the whole is smaller, a few high strips shine like many thin ones.</summary>
    const float LeastForWindows = 60;
    const int WindowsInOne = 4;

    /// <summary>Small boxes scattered over the newest part, standing on its skin.</summary>
    public MeshBuilder Greebles(int count, float size, int seed = 1)
    {
        int part = newest;
        foreach (var (at, turn, dice) in Spots(count, seed))
        {
            // Between 0.4 and 1.6 times size. Spots throws the same dice, so one throw more or
            // less here moves the places that follow.
            float Vary() => size * (0.4f + 1.2f * dice.NextSingle());
            float width = Vary(), height = Vary() * 0.6f, length = Vary() * 1.6f;
            int start = faces.Count;
            Box(Vector3.Zero, new Vector3(width, height, length));
            Settle(start, at, turn);
            Show(start, LeastForGreebles);
        }
        newest = part;
        return this;
    }

    /// <summary>Lit strips on the newest part, lined up in decks.</summary>
    public MeshBuilder Windows(int count, float size, Color color, float glow = 1.5f, int seed = 1)
    {
        int part = newest;
        var before = paint;
        Paint(color, glow);
        int windows = 0;
        foreach (var (at, turn, dice) in Spots(count, seed, deck: size * 2.5f))
        {
            float half = size * (0.5f + 1.5f * dice.NextSingle()), high = size * 0.2f, off = size * 0.12f;
            Strip(high, LeastForWindows);
            if (windows++ % WindowsInOne == 0) Strip(high * WindowsInOne, 0, LeastForWindows);

            void Strip(float high, float leastSize, float endSize = float.PositiveInfinity)
            {
                int start = faces.Count;
                // Wound so that the cross product points along y, which Settle turns away from the
                // skin.
                Add(new(-high, off, -half), new(-high, off, half), new(high, off, half));
                Add(new(-high, off, -half), new(high, off, half), new(high, off, -half));
                Settle(start, at, turn);
                Show(start, leastSize, endSize);
            }
        }
        paint = before;
        newest = part;
        return this;
    }

    /// <summary>An open beam of four rails and their struts.</summary>
    public MeshBuilder Girder(Vector3 from, Vector3 to, float width, int bays)
    {
        int start = faces.Count;
        float length = Vector3.Distance(from, to), bay = length / bays, half = width / 2, bar = width * 0.14f;
        Around(4, m => m.Box(new(half, half, length / 2), new(bar, bar, length)));
        for (int i = 0; i < bays; i++)
        {
            // The side flips from bay to bay, so each strut starts where the last one ended.
            float z = i * bay, side = i % 2 == 0 ? half : -half;
            Around(4, m => m.Tube(3, bar * 0.45f, new(half, -side, z), new(half, side, z + bay)));
        }
        Settle(start, from, Turn.Look(to - from, Vector3.UnitY));
        newest = start;
        return this;
    }

    void Settle(int start, Vector3 at, Quaternion turn) =>
        Move(Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(at), start);

    /// <summary>Places on the newest part's skin, more on large faces: y is off the skin, z level with the ground.</summary>
    IEnumerable<(Vector3 at, Quaternion turn, Random dice)> Spots(int count, int seed, float deck = 0)
    {
        var dice = new Random(seed);
        var skin = faces[newest..].FindAll(face => float.IsPositiveInfinity(face.endSize));
        var sums = new float[skin.Count];
        float total = 0;
        for (int i = 0; i < sums.Length; i++) sums[i] = total += skin[i].cross.Length();

        for (int i = 0; i < count; i++)
        {
            // Running sums make large faces likelier: with sums 2 and 8, a throw of 5 lies between
            // them, and ~found gives the second face.
            int found = Array.BinarySearch(sums, dice.NextSingle() * total);
            var face = skin[Math.Min(found < 0 ? ~found : found, sums.Length - 1)];
            float u = dice.NextSingle(), v = dice.NextSingle();
            // Folds the far half of the parallelogram back into the triangle: (0.8, 0.6) becomes
            // (0.2, 0.4).
            if (u + v > 1) (u, v) = (1 - u, 1 - v);
            var at = face.a + (face.b - face.a) * u + (face.c - face.a) * v;

            if (face.cross.LengthSquared() < 1e-16f) continue;
            var normal = Vector3.Normalize(face.cross);
            var along = Vector3.Cross(Vector3.UnitY, normal);
            // On nearly level skin, within about 13 degrees, the cross product is too short to
            // give a steady direction.
            if (along.LengthSquared() < 0.05f) along = Vector3.UnitZ;
            var turn = Turn.Look(along, normal);
            if (deck > 0)
            {
                var across = Vector3.Transform(Vector3.UnitX, turn);
                float height = Vector3.Dot(at, across);
                // Slides along the skin to the nearest deck: with decks 2.5 apart, height 6 moves
                // to 5.
                at += across * (MathF.Round(height / deck) * deck - height);
                // The slide may leave the triangle; such places are dropped, so fewer than count
                // can come out.
                if (!Contains(face, at)) continue;
            }
            yield return (at, turn, dice);
        }
    }

    static bool Contains(Face face, Vector3 at)
    {
        var normal = face.cross;
        return Vector3.Dot(Vector3.Cross(face.b - face.a, at - face.a), normal) >= 0
            && Vector3.Dot(Vector3.Cross(face.c - face.b, at - face.b), normal) >= 0
            && Vector3.Dot(Vector3.Cross(face.a - face.c, at - face.c), normal) >= 0;
    }
}
