/*
 * Sets up the space stage: Place ties the scene names to the methods that build them and hands
 * over the table of scenery. Flight makes one StageScene and passes it through each step: first
 * the way with its lights and speeds, then scenery, squadrons, rings and gates, and last the fleet
 * and the intro. Places along the way are measured in x.
 */
namespace Shardwake;

/// <summary>Past the fleet, through the rings and the belt to the outpost.</summary>
public static class Space
{
    /// <summary>
    /// The last point of the way takes this value, so it has to stay beyond the last supply at 764.
    /// </summary>
    public const float Goal = 800;

    public static readonly Place Place = new()
    {
        scenes = new() { ["S01"] = Flight, ["S01b"] = WardenArena.Build },
        models = [SpaceScenery.Kinds],
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        // A changed speed lasts until a later point sets it back: 0.85 holds from 380 to 445, and
        // 1.3 from 595 to 700.
        stage.Way(
            new(0),
            new(56) { light = SpaceMoods.Rocks },
            new(300) { light = SpaceMoods.Rings },
            new(380) { light = SpaceMoods.Belt, speed = 0.85f },
            new(445) { light = SpaceMoods.Outpost, speed = 1 },
            new(595) { light = SpaceMoods.Rush, speed = 1.3f },
            new(700) { speed = 1 },
            stage.LastSupply(764, wakes: Warden.Watch(scene, at: new(777, 5, 128))),
            new(Goal) { isGoal = true });
        var start = new Vector3(-400, 8.829f, 0);
        stage.Scenery(start, "places/space/Scenery.txt", "places/space/Far.txt");
        if (!Difficulty.isEasy) stage.Scenery(start, "places/space/Rubble.txt");
        stage.Squadrons("places/space/Squadrons.txt");
        // The rings are strung between generators that the scenery has placed, so this has to come
        // after the scenery.
        scene.Add(RingTemplates.Between(stage.Places("_SR_GEN_MDL")));
        foreach (float x in (ReadOnlySpan<float>)[526, 604]) stage.Place(ObstacleTemplates.Gate, new(x, 0, 0));
        foreach (float x in (ReadOnlySpan<float>)[150, 540, 668]) stage.WarnOfBehind(x);
        AddFleet(stage);
        AddIntro(scene, stage);
    }

    /// <summary>What still lives in the background: the line fires, one of it is lost, and drones go to and fro at the outpost.</summary>
    static void AddFleet(StageScene stage)
    {
        stage.Place(FleetTemplates.FiringCruiser, new(58, -9, 62)).localEulerAngles = new(4, -12, 3);
        stage.Place(FleetTemplates.FiringCruiser, new(104, 13, 78)).localEulerAngles = new(-6, -8, -4);
        stage.Place(FleetTemplates.ExplodingCarrier, new(126, 1, 74)).localEulerAngles = new(5, -14, 0);
        stage.Place(FleetTemplates.FiringCruiser, new(276, -9, 44)).localEulerAngles = new(-8, -28, 6);
        stage.Place(FleetTemplates.DroneLane, new(640, 7, 46));
    }

    /// <summary>Towards the fleet, beside the ship, and ahead to where it will be needed.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The ship flies 14 a second from x -140, and the camera's second shot must meet it: after
        // the 3 seconds of the first shot it is at -98, and 2.6 seconds later, at 5.6, it is at
        // -61.6. Change the length of either shot and these factors must change with it.
        Vector3 speed = new(14, 0, 0), from = new(-140, 2, 6), second = from + 3 * speed, third = from + 5.6f * speed;
        var beside = new Vector3(-9, 2, -6);
        var ahead = new Vector3(14, -0.4f, 12);
        var ship = scene.Add(PlayerTemplates.Passing(from, speed));
        stage.director.Intro(Ziri.BringTheShipBack,
            new(1, 3) { from = new(new(-122, 9, -14), new(-30, -5, 120)), to = new(new(-118, 7, -12), new(-30, 0, 120)), shows = [ship] },
            new(2, 2.6f) { from = new(second + beside, second + ahead, 40), to = new(third + beside, third + ahead, 40) },
            new(3, 2.4f) { from = new(new(-14, -7, -10), new(27, 6, 40)), to = new(new(0, 0, -20), default) });
    }
}
