namespace Shardwake;

/// <summary>Beside the great screen figures run on and on, whether somebody reads them or not.</summary>
public sealed class OpnTerminal : Component
{
    const int Frames = 4;
    const float TicksEach = 1.5f;

    /// <summary>In each frame another quarter of the figures has changed.</summary>
    static readonly Mesh[] frames = [.. Enumerable.Range(0, Frames).Select(frame => new MeshBuilder("Figures").At(default, m => m
        .Paint(Paints.ColdLamp, 0.8f)
        .Mirror(s => s.Each(14, (l, i) => l
            .Box(new(376 + i * 7 % 3 * 12, i * 38 - 247, -124), new(16 + (i * 5 + (i % Frames == frame ? 1 : 0)) % 3 * 10, 8, 2)))), size: Lib.vadDistFac).Build())];

    readonly MeshRenderer figures = new(frames[0]) { surface = Surfaces.Hull };
    float timer;
    int shown;

    public static void Add(SceneObject screens)
    {
        var made = new OpnTerminal();
        screens.Child("Figures", build: o => o.Add(made.figures).Add(made));
    }

    protected override void OnFrame()
    {
        if (!Clock.CountDown(ref timer)) return;
        timer = TicksEach;
        shown = (shown + 1) % Frames;
        figures.mesh = frames[shown];
    }
}
