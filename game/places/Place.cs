namespace Shardwake;

/// <summary>What a place brings into the game: its scenes, and what its tables may name. Tables called Kinds.txt are found by themselves.</summary>
public sealed record Place
{
    public required Dictionary<string, Action<Scene>> scenes { get; init; }

    /// <summary>One knows the place by it at first glance.</summary>
    public AmbientSetupClass light { get; init; } = Moods.Space;

    /// <summary>Models of scenery, by kind.</summary>
    public Dictionary<string, SceneryKind>[] models { get; init; } = [];

    /// <summary>Classes whose public templates are enemies for tables of squadrons.</summary>
    public Type[] enemies { get; init; } = [];

    /// <summary>Scenery that acts, by the word that a table of kinds has for it. It keeps the size of its template.</summary>
    public Dictionary<string, Template> actors { get; init; } = [];

    /// <summary>Scenery of other sizes that acts, as in <see cref="PropBehaviours"/>.</summary>
    public Dictionary<string, Func<string, Template>> behaviours { get; init; } = [];
}
