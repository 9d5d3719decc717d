namespace Shardwake;

/// <summary>Makes itself out of a line of light, and goes back into it.</summary>
public sealed class TutReactor : Component
{
    const float Rate = 0.03f, DegreesPerTick = -0.5f;

    float prog;

    public bool isWanted = true;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, isWanted ? Rate : -Rate);
        float high = Mathfx.Hermite(0.01f, 1, MathF.Min(1, prog / 0.4f)), wide = Mathfx.Hermite(0.015f, 1, MathF.Max(0, prog - 0.4f) / 0.6f);
        owner.localScale = new(wide, high, wide);
        owner.Rotate(new Vector3(0, DegreesPerTick * Clock.ticks, 0));
        if (!isWanted && prog == 0) owner.active = false;
    }
}
