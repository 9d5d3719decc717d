namespace Shardwake;

/// <summary>The tunnel in which pilots learn: eight walls around the ship's way, and a light that one never reaches.</summary>
public sealed class TutHall : Component
{
    const float Tile = 28, Speed = 26;
    const int Tiles = 9, Before = 3, Bays = 4;

    /// <summary>Across the way, as z and y. The near walls lie behind who watches a lesson.</summary>
    static readonly Vector2[] outline = [new(12, -6), new(12, 6), new(5, 11.5f), new(-21, 11.5f), new(-28, 6), new(-28, -6), new(-21, -11.5f), new(5, -11.5f)];

    static readonly Vector2 axis = new(-8, 0);

    static readonly Color wall = Color.Hex(0x28344e), wallLight = Color.Hex(0x34466a), rib = Color.Hex(0x66789c), glass = Color.Hex(0x4a6a9c);

    static readonly Mesh tile = new MeshBuilder("Tunnel").Each(outline.Length, Side).Build();

    float way;

    /// <summary>How much faster it flies by than in a lesson.</summary>
    public float haste = 1;

    public static TutHall Add(Scene scene, Vector3 middle)
    {
        var made = new TutHall();
        scene.Add("Tunnel", o =>
        {
            o.Add(made).active = false;
            for (int i = 0; i < Tiles; i++)
                o.Child("Tile", at: new((i - Before) * Tile, 0, 0), build: t => t.Add(new MeshRenderer(tile) { surface = Surfaces.Hull }));
        }, at: middle);
        return made;
    }

    public void Enter() => owner.active = true;

    protected override void OnFrame()
    {
        float step = Speed * haste * Time.delta;
        way = (way + step) % Tile;
        for (int i = 0; i < Tiles; i++) owner.children[i].localPosition = new((i - Before) * Tile - way, 0, 0);
    }

    /// <summary>One of the eight: plates with lit slits, a line of light where it meets the next, and its part of the rib.</summary>
    static void Side(MeshBuilder m, int side)
    {
        Vector2 from = outline[side], to = outline[(side + 1) % outline.Length];
        for (int bay = 0; bay < Bays; bay++)
        {
            float start = bay * Tile / Bays, end = start + Tile / Bays;
            for (int row = 0; row < 2; row++)
            {
                Vector2 low = Vector2.Lerp(from, to, row * 0.5f + 0.02f), high = Vector2.Lerp(from, to, row * 0.5f + 0.48f);
                float shade = (side * 5 + bay * 3 + row * 7) % 6 / 5f;
                m.Paint(Color.Lerp(wall, wallLight, shade)).Hull(Plate(low, high, start + 0.15f, end - 0.15f, 0, 0.5f + 0.5f * shade));
                if ((side + bay * 3 + row * 2) % 4 == 0)
                    m.Paint(glass, 0.6f).Hull(Plate(Vector2.Lerp(low, high, 0.42f), Vector2.Lerp(low, high, 0.58f), start + 1, end - 1, 0, 0.6f + 0.5f * shade));
            }
        }
        m.Paint(glass, 0.9f).Hull(Plate(Vector2.Lerp(from, to, -0.012f), Vector2.Lerp(from, to, 0.012f), 4, Tile - 3, 0, 0.7f))
            .Paint(rib).Hull(Plate(from, to, -1.1f, 1.1f, 0, 1.9f))
            .Paint(Paints.Lamp, 1.6f).Hull(Plate(Vector2.Lerp(from, to, 0.3f), Vector2.Lerp(from, to, 0.7f), -0.3f, 0.3f, 1.8f, 2));
    }

    /// <summary>Lies between two points of the outline, from so far to so far along the way, and stands out inwards.</summary>
    static Vector3[] Plate(Vector2 low, Vector2 high, float start, float end, float foot, float top) =>
    [
        .. from x in new[] { start, end } from at in new[] { low, high } from inwards in new[] { foot, top }
           let place = at + Vector2.Normalize(axis - at) * inwards
           select new Vector3(x, place.Y, place.X),
    ];
}
