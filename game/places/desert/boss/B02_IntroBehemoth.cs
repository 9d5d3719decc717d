namespace Shardwake;

/// <summary>The Sleeper as it is met: asleep in the first shot, in the second it holds its breath and its lid lifts, and it roars in the third.</summary>
public sealed class B02_IntroBehemoth : Component
{
    const float SleepTicks = 35, RoarRate = 0.3f, RoarLight = 5.6f;

    [Needed] public B02_Lid lid = null!;
    [Needed] public Renderer[] tubes = null!;
    [Needed] public B02_Body[] flesh = null!;

    float timer = SleepTicks, prog, animFac = 0.4f;
    bool hasRoared;

    protected override void OnFrame()
    {
        int shot = view.cutSceneGeneric!.currentScene;
        if (shot >= 2 && Clock.CountDown(ref timer) && !lid.openEye)
        {
            (lid.openEye, lid.rate) = (true, 0.02f);
            Audio.Play(Sounds.Squelch, owner.position);
        }
        animFac = Clock.Toward(animFac, hasRoared ? 1.5f : lid.openEye ? 0.05f : 0.4f, 0.15f);
        foreach (var part in flesh) part.animSpeedFactor = animFac;
        if (shot < 3) return;
        if (!hasRoared) Roar();
        Clock.Advance(ref prog, 0.05f);
        lid.lightStrength = Mathfx.Sinerp(2, RoarLight, prog);
        foreach (var tube in tubes) tube.color = Color.White * Mathfx.Sinerp(0.4f, 0.9f, prog);
    }

    void Roar()
    {
        hasRoared = true;
        (lid.openEye, lid.rate) = (true, RoarRate);
        Audio.Play(Sounds.Growl, owner.position);
        Audio.Play(Sounds.Screech, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.LongLarge);
    }
}
