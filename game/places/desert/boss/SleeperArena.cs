/*
 * Sets up the den: scenery, lamps, items and intro, then the boss and its ending. Build makes the
 * things that the boss acts on, namely the lights, the two rays and the roof fall, and hands them
 * to Sleeper.Build, whose result goes to the arena's Fight. The intro gets a sleeper of its own
 * from Met, so its lid and breathing are apart from those of the one that is fought.
 */
namespace Shardwake;

/// <summary>Under the ruins, where daylight and sand come in by the hole that the ship came through.</summary>
public static class SleeperArena
{
    static readonly Vector3 shipComes = new(-34, 9, 10), shipSpeed = new(10, -1.6f, -3.6f);

    /// <summary>All around it; it turns so slowly that one doubts it.</summary>
    public static readonly Template Wall = new("DenWall", o => o
        .Add(new MeshRenderer(DesertGround.Kinds["BOSS02_BG_MDL"].mesh) { surface = DesertGround.Kinds["BOSS02_BG_MDL"].surface }).Add(new RotateConstantly(0, -0.25f, 0)));

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss2, DesertMoods.Den, DesertMoods.Sky, "label_bossname_02");
        arena.stage.Scenery(start: default, "places/desert/ArenaScenery.txt", "places/desert/ArenaFar.txt");
        // Kept in a variable because B02_Controller turns these lights red when the boss falls to
        // a third of its health.
        var lights = new B02_BgLights();
        scene.Add("Lights", o => o.Add(lights)
            .Child("Lamp", at: new(9, 4, -6), build: l => l.Add(new PointLight { range = 17 }))
            .Child("Lamp", at: new(-9, -4, 6), build: l => l.Add(new PointLight { range = 17 })));
        // The 1 is the number that B02_Controller passes to GiveItems at that same moment.
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        var ship = PlayerTemplates.Passing(shipComes, shipSpeed);
        // The first number of each shot is what B02_IntroBehemoth compares with currentScene: the
        // lid may lift from 2 on, and the roar comes at 3. Renumbering the shots would move both.
        arena.Intro(Ziri.ItIsAsleep, [ship, Met()],
            new(1, 3.3f) { from = new(new(-26, 2, -12), new(-18, 6, 30), 46), to = new(new(-16, 0, -12), new(0, 0, 30), 46), shows = [ship] },
            new(2, 5) { from = new(new(-4, -3, -11), new(6, 0.4f, 0), 46), to = new(new(0, -1, -8), new(7.6f, 0, 0), 40) },
            new(3, 3) { from = new(new(-2, -2, -9), new(11, 1, 2), 55), to = new(new(0, 0, -20), default) });
        var boss = Sleeper.Build(lights, [Ray(scene, new(-9, 19, 13), new(7, 38, 1), -10), Ray(scene, new(-1, 26, 26), new(8, 48, 1), -14)], RoofFall(scene));
        arena.Fight(boss);
        // Found by name, so it depends on Sleeper.Look calling that object Eye.
        arena.ending.bossExplosionPosition = boss.Find("Eye")!;
    }

    /// <summary>Daylight falls through the hole that the ship came by.</summary>
    static MeshRenderer Ray(Scene scene, Vector3 from, Vector3 size, float lean)
    {
        var ray = new MeshRenderer(StormModels.LightRay.mesh) { surface = StormModels.LightRay.surface };
        scene.Add("LightRay", o =>
        {
            (o.localScale, o.localEulerAngles) = (size, new Vector3(0, 0, lean));
            o.Add(ray);
        }, at: from);
        // Given back so that the guide can lower its alpha once the dying wyrm's speed factor has
        // reached 0.
        return ray;
    }

    /// <summary>Left of the other light, where the den was dark.</summary>
    static SceneObject RoofFall(Scene scene)
    {
        var sand = StormModels.Kinds["SandVeil"];
        return scene.Add("RoofFall", o =>
        {
            // Stays off until B02_Controller activates it at 0.7 of the boss's health.
            o.active = false;
            o.Add(new Unfold()).Add(new Barrage(EffectTemplates.RockExplosion) { count = 3, sideBySide = 2, pause = 0.35f, reach = new(5, 5, 2) })
                .Child("Sand", build: s =>
                {
                    s.localScale = new Vector3(2.6f, 1.6f, 1);
                    s.Add(new MeshRenderer(sand.mesh) { surface = sand.surface }).Add(new ScrollTexture { scrollSpeed = new(0, -1) });
                })
                .Child("Light", at: new(0, 0, -1), turn: new(0, 0, -7), build: l =>
                {
                    l.localScale = new Vector3(12, 46, 1);
                    l.Add(new MeshRenderer(StormModels.LightRay.mesh) { surface = StormModels.LightRay.surface });
                });
        }, at: new(-23, 21, 19));
    }

    static SceneObject Met()
    {
        // The flesh gets no health manager here, so its pace comes from B02_IntroBehemoth alone.
        var (whole, _, lid, tubes) = Sleeper.Look();
        return whole.Add(new B02_IntroBehemoth { lid = lid, tubes = [.. tubes.Select(tube => tube.look)], flesh = [.. whole.All<B02_Body>()] });
    }
}
