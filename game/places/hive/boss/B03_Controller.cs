using System.Collections;

namespace Shardwake;

/// <summary>
/// Conducts the wall: thirds of the mouth's health are its phases. It looks, it breathes, it reaches; in each it tells the
/// parts what to do and waits for them.
/// </summary>
public sealed partial class B03_Controller : BossBattle
{
    public const int Looks = 1, Breathes = 2, Reaches = 3;
    const float BeforeFirstLook = 40, AfterPain = 23;

    /// <summary>Ticks between two twitches, when it lies still at last.</summary>
    const float MostPause = 14;

    [Needed] public B03_Stage bossStage = null!;
    [Needed] public B03_BossMain bossMain = null!;
    [Needed] public B03_Arm[] arms = null!;
    [Needed] public B03_PokeArm[] pokeArms = null!;
    [Needed] public B03_Eye[] eyes = null!;
    [Needed] public B03_EyeLid[] eyeLids = null!;

    /// <summary>Sleeps in the depth until the wall reaches out.</summary>
    [Needed] public SceneObject watcher = null!;

    /// <summary>Steps of the phase, named where they are taken.</summary>
    int subPhase;
    float timer;
    int counter;

    protected override IReadOnlyList<Enm_HP_Manager> parts => [bossMain.health];

    protected override void Begin()
    {
        base.Begin();
        (state, timer) = (Looks, BeforeFirstLook);
        foreach (var arm in arms) arm.Close();
    }

    protected override void Fight()
    {
        int phase = totalHP > hpMax * 0.666f ? Looks : totalHP > hpMax * 0.333f ? Breathes : Reaches;
        if (phase != state) Enter(phase);
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case Looks: Look(mayAct); break;
            case Breathes: Breathe(mayAct); break;
            case Reaches: Reach(mayAct); break;
        }
        bool isLastSecond = state == Looks && subPhase == Opening;
        bossMain.ShowOpening(!bossMain.health.isInvulnerable && !arms.Any(arm => arm.isClosed), isLastSecond ? timer / Lib.vadTimeFac : 1);
    }

    void Enter(int phase)
    {
        state = phase;
        GiveItems(phase - 1);
        Go(Storm, AfterPain);
        counter = 0;
        bossStage.Excite(phase);
        bossMain.Writhe();
        bossMain.health.isInvulnerable = true;
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        if (phase == Reaches)
        {
            stage.ExecKillBullets();
            watcher.active = true;
        }
        // from there they are seen to line up
        foreach (var eye in eyes) eye.GoHome();
        foreach (var arm in arms) arm.Open();
        if (phase != Breathes) return;
        foreach (var eye in eyes) eye.Close();
        foreach (var lid in eyeLids) lid.Open();
    }

    void Go(int step, float pause = 0) => (subPhase, timer) = (step, pause);

    protected override void OnBeaten()
    {
        bossStage.Excite(Reaches);
        bossStage.stopAnimation = true;
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        foreach (var arm in pokeArms) arm.Retreat();
        foreach (var arm in arms) arm.Open();
        foreach (var eye in eyes) eye.Die();
        foreach (var lid in eyeLids) lid.Close();
        bossMain.Die();
        StartRoutine(RunDown());
    }

    /// <summary>It convulses all over, ever more slowly. Behind the white-out its limbs are gone.</summary>
    IEnumerator RunDown()
    {
        SceneObject[] limbs = [bossMain.owner, .. arms.Select(arm => arm.owner), .. pokeArms.Select(arm => arm.owner), .. eyes.Select(eye => eye.owner)];
        float timer = 0;
        for (float pause = 5; !bossEndRoutine!.whiteScreenReached;)
        {
            if (pause < MostPause && Clock.CountDown(ref timer))
            {
                var place = Rng.Pick(eyeLids).owner.position + new Vector3(Rng.Range(-1f, 4), Rng.Range(-2f, 2), -2);
                Pool.Spawn(HiveEffects.Spray, place, Turn.Euler(0, 270, 0));
                Sound(Sounds.Squelch);
                Rng.Pick(arms).Twitch();
                timer = pause *= 1.12f;
            }
            yield return null;
        }
        foreach (var limb in limbs) limb.active = false;
    }
}
