namespace Shardwake;

/// <summary>A sign on the map that grows as the talk comes to it.</summary>
public sealed class BrfSign : Component
{
    const float GrowPerTick = 0.1f;

    float prog;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, GrowPerTick);
        owner.localScale = new(MathF.Max(0.001f, Mathfx.Sinerp(0, 1, prog)));
    }
}
