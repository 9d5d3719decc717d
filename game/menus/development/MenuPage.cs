namespace Shardwake;

/// <summary>A page of the developers' menu. Its lines say what holds now; those with something to press are buttons.</summary>
public sealed record MenuPage(string title, params (Func<string> caption, Action? press)[] lines);
