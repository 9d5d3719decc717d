/*
 * Puts together the stage: Place maps scene names to the functions that build them, along with
 * models, enemies and behaviours. Flight sets up light and sky, then memories, the way with its
 * speeds and moods, scenery, squadrons, barriers and intro. AddClouds and AddFall run while the
 * list of marks is being built, and return what a mark is to wake.
 */
namespace Shardwake;

/// <summary>From above the clouds into white halls that nobody built, down into the dark, and to what made them.</summary>
public static class Fortress
{
    /// <summary>The halls end, and the way leads down into the deep.</summary>
    const float Edge = 880, Bottom = 945, Deep = -65;

    const float Goal = 1177, LastSupply = 1141;

    public static readonly Place Place = new()
    {
        light = FortressMoods.Clouds,
        scenes = new() { ["S06"] = Flight, ["S06b"] = KeeperArena.Build },
        models = [FortressScenery.Kinds, FaceScenery.Kinds],
        enemies = [typeof(FortressEnemies)],
        actors = new() { ["marbleBeamGun"] = FortressTemplates.BeamGun },
        behaviours = FortressTemplates.Behaviours,
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage6, FortressMoods.Clouds, FortressMoods.Sky);
        stage.stage.lampLight = (Paints.Gold, 2);
        // Made before the way, as its marks are spliced into the list below: all but the last
        // before 1114, the last after it and with its speed set to 1.
        var memories = Memories.Add(scene, stage, Deep);
        stage.Way(
        [
            new(0) { speed = 1.6f },
            new(60) { wakes = AddClouds(scene, stage) },
            new(110) { speed = 1.35f, light = FortressMoods.Towers },
            new(290) { speed = 1.1f, light = FortressMoods.Gate },
            new(475) { speed = 1, light = FortressMoods.Beams },
            new(668) { speed = 1.35f, light = FortressMoods.Halls },
            new(855) { speed = 1.6f, light = FortressMoods.Fall },
            new(Edge) { wakes = [AddFall(scene, stage)] },
            new(Bottom, Deep) { speed = 0.6f, easing = 0.05f, light = FortressMoods.Dark },
            new(990, Deep) { speed = 0.8f },
            .. memories[..^1],
            new(1114, Deep) { light = FortressMoods.Dark },
            memories[^1] with { speed = 1 },
            stage.LastSupply(LastSupply, Deep),
            new(Goal, Deep) { isGoal = true },
        ]);
        stage.Scenery(start: new(-1069.16f, 8.83f, 0), "places/fortress/Scenery.txt", "places/fortress/Far.txt");
        stage.Squadrons("places/fortress/Squadrons.txt");
        stage.WarnOfBehind(1026, Deep + 4);
        scene.Add(FortressTemplates.Barriers(stage.Places("_02_FLASHER_MDL")));
        AddIntro(scene, stage);
    }

    /// <summary>Along the clouds, beside the ship, and up to where towers stand before the sun.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The second shot starts after 3 and ends after 3 + 2.6 = 5.6, so second and third are
        // where the ship is by then: x -57 and -23.2. Whoever changes the length of the first two
        // shots has to change these factors too.
        Vector3 speed = new(13, 0.2f, 0), from = new(-96, -1.5f, 5), second = from + 3 * speed, third = from + 5.6f * speed;
        Vector3 beside = new(-6, 1.6f, -8), ahead = new(9, 0.5f, 14);
        var ship = scene.Add(PlayerTemplates.Passing(from, speed));
        stage.director.Intro(Ziri.ItIsBeautiful,
            new(1, 3) { from = new(new(-96, -3.4f, -14), new(-80, 6, 60), 52), to = new(new(-72, 0, -15), new(-56, 1, 60), 46), shows = [ship] },
            new(2, 2.6f) { from = new(second + beside, second + ahead, 42), to = new(third + beside, third + ahead, 42) },
            new(3, 2.6f) { from = new(new(-8, -4, -13), new(16, 5, 60), 40), to = new(new(0, 0, -20), default) });
    }

    /// <summary>What wakes to take the clouds away.</summary>
    static SceneObject[] AddClouds(Scene scene, StageScene stage)
    {
        // The sea goes into the scene itself, as it follows the camera on its own; the veils hang
        // on the stage's anchor.
        var sea = scene.Add(FortressClouds.Sea());
        var (veils, end) = FortressClouds.Veils();
        stage.anchor.Child(veils);
        return
        [
            scene.Add("Clouds sink", o => o.Add(new HiveCloudLayerStateController { cloudLayer = sea.Get<HiveCloudLayer>()! })),
            scene.Add("Veils end", o => o.Add(end)),
        ];
    }

    /// <summary>It ends where the fall does.</summary>
    static SceneObject AddFall(Scene scene, StageScene stage)
    {
        // From Edge to Bottom the way goes 65 ahead and 65 down, which is the -45 degrees given
        // here; the angle has to follow if those constants change.
        var fall = FortressClouds.AddFall(stage.anchor, degrees: -45);
        stage.Trigger(new(Bottom, Deep), new()
        {
            activateObjects = [scene.Add("Fall ends", o => o.Add(new HiveWormholeController { wormhole = fall }))],
        });
        // The owner is the Wormhole object that holds both layers, so the mark at Edge wakes the
        // whole fall.
        return fall.owner;
    }
}
