/*
 * Takes over the static Log.listener from construction to Dispose, so a second live instance would
 * take the log away from the first.
 */
namespace Shardwake.Tests;

/// <summary>A world without a window whose logged errors fail the test, unless it expects them.</summary>
public sealed class TestWorld : IDisposable
{
    public readonly World world = new();
    public readonly List<string> errors = [], lines = [];
    public bool expectsErrors;

    public TestWorld() => Log.listener = (level, text) =>
    {
        lines.Add(text);
        if (level == LogLevel.Error) errors.Add(text);
    };

    public SceneObject Add(string name, params Component[] components)
    {
        var made = new SceneObject(name);
        foreach (var component in components) made.Add(component);
        return world.Add(made);
    }

    public void Step(int frames = 1) => world.Step(frames);

    public void Dispose()
    {
        // The world goes first, so errors logged while it closes still count; the check comes
        // last, once the listener is released.
        world.Dispose();
        Log.listener = null;
        if (!expectsErrors) Assert.Empty(errors);
    }
}
