/*
 * Turns flat shapes into four-cornered pieces, gathered in one list for as long as picture and fog
 * stay the same. Begin must run first in a picture, because streaks and ribbons are turned by its
 * eye, right and up. Add sets the surface, blend and shift that the pieces take on, then hands
 * this pass to the renderer, whose shapes all end in Next. The owner calls Flush at the end, or
 * before something else must be drawn.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>A point on a band of light.</summary>
readonly record struct BandPoint(Vector3 place, float halfWidth, Color color);

/// <summary>Gathers sprites, particles, beams and trails, and draws them together.</summary>
sealed class QuadPass(GL gl, PictureStore pictures) : IDisposable
{
    /// <summary>Corners go from -1 to 1. Added is 1 for light, 0 for what covers.</summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Corner(Vector3 place, Vector2 corner, Color color, float added);

    // what shows no picture can't read one: that in the making may still be bound
    readonly Shader plain = new(gl, "quad"), pictured = new(gl, "quad", options: "PICTURE");
    readonly QuadList<Corner> quads = new(gl, 3, 2, 4, 1);
    BandPoint[] band = new BandPoint[64];
    Surface surface = Surface.Light;
    float added;
    Vector2 shift;

    public Vector3 eye, right, up;
    public int drawCalls { get; private set; }

    public void Begin(in FrameBlock frame)
    {
        drawCalls = 0;
        eye = frame.eye.AsVector3();
        right = Vector3.Normalize(frame.viewRight.AsVector3());
        up = Vector3.Normalize(frame.viewUp.AsVector3());
    }

    public void Add(Renderer renderer)
    {
        var next = renderer.surface;
        // Flush reads the old surface, so it has to run before the new one is stored. A change of
        // blend needs no flush, as each corner carries its own added value.
        if (next.picture != surface.picture || next.isFogged != surface.isFogged) Flush();
        surface = next;
        added = next.blend == Blend.Additive ? 1 : 0;
        // Corners span 2 from -1 to 1, so an offset of 0.25 becomes 0.5, a quarter of that span.
        shift = next.picture == null ? default : renderer.pictureOffset * 2;
        renderer.Draw(this);
    }

    public void Board(Vector3 middle, Vector3 halfRight, Vector3 halfUp, Color color) =>
        Part(middle, halfRight, halfUp, color, new(shift - Vector2.One, shift + Vector2.One));

    /// <summary>A board with only a part of the picture, given in coordinates from -1 to 1.</summary>
    public void Part(Vector3 middle, Vector3 halfRight, Vector3 halfUp, Color color, Rect part)
    {
        // The corners go round the edge, since the list's indices join them as 0, 1, 2 and 0, 2,
        // 3.
        var four = Next();
        four[0] = new(middle - halfRight - halfUp, part.min, color, added);
        four[1] = new(middle - halfRight + halfUp, new(part.min.X, part.max.Y), color, added);
        four[2] = new(middle + halfRight + halfUp, part.max, color, added);
        four[3] = new(middle + halfRight - halfUp, new(part.max.X, part.min.Y), color, added);
    }

    /// <summary>A spark drawn out along its way.</summary>
    public void Streak(Vector3 middle, Vector3 halfLength, float halfWidth, Color color)
    {
        float length = halfLength.Length();
        // A spark that hardly moves has no direction to divide out, so it points up. Its half
        // length is at least its half width: 0.1 with a width of 0.5 gives a square.
        var along = length < 0.0001f ? up : halfLength / length;
        Board(middle, along * MathF.Max(length, halfWidth), Across(along, middle) * halfWidth, color);
    }

    /// <summary>Room for the points of a <see cref="Ribbon"/>.</summary>
    public Span<BandPoint> Band(int points)
    {
        // Old points are not carried over, and later calls may hand out the same memory: fill the
        // span and pass it to Ribbon before asking again.
        if (band.Length < points) band = new BandPoint[points * 2];
        return band.AsSpan(0, points);
    }

    /// <summary>A band through the points that shows the eye its full width, round at both ends.</summary>
    public void Ribbon(ReadOnlySpan<BandPoint> points)
    {
        int last = points.Length - 1;
        Vector3 sideBefore = default;
        for (int i = 0; i <= last; i++)
        {
            // The direction at a point runs from its neighbour before to the one after, clamped at
            // the ends. Both pieces that meet there share one side vector, so no gap opens at a
            // bend.
            var way = points[Math.Min(i + 1, last)].place - points[Math.Max(i - 1, 0)].place;
            // A single point, or neighbours in one place, would normalize to NaN.
            if (way.LengthSquared() < 1e-10f) way = up;
            way = Vector3.Normalize(way);
            var side = Across(way, points[i].place) * points[i].halfWidth;
            // Only the caps leave 0 in the first corner coordinate, going to -1 at the start and 1
            // at the end, half a width beyond the points. Three points thus make four pieces, and
            // one point makes two.
            if (i == 0) Piece(points[0] with { place = points[0].place - way * points[0].halfWidth }, side, -1, points[0], side, 0);
            else Piece(points[i - 1], sideBefore, 0, points[i], side, 0);
            if (i == last) Piece(points[i], side, 0, points[i] with { place = points[i].place + way * points[i].halfWidth }, side, 1);
            sideBefore = side;
        }
    }

    /// <summary>Draws what has been added.</summary>
    public void Flush()
    {
        if (quads.isEmpty) return;
        var shader = surface.picture == null ? plain : pictured;
        shader.Use();
        shader.Set("fogged", surface.isFogged ? 1f : 0);
        if (surface.picture != null) pictures.Bind(surface.picture);
        gl.Disable(EnableCap.CullFace);
        quads.Draw();
        drawCalls++;
    }

    public void Dispose()
    {
        plain.Dispose();
        pictured.Dispose();
        quads.Dispose();
    }

    void Piece(BandPoint from, Vector3 fromSide, float fromEnd, BandPoint to, Vector3 toSide, float toEnd)
    {
        var four = Next();
        four[0] = new(from.place - fromSide, new(fromEnd, -1), from.color, added);
        four[1] = new(from.place + fromSide, new(fromEnd, 1), from.color, added);
        four[2] = new(to.place + toSide, new(toEnd, 1), to.color, added);
        four[3] = new(to.place - toSide, new(toEnd, -1), to.color, added);
    }

    Vector3 Across(Vector3 way, Vector3 place)
    {
        // The cross product is square to both the band and the line of sight, but shrinks to
        // nothing when the eye looks along the band; then right stands in.
        var side = Vector3.Cross(way, place - eye);
        float length = side.Length();
        return length < 0.0001f ? right : side / length;
    }

    Span<Corner> Next()
    {
        // A full list is drawn in the middle of a renderer, which works because Add has already
        // set the surface that Flush uses.
        if (quads.isFull) Flush();
        return quads.Add();
    }
}
