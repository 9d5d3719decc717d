namespace Shardwake;

/// <summary>
/// The melt boils, then it leaps out in an arc to its node and, after a rest, back again. Each time a new burning tail follows it.
/// </summary>
public sealed class MovFlemSnek : EnemyBehaviour
{
    enum State { Dormant, Resting, Boiling, Leaping }

    /// <summary>Ticks between the first bubbles and the leap: a second.</summary>
    const float Boil = Lib.vadTimeFac;

    [Needed] public Template tail = null!;

    /// <summary>Written distance ahead of the middle of the screen at which it leaps first.</summary>
    public float activationDist = 350;
    public float flemsnekIdleTime = 45, flemsnekSpeed = 0.043f;

    State state;
    FlemSnekArc arc;
    float prog, timer;

    protected override void OnStarted()
    {
        var top = Node(0) ?? owner.position + new Vector3(0, 10, 0);
        arc = new(owner.position, owner.position with { X = top.X }, top.Y - owner.position.Y);
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        if (state == State.Dormant && owner.position.X <= OnScreen(activationDist).X + view.GetCamScrollSpeed()) state = State.Resting;
        if (state == State.Resting && mayAct) StartBoiling();
        else if (state == State.Boiling && mayAct) Leap();
        if (state == State.Leaping) Fly();
    }

    void StartBoiling()
    {
        (state, timer) = (State.Boiling, Boil);
        Pool.Spawn(LavaTemplates.Boil, owner.position);
    }

    void Leap()
    {
        (state, prog) = (State.Leaping, 0);
        Sound(Sounds.LavaPlunge);
        Pool.Spawn(LavaTemplates.Splatter, owner.position);
        var follower = Pool.Spawn(tail, owner.position).Get<MovFlemSnekTailManager>()!;
        (follower.movFlemSnekParent, follower.arc) = (this, arc);
    }

    void Fly()
    {
        bool hasLanded = Clock.Advance(ref prog, flemsnekSpeed);
        (owner.position, owner.eulerAngles) = (arc.At(prog), arc.Angles(prog));
        if (hasLanded) (state, timer, arc) = (State.Resting, flemsnekIdleTime - Boil, arc.reversed);
    }
}
