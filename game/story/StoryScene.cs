namespace Shardwake;

/// <summary>What every scene has that only tells: camera, sun, director, its sets, and a veil over the picture.</summary>
public sealed class StoryScene
{
    public readonly CutSceneGeneric director;
    public readonly Veil veil;

    /// <summary>By the names in the scene's table.</summary>
    public readonly IReadOnlyDictionary<string, SceneObject> sets;

    /// <param name="leave">Loads what follows.</param>
    /// <param name="playlist">Empty keeps the music that plays.</param>
    public StoryScene(Scene scene, string table, AmbientSetupClass light, Sky sky, Action leave, string playlist = Playlists.Silence)
    {
        var sun = new Sun();
        director = new CutSceneGeneric { leave = leave };
        scene.Add("Sun", o => o.Add(sun));
        scene.Add("Camera", o => o.Add(new Camera { far = 2500 }).Add(new CameraManager { cutSceneGeneric = director }));
        scene.Add("StageManager", o => o.Add(new StageManagerNonPlayable { startPlaylist = playlist, startAmbient = light, sky = sky, sun = sun }));

        var image = new UIImage { color = Color.Black.WithAlpha(0) };
        veil = new Veil { image = image };
        scene.Add("Veil", o => o.Canvas("Picture", UILayers.Flight).Box("Veil", Ui.Center, 0, 0, 4000, 2400).Add(image).Add(veil));

        sets = StorySets.Read(scene, table);
        scene.Add("Director", o => o.Add(director));
    }

    public SceneObject this[string set] => sets[set];
}
