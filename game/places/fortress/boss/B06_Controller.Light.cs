using System.Collections;

namespace Shardwake;

/// <summary>
/// Torn into the depth, the core holds its breath; then the sky opens and it comes back bare. It circles the middle, wider
/// the weaker it is, and turns back every few seconds.
/// </summary>
public sealed partial class B06_Controller
{
    public const int Torn = 310, Flung = 315, Trembles = 320, Returns = 350, SpeedsUp = 360, Circles = 365, SlowsDown = 370;

    const float SwayOut = 0.05f, ReturnRate = 0.035f, AnswerPause = 42, TornRate = 0.02f, Brightest = 1.5f;

    /// <summary>In turn, each after the light has gathered; the weak core adds the second, later on easy.</summary>
    static readonly (Template first, Template second)[] answers =
    [
        (KeeperTemplates.SlowSweep, KeeperTemplates.Atom),
        (KeeperTemplates.Wreath, KeeperTemplates.Atom),
        (KeeperTemplates.Atom, KeeperTemplates.Volleys),
    ];

    /// <summary>It grows with each frame in which it is hurt.</summary>
    public float phase3MaxScale = 1.8f, phase3GrowthFactor = 1.003f;

    /// <summary>Degrees a tick, ticks, and a written distance.</summary>
    public float rotateSpeedMax = 3.5f, rotateInterval = 100, rotateDistanceMax = 600;

    float attackTimer, rotateSpeed, rotateAngle, hpCheck;
    int rotateDir = 1, answer;
    bool isGathering;

    void BeginLight()
    {
        game.IncreaseScore(scorePhase2, goCore);
        BeginForm(Light, thirdFormHp, "label_bossname_core_final", TppMessage.TPP_MSG_FINALBOSS_FORM3);
        foreach (var shell in fracShells) shell.SelfDestruct();
        GiveItems(2);
        Pool.Spawn(ItemTemplates.OneUp, rail + new Vector3(-2, 6, 0));
        game.StartPlaylist(bossBattlePlaylistFinalForm);
        hpManagerCore.isInvulnerable = true;
        // it hangs between the items that it has left
        collCore.enabled = false;
        Blast();
        Enter(Torn, pause: 30);
    }

    void FightAsLight(bool mayAct)
    {
        // until the sky opens nothing of the enemy's is in the air
        if (state < Returns) stage.killBullets = true;
        switch (state)
        {
            case Torn when mayAct:
                Sound(Sounds.CoreAway);
                pfxSuction.Play();
                game.ambientFader.currentAmbientProfile = KeeperMoods.Hush;
                game.perlinHandler.PerlinShake(CameraShakes.Quake);
                Enter(Flung, from: goCore.position, to: rail + new Vector3(300, 300, 600) * Lib.vadDistFac);
                break;
            case Flung when Glide(goCore, TornRate):
                Enter(Trembles, pause: 55);
                break;
            case Trembles:
                Clock.Advance(ref prog, 1 / 50f);
                float Shiver(float seed) => perlinValueRanged.Get(seed, 10, -30 * prog, 30 * prog) * Lib.vadDistFac;
                goCore.position = newPos + new Vector3(Shiver(231), Shiver(67), Shiver(174));
                if (mayAct) Escape();
                break;
            case Returns:
                // hits on its way widen the circle
                newPos = onCircle;
                if (Glide(goCore, ReturnRate)) Enter(SpeedsUp);
                break;
            case SpeedsUp when Wind(from: 0, to: rotateSpeedMax):
                Enter(Circles, rotateInterval);
                break;
            case Circles when mayAct:
                Enter(SlowsDown);
                break;
            case SlowsDown when Wind(from: rotateSpeedMax, to: 0):
                rotateDir = -rotateDir;
                Enter(SpeedsUp);
                break;
        }
        if (state >= Returns) Shine();
    }

    /// <summary>Every few seconds it answers, and each hit makes it larger.</summary>
    void Shine()
    {
        Answer();
        // who has just lost a ship is not to fight the rest of it bare
        if (FallsTo(0.6f)) GiveItems(3);
        if (hpManagerCore.enemyHP != hpCheck && goCore.localScale.X < phase3MaxScale) goCore.localScale *= phase3GrowthFactor;
        hpCheck = hpManagerCore.enemyHP;
        if (state == Returns) return;
        rotateAngle = (rotateAngle + rotateSpeed * rotateDir * Clock.ticks) % 360;
        goCore.position = onCircle;
        goPath.localScale = new Vector3(radius, radius, 1);
    }

    Vector3 onCircle => rail + Turn.Way(0, float.DegreesToRadians(rotateAngle)) * radius;
    float radius => rotateDistanceMax * Lib.vadDistFac * (1 - totalHP / hpMax);

    void Answer()
    {
        if (isGathering && !pfxCharge.isCharging)
        {
            isGathering = false;
            var (first, second) = answers[answer++ % answers.Length];
            Release(totalHP < hpMax / Difficulty.Pick(3, 1.4f, 2) ? [first, second] : [first]);
            attackTimer = AnswerPause;
        }
        if (isGathering || !Clock.CountDown(ref attackTimer)) return;
        isGathering = true;
        pfxCharge.StartEffect();
    }

    bool Wind(float from, float to)
    {
        bool isDone = Clock.Advance(ref prog, SwayOut);
        rotateSpeed = Mathfx.Hermite(from, to, prog);
        return isDone;
    }

    /// <summary>The wall breaks, and behind it is a sky.</summary>
    void Escape()
    {
        Blast();
        Sound(Sounds.ExplosionHuge);
        game.rumblePresets.RumbleExploHugeLong();
        pfxSuction.Stop();
        core.hexWall.wantedOpening = 1;
        goFinalSky.active = true;
        speedTunnel.state = B06_SpeedTunnel.Gone;
        stage.killBullets = hpManagerCore.isInvulnerable = false;
        collCore.enabled = goPath.active = wake.isEmitting = true;
        attackTimer = AnswerPause;
        Enter(Returns, from: goCore.position);
    }

    void Blast()
    {
        Pool.Spawn(EffectTemplates.Break, goCore.position);
        Pool.Spawn(EffectTemplates.BigExplosion, goCore.position);
        objectShakeCore.ObjectShakePreset(goCore, ObjectShakes.Large);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        Sound(Sounds.ExplosionLarge);
    }

    IEnumerator KillPhase()
    {
        stage.killBullets = true;
        collCore.enabled = goPath.active = false;
        pfxCharge.StopEffect();
        Blast();
        Audio.Play(Sounds.CorePain, rail);
        game.StartPlaylist(Playlists.Silence);
        Vector3 from = goCore.position, to = rail + new Vector3(100, 100, 3600) * Lib.vadDistFac;
        float size = goCore.localScale.X;
        for (float way = 0; !Clock.Advance(ref way, 0.029f);)
        {
            goCore.position = Mathfx.Hermite(from, to, way);
            goCore.localScale = new Vector3(Mathfx.Hermite(size, Brightest, way));
            yield return null;
        }
        Pool.Spawn(KeeperTemplates.LastBlast, to);
        Pool.Spawn(FlashTemplates.Short, rail);
        yield return Wait.Frames(FlashTemplates.Rise);
        EmptySky();
        bossEndRoutine!.exploTriggerSet = true;
    }

    /// <summary>Nothing is left beside the ship but its shards.</summary>
    void EmptySky()
    {
        goCore.active = goRing.active = core.hexWall.owner.active = false;
        ui.HidePanels();
        game.ambientFader.currentAmbientProfile = KeeperMoods.After;
        game.StartPlaylist(Playlists.OutroFinale);
    }
}
