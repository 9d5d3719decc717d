namespace Shardwake;

/// <summary>The behemoth as it is met: asleep in the first shot, its lid lifts in the second, and it roars in the third.</summary>
public sealed class B02_IntroBehemoth : Component
{
    const float SleepTicks = 35, RoarRate = 0.3f, RoarLight = 5.6f;

    [Needed] public B02_Lid lid = null!;
    [Needed] public Renderer[] tubes = null!;

    float timer = SleepTicks, prog;
    bool hasRoared;

    protected override void OnFrame()
    {
        int shot = view.cutSceneGeneric!.currentScene;
        if (shot >= 2 && Clock.CountDown(ref timer) && !lid.openEye)
        {
            (lid.openEye, lid.rate) = (true, 0.02f);
            Audio.Play(Sounds.Squelch, owner.position);
        }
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
        game.perlinHandler.PerlinShake(12);
    }
}
