/*
 * Each frame it measures the distance to the ship, and the first time that is below
 * activationDist, Arm swaps the two models for good. From the next frame on BurnDown brakes it,
 * beeps and runs the fuse, then creates the burst and reports a crash to hpManager. Drift and spin
 * go on in both phases.
 */
namespace Shardwake;

/// <summary>Drifts until the ship is near. Then it blinks and beeps, and bursts a moment later, shot or not.</summary>
public sealed class MovSpaceMine : EnemyBehaviour
{
    const float BrakeSpeed = 2, ActiveSpeed = 0.05f, BeepEvery = 0.2f;
    static readonly Vector3 spin = new(-30, 120, 70);

    [Needed] public SceneObject spaceMineActive = null!, spaceMineInactive = null!;
    [Needed] public CreateObject spawnOnSelfdestruct = null!;

    /// <summary>Units to the ship.</summary>
    public float activationDist = 7;

    /// <summary>Seconds from the first blink.</summary>
    public float timerSelfdestruct = 1.25f;
    public float currentSpeed = 1.25f;
    public string sndGrpArmed = Sounds.Beep;

    int direction;
    bool isArmed;
    float beepTimer;

    protected override void OnStarted()
    {
        direction = WayToNode();
        spaceMineActive.localEulerAngles = Rng.Direction() * 360;
        spaceMineActive.active = false;
    }

    protected override void OnFrame()
    {
        if (isArmed) BurnDown();
        else if (target is { } ship && Vector3.Distance(ship.position, owner.position) < activationDist) Arm();

        owner.position += owner.up * (currentSpeed * direction * Time.delta);
        spaceMineActive.Rotate(spin * Time.delta);
        // The hidden model turns along, so the swap in Arm shows no jump.
        spaceMineInactive.localRotation = spaceMineActive.localRotation;
    }

    void Arm()
    {
        isArmed = true;
        spaceMineInactive.active = false;
        spaceMineActive.active = true;
    }

    void BurnDown()
    {
        // Closes a share of the gap: from 1.25, a frame of 1/60 s takes off 1.2 * 2 / 60 = 0.04.
        currentSpeed += (ActiveSpeed - currentSpeed) * BrakeSpeed * Time.delta;
        beepTimer -= Time.delta;
        if (beepTimer <= 0)
        {
            Sound(sndGrpArmed);
            // Adding keeps what the frame overshot, so the beat doesn't drift.
            beepTimer += BeepEvery;
        }
        timerSelfdestruct -= Time.delta;
        if (timerSelfdestruct > 0) return;
        spawnOnSelfdestruct.Create();
        hpManager.Crashed();
    }
}
