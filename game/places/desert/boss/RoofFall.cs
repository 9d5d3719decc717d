namespace Shardwake;

/// <summary>A part of the den that gives way when it is woken: rock bursts, and sand and daylight come down.</summary>
public sealed class RoofFall : Component
{
    const float Rate = 0.06f;

    float prog;

    protected override void OnFrame()
    {
        if (prog == 1) return;
        Clock.Advance(ref prog, Rate);
        owner.localScale = new Vector3(1, prog, 1);
    }
}
