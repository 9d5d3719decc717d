using Item = Shardwake.ItemSpawnerBossBattle.ItemType;

namespace Shardwake;

/// <summary>The middle of everything: a ring, and a wall of cells around it that lets light in only through its joints.</summary>
public static class KeeperArena
{
    const float Pitch = 16, Depth = 92, CellSize = Pitch / 1.732f, Bend = 0.0035f, Reach = 118;

    /// <summary>The hole through which the ship comes, seen only in the intro.</summary>
    static readonly Vector3 hole = new(-46, 0, 8);

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss6, KeeperMoods.Mask, KeeperMoods.Sky, "label_bossname_06");
        arena.Items(1, Item.ForceShard, Item.MainWpnLaser, Item.ForceShard);
        arena.Items(2, Item.ForceShard, Item.MainWpnSpreadShot, Item.ForceShard);
        (arena.ending.thisIsTheFinalBoss, arena.ending.bossExploderPrefab) = (true, FlashTemplates.LastBoss);
        arena.Intro(65, [PlayerTemplates.Passing(new(-58, 1, 8), new(8.6f, -0.1f, -0.7f)), Met()],
            new(1, 4) { from = new(new(-30, -3, -2), new(-46, 1, 9), 52), to = new(new(-26, 2, -8), new(-38, 0, 10), 46) },
            new(2, 4) { from = new(new(-24, 4, -10), new(0, 0, 60), 50), to = new(new(-10, 1, -16), new(2, 0, 60), 50) },
            new(3, 4) { from = new(new(-5, -2, -9), new(4, 0.5f, 0), 52), to = new(new(0, 0, -20), default) });

        var wall = Wall(scene);
        var tunnel = new B06_SpeedTunnel();
        scene.Add("Hoops", o =>
        {
            o.Add(tunnel);
            for (int i = 0; i < 4; i++)
                o.Child("Hoop", at: new(0, 0, 30 + 14 * i), build: hoop =>
                {
                    hoop.localScale = new Vector3(18 + 7 * i);
                    hoop.Add(new MeshRenderer(FinalBossModels.Hoop) { surface = Surfaces.Stone });
                });
        });
        scene.Add("Ring", o =>
        {
            o.localScale = new Vector3(20);
            o.Add(new MeshRenderer(FinalBossModels.GoldRing));
        }, at: new(0, 0, 60));
        var (boss, outlets) = Keeper.Build(wall, tunnel, AddSky(scene));
        arena.Fight(boss, outlets);
        arena.ending.bossExplosionPosition = scene.Add("Middle", _ => { });
    }

    /// <summary>Cells that bend forward at the edges; the one in the middle is missing.</summary>
    static B06_HexWall Wall(Scene scene)
    {
        var wall = new B06_HexWall { size = CellSize };
        var cells = new List<(SceneObject, Vector3, bool)>();
        var group = scene.Add("Wall", o => o.Add(wall));
        for (int row = -7; row <= 7; row++)
            for (int column = -9; column <= 9; column++)
            {
                var at = new Vector2(column + (row & 1) * 0.5f, row * 0.866f) * Pitch;
                if (at.Length() < 1 || at.Length() > Reach) continue;
                var home = new Vector3(at, Depth - Bend * at.LengthSquared());
                var cell = new SceneObject("Cell") { localPosition = home, localScale = new Vector3(CellSize), localEulerAngles = new(at.Y * 0.3f, -at.X * 0.3f, 30) };
                group.Child(cell.Add(new MeshRenderer(FinalBossModels.HexCell)));
                cells.Add((cell, home, (row * 7 + column * 3) % 8 == 0));
            }
        wall.cells = [.. cells];
        return wall;
    }

    static B06_FinalSky AddSky(Scene scene)
    {
        MeshRenderer[] layers = [.. Enumerable.Range(0, 3).Select(_ => new MeshRenderer(HazeModels.WarmHaze) { surface = HazeModels.Far, color = Color.White.WithAlpha(0) })];
        var sky = new B06_FinalSky { startColor = KeeperMoods.Light, targetColor = KeeperMoods.Dawn, layers = layers };
        var group = scene.Add("Open sky", o => o.Add(sky));
        foreach (var (i, layer) in layers.Index())
            group.Child("Layer", at: new(0, -20 * i, 420 - 40 * i), build: l =>
            {
                l.localScale = new Vector3(1300, 800 - 280 * i, 1);
                l.Add(layer);
            });
        group.active = false;
        return sky;
    }

    static SceneObject Met()
    {
        var (face, _) = Keeper.Face();
        var tile = Cell(hole);
        var intro = new B06_IntroController { goTile = tile, goBossHead = face, tileStart = hole + new Vector3(10, 34, 30), tileTarget = hole };
        (face.localPosition, face.localEulerAngles) = (new(4, 0, 0), new(0, 270, 0));
        intro.rendBossHead = [.. face.All<MeshRenderer>()];
        var props = new SceneObject("Intro").Child(face).Child(tile).Add(intro);
        for (int ring = 1; ring <= 2; ring++)
            for (int i = 0; i < 6 * ring; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / (6 * ring));
                props.Child(Cell(hole + new Vector3(0, cos, sin) * (10.4f * ring)));
            }
        return props;
    }

    static SceneObject Cell(Vector3 at) => new SceneObject("Cell") { localPosition = at, localEulerAngles = new(0, 90, 0), localScale = new Vector3(6) }
        .Add(new MeshRenderer(FinalBossModels.HexCell));
}
