namespace Shardwake;

/// <summary>
/// The melt boils, then it leaps out in an arc as wide as its node is far, and on and on, nearer each time. A burning tail
/// follows each leap.
/// </summary>
public sealed class MovFlemSnek : EnemyBehaviour
{
    enum State { Dormant, Boiling, Leaping, Gone }

    /// <summary>Ticks between the first bubbles and the leap: a second.</summary>
    const float Boil = Lib.vadTimeFac;

    /// <summary>Once more, and it would come up under the ship.</summary>
    const int Leaps = 3;

    /// <summary>The bubbles are seen before walls and pillars, above the melt and inside the picture.</summary>
    const float BoilDepth = -3, AboveMelt = 1, BoilInside = 1.7f;

    [Needed] public Template tail = null!;

    /// <summary>Written distance ahead of the middle of the screen at which the melt begins to boil.</summary>
    public float activationDist = 900;
    public float flemsnekSpeed = 0.043f;

    State state;
    FlemSnekArc arc;
    float prog, timer;
    int leaps;
    bool boilsAhead;

    protected override void OnStarted()
    {
        var top = Node(0) ?? owner.position + new Vector3(0, 10, 0);
        arc = new(owner.position, owner.position with { X = top.X }, top.Y - owner.position.Y);
    }

    protected override void OnFrame()
    {
        if (state == State.Dormant && owner.position.X <= OnScreen(activationDist).X)
        {
            (state, timer) = (State.Boiling, Boil);
            Warn(arc.start);
        }
        if (state == State.Boiling && Clock.CountDown(ref timer)) Leap();
        if (state == State.Leaping) Fly();
    }

    static void Warn(Vector3 place)
    {
        float melt = World.current.Find<LavaWave>()?.SurfaceAt(place.X) ?? place.Y;
        Pool.Spawn(LavaTemplates.Boil, new(place.X, MathF.Max(melt + AboveMelt, view.BorderBottom + BoilInside), BoilDepth));
    }

    void Leap()
    {
        (state, prog, boilsAhead) = (State.Leaping, 0, ++leaps == Leaps);
        Sound(Sounds.LavaPlunge);
        Pool.Spawn(LavaTemplates.Splatter, arc.start);
        var follower = Pool.Spawn(tail, arc.start).Get<MovFlemSnekTailManager>()!;
        (follower.movFlemSnekParent, follower.arc) = (this, arc);
    }

    void Fly()
    {
        bool hasLanded = Clock.Advance(ref prog, flemsnekSpeed);
        (owner.position, owner.eulerAngles) = (arc.At(prog), arc.Angles(prog));
        if (!boilsAhead && prog > 1 - Boil * flemsnekSpeed)
        {
            boilsAhead = true;
            Warn(arc.target);
        }
        if (!hasLanded) return;
        arc = arc.next;
        if (leaps < Leaps) Leap();
        else state = State.Gone;
    }
}
