namespace Shardwake;

/// <summary>Opens to its full height once it is woken: an eye, or light and sand that fall in.</summary>
public sealed class Unfold : Component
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
