/*
 * Brings the Dagger in from the lower left, far behind the scene, and sends it off to the right.
 * Approach runs each frame until the hull is near its goal and its lids have fully opened; then
 * isLeaving hands over to Leave for good. Both write the flame's length and the roll.
 */
namespace Shardwake;

/// <summary>It comes up behind the ship, far off, opens for a look at it, and is gone to the right.</summary>
public sealed class BladeShip_Intro : BladeShip
{
    const float Depth = 950, Near = 300, TopSpeed = 100;
    static readonly Vector3 startPos = At(-2400, -706, Depth), endPos = At(0, 0, Depth);

    [Needed] public Particles pfxBlink = null!;

    float prog, timer, currentSpeed;
    bool isLeaving;

    protected override void OnStarted()
    {
        body.Hold(open: false);
        place = startPos;
        (body.tilt, body.roll) = (-22.5f, -270);
    }

    protected override void OnFrame()
    {
        if (isLeaving) Leave();
        else Approach();
    }

    void Approach()
    {
        place = Mathfx.Sinerp(startPos, endPos, prog);
        body.tilt = Mathfx.Sinerp(-22.5f, 0, prog);
        body.roll = Mathfx.Sinerp(270, 0, prog);
        if (prog > 0.003f) SayOnce(TppMessage.TPP_MSG_BLADESHIP_ENTER);
        Clock.Advance(ref prog, 0.015f);
        // The way is about 2500 long and slows towards its end, so the last 300 begin at a prog
        // near 0.69, after some 46 ticks.
        if (Vector3.Distance(place, endPos) >= Near * Lib.vadDistFac) return;

        // Set again each frame, but the setter ignores an equal value, so it clangs once.
        body.opensLids = true;
        body.exhaustLength = Clock.Toward(body.exhaustLength, 0.75f, 0.25f);
        if (!body.isOpen) return;
        Sound(Sounds.Blink);
        pfxBlink.Play();
        (isLeaving, timer) = (true, 10);
    }

    void Leave()
    {
        body.exhaustLength = Clock.Toward(body.exhaustLength, 2.5f, 0.25f);
        Drift(Vector3.UnitX, currentSpeed);
        currentSpeed = Math.Min(TopSpeed, currentSpeed + 1.4f * Clock.ticks);
        if (Clock.CountDown(ref timer)) body.opensLids = false;
        body.roll += currentSpeed * 0.05f * Time.delta / Time.Step;
        if (place.X >= At(2400).X) owner.active = false;
    }
}
