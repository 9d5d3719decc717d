namespace Shardwake.Engine;

/// <summary>The root of a layer of interface. Places below it are in a picture of 1920 x 1080, whatever the window.</summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Size = new(1920, 1080);

    /// <summary>So much of it lies above a wide window that leaves something out, and as much below.</summary>
    [ThreadStatic] public static float above;

    [ThreadStatic] static List<Canvas>? shown;

    /// <summary>All that are switched on.</summary>
    internal static List<Canvas> active => shown ??= [];

    /// <summary>Higher ones are in front.</summary>
    public int layer;

    /// <summary>From a place on the screen, (0, 0) top left to (1, 1) bottom right, as the mouse and cameras give it.</summary>
    public static Vector2 FromScreen(Vector2 place) => new Vector2(place.X, 1 - place.Y) * Size;

    protected internal override void OnEnabled() => active.Add(this);
    protected internal override void OnDisabled() => active.Remove(this);

    /// <summary>Back to front; equal layers in the order of their creation.</summary>
    internal static void SortActive() => active.Sort(static (a, b) =>
        a.layer != b.layer ? a.layer.CompareTo(b.layer) : a.serial.CompareTo(b.serial));
}
