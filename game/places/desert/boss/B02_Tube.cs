namespace Shardwake;

/// <summary>A mouth of the behemoth: dark and narrow, until the wyrm comes or goes through it.</summary>
public sealed class B02_Tube : Component
{
    public const float Resting = 0.4f;
    const float Acting = 0.9f, OpenRate = 0.12f;

    [Needed] public SceneObject mouth = null!;
    [Needed] public Renderer look = null!;
    [Needed] public Particles pfxSplatter = null!;

    float prog;

    public bool isOpen { get; private set; }

    public void Open()
    {
        isOpen = true;
        pfxSplatter.Play();
    }

    public void Close()
    {
        isOpen = false;
        pfxSplatter.Stop();
    }

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, isOpen ? OpenRate : -OpenRate);
        float wide = Mathfx.Hermite(0.72f, 1.06f, prog);
        mouth.localScale = new Vector3(wide, wide, 1);
        look.color = Color.White * Mathfx.Hermite(Resting, Acting, prog);
    }
}
