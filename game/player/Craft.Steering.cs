namespace Shardwake;

public abstract partial class Craft
{
    const float PointReach = 0.02f, BrakingWay = 0.4f, CameraDistance = 20, BackwardDrift = 0.25f;

    /// <summary>What has to stay in the picture, around its middle.</summary>
    const float HalfLength = 2, HalfHeight = 0.8f;

    /// <summary>Units a second: towards a touched point, and by stick or keys.</summary>
    public float playerSpeedBase = 12, playerSpeedBaseKorvo = 11.25f;

    /// <summary>Share of the speed that gauge shots and attraction take.</summary>
    public float playerGaugeSlowdownFactor = 0.5f;

    /// <summary>The steering of this step, -1 to 1 each way.</summary>
    public Vector3 inpForce;

    /// <summary>Pushes from outside, in shares of the speed; they die down by themselves.</summary>
    public Vector3 thrust;

    /// <summary>Velocity over the scrolling field.</summary>
    public Vector3 movement;

    /// <summary>Towards the touched point, else zero.</summary>
    public Vector3 dirNormalized;

    /// <summary>With the pointer as a finger, the first player's ship flies to the place under it, and fires.</summary>
    public bool isLedByPointer => !playerStats.isPlayerTwo && ui.touchPointHandler.isBeingTouched;

    protected virtual bool isSlowed => shootingScript.playerGaugeModeActive;

    protected virtual void Steer()
    {
        ReadStick();
        movement = Speed(playerSpeedBaseKorvo, inpForce);
        thrust = new Vector3(Decay(thrust.X), Decay(thrust.Y), 0);
        FollowPointer();
        PushAway();
        movement *= controlAbility;
        body.velocity = movement;
        if (view.isRunning) StayInside();
    }

    void ReadStick()
    {
        inpForce = new Vector3(input.Axis(Actions.Horizontal), input.Axis(Actions.Vertical), 0);
        if (input.Held(Actions.Up)) inpForce.Y = 1;
        if (input.Held(Actions.Down)) inpForce.Y = -1;
        if (input.Held(Actions.Right)) inpForce.X = 1;
        if (input.Held(Actions.Left)) inpForce.X = -1;
        if (inpForce.LengthSquared() > 1) inpForce = Vector3.Normalize(inpForce);
        if (!TutorialGates.Allow(TutorialGates.Steering)) inpForce = Vector3.Zero;
    }

    void FollowPointer()
    {
        dirNormalized = Vector3.Zero;
        if (!isLedByPointer) return;
        var way = Camera.main!.ScreenToWorld(ui.touchPointHandler.touchPos, CameraDistance) - owner.position;
        way.Z = 0;
        float left = way.Length();
        if (left < PointReach) return;
        dirNormalized = way / left;
        movement = Speed(playerSpeedBase, dirNormalized * Math.Min(1, left / BrakingWay));
    }

    Vector3 Speed(float full, Vector3 steering)
    {
        var speed = (isSlowed ? full * (1 - playerGaugeSlowdownFactor) : full) * (steering + thrust);
        if (speed.X < 0) speed.X += BackwardDrift * view.camAbs.X;
        return speed with { Z = 0 };
    }

    static float Decay(float push)
    {
        push += Math.Clamp(-push * 0.4f, -1, 1) * Time.Step * Lib.vadTimeFac;
        return MathF.Abs(push) < 0.05f ? 0 : push;
    }

    /// <summary>Also when a hit throws it.</summary>
    void StayInside()
    {
        var inside = Inside(owner.position);
        if (inside != owner.position) owner.position = inside;
    }

    /// <summary>The nearest place where its whole hull is in the picture.</summary>
    public static Vector3 Inside(Vector3 place) => new(
        Math.Clamp(place.X, view.BorderLeft + HalfLength, view.BorderRight - HalfLength),
        Math.Clamp(place.Y, view.BorderBottom + HalfHeight, view.BorderTop - HalfHeight), place.Z);
}
