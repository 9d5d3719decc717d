/*
 * Fills the scene behind the menus with light, sky and music, a swaying camera, distant cards, the
 * ship with its shards, and finally the screens. The screens reach MenuCamera, MenuLight and
 * MMManager through their single instances, so each of these is added once here. AddShip gives the
 * same ship and shards to MenuShards and Departure, which the start lines of the menus set off.
 */
namespace Shardwake;

/// <summary>Behind every menu the ship holds station beside Orsel, and its shards wait for a choice.</summary>
public static class MainMenuScene
{
    /// <summary>
    /// Additive and without light or fog, so the haze can only brighten what lies behind it.
    /// </summary>
    static readonly Surface haze = new("menu haze") { blend = Blend.Additive, isLit = false, isFogged = false, picture = new("Menu haze", 512, 256, DrawHaze) };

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
        // MenuCamera sets its place relative to this rig, so its turns and the sway add up. Keep
        // the factors whole: the rotator's progress wraps at 360, where sin(3 * 360°) meets sin 0,
        // but a factor of 2.25 would jump from sin 810° = 1 to 0.
        scene.Add("Rig", o => o
            .Add(new MainMenuRotator { panForce = 2.5f, rollForce = 1, panProgFactor = 3, rollProgFactor = 2 })
            .Child("Camera", build: c => c.Add(new Camera()).Add(new MenuCamera())));
        scene.Add("Orsel", o => o.Add(new MeshRenderer(HazeModels.Card) { surface = HazeModels.Orsel }), at: new(150, 55, 560)).localScale = new(480);
        scene.Add("Haze", o => o.Add(new MeshRenderer(HazeModels.Card) { surface = haze }).Add(new MainMenuUvShifter { uForce = 90, vForce = 12 }),
            at: new(0, -8, 60)).localScale = new(220, 66, 1);
        scene.Add("Light", o => o.Add(new MenuLight()));
        AddShip(scene);
        AddScreens(scene.Add("Menu"));
    }

    static void AddShip(Scene scene)
    {
        var ship = scene.Add(PlayerTemplates.Passing(default, default));
        // MenuShip needs the template to have a child named Flame.
        ship.Add(new MenuShip { flame = ship.Find("Flame")! }).Add(new MainMenuRollRotator { rollForce = 0.6f });
        SceneObject[] stones = [.. Enumerable.Range(1, 4).Select(number => scene.Add(Shard(number)))];
        var shards = new MenuShards { ship = ship, shards = stones };
        scene.Add("Shards", o => o.Add(shards).Add(new Departure { ship = ship.Get<MenuShip>()!, shards = shards }));
    }

    /// <summary>Wisps that fade before they reach a border, also when the picture drifts.</summary>
    static void DrawHaze(SkiaSharp.SKCanvas canvas)
    {
        // A fixed seed draws the same haze at every start.
        var dice = new Random(4);
        using var paint = new SkiaSharp.SKPaint { MaskFilter = SkiaSharp.SKMaskFilter.CreateBlur(SkiaSharp.SKBlurStyle.Normal, 16) };
        for (int i = 0; i < 40; i++)
        {
            paint.Color = Color.Lerp(Color.Hex(0x4060a8), Color.Hex(0xa05880), dice.NextSingle()).WithAlpha(0.035f).ink;
            // Ovals reach from 256 - 85 - 60 = 111 to 401 across the 512 pixels. The drift of 90
            // set in Build leaves 21 to the border, which the blur softens further. Downwards they
            // span 64 to 192 of 256, with a drift of 12.
            canvas.DrawOval(256 + 85 * (dice.NextSingle() * 2 - 1), 128 + 44 * (dice.NextSingle() * 2 - 1), 20 + 40 * dice.NextSingle(), 6 + 14 * dice.NextSingle(), paint);
        }
    }

    static SceneObject Shard(int number) => new SceneObject($"Shard {number}")
        .Add(new MeshRenderer(ShipModels.Shard))
        .Add(new SpriteRenderer { size = new(1.9f), color = Paints.Shard * 0.4f })
        .Add(new TrailRenderer { width = 0.12f, seconds = 0.16f, color = Paints.Shard * 0.4f });

    /// <summary>
    /// The main menu must come first: MMCanvasTitle.Add searches the menu for the
    /// MMLeaderboardsHandler that MainMenu.Add puts there.
    /// </summary>
    static void AddScreens(SceneObject menu)
    {
        var main = MainMenu.Add(menu);
        var title = MMCanvasTitle.Add(menu, main.owner);
        // Going back from the main menu leads to the title.
        main.previousCanvas = title;
        AttractVideoPlayerManager.Add(menu, title.Get<MMCanvasTitle>()!);
        // MMCanvasTitle.OnEnabled reaches the hint bar through this instance.
        menu.Add(new MMManager { canvTitleScreen = title, buttonBar = HintBar.Add(menu) });
    }
}
