namespace Shardwake;

/// <summary>The end of the hive: a hall of ribs, and a wall that has waited for somebody to look at.</summary>
public static class ThousandEyeArena
{
    /// <summary>The middle of the table.</summary>
    static readonly Vector3 middle = new(-384.9f, 8.829f, 0);

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss3, HiveMoods.Arena, HiveMoods.Sky, "label_bossname_03");
        arena.stage.Scenery(start: middle, "places/hive/ArenaScenery.txt");
        arena.stage.Scenery(start: default, "places/hive/ArenaFar.txt");
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        arena.Items(2, ItemTemplates.ForceShard, ItemTemplates.Rebound, ItemTemplates.ForceShard);
        arena.Intro(Ziri.TheWallOpensItsEyes, [PlayerTemplates.Passing(new(-37.7f, -0.3f, 5.8f), new(9, 1, -3.2f)), Met(arena.stage)],
            new(1, 3.1f) { from = new(new(-30, 3, -6), new(-6, 0, 26), 48), to = new(new(-22, 1, -10), new(4, 0, 20), 44) },
            new(2, 3.1f) { from = new(new(3, -4.5f, -12), new(9, 2.4f, 4), 46), to = new(new(4.5f, -1, -12), new(10.4f, 0, 2), 40) },
            new(3, 5) { from = new(new(1, 1, -13), new(8, 0, 4), 50), to = new(new(0, 0, -20), default) });
        // she sees it a moment after everybody else
        arena.stage.director.initialMsgTimer = 8.6f;
        var boss = ThousandEye.Build(arena.stage, Watcher(scene));
        arena.Fight(boss);
        arena.ending.bossExplosionPosition = boss.Find("Mouth")!;
    }

    /// <summary>The socket behind the fight was not as empty as it looked.</summary>
    static SceneObject Watcher(Scene scene) => scene.Add("Watcher", o =>
    {
        o.active = false;
        o.Add(new Unfold()).Child("Eye", build: eye =>
        {
            eye.localScale = new Vector3(6.4f);
            eye.Add(PropBehaviours.Picture("HiveWatcher")).Add(new B03_MicroEye());
        });
    }, at: new(-11.5f, 1, 78));

    static SceneObject Met(StageScene stage)
    {
        var look = ThousandEye.Look(stage);
        return look.whole.Add(new B03_IntroHead { head = look.mouth, anim = look.jaws, lids = look.lids, pfxSpit = look.spit });
    }
}
