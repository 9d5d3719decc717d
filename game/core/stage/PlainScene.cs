/*
 * Adds its objects to the scene it is given and keeps no state; the record among them enters the
 * light and starts the playlist.
 */
namespace Shardwake;

/// <summary>What every scene without a flight has: a camera, light and music.</summary>
public static class PlainScene
{
    public static void Build(Scene scene, string playlist, AmbientSetupClass light, Sky sky)
    {
        // Shared by the scene object and the record, which hands it to the ambient fader: both
        // must be the same instance.
        var sun = new Sun();
        scene.Add("Sun", o => o.Add(sun));
        scene.Add("Camera", o => o.Add(new Camera()));
        scene.Add("StageManager", o => o.Add(new StageManagerNonPlayable { startPlaylist = playlist, startAmbient = light, sky = sky, sun = sun }));
        scene.Add("WayOn", o => o.Add(new WayOn()).Canvas("Hint", UILayers.Scene).Label("label_mm_title_tap_touchscreen", Ui.Bottom, 0, 90, 900, 32));
    }
}
