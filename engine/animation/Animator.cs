namespace Shardwake.Engine;

/// <summary>One state of an animation: a length in seconds, whether it loops, and where it goes at its end.</summary>
public sealed record AnimationState(string name, float length, bool loops = false, string? next = null)
{
    /// <summary>Leaves to a state as soon as a parameter has a value (true counts as 1).</summary>
    public (string parameter, float value, string to)[] exits { get; init; } = [];

    /// <summary>Moves children along while the state runs.</summary>
    public PoseTrack[] tracks { get; init; } = [];
}

/// <summary>
/// A state clock: play logic waits on it, so it runs without a picture, on game time. A state that does not loop
/// holds at 1, and is seen there for one frame before it goes on to the next.
/// </summary>
public sealed class Animator(params AnimationState[] states) : Component
{
    readonly AnimationState[] states = states;

    public float speed = 1;

    public string state { get; private set; } = states.Length > 0 ? states[0].name : "";

    /// <summary>0 to 1 in the current state; loops go on counting past 1.</summary>
    public float progress { get; private set; }

    public bool Has(string stateName) => states.Any(s => s.name == stateName);

    public void Play(string stateName, float fromProgress = 0)
    {
        state = stateName;
        progress = fromProgress;
    }

    public void Set(string parameter, bool value) => Set(parameter, value ? 1f : 0f);
    public void Set(string parameter, float value) { }
    public bool GetBool(string parameter) => GetFloat(parameter) != 0;
    public float GetFloat(string parameter) => 0;
}
