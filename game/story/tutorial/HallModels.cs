namespace Shardwake;

/// <summary>One length of the tunnel, which begins with a rib. Outlines lie across the way, as z and y.</summary>
public static class HallModels
{
    const float Length = 28;
    const int Bays = 4;

    /// <summary>The near walls lie behind who watches a lesson, the first one behind the ship.</summary>
    static readonly Vector2[] outline = [new(12, -6), new(12, 6), new(5, 11.5f), new(-21, 11.5f), new(-28, 6), new(-28, -6), new(-21, -11.5f), new(5, -11.5f)];

    public static readonly Vector2 Axis = new(-8, 0);

    static readonly Color wall = Color.Hex(0x28344e), wallLight = Color.Hex(0x34466a), rib = Color.Hex(0x66789c), slit = Color.Hex(0x6c5c58),
        frame = Color.Hex(0x1c2436);

    public static readonly Mesh
        Closed = new MeshBuilder("Closed tunnel").Each(outline.Length, Wall).Build(),
        Gallery = new MeshBuilder("Gallery").Each(outline.Length, (m, side) =>
        {
            if (IsBehindShip(side)) Window(m, side);
            else Wall(m, side);
        }).At(new(0, -8.7f, 8.6f), Catwalk).Build();

    /// <summary>Plates and a part of the rib; lines of light where nobody could take them for shots.</summary>
    static void Wall(MeshBuilder m, int side)
    {
        Vector2 from = outline[side], to = outline[(side + 1) % outline.Length];
        for (int row = 0; row < 2; row++) Plates(m, side, row);
        if (IsBehindShip(side))
        {
            m.Paint(frame).Hull(Plate(from, to, 0, Length, -0.4f, 0)).Hull(Plate(from, to, -1.1f, 1.1f, 0, 1.9f))
                .Paint(Paints.Lamp, 0.7f).Hull(Plate(Vector2.Lerp(from, to, 0.4f), Vector2.Lerp(from, to, 0.6f), -0.2f, 0.2f, 1.8f, 2));
            return;
        }
        m.Paint(slit, 0.9f).Hull(Plate(Vector2.Lerp(from, to, 0.488f), Vector2.Lerp(from, to, 0.512f), 4, Length - 3, 0, 0.7f))
            .Paint(rib).Hull(Plate(from, to, -1.1f, 1.1f, 0, 1.9f))
            .Paint(Paints.Lamp, 1.6f).Hull(Plate(Vector2.Lerp(from, to, 0.3f), Vector2.Lerp(from, to, 0.7f), -0.3f, 0.3f, 1.8f, 2));
    }

    static bool IsBehindShip(int side) => side is 0 or 1 or 7;

    static void Plates(MeshBuilder m, int side, int row)
    {
        Vector2 from = outline[side], to = outline[(side + 1) % outline.Length];
        Vector2 low = Vector2.Lerp(from, to, row * 0.5f + 0.02f), high = Vector2.Lerp(from, to, row * 0.5f + 0.48f);
        for (int bay = 0; bay < Bays; bay++)
        {
            float start = bay * Length / Bays, end = start + Length / Bays, shade = (side * 5 + bay * 3 + row * 7) % 6 / 5f;
            m.Paint(Color.Lerp(wall, wallLight, shade)).Hull(Plate(low, high, start + 0.15f, end - 0.15f, 0, 0.5f + 0.5f * shade));
            if (!IsBehindShip(side) && (side + bay * 3 + row * 2) % 4 == 0)
                m.Paint(slit, 0.6f).Hull(Plate(Vector2.Lerp(low, high, 0.42f), Vector2.Lerp(low, high, 0.58f), start + 1, end - 1, 0, 0.6f + 0.5f * shade));
        }
    }

    /// <summary>Dark ribs with a view between them; the slanted walls are closed where they meet floor and roof.</summary>
    static void Window(MeshBuilder m, int side)
    {
        if (side != 0) Plates(m, side, side == 1 ? 1 : 0);
        m.Paint(frame).Hull(Plate(outline[side], outline[(side + 1) % outline.Length], -0.7f, 0.7f, 0, 1.2f));
    }

    /// <summary>Someone has to clean the glass.</summary>
    static void Catwalk(MeshBuilder m) => m
        .Paint(frame).Box(new(Length / 2, 0, 0), new(Length, 0.35f, 1.6f))
        .Row(8, new(Length / 8, 0, 0), post => post.Box(new(0.4f, 0.8f, -0.7f), new(0.12f, 1.6f, 0.12f)))
        .Box(new(Length / 2, 1.6f, -0.7f), new(Length, 0.14f, 0.14f)).Box(new(Length / 2, 0.9f, -0.7f), new(Length, 0.08f, 0.08f));

    /// <summary>Lies between two points of the outline, from so far to so far along the way, and stands out inwards.</summary>
    static Vector3[] Plate(Vector2 low, Vector2 high, float start, float end, float foot, float top) =>
    [
        .. from x in new[] { start, end } from at in new[] { low, high } from inwards in new[] { foot, top }
           let place = at + Vector2.Normalize(Axis - at) * inwards
           select new Vector3(x, place.Y, place.X),
    ];
}
