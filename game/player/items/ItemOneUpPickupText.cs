/*
 * Animates one letter as a small state machine. Appear starts it, then OnFrame carries prog
 * through each state and moves on to the next until Done, which ItemOneUpPickup waits for through
 * isDone.
 */
namespace Shardwake;

/// <summary>One letter: it drops into place, jumps and fades.</summary>
public sealed class ItemOneUpPickupText : Component
{
    /// <summary>
    /// The order is the order of play, since OnFrame moves on with state++.
    /// </summary>
    enum State { Hidden, Appear, Jump, Land, Vanish, Done }

    const float LargeSize = 2, Size = 0.8f, Rate = 0.325f, JumpHeight = 0.7f;
    static readonly Color start = Color.Hex(0x40ff90, 0), target = Color.Hex(0x40ff90), highlight = Color.Hex(0xf0fff0) * 1.6f;

    [Needed] public TextRenderer txtMesh = null!;

    State state;
    float prog, height;

    public bool isDone => state == State.Done;

    public void Appear() => state = State.Appear;

    protected override void OnSpawned()
    {
        txtMesh.color = Color.Clear;
        // The resting height, from which Rise measures the jump.
        height = owner.localPosition.Y;
    }

    protected override void OnFrame()
    {
        if (state is State.Hidden or State.Done) return;
        bool isOver = Clock.Advance(ref prog, Rate);
        switch (state)
        {
            case State.Appear:
                txtMesh.size = Mathfx.Berp(LargeSize, Size, prog);
                txtMesh.color = Mathfx.Sinerp(start, target, prog);
                break;
            case State.Jump:
                Rise(prog);
                break;
            case State.Land:
                // The jump run backwards: it ends at the resting height in the target colour, just
                // where Vanish begins.
                Rise(1 - prog);
                break;
            case State.Vanish:
                txtMesh.size = Mathfx.SmootherStep(Size, LargeSize, prog);
                txtMesh.color = Mathfx.SmootherStep(target, start, prog);
                break;
        }
        // Checked after drawing, so each state shows its last step before prog starts again at 0.
        if (!isOver) return;
        state++;
        prog = 0;
    }

    void Rise(float share)
    {
        txtMesh.color = Mathfx.Coserp(target, highlight, share);
        owner.localPosition = owner.localPosition with { Y = Mathfx.Sinerp(height, height + JumpHeight, share) };
    }
}
