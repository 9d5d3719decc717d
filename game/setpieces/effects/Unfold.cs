namespace Shardwake;

/// <summary>Opens to its full height once it is woken: an eye, or light and sand that fall in.</summary>
public sealed class Unfold : Component
{
    const float Rate = 0.06f, Shut = 0.01f;

    float prog;

    protected override void OnCreated() => Open();

    protected override void OnFrame()
    {
        if (prog == 1) return;
        Clock.Advance(ref prog, Rate);
        Open();
    }

    void Open() => owner.localScale = new Vector3(1, MathF.Max(prog, Shut), 1);
}
