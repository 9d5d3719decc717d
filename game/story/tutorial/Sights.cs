/*
 * Holds the table of what is seen through the tunnel's glass: for each entry a spoken line, a
 * light, a sky and the things to build. TutSights builds all entries at the start and looks up the
 * current lesson by its line. It steps through the array one index at a time and only forward, so
 * the order here has to follow that of the lessons. A lesson whose line isn't found changes
 * nothing.
 */
namespace Shardwake;

/// <summary>
/// The sights of the lessons, in their order: one about energy is before the reactor, one about weapons in the works. They are
/// darker than what flies before them, and none glows like a shot.
/// </summary>
public static class Sights
{
    /// <summary>
    /// Base for the sights after the first, which takes StoryMoods.Lesson as it is. It has to stand
    /// above All: static fields are set in the order of the text, and All reads it while being
    /// filled.
    /// </summary>
    static readonly AmbientSetupClass light = StoryMoods.Lesson with { setInstantly = false, fadeSpeed = 4 };

    /// <summary>
    /// A thing that doesn't stand runs in X from Z + 30 down to the negative of that and comes in
    /// again: the buoy, at Z 30, starts at 20, goes to -60 and returns at 60. A start below -(Z +
    /// 30) would be wrapped at once and appear elsewhere. The entries hold functions, so scene
    /// objects are made only when TutSights calls build.
    /// </summary>
    public static readonly Sight[] All =
    [
        new(Ziri.FlyToMarker, StoryMoods.Lesson, Skies.Space,
            new(HazeModels.Card, new(-60, 14, 300), 210, surface: HazeModels.Orsel) { stands = true },
            new(FleetModels.Buoy, new(20, -9, 30), 3, new(0, 30, 10)),
            new(RockModels.Belt, new(10, -16, 70), 2.4f, new(10, 80, 0), Surface.Solid),
            new(RockModels.Large, new(-40, -20, 60), turn: new(20, 10, 0), surface: Surface.Solid),
            new(RockModels.Medium, new(50, 12, 50), surface: Surface.Solid) { spin = new(0.1f, 0.2f, 0) }),

        new(Ziri.ShootTargets, light with { skyColor = new(0.4f, 0.46f, 0.62f) }, Skies.Space,
            new(FleetModels.Station, new(30, 6, 90), 1.3f, new(14, 0, 10)) { spin = new(0, 0.08f, 0) },
            new(FleetModels.Carrier, new(-20, -6, 60), turn: new(0, 8, 0)),
            new(FleetModels.Cruiser, new(20, 12, 70), turn: new(0, 12, 0)),
            new(FleetModels.Cruiser, new(60, -14, 50), turn: new(0, 4, 0)),
            new(FleetModels.Carrier, new(90, 10, 110), 1.2f, new(0, 14, 0))),

        new(Ziri.TakeEnergy, light with { skyColor = new(0.16f, 0.12f, 0.13f), gradientEquator = Color.Hex(0x705848), fogEnd = 210 }, LavaMoods.Sky,
            new Sight.Thing(TutReactor.Burning, new(14, 1, 70), 1.9f) { stands = true, shade = 0.6f }),

        // in the rings, with the planet below; nothing as large as the rock that is meant
        new(Ziri.BreakRock, light with { skyColor = new(0.5f, 0.5f, 0.55f) }, Skies.Space,
            new(HazeModels.Card, new(-190, -60, 320), 900, surface: HazeModels.Orsel) { stands = true, shade = 0.4f },
            new(RockModels.Belt, new(-20, 12, 70), 3, new(10, 80, 0), Surface.Solid),
            new(RockModels.Mesa, new(10, -24, 75), surface: Surface.Solid),
            new(RockModels.Belt, new(70, -6, 60), 3, new(-10, 100, 0), Surface.Solid)),

        new(Ziri.ChooseWeapons, light with { skyColor = new(0.42f, 0.38f, 0.4f), fogEnd = 260 }, DesertMoods.Sky,
            new(SceneryModels.Find("Flywheel"), new(0, 4, 60), 1.2f) { spin = new(0, 0, 0.4f) },
            new(SceneryModels.Find("Flywheel"), new(-14, -15, 50), 0.7f) { spin = new(0, 0, -0.7f) },
            new(SceneryModels.Find("Flywheel"), new(62, 12, 90)) { spin = new(0, 0, 0.3f) },
            new(SceneryModels.Find("_06_B_GIRDER_MDL"), new(-48, 14, 70)),
            new(FleetModels.Cruiser, new(-48, -4, 70), 1.4f, new(0, 6, 0)) { shade = 0.7f },
            new(SceneryModels.Find("Ladle"), new(92, 2, 60))),

        new(Ziri.GatherShards, light with { skyColor = new(0.6f, 0.6f, 0.7f) }, IceMoods.Sky,
            new(SceneryModels.Find("IceArch"), new(0, -21, 60), 1.5f, surface: Surface.Solid),
            new(SceneryModels.Find("_04_ICICLE_L01_MDL"), new(50, -20, 40), 1.5f, surface: Surface.Solid),
            new(SceneryModels.Find("_04_ICICLE_L02_MDL"), new(70, -16, 60), 2, surface: Surface.Solid),
            new(SceneryModels.Find("_04_GLACIER01_MDL"), new(-60, -10, 80), surface: Surface.Solid)),

        // the Lantern, as those see her who come home
        new(Ziri.DrawBlade, light with { skyColor = new(0.6f, 0.55f, 0.6f), fogEnd = 230 }, Skies.Space,
            new(SceneryModels.Find("OUT_HOME_MDL"), new(-30, 4, 150), 0.24f, new(0, 64, 0)) { stands = true, shade = 0.5f },
            new(FleetModels.Cruiser, new(40, -12, 70), 0.8f, new(0, 10, 0))),
    ];
}
