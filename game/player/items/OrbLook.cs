namespace Shardwake;

/// <summary>How an orb is seen: it shoots out of what has burst, twinkles, and draws a thread of light when it is pulled.</summary>
public sealed class OrbLook : Component
{
    const float FlightsPerSecond = 2.2f;

    [Needed] public SceneObject gem = null!;
    [Needed] public Renderer light = null!;
    [Needed] public TrailRenderer thread = null!;

    Vector3 outburst;
    float prog, phase;

    /// <summary>The orb is in its place at once, only its light takes a moment to get there.</summary>
    public void ComeFrom(Vector3 place) => gem.localPosition = outburst = place - owner.position;

    protected override void OnSpawned() => phase = Rng.Range(0, MathF.Tau);

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref prog, FlightsPerSecond);
        gem.localPosition = outburst * Mathfx.Sinerp(1, 0, prog);
        phase += 7 * Time.delta;
        float twinkle = MathF.Max(0, MathF.Sin(phase));
        gem.localScale = new Vector3(0.85f + 0.4f * twinkle * twinkle * twinkle * twinkle);
    }
}
