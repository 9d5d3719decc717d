namespace Shardwake;

/// <summary>Streaks of light behind the fall into the deep. They fade in and race ever faster until they are asked to end.</summary>
public sealed class HiveWormhole : Component
{
    const float FadePerTick = 0.05f, ProgressPerTick = 0.005f, SwayPerTick = 2;

    [Needed] public Renderer rendLayerA = null!, rendLayerB = null!;
    [Needed] public ScrollTexture scrollTextureLayerA = null!, scrollTextureLayerB = null!;
    [Needed] public AudioSource voice = null!;

    /// <summary>Pictures a second, at the start and at full speed.</summary>
    public Vector2 startSpeed = new(0.05f, 1.2f), targetSpeed = new(0.12f, 3.4f);

    /// <summary>-1 asks it to end.</summary>
    public int fxWormholeStatus = 1;

    const float AlphaLayerA = 1, AlphaLayerB = 0.333f;
    float prog, uProg, fadeProg;

    protected override void OnCreated() => Fade();
    protected override void OnStarted() => voice.Play();

    protected override void OnFrame()
    {
        if (fxWormholeStatus == -1)
        {
            owner.active = false;
            return;
        }
        Clock.Advance(ref fadeProg, FadePerTick);
        Clock.Advance(ref prog, ProgressPerTick);
        Fade();
        float sway = Clock.Swing(ref uProg, SwayPerTick);
        var speed = new Vector2(Mathfx.Sinerp(startSpeed.X, targetSpeed.X, prog) * sway, Mathfx.Sinerp(startSpeed.Y, targetSpeed.Y, prog));
        scrollTextureLayerA.scrollSpeed = speed;
        scrollTextureLayerB.scrollSpeed = speed * 1.4f;
    }

    void Fade()
    {
        Lib.SetAlpha(rendLayerA, Mathfx.Hermite(0, AlphaLayerA, fadeProg));
        Lib.SetAlpha(rendLayerB, Mathfx.Hermite(0, AlphaLayerB, fadeProg));
    }
}
