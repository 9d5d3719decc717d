/*
 * Drives a worm through one pass of its states, from Hiding to Gone, with no way back. OnFrame
 * picks the step, Move carries the worm both up and down, and Spit counts the shots and ends the
 * firing. The two trips share prog, and timer serves first as the pause between shots, then as the
 * wait before sinking.
 */
namespace Shardwake;

/// <summary>Sand sprays, a worm rises out of it to the height of its node, fires a volley, and sinks back.</summary>
public sealed class MovSandworm : EnemyBehaviour
{
    enum State { Hiding, Rising, Firing, Sinking, Gone }

    const float MoveSpeed = 0.09f, SprayPause = 0.5f, Lurking = 5, Holding = 10, FromNodeToSand = 2, Hidden = 4.3f;

    /// <summary>It is placed where the screen still finds it.</summary>
    const float Deeper = 100 * Lib.vadDistFac;

    State state;
    float lifetime, prog, timer, fxTimer;
    int counter;
    Vector3 startPos, targetPos, sandEmitPos;

    /// <summary>Harder worms spit more in the same time.</summary>
    static (int amount, float idle) shots => Difficulty.Pick((6, 5.2f), (12, 2.6f), (18, 1.733f));

    protected override void OnStarted()
    {
        // The target is read before the worm is lowered. With no node and a placed height of 0, it
        // rises to 4.3 and the sand sprays at 2.3.
        targetPos = owner.position with { Y = Node(0, isOptional: true)?.Y ?? owner.position.Y + Hidden };
        startPos = owner.position -= new Vector3(0, Deeper, 0);
        sandEmitPos = targetPos - new Vector3(0, FromNodeToSand, 0);
    }

    protected override void OnFrame()
    {
        // Leaving sets this back to 0, so the wait in Hiding has to pass without a break.
        lifetime = isInside ? lifetime + Clock.ticks : 0;
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.Hiding when lifetime > Lurking:
                state = State.Rising;
                Sound(Sounds.Dig);
                Sound(Sounds.Growl);
                break;
            // The guard itself does the moving, once a frame, and is true only on arrival.
            case State.Rising when Move(startPos, targetPos):
                (state, timer) = (State.Firing, shots.idle);
                break;
            case State.Firing when mayAct:
                Spit();
                break;
            // mayAct stands first, so Move isn't called until Holding has run out.
            case State.Sinking when mayAct && Move(targetPos, startPos):
                state = State.Gone;
                break;
        }
    }

    bool Move(Vector3 from, Vector3 to)
    {
        bool isThere = Clock.Advance(ref prog, MoveSpeed);
        owner.position = Mathfx.Sinerp(from, to, prog);
        if (Clock.CountDown(ref fxTimer))
        {
            Pool.Spawn(SandTemplates.Spray, sandEmitPos);
            fxTimer = SprayPause;
        }
        // Without this the way down would begin at its end.
        if (isThere) prog = 0;
        return isThere;
    }

    void Spit()
    {
        Fire();
        timer = shots.idle;
        // With 6 shots at 5.2 ticks the last falls about 31 ticks after arrival; Holding then
        // replaces the pause just set.
        if (++counter < shots.amount) return;
        (state, timer) = (State.Sinking, Holding);
        Sound(Sounds.Dig);
    }
}
