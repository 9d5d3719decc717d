using System.Collections;

namespace Shardwake;

/// <summary>
/// A turning ring across the way. It charges up and lets lightning leap through its hole, on easy it only glows. Without
/// one of its two generators all of it breaks.
/// </summary>
[Order(Acts.Behaviour)]
public sealed class S01_SpaceRings : Component
{
    const float GlowLight = 1.5f, ParticlesFrom = 0.5f, PulseRate = 12, ExplosionPause = 0.25f;
    static readonly Color burnt = new(0.75f, 0.66f, 0.66f);

    [Needed] public S01_SpaceRingsController mainController = null!;
    [Needed] public Enm_HP_Manager hpManagerGenA = null!, hpManagerGenB = null!;
    [Needed] public OrbSpawner orbSpawnerScriptA = null!, orbSpawnerScriptB = null!;
    [Needed] public Template explosionPrefab = null!;

    /// <summary>What burns the ship during a discharge, and the lightning that shows it.</summary>
    public Collider[] damageArea = [];
    public LightningBolt[] lightningArcs = [];
    public Particles[] pfxActive = [];

    /// <summary>What lights up with the charge, and what is charred by the break-up.</summary>
    public Renderer[] glowing = [], hulls = [];
    public Color glowColor = Color.White;

    /// <summary>Where it explodes, in order.</summary>
    public SceneObject[] exploPositions = [];
    public string sndGrpFlasher = Sounds.Discharge, sndGrpExplosion = Sounds.ExplosionHuge;

    /// <summary>1 turns with its group, -1 against it.</summary>
    public int direction = 1;

    public float glowProgSpeed = 0.03f, glowMaxFactor = 2;

    /// <summary>Ticks of a discharge, and between two.</summary>
    public float durationActive = 5, durationInactive = 20;

    public bool destroyed { get; private set; }
    public bool isDischarging { get; private set; }

    readonly PerlinValueRanged flicker = new();
    Vector3 lean;
    float glowProg, glowStrength, flashTimer;

    protected override void OnStarted() => lean = owner.localEulerAngles;

    protected override void OnFrame()
    {
        if (!destroyed)
        {
            if (hpManagerGenA.enemyHP <= 0 || hpManagerGenB.enemyHP <= 0) BreakUp();
            else if (mainController.isActive) Live();
        }
        owner.localEulerAngles = lean with { Z = mainController.tiltValue * direction };
    }

    void Live()
    {
        if (Difficulty.isEasy) glowStrength = 1.2f + 0.7f * Clock.Swing(ref glowProg, PulseRate);
        else if (isDischarging) Discharge();
        else Charge();
        Glow();
    }

    void Charge()
    {
        Clock.Advance(ref glowProg, glowProgSpeed);
        glowStrength = Mathfx.Sinerp(0, glowMaxFactor, glowProg);
        foreach (var bolt in lightningArcs) bolt.warning = glowProg;
        foreach (var sparks in pfxActive)
            if (glowProg > ParticlesFrom && !sparks.isPlaying) sparks.Play();
        if (!Clock.CountDown(ref flashTimer)) return;
        // all rings strike at the same moment, also those that are still ahead
        if (view.CheckPosOffset(owner, RingTemplates.Radius, RingTemplates.Radius)) Audio.Play(sndGrpFlasher, owner.position);
        flashTimer = durationActive;
        SetDischarge(true);
    }

    void Discharge()
    {
        glowStrength = flicker.Get(80, 80 * Lib.vadTimeFac, 0.2f, 1.8f);
        if (!Clock.CountDown(ref flashTimer)) return;
        flashTimer = durationInactive;
        glowProg = glowStrength = 0;
        SetDischarge(false);
    }

    void SetDischarge(bool isOn)
    {
        isDischarging = isOn;
        foreach (var area in damageArea) area.enabled = isOn;
        foreach (var bolt in lightningArcs) (bolt.isStriking, bolt.warning) = (isOn, 0);
        if (isOn) return;
        foreach (var sparks in pfxActive) sparks.Stop();
    }

    void Glow()
    {
        foreach (var part in glowing) part.emission = glowColor * (glowStrength * GlowLight);
    }

    void BreakUp()
    {
        destroyed = true;
        SetDischarge(false);
        glowStrength = 0;
        Glow();
        foreach (var hull in hulls) hull.color = burnt;
        Audio.Play(sndGrpExplosion, owner.position);
        game.rumblePresets.RumbleExploLarge();
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        StartRoutine(Explode());
        orbSpawnerScriptA.active = orbSpawnerScriptB.active = true;
        hpManagerGenA.SetHealthToZero();
        hpManagerGenB.SetHealthToZero();
    }

    IEnumerator Explode()
    {
        foreach (var place in exploPositions)
        {
            Pool.Spawn(explosionPrefab, place.position);
            yield return Wait.Seconds(ExplosionPause / Lib.vadTimeFac);
        }
    }
}
