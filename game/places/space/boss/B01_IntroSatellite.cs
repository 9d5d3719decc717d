namespace Shardwake;

/// <summary>
/// The satellite as it is met: it comes along its way, stops and lights up, and leaves with the third shot. Its way is
/// drawn in the world.
/// </summary>
public sealed class B01_IntroSatellite : Component
{
    const float NearDist = 0.59f;

    /// <summary>So far on its way something in it turns.</summary>
    static readonly float[] noises = [0.15f, 0.3f, 0.7f];

    enum Phase { Approach, Hold, Leave }

    [Needed] public Spline actorPath = null!;

    /// <summary>What lights up when it wakes, and the light around it.</summary>
    public Renderer[] lights = [];
    [Needed] public Renderer rendActorGlow = null!;
    public float startScale = 0.8f, targetScale = 1;

    readonly PerlinValueRanged perlinValueRanged = new();
    Phase phase;
    float prog, progScale, progGlow, timer = 5, sine, dist, tilt;
    int heard;

    protected override void OnFrame()
    {
        switch (phase)
        {
            case Phase.Approach:
                bool isNear = Clock.Advance(ref prog, 0.012f);
                if (prog > 0.5f) Clock.Advance(ref progScale, 0.02f);
                if (heard < noises.Length && prog > noises[heard])
                {
                    heard++;
                    Audio.Play(Sounds.Servo, owner.position);
                }
                dist = Mathfx.Hermite(0, NearDist, prog);
                tilt = Mathfx.Hermite(-150, 0, prog);
                if (isNear) Enter(Phase.Hold, Sounds.Servo);
                break;
            case Phase.Hold:
                if (Clock.CountDown(ref timer)) Clock.Advance(ref progGlow, 0.08f);
                if (view.cutSceneGeneric!.currentScene == 3) Enter(Phase.Leave, Sounds.WhooshLarge);
                break;
            case Phase.Leave:
                Clock.Advance(ref prog, 0.025f);
                dist = Mathfx.Hermite(NearDist, 1, prog);
                tilt = Mathfx.Hermite(0, 150, prog);
                break;
        }
        Show();
    }

    void Enter(Phase next, string sound)
    {
        (phase, prog) = (next, 0);
        Audio.Play(sound, owner.position);
    }

    void Show()
    {
        owner.localScale = new Vector3(Mathfx.Coserp(startScale, targetScale, progScale));
        owner.position = actorPath.At(dist) + new Vector3(0, 0.3f * Clock.Swing(ref sine, 12), 0);
        owner.eulerAngles = new Vector3(0, 0, tilt);
        float glow = Mathfx.Hermite(0, 1, progGlow);
        foreach (var light in lights) light.color = Color.White * (0.12f + 0.88f * glow);
        rendActorGlow.color = Paints.Ember * (glow * (0.5f + perlinValueRanged.Get(123, 45, 0, 0.25f)));
    }
}
