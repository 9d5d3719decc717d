namespace Shardwake;

/// <summary>Which layer of the interface lies over which.</summary>
public static class UILayers
{
    public const int Flight = 0, Letterbox = 10, Radio = 20, Splash = 30, Menu = 40, Cover = 50, Notices = 60;
}
