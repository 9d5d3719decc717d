namespace Shardwake.Engine;

/// <summary>One state of an animation: a length in seconds, whether it loops, and where it goes at its end.</summary>
public sealed record AnimationState(string name, float length, bool loops = false, string? next = null)
{
    /// <summary>Where it goes as soon as a parameter has a value; true counts as 1.</summary>
    public (string parameter, float value, string to)[] exits { get; init; } = [];

    /// <summary>Moves children along while the state runs.</summary>
    public PoseTrack[] tracks { get; init; } = [];

    /// <summary>Seconds in which the children come from where they were into their tracks.</summary>
    public float blend { get; init; }
}

/// <summary>
/// A state clock: play logic waits on it, so it runs without a picture, on game time. A state that does not loop
/// holds at 1, and is seen there for one frame before it goes on to the next.
/// </summary>
[Order(-1000)]
public sealed class Animator(params AnimationState[] states) : Component
{
    readonly AnimationState[] states = states;
    readonly Dictionary<string, float> parameters = [];

    AnimationState? current = states.FirstOrDefault();
    SceneObject?[]? moved;
    float blendLeft;

    public float speed = 1;

    public string state => current?.name ?? "";

    /// <summary>0 to 1 in the current state; loops go on counting past 1.</summary>
    public float progress { get; private set; }

    /// <summary>Starts a state from any point, also again; an unknown one changes nothing.</summary>
    public void Play(string stateName, float fromProgress = 0)
    {
        if (Find(stateName) is not { } found)
        {
            Log.Warning($"{owner?.path}: there is no animation state \"{stateName}\".");
            return;
        }
        if (found != current) moved = null;
        current = found;
        progress = fromProgress;
        blendLeft = found.blend;
        Pose(blendLeft > 0 ? 0 : 1);
    }

    public void Set(string parameter, bool value) => Set(parameter, value ? 1f : 0f);
    public void Set(string parameter, float value) => parameters[parameter] = value;
    public bool GetBool(string parameter) => GetFloat(parameter) != 0;
    public float GetFloat(string parameter) => parameters.GetValueOrDefault(parameter);

    protected internal override void OnCreated() => Pose(1);

    protected internal override void OnFrame()
    {
        if (current == null || Time.delta == 0) return;
        if (NextState() is { } next)
        {
            Play(next);
            return;
        }
        float step = speed * Time.delta;
        if (step == 0) return;
        progress += current.length > 0 ? step / current.length : 1;
        // the sum of many small steps must not stop just short
        if (!current.loops) progress = progress > 1 - 1e-5f ? 1 : MathF.Max(0, progress);
        blendLeft -= step;
        Pose(blendLeft > 0 ? step / (blendLeft + step) : 1);
    }

    string? NextState()
    {
        foreach (var (parameter, value, to) in current!.exits)
            if (GetFloat(parameter) == value) return to;
        return !current.loops && progress >= 1 && speed > 0 ? current.next : null;
    }

    /// <param name="share">Of the way from where they are to their tracks.</param>
    void Pose(float share)
    {
        if (current is not { tracks.Length: > 0 } || owner == null) return;
        moved ??= [.. current.tracks.Select(track => owner.Find(track.child))];
        float at = current.loops ? progress - MathF.Floor(progress) : Math.Clamp(progress, 0, 1);
        for (int i = 0; i < moved.Length; i++)
            if (moved[i] is { } child) current.tracks[i].Apply(child, at, share);
    }

    AnimationState? Find(string stateName)
    {
        foreach (var candidate in states)
            if (candidate.name == stateName) return candidate;
        return null;
    }
}
