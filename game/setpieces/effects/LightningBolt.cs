namespace Shardwake;

/// <summary>Lightning between two places. While it strikes it leaps anew many times a second; before that a thread can show its way.</summary>
public sealed class LightningBolt : Component
{
    const int Steps = 32, HaloSteps = 8, ForkSteps = 8, Forks = 4;
    const float LeapSeconds = 0.034f, FadeSeconds = 0.12f, Stray = 0.055f;

    [Needed] public SceneObject start = null!, end = null!;
    public Color color = new(0.85f, 0.5f, 1.5f);
    public float width = 0.32f;
    public bool isStriking;

    /// <summary>How clearly the thread is seen, 0 to 1.</summary>
    public float warning;

    readonly BeamRenderer trunk = Strand(Steps), halo = Strand(HaloSteps);
    readonly BeamRenderer[] forks = [.. Enumerable.Range(0, Forks).Select(_ => Strand(ForkSteps))];
    readonly PointLight lamp = new();
    /// <summary>Its own, so that a flash doesn't change what comes later in the stage.</summary>
    readonly Random dice = new();
    float power, timer;

    static BeamRenderer Strand(int steps) => new() { points = new Vector3[steps + 1] };

    protected override void OnCreated()
    {
        foreach (var strand in (BeamRenderer[])[halo, trunk, .. forks]) owner.Add(strand);
        lamp.color = color;
        lamp.range = Vector3.Distance(start.position, end.position);
        owner.Add(lamp);
        Show();
    }

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        power = isStriking ? 1 : MathF.Max(0, power - Time.delta / FadeSeconds);
        timer -= Time.delta;
        if (timer <= 0 && (power > 0 || warning > 0)) Leap();
        Show();
    }

    void Leap()
    {
        timer = LeapSeconds;
        Vector3 from = start.position, to = end.position;
        Lay(trunk.points, from, to);
        for (int i = 0; i <= HaloSteps; i++) halo.points[i] = trunk.points[i * Steps / HaloSteps];
        foreach (var fork in forks)
        {
            var root = trunk.points[dice.Next(2, Steps - 2)];
            var way = (to - from) * (Dice() * 0.2f);
            Lay(fork.points, root, root + way + Side() * (way.Length() * 0.8f + 0.3f));
        }
    }

    /// <summary>Breaks the line in its middle, then each half in its own, and less each time.</summary>
    void Lay(Vector3[] points, Vector3 from, Vector3 to)
    {
        (points[0], points[^1]) = (from, to);
        float reach = Vector3.Distance(from, to) * Stray;
        for (int step = points.Length - 1; step > 1; step /= 2, reach *= 0.6f)
            for (int i = step / 2; i < points.Length; i += step)
                points[i] = (points[i - step / 2] + points[i + step / 2]) / 2 + Side() * reach;
    }

    void Show()
    {
        float light = power * (0.8f + 0.4f * MathF.Abs(Dice()));
        Show(trunk, MathF.Max(light, warning), width * MathF.Max(power, 0.3f));
        Show(halo, light * 0.35f, width * 6);
        foreach (var fork in forks) Show(fork, light * 0.6f, width * 0.45f);
        lamp.enabled = light > 0;
        lamp.intensity = light * 2.5f;
    }

    void Show(BeamRenderer strand, float light, float wide)
    {
        strand.enabled = light > 0;
        strand.color = color * light;
        strand.width = wide;
    }

    /// <summary>-1 to 1.</summary>
    float Dice() => dice.NextSingle() * 2 - 1;

    Vector3 Side() => new(Dice(), Dice(), Dice() * 0.4f);
}
