namespace Shardwake;

/// <summary>What every scene without a flight has: a camera, light and music.</summary>
public static class PlainScene
{
    public static void Build(Scene scene, string playlist, AmbientSetupClass light, Sky? sky = null)
    {
        var sun = new Sun();
        scene.Add("Sun", o => o.Add(sun));
        scene.Add("Camera", o => o.Add(new Camera()));
        scene.Add("StageManager", o => o.Add(new StageManagerNonPlayable { startPlaylist = playlist, startAmbient = light, sky = sky, sun = sun }));
        scene.Add("WayOn", o => o.Add(new WayOn()));
    }
}
