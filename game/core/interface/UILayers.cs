namespace Shardwake;

/// <summary>Which layer of the interface lies over which. Results lie over their scene.</summary>
public static class UILayers
{
    public const int Scene = 0, Flight = 10, Letterbox = 20, Logos = 30, Cover = 40, Menu = 50, Splash = 60, Radio = 70, Pause = 75, Notices = 80, Developers = 90;
}
