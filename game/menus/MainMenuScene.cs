namespace Shardwake;

/// <summary>Behind every menu the ship holds station beside Orsel, and its shards wait for a choice.</summary>
public static class MainMenuScene
{
    public static void Build(Scene scene)
    {
        var sun = new Sun();
        scene.Add("Sun", o => o.Add(sun));
        scene.Add("StageManager", o => o.Add(new StageManagerNonPlayable
        {
            startPlaylist = Playlists.Title,
            startAmbient = Moods.Space,
            sky = Skies.Space,
            sun = sun,
        }));
        scene.Add("Rig", o => o
            .Add(new MainMenuRotator { panForce = 2.5f, rollForce = 1, panProgFactor = 3, rollProgFactor = 2 })
            .Child("Camera", build: c => c.Add(new Camera()).Add(new MenuCamera())));
        scene.Add("Orsel", o => o.Add(new MeshRenderer(HazeModels.Card) { surface = HazeModels.Orsel }), at: new(150, 55, 560)).localScale = new(480);
        AddShip(scene);
        AddScreens(scene.Add("Menu"));
    }

    static void AddShip(Scene scene)
    {
        var ship = scene.Add(PlayerTemplates.Passing(default, default));
        ship.Add(new MenuShip { flame = ship.Find("Flame")! }).Add(new MainMenuRollRotator { rollForce = 0.6f });
        SceneObject[] stones = [.. Enumerable.Range(1, 4).Select(number => scene.Add(Shard(number)))];
        var shards = new MenuShards { ship = ship, shards = stones };
        scene.Add("Shards", o => o.Add(shards).Add(new Departure { ship = ship.Get<MenuShip>()!, shards = shards }));
    }

    static SceneObject Shard(int number) => new SceneObject($"Shard {number}")
        .Add(new MeshRenderer(ShipModels.Shard))
        .Add(new SpriteRenderer { size = new(1.9f), color = Paints.Shard * 0.4f })
        .Add(new TrailRenderer { width = 0.12f, seconds = 0.16f, color = Paints.Shard * 0.4f });

    static void AddScreens(SceneObject menu)
    {
        var main = MainMenu.Add(menu);
        var title = MMCanvasTitle.Add(menu, main.owner);
        main.previousCanvas = title;
        menu.Add(new MMManager { canvTitleScreen = title, buttonBar = HintBar.Add(menu) });
    }
}
