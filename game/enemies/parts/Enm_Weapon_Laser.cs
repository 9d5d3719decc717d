using System.Collections;

namespace Shardwake;

/// <summary>
/// A beam that shows its line before it fires: it charges, flickers until it is told to shoot, leaps to its end and
/// follows after itself.
/// </summary>
public sealed class Enm_Weapon_Laser : Component
{
    const float FadeIn = 0.25f, FadeOut = 0.175f, BeamSpeed = 0.15f, LongestHold = 1;

    [Needed] public SceneObject startPosition = null!, endPosition = null!;

    /// <summary>Of length 1 along x; they are stretched along the line. The real one carries its collider.</summary>
    [Needed] public Renderer rendWarningBeam = null!, rendRealBeam = null!;
    [Needed] public Collider collRealBeam = null!;
    public Particles? pfxCharge;

    /// <summary>Ticks at full length, up to one.</summary>
    public float activeDuration = 1;
    public float warningBeamMaxAlpha = 0.2f;
    public bool autoActivate, despawnAfterActivity;

    /// <summary>Above 0: shoots by itself so many ticks after its start.</summary>
    public float autoShootTimer = -1;
    public string sndGrpLaserCharge = Sounds.LaserCharge, sndGrpLaserFire = Sounds.LaserFire;

    /// <summary>From charging to the last glimmer, and from the shot on.</summary>
    public bool isActive { get; private set; }
    public bool beamIsActive { get; private set; }

    readonly PerlinValueRanged perlinValueRanged = new();
    bool shootBeam, cancelBeam;
    float front, back, alphaWarningBeam, alphaRealBeam;
    int perlinSeed;
    Routine? countdown;

    protected override void OnCreated() => Show();

    /// <summary>Whoever is switched off in mid-beam starts anew.</summary>
    protected override void OnDisabled()
    {
        StopRoutines();
        pfxCharge?.Stop();
        Rest();
    }

    protected override void OnStarted()
    {
        if (autoActivate) ActivateLaser();
        if (autoShootTimer > 0) countdown = StartRoutine(ShootAfter(autoShootTimer));
    }

    public void ActivateLaser()
    {
        if (isActive) return;
        isActive = collRealBeam.enabled = true;
        shootBeam = cancelBeam = false;
        (front, back, alphaWarningBeam, alphaRealBeam) = (0, 0, 0, 1);
        perlinSeed = Rng.Range(0, 256);
        Audio.Play(sndGrpLaserCharge, owner.position);
        game.rumblePresets.RumbleWpnLaser();
        StartRoutine(Beam());
    }

    public void ShootLaser() => shootBeam |= isActive;
    public void CancelBeam() => cancelBeam |= isActive;

    public void StartLaserPresetBoss03()
    {
        if (isActive) return;
        ActivateLaser();
        countdown = StartRoutine(ShootAfter(20));
    }

    IEnumerator ShootAfter(float delay)
    {
        while (!Clock.CountDown(ref delay)) yield return null;
        ShootLaser();
    }

    IEnumerator Beam()
    {
        pfxCharge?.Play();
        for (float prog = 0; prog < 1 && !cancelBeam;)
        {
            Clock.Advance(ref prog, FadeIn);
            alphaWarningBeam = 0.75f * warningBeamMaxAlpha * prog + Flicker(0, 0.25f);
            yield return Show();
        }
        while (!shootBeam && !cancelBeam)
        {
            alphaWarningBeam += Flicker(0.75f, 0.25f) * Time.delta / Time.Step;
            yield return Show();
        }
        pfxCharge?.Stop();
        if (!cancelBeam) yield return Shot();
        if (cancelBeam) collRealBeam.enabled = false;
        while (alphaWarningBeam > 0 || cancelBeam && alphaRealBeam > 0)
        {
            alphaWarningBeam -= FadeOut * Clock.ticks;
            if (cancelBeam) alphaRealBeam -= FadeOut * Clock.ticks;
            yield return Show();
        }
        Rest();
        if (despawnAfterActivity) Pool.Despawn(owner);
    }

    void Rest()
    {
        // or the next beam would fire when this one should have
        countdown?.Stop();
        isActive = beamIsActive = collRealBeam.enabled = false;
        front = back = alphaWarningBeam = 0;
        Show();
    }

    IEnumerator Shot()
    {
        beamIsActive = true;
        Audio.Play(sndGrpLaserFire, owner.position);
        game.rumblePresets.RumbleWpnLaser();
        while (!cancelBeam && !Clock.Advance(ref front, BeamSpeed)) yield return Show();
        float timer = Math.Min(activeDuration, LongestHold);
        while (!cancelBeam && !Clock.CountDown(ref timer)) yield return Show();
        while (!cancelBeam && !Clock.Advance(ref back, BeamSpeed))
        {
            alphaWarningBeam = Mathfx.Sinerp(warningBeamMaxAlpha, 0, back);
            yield return Show();
        }
    }

    float Flicker(float min, float max) => perlinValueRanged.Get(perlinSeed, 10, min * warningBeamMaxAlpha, max * warningBeamMaxAlpha);

    /// <summary>Returns what a routine waits a frame for.</summary>
    object? Show()
    {
        Vector3 start = startPosition.position, end = endPosition.position;
        Lib.Stretch(rendWarningBeam.owner, start, end, mirrorZ: false);
        Lib.Stretch(rendRealBeam.owner, Vector3.Lerp(start, end, back), Vector3.Lerp(start, end, front), mirrorZ: false);
        alphaWarningBeam = Math.Clamp(alphaWarningBeam, 0, 1);
        alphaRealBeam = Math.Clamp(alphaRealBeam, 0, 1);
        Lib.SetAlpha(rendWarningBeam, alphaWarningBeam);
        Lib.SetAlpha(rendRealBeam, alphaRealBeam);
        return null;
    }
}
