namespace Shardwake.Link;

/// <summary>The place of a controller as the game sees it. It remembers who had it last.</summary>
public sealed class Slot(int number)
{
    public readonly int number = number;

    public Host? host { get; internal set; }
    public bool isConnected { get; internal set; }

    public Controller? controller => host?.controller;
}
