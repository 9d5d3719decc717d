namespace Shardwake;

/// <summary>The wall as it is met: the mouth pushes into view, growls when the third shot begins, and the eyes open one after the other.</summary>
public sealed class B03_IntroHead : Component
{
    /// <summary>Ticks: until it comes, from the growl to the first eye, and from there to each.</summary>
    const float Waiting = 70, Growling = 35;
    static readonly float[] eyeOpenTimers = [0, 3, 2, 6];

    [Needed] public SceneObject head = null!;
    [Needed] public Animator anim = null!;
    [Needed] public B03_EyeLid[] lids = null!;
    [Needed] public Particles pfxSpit = null!;

    /// <summary>From where it comes.</summary>
    public Vector3 introStart = new(7, 0, 4);

    float timer = Waiting, prog, sinceGrowl = -1;
    Vector3 introTarget;

    protected override void OnStarted()
    {
        introTarget = head.localPosition;
        head.localPosition += introStart;
    }

    protected override void OnFrame()
    {
        if (!Clock.CountDown(ref timer)) return;
        if (!Clock.Advance(ref prog, 0.05f) || view.cutSceneGeneric!.currentScene < 3)
        {
            head.localPosition = Mathfx.Sinerp(introTarget + introStart, introTarget, prog);
            return;
        }
        if (sinceGrowl < 0) Growl();
        sinceGrowl += Clock.ticks;
        if (sinceGrowl >= Growling) pfxSpit.Stop();
        for (int i = 0; i < lids.Length; i++)
        {
            if (lids[i].isOpen || sinceGrowl < Growling + eyeOpenTimers[i]) continue;
            lids[i].Open();
            Audio.Play(Sounds.EyeOpen, lids[i].owner.position);
        }
    }

    void Growl()
    {
        sinceGrowl = 0;
        anim.Play(B03_BossMain.Pain);
        pfxSpit.Play();
        Audio.Play(Sounds.Roar, head.position);
        game.rumblePresets.RumbleB03Greeting();
        game.perlinHandler.PerlinShake(CameraShakes.LongLarge);
    }
}
