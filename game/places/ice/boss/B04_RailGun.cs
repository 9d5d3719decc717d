namespace Shardwake;

/// <summary>A car that slides in on its rail, swings out, and drives off under an arc that reaches over two thirds of the height, on easy over half of it.</summary>
public sealed class B04_RailGun : Component
{
    const float SlideIn = 5.5f, SlowSpeed = 12, FullSpeed = 37, Live = 0.1f;

    [Needed] public SceneObject beamStart = null!, beamTarget = null!, car = null!;
    [Needed] public LightningBolt lightning = null!;
    [Needed] public BoxCollider coll = null!;
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    /// <summary>Sparks where the arc begins and ends.</summary>
    [Needed] public Particles pfxEmitter = null!, pfxTarget = null!;

    /// <summary>It hangs, and its arc grows downwards. Written by the wheel.</summary>
    public bool isUpperVariant;

    Vector3 spawnPos;
    float slide, swing, grown, haste;

    /// <summary>Its arc burns, or is about to.</summary>
    public bool isSwungOut => slide == 1;

    int dir => isUpperVariant ? -1 : 1;
    static float beamLength => Difficulty.Pick(520, 650, 650) * Lib.vadDistFac;

    protected override void OnStarted()
    {
        spawnPos = owner.position;
        owner.eulerAngles = new Vector3(-90 * dir, 270, 0);
        coll.enabled = false;
        Audio.Play(Sounds.Servo, owner.position);
    }

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving || stage.killBullets)
        {
            Pool.Despawn(owner);
            return;
        }
        Clock.Advance(ref haste, 0.035f);
        if (!Clock.Advance(ref slide, 0.25f)) owner.position = spawnPos with { X = Mathfx.Sinerp(spawnPos.X, spawnPos.X - SlideIn, slide) };
        else owner.position -= new Vector3(Mathfx.Coserp(SlowSpeed, FullSpeed, haste) * Lib.vadDistOverTimeFac * Time.delta, 0, 0);
        if (slide < 1) return;
        bool isOut = Clock.Advance(ref swing, 0.12f);
        car.localPosition = new Vector3(0, 0, 0.8f * Mathfx.Berp(0, 1, swing));
        lightning.warning = 0.6f * swing;
        beamTarget.position = beamStart.position + new Vector3(0, beamLength * dir, 0);
        if (isOut) Burn();
    }

    void Burn()
    {
        if (grown == 0)
        {
            Audio.Play(Sounds.Discharge, owner.position);
            game.rumblePresets.RumbleB04Flashbarrier();
            pfxEmitter.Play();
            pfxTarget.Play();
        }
        Clock.Advance(ref grown, 0.16f);
        float length = Mathfx.Hermite(0, beamLength, grown);
        beamTarget.position = beamStart.position + new Vector3(0, length * dir, 0);
        lightning.isStriking = coll.enabled = grown > Live;
        coll.size = new Vector3(0.5f, 1, length);
        coll.center = new Vector3(0, 0, length / 2);
    }
}
