namespace Shardwake;

/// <summary>One step of the tutorial: what Ziri asks for, what opens and comes with it, and when it is done.</summary>
/// <param name="line">What she asks, and asks again while it isn't done.</param>
/// <param name="praise">What she says then.</param>
public sealed record Lesson(int line, int praise, Func<bool> isDone)
{
    /// <summary>One of <see cref="TutorialGates"/>: nothing works before it has been taught.</summary>
    public int? opens { get; init; }
    public KeyHint? hint { get; init; }

    /// <summary>Enemies come until it is done, or until another step ends them.</summary>
    public TutSpawner? wave { get; init; }
    public bool keepsWave { get; init; }

    /// <summary>Brings what it needs.</summary>
    public Action? begin { get; init; }
    public Action? during { get; init; }

    /// <summary>Who is stuck gets it whenever she asks again.</summary>
    public Action? help { get; init; }

    /// <summary>Left out when it is already done as its turn comes.</summary>
    public bool isOptional { get; init; }
}
