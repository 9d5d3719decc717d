/*
 * Sets up the fight against the Dagger: Build makes the BossArena, adds the pit, then gives the
 * arena its items, its intro and the ship from BladeShipBoss.Build. Met makes a second ship for
 * the intro alone, so the one that fights has a hull of its own. Backdrop hangs the scenery on one
 * ring that B05_BgRotate turns as a whole, and Add puts single props on its bearings.
 */
namespace Shardwake;

/// <summary>The pit in which it was cast. Towers stand round it, and turn slowly with it.</summary>
public static class BladeShipArena
{
    /// <summary>
    /// Bearings are 360 / 16 = 22.5 degrees apart. A key in Sights has to stay below this count, or
    /// the loop in Backdrop never comes to it.
    /// </summary>
    const int Towers = 16;
    const float Radius = 84, Lava = -13;

    /// <summary>What stands between the towers and comes by during the fight: by its place in the ring.</summary>
    static readonly Dictionary<int, (string kind, float height, float size)> Sights = new()
    {
        [1] = ("Flywheel", 8, 1),
        [4] = ("Ladle", 12, 1),
        [7] = ("Flywheel", 8, 1),
        [10] = ("Sister", 2, 1.1f),
        [13] = ("Ladle", 12, 1),
    };

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss5, LavaMoods.Pit, LavaMoods.Sky, "label_bossname_05")
        {
            itemsX = -5, // clear of where it comes back
        };
        scene.Add(Backdrop());
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        arena.Items(2, ItemTemplates.ForceShard, ItemTemplates.Spread, ItemTemplates.ForceShard);
        arena.Intro(Ziri.ItWaitedForYou, [Met()],
            new(1, 3.4f) { from = new(new(-9, -7, -16), new(10, 3, 60), 44), to = new(new(-7, -5, -12), new(6, 2, 40), 40) },
            new(2, 4) { from = new(new(-8, -3, -4), new(3, 0.5f, 6), 44), to = new(new(-4.5f, -1, 0), new(3, 0, 6), 38) },
            new(3, 2) { from = new(new(-4, -5, -9), new(5, 1, 6), 52), to = new(new(0, 0, -20), default) });
        // Child hands back the sign, not the lane, so switching the sign off takes the lane with
        // it. The boss gets this same object, which is why it is made first.
        var warning = arena.stage.Place(SignTemplates.Warning, default)
            .Child("Lane", build: o => o.Add(new MeshRenderer(BladeShipBossModels.RamLane) { surface = Surface.Light, color = Color.White * 0.55f }));
        warning.active = false;
        arena.Fight(BladeShipBoss.Build(warning));
    }

    static SceneObject Met()
    {
        var (ship, body) = BladeShipTemplates.Hull("Dagger, met");
        // Hung in the ship and also given to the intro script, so what the script does to it is
        // seen on the hull.
        var light = new PointLight { color = Paints.Ember * 2, intensity = 3 };
        return ship.Child("Heart", at: new(0, 0, 2.2f), build: o => o.Add(light)).Add(new B05_IntroBladeShip
        {
            body = body,
            centerLight = light,
            startSceneA = new(40, 16, 130),
            startSceneB = new(4, 0, 7),
            startSceneC = new(4, 0, 7),
            targetSceneC = new(-46, 14, -4),
        });
    }

    static SceneObject Backdrop()
    {
        var ring = new SceneObject("Pit").Add(new B05_BgRotate { allowRotation = true })
            .Child("Lava", at: new(0, Lava, 0), build: o => o.Add(new MeshRenderer(BladeShipBossModels.Lake) { surface = LavaScenery.Calm, color = Color.White * 0.7f }))
            .Child("Wall", at: new(0, Lava, 0), build: o => o.Add(new MeshRenderer(BladeShipBossModels.Pit) { surface = Surfaces.Hull }));
        for (int i = 0; i < Towers; i++)
        {
            // The remainder by 3 sets depth and height together: distances of 84, 98 and 112 go
            // with towers of 2, 3 and 4 storeys.
            float angle = 360f * i / Towers, far = Radius + i % 3 * 14;
            // The lambda reads the loop's one shared i, so it has to run before the loop moves on.
            // The bearing itself only turns; its props lie far out along its z.
            ring.Child("Bearing", turn: new(0, angle, 0), build: bearing =>
            {
                // The keys in Sights all leave 1 when divided by 3, so sights stand at 98. The
                // return keeps towers, falls and girders off their bearings.
                if (Sights.TryGetValue(i, out var sight))
                {
                    Add(bearing, sight.kind, new(0, sight.height, far), new(sight.size));
                    Add(bearing, "ForgeLight", new(0, Lava + 22, far + 12), new(40, 46, 1));
                    Add(bearing, "ForgeGate", new(0, Lava + 22, far + 10));
                    return;
                }
                // Bearing 5 gets four storeys at heights -5, 16, 37 and 58, with models 2, 3, 4
                // and 1. Adding storey to i keeps one model from standing on itself.
                for (int storey = 0; storey < 2 + i % 3; storey++) Add(bearing, $"_06_TOWER2_MID{1 + (i + storey) % 4}_MDL", new(0, Lava + 8 + 21 * storey, far));
                if (i % 2 == 0) Add(bearing, "FarFall", new(18, Lava + 18, far + 6), new(7, 42, 1));
                else Add(bearing, "_06_B_GIRDER_MDL", new(17, Lava + 18 + i, far - 2), new(0.5f), 0);
            });
        }
        return ring;
    }

    static void Add(SceneObject bearing, string kind, Vector3 at, Vector3? size = null, float turn = 0) =>
        bearing.Child("Works", at, turn: new(0, turn, 0), build: o =>
        {
            o.localScale = size ?? Vector3.One;
            o.Add(PropBehaviours.Picture(kind));
        });
}
