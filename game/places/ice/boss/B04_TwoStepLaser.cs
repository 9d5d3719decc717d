/*
 * Draws a beam between two points, front and back, which OnFrame moves by state and then stretches
 * the plane across. Front slides out to intermediatePos and back follows, so the beam shrinks to
 * nothing there and just the glow marks the pause. In flight front leads along way and back trails
 * it. The sender must have set intermediatePos before the first frame, as the slide is measured
 * against it.
 */
namespace Shardwake;

/// <summary>Slides out to a place, rests there while it aims, and shoots at where the ship was then.</summary>
public sealed class B04_TwoStepLaser : Component
{
    enum State { SteppingOut, Following, Aiming, Flying }

    const float Step = 0.1f, AimTime = 6, LongestFlight = 60;

    /// <summary>Of length 1 along x, and hurting.</summary>
    [Needed] public SceneObject beamPlane = null!;
    [Needed] public Renderer glow = null!;

    /// <summary>Units, and a written speed.</summary>
    public float beamLength = 4.5f, beamSpeed = Difficulty.Pick(25, 35, 50);

    /// <summary>Written by whoever sends it.</summary>
    public Vector3 intermediatePos;

    State state;
    Vector3 spawnPos, front, back, way;
    float prog, timer;

    protected override void OnSpawned() => beamPlane.active = false;

    protected override void OnStarted()
    {
        spawnPos = front = back = owner.position;
        game.rumblePresets.RumbleWpnLaser();
    }

    protected override void OnFrame()
    {
        bool mayGoOn = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.SteppingOut:
                if (Clock.Advance(ref prog, Step)) (state, prog) = (State.Following, 0);
                // On arrival prog has just been reset to 0, and a Lerp with it would throw front
                // back to spawnPos, so the end point is taken directly.
                front = state == State.Following ? intermediatePos : Vector3.Lerp(spawnPos, intermediatePos, prog);
                break;
            case State.Following:
                bool isThere = Clock.Advance(ref prog, Step);
                back = Vector3.Lerp(spawnPos, intermediatePos, prog);
                if (isThere) Aim();
                break;
            case State.Aiming when mayGoOn:
                (state, timer) = (State.Flying, LongestFlight);
                Audio.Play(Sounds.LaserFire, front);
                game.rumblePresets.RumbleWpnLaser();
                break;
            case State.Flying:
                front += way * (beamSpeed * Lib.vadDistOverTimeFac * Time.delta);
                // Back stays at the resting place until the beam has its full length: with 4.5, a
                // front 2 units out leaves it there, a front 10 out pulls it 5.5 along.
                back = front - way * MathF.Min(beamLength, Vector3.Distance(front, intermediatePos));
                break;
        }
        Lib.Stretch(beamPlane, back, front, mirrorZ: false);
        beamPlane.active = Vector3.Distance(back, front) > 0.2f;
        glow.owner.position = front;
        glow.color = Paints.Ember * (state == State.Aiming ? 2.4f : 1);
        // A beam that leaves by another edge than the left one lives until its flight time is up.
        if (stage.killBullets || state == State.Flying && (timer == 0 || !view.CheckPos(glow.owner) && back.X < view.BorderLeft)) Pool.Despawn(owner);
    }

    /// <summary>
    /// Fixes the direction before the pause, so a ship that moves on during it is not followed.
    /// Without an active ship the shot goes straight left, and dropping Z keeps the flight in the
    /// plane of play.
    /// </summary>
    void Aim()
    {
        (state, timer) = (State.Aiming, AimTime);
        var goal = view.playerStats is { isActive: true } ? view.linkedPlayerShip!.position : front - new Vector3(100, 0, 0);
        way = Vector3.Normalize((goal - front) with { Z = 0 });
    }
}
