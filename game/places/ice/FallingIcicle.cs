namespace Shardwake;

/// <summary>Hangs until it is hit or something loud is near: then it cracks, the nearer the sooner, falls, and bursts on the ground.</summary>
public sealed class FallingIcicle : Component
{
    enum State { Hanging, Waiting, Falling }

    const float TicksPerUnit = 0.025f / Lib.vadDistFac, DeepestFall = 20;

    /// <summary>So far its crack runs through the roof.</summary>
    const float Shaken = 1.2f;

    /// <summary>From its middle down to its tip, at size 1.</summary>
    public float tip;
    public float ySpeedMax = 65, ySpeedGain = 0.12f;

    State state;
    float timer, prog, ground;

    /// <summary>The noise of the ship, or a shriek.</summary>
    public void Hear(Vector3 from)
    {
        if (state == State.Hanging) (state, timer) = (State.Waiting, Vector3.Distance(owner.position, from) * TicksPerUnit);
    }

    /// <summary>A shot knocks it off at once.</summary>
    protected override void OnContactEntered(Contact contact)
    {
        if (state < State.Falling && contact.tag == Tags.PlayerShot) Crack();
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
        foreach (var neighbour in Physics.Near(owner.position, Shaken, 1 << Layers.Noise))
            neighbour.owner.GetInParents<FallingIcicle>()?.Hear(owner.position);
        Pool.Spawn(IceTemplates.Frost, owner.position);
        Audio.Play(Sounds.IceCrack, owner.position);
        Audio.Play(Sounds.IcicleFall, owner);
    }

    void Fall()
    {
        Clock.Advance(ref prog, ySpeedGain);
        owner.position -= new Vector3(0, Mathfx.Lerp(0, ySpeedMax, prog) * Lib.vadDistOverTimeFac * Time.delta, 0);
        var end = owner.position - new Vector3(0, tip * owner.worldScale.Y, 0);
        if (end.Y > ground) return;
        Pool.Spawn(IceTemplates.Shatter, end with { Y = ground });
        Audio.Play(Sounds.Thud, end, volume: 0.5f);
        owner.active = false;
    }
}
