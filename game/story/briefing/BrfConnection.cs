namespace Shardwake;

/// <summary>A line on the map that draws itself from one place to the next, in a swing.</summary>
public sealed class BrfConnection : Component
{
    const int Points = 40;
    const float DrawnPerTick = 0.019f, Flicker = 15;

    readonly Vector3[] way = new Vector3[Points];
    readonly PerlinValueRanged noise = new();
    readonly BeamRenderer look = new() { width = 0.05f, color = Paints.ColdLamp };

    float prog;

    /// <summary>There from the beginning: a way that has been flown.</summary>
    public bool isSolved;

    public bool isDrawn => isSolved || prog > 0.94f;

    /// <summary>All in written units, as on the rest of the map.</summary>
    public static BrfConnection Add(Scene scene, Vector3 from, Vector3 to, Vector3 swing)
    {
        var line = new BrfConnection();
        for (int i = 0; i < Points; i++)
        {
            float t = i / (Points - 1f);
            line.way[i] = (from + (to - from) * t + swing * (4 * t * (1 - t))) * Lib.vadDistFac;
        }
        scene.Add("Connection", o => o.Add(line.look).Add(line));
        return line;
    }

    protected override void OnFrame()
    {
        if (!isSolved) Clock.Advance(ref prog, DrawnPerTick);
        look.points = isSolved ? way : way[..Math.Max(2, (int)(Points * prog))];
        look.color = Paints.ColdLamp * noise.Get(255, Flicker, 0.9f, 1);
    }
}
