namespace Shardwake;

/// <summary>Hangs until something loud is near: then it cracks, the nearer the sooner, falls, and bursts on the ground.</summary>
public sealed class FallingIcicle : Component
{
    enum State { Hanging, Waiting, Falling }

    const float TicksPerUnit = 0.025f / Lib.vadDistFac, DeepestFall = 20;

    [Needed] public SceneObject actualIcicle = null!;

    /// <summary>From its middle down to its tip, at size 1.</summary>
    public float tip;
    public float ySpeedMax = 65, ySpeedGain = 0.12f;

    State state;
    float timer, prog, ground;

    protected override void OnTriggerStays(Contact contact)
    {
        if (state != State.Hanging || contact.tag != Tags.ShriekBatActivationRange) return;
        timer = Vector3.Distance(owner.position, contact.obj.position) * TicksPerUnit;
        state = State.Waiting;
    }

    protected override void OnFrame()
    {
        if (state == State.Waiting && Clock.CountDown(ref timer)) Crack();
        if (state == State.Falling) Fall();
    }

    void Crack()
    {
        state = State.Falling;
        var below = owner.position - new Vector3(0, tip * owner.worldScale.Y + 0.5f, 0);
        bool hasGround = Physics.Ray(below, -Vector3.UnitY, DeepestFall, 1 << Layers.Scenery, out var hit);
        ground = hasGround ? hit.point.Y : below.Y - DeepestFall;
        Pool.Spawn(IceTemplates.Frost, owner.position);
        Audio.Play(Sounds.IceCrack, owner.position);
    }

    void Fall()
    {
        Clock.Advance(ref prog, ySpeedGain);
        actualIcicle.position -= new Vector3(0, Mathfx.Lerp(0, ySpeedMax, prog) * Lib.vadDistOverTimeFac * Time.delta, 0);
        var end = actualIcicle.position - new Vector3(0, tip * owner.worldScale.Y, 0);
        if (end.Y > ground) return;
        Pool.Spawn(IceTemplates.Shatter, end with { Y = ground });
        Audio.Play(Sounds.IcicleFall, end);
        owner.active = false;
    }
}
