namespace Shardwake;

/// <summary>A point that the rail passes, and what changes from there on.</summary>
public sealed record WayPoint(float x, float y = 0)
{
    /// <summary>A factor on the rail's speed, and by what share of the rest it is taken on in a tick. 0 changes nothing.</summary>
    public float speed { get; init; }
    public float easing { get; init; } = 0.1f;

    public AmbientSetupClass? light { get; init; }

    /// <summary>A piece that takes over here; empty leaves the one that plays.</summary>
    public string music { get; init; } = "";

    /// <summary>What sleeps until here.</summary>
    public SceneObject[] wakes { get; init; } = [];

    /// <summary>The rail brakes here, for whoever sets it in motion again.</summary>
    public bool stops { get; init; }
    public bool isGoal { get; init; }

    /// <summary>From here on no enemy fires, and what they have fired goes out.</summary>
    public bool endsFire { get; init; }
}
