/*
 * Draws a floor of light lines rushing past, with a planet, a horizon and a glow far off. Add
 * builds the tree of objects once around a given middle; Draw restarts the clock and turns the far
 * part; OnFrame derives each scale and position from the time since then. Nothing is accumulated
 * but time, so resetting it replays the whole drawing.
 */
namespace Shardwake;

/// <summary>What the simulator shows before it has imagined anything: lines of light that draw a floor, a horizon, and Orsel above it.</summary>
public sealed class LineWorld : Component
{
    const float Below = -5, Gap = 8, Speed = 90, DrawnWithin = 0.7f, Far = 420, Wide = 3000, Glow = 220;
    const int Along = 44, Across = 46;

    static readonly Color line = Color.Hex(0x58c8ff), faint = Color.Hex(0x2c78d8);

    /// <summary>
    /// A long line's box spans x from 0 to 1, so scaling it in x lets it grow from its left end
    /// only. Both grids begin at z = -140.8: the long lines are shifted by -0.4 of the 352 total,
    /// and the cross lines, 352 long, are centred at 35.2. Change Gap or Along and they still
    /// match.
    /// </summary>
    static readonly Mesh
        along = new MeshBuilder("Long lines").Paint(line, 1)
            .Row(Along, new(0, 0, Gap), l => l.Box(new(0.5f, 0, -Gap * Along * 0.4f), new(1, 0.01f, 0.07f))).Build(),
        across = new MeshBuilder("Cross lines").Paint(faint, 1)
            .Row(Across, new(Gap, 0, 0), l => l.Box(new(0, 0, Gap * Along * 0.1f), new(0.07f, 0.01f, Gap * Along))).Build(),
        orsel = new MeshBuilder("Drawn Orsel")
            .Paint(line, 1.2f).Ring(64, 1, 0.024f, 0.001f)
            .Paint(faint, 0.9f)
            .Each(5, (m, i) => m.Ring(48, 1, 0.018f, 0.001f).Shaped(p => new(p.X * MathF.Cos(i * 0.5f - 1), MathF.Sin(i * 0.5f - 1) + p.Y * 0.12f, 0)))
            .Paint(line, 1).At(default, turn: new(0, 0, 14), part: rings => rings
                .Each(3, (m, i) => m.Ring(80, 1.5f + i * 0.18f, 0.03f, 0.001f).Shaped(p => p * new Vector3(1, 0.2f, 1))))
            .Build();

    /// <summary>Light that lies on the horizon.</summary>
    static readonly Mesh dawn = HazeModels.Sheet("Dawn", Color.Hex(0x2468b0, 0.5f), Color.Hex(0x0c2c60, 0)),
        horizon = new MeshBuilder("Horizon").Paint(Color.Hex(0xa8ecff), 1.3f).Box(default, new(1, 0.004f, 0.001f)).Build();

    readonly SceneObject rows = new SceneObject("Across").Add(new MeshRenderer(across) { surface = Surface.Light }),
        lanes = new SceneObject("Along") { localPosition = new(-60, 0, 0) }.Add(new MeshRenderer(along) { surface = Surface.Light }),
        planet = new SceneObject("Orsel") { localPosition = new(0, 46, Far) }.Add(new MeshRenderer(orsel) { surface = HazeModels.Far }),
        far = new("Far");

    float time;

    public static LineWorld Add(Scene scene, Vector3 middle)
    {
        var made = new LineWorld();
        scene.Add("Lines", o => o.Add(made).Child(made.rows).Child(made.lanes).Child(made.far), at: middle + new Vector3(0, Below, 0));
        // Planet, horizon and dawn hang under one object, so a single turn moves them together and
        // keeps their distance.
        made.far.Child(made.planet)
            .Child("Horizon", at: new(0, 4, Far), build: h => h.Add(new MeshRenderer(horizon) { surface = HazeModels.Far }).localScale = new(Wide, 700, 1))
            .Child("Dawn", at: new(0, 4 + Glow / 2, Far), build: h => h.Add(new MeshRenderer(dawn) { surface = HazeModels.Far }).localScale = new(Wide, Glow, 1));
        return made;
    }

    /// <summary>Begins anew, with the planet so many degrees to the right of z.</summary>
    public void Draw(float planetAt)
    {
        // Time zero also shrinks the lanes and the planet again at the next frame.
        time = 0;
        far.localEulerAngles = new(0, planetAt, 0);
    }

    protected override void OnFrame()
    {
        time += Time.delta;
        // The lanes start at x = -60 and stretch from 1 to 400 long within 0.7 seconds.
        lanes.localScale = new(Mathfx.Sinerp(1, 400, Shot.Part(time, DrawnWithin)), 1, 1);
        // The remainder binds before the subtraction, so the rows slide back by 0 to 8 and then
        // jump one gap, which can't be seen because the rows are alike. At 0.1 seconds, 90 * 0.1 %
        // 8 is 1 and they stand at -61.
        rows.localPosition = new(-60 - Speed * time % Gap, 0, 0);
        planet.localScale = new(Mathfx.Sinerp(0.01f, 95, Shot.Part(time, DrawnWithin)));
    }
}
