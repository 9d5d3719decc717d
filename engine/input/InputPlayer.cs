namespace Shardwake.Engine;

/// <summary>One player's actions. Devices and tests write it with <see cref="Set"/>; the game reads it.</summary>
public sealed class InputPlayer
{
    const int ActionCount = 64;

    /// <summary>An action that is pushed further than this counts as held.</summary>
    const float HeldFrom = 0.5f;

    readonly float[] next = new float[ActionCount], now = new float[ActionCount], before = new float[ActionCount];

    /// <summary>-1 to 1.</summary>
    public float Axis(int action) => now[action];
    public bool Held(int action) => MathF.Abs(now[action]) > HeldFrom;
    public bool Pressed(int action) => Held(action) && !WasHeld(action);
    public bool Released(int action) => !Held(action) && WasHeld(action);

    public bool anyPressed
    {
        get
        {
            for (int i = 0; i < ActionCount; i++)
                if (Pressed(i)) return true;
            return false;
        }
    }

    public bool anyHeld => now.Any(static value => MathF.Abs(value) > HeldFrom);

    /// <summary>What the pad's motors do: low and high, 0 to 1 each.</summary>
    public Vector2 rumble;

    /// <summary>How far a stick must leave its middle to count, 0 to 1.</summary>
    public float deadZone = 0.25f;

    /// <summary>Counts from the next frame on, until it is set again.</summary>
    public void Set(int action, float value) => next[action] = value;

    bool WasHeld(int action) => MathF.Abs(before[action]) > HeldFrom;

    internal void Advance()
    {
        now.CopyTo(before, 0);
        next.CopyTo(now, 0);
    }
}
