/*
 * Sets up the last fight in a scene: items, intro, surroundings, boss and ending. Build is the way
 * in, and its order matters: wall, tunnel, ring and sky must exist before Keeper.Build, which
 * hands them to the boss's controller, and the finished boss then goes to the BossArena. Comb and
 * Cell serve two walls, the large one behind the fight and a small one in the intro, each with its
 * middle cell left out of the pattern.
 */
namespace Shardwake;

/// <summary>The middle of everything: a ring, and a wall of cells around it that lets light in only through its joints.</summary>
public static class KeeperArena
{
    /// <summary>
    /// Pitch is the distance between the middles of neighbours. Divided by the root of 3 it gives
    /// the corner radius of a hexagon that would just touch them, 16 / 1.732 = 9.24. HexCell is
    /// only 0.95 wide at that scale, which leaves the joints open.
    /// </summary>
    const float Pitch = 16, Depth = 92, CellSize = Pitch / 1.732f, Bend = 0.0035f, Reach = 132, TileSize = 6, Upright = 30;

    /// <summary>The hole through which the ship comes, seen only in the intro.</summary>
    static readonly Vector3 hole = new(-46, 0, 8), shut = new(0, 90, Upright);

    /// <summary>
    /// Call it once for a scene: each call adds a new wall, sky, ring and boss.
    /// </summary>
    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss6, KeeperMoods.Mask, KeeperMoods.Sky, "label_bossname_06");
        Music.Find(Playlists.Boss6Light); // reads it now, like the first
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        arena.Items(2, ItemTemplates.ForceShard, ItemTemplates.Spread, ItemTemplates.ForceShard);
        arena.Items(3, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        (arena.ending.thisIsTheFinalBoss, arena.ending.bossExploderPrefab) = (true, FlashTemplates.LastBoss);
        var ship = PlayerTemplates.Passing(new(-58, 1, 8), new(8.6f, -0.1f, -0.7f));
        // The ship and the props of Met belong to the intro. The first shot is set around the hole
        // at x -46, the last ends on the origin, near the face that Met puts at x 4.
        arena.Intro(Ziri.MiddleOfEverything, [ship, Met()],
            new(1, 4)
            {
                from = new(new(-30, -3, -2), new(-46, 1, 9), 52),
                to = new(new(-26, 2, -8), new(-38, 0, 10), 46),
                shows = [ship],
                cues = [new(3, () => Audio.Play(Sounds.PassBy, ship)), new(3.3f, () => game.perlinHandler.PerlinShake(CameraShakes.LongFaint))],
            },
            new(2, 4) { from = new(new(-14, 4, -10), new(0, 0, 60), 50), to = new(new(-10, 1, -16), new(2, 0, 60), 50) },
            new(3, 4) { from = new(new(-7, -2, -10), new(4, 0.5f, 2), 50), to = new(new(0, 0, -20), default) });

        var wall = Wall(scene);
        var tunnel = new B06_SpeedTunnel();
        // The tunnel component sits on the parent of the four hoops. They stand at z 30, 44, 58
        // and 72 with radii 18, 25, 32 and 39, so the farther ones are wider and show around the
        // nearer.
        scene.Add("Hoops", o =>
        {
            o.Add(tunnel);
            for (int i = 0; i < 4; i++)
                o.Child("Hoop", at: new(0, 0, 30 + 14 * i), build: hoop =>
                {
                    hoop.localScale = new Vector3(18 + 7 * i);
                    hoop.Add(new MeshRenderer(KeeperModels.Hoop) { surface = GrownStone.Surface });
                });
        });
        var ring = scene.Add("Ring", o =>
        {
            o.localScale = new Vector3(20);
            o.Add(new MeshRenderer(KeeperModels.GoldRing));
        }, at: new(0, 0, 60));
        // AddSky runs before Keeper.Build is entered, so the sky already has its owner when Build
        // asks for it.
        var (boss, outlets) = Keeper.Build(wall, tunnel, AddSky(scene), ring);
        arena.Fight(boss, outlets);
        arena.ending.bossExplosionPosition = scene.Add("Middle", _ => { });
    }

    /// <summary>Cells that bend forward at the edges; the one in the middle is missing.</summary>
    static B06_HexWall Wall(Scene scene)
    {
        var wall = new B06_HexWall { size = CellSize, reach = Reach };
        var cells = new List<(SceneObject, Vector3, bool)>();
        var group = scene.Add("Wall", o => o.Add(wall));
        // A fixed seed marks the same cells in each run, about one in eight. The marks follow the
        // order in which Comb yields, so a change to Pitch, Reach or its loops deals them anew.
        var dice = new Random(5);
        foreach (var at in Comb(Pitch, Reach))
        {
            // The depth falls with the square of the distance: 92 in the middle, 92 - 0.0035 * 100
            // * 100 = 57 at 100 units, and about 31 at the rim.
            var home = new Vector3(at, Depth - Bend * at.LengthSquared());
            // The tilt grows by 0.3 degrees a unit, so a cell at x 100 is turned by -30 about y.
            var cell = Cell(home, CellSize, new(at.Y * 0.3f, -at.X * 0.3f, Upright));
            group.Child(cell);
            cells.Add((cell, home, dice.Next(8) == 0));
        }
        wall.cells = [.. cells];
        return wall;
    }

    /// <summary>
    /// The sky starts hidden twice over: its layers have no alpha and its group is inactive.
    /// </summary>
    static B06_FinalSky AddSky(Scene scene)
    {
        // The array holds the very renderers that go on the layer objects below, so a colour the
        // sky sets on them is seen.
        MeshRenderer[] layers = [.. Enumerable.Range(0, 3).Select(_ => new MeshRenderer(HazeModels.WarmHaze) { surface = HazeModels.Far, color = Color.White.WithAlpha(0) })];
        var sky = new B06_FinalSky { startColor = KeeperMoods.Light, targetColor = KeeperMoods.Dawn, layers = layers };
        var group = scene.Add("Open sky", o => o.Add(sky));
        // Nearer layers are lower and flatter: y 0, -20, -40, z 420, 380, 340, and heights 800,
        // 520, 240.
        foreach (var (i, layer) in layers.Index())
            group.Child("Layer", at: new(0, -20 * i, 420 - 40 * i), build: l =>
            {
                l.localScale = new Vector3(1300, 800 - 280 * i, 1);
                l.Add(layer);
            });
        group.active = false;
        return sky;
    }

    /// <summary>
    /// The intro's props: a face of their own, and a small wall whose missing cell is a loose tile.
    /// The tile's path runs from (-36, 34, 38) to the hole.
    /// </summary>
    static SceneObject Met()
    {
        var (face, _) = Keeper.Face();
        var tile = Cell(hole, TileSize, shut);
        var intro = new B06_IntroController { goTile = tile, goBossHead = face, tileStart = hole + new Vector3(10, 34, 30), tileTarget = hole };
        (face.localPosition, face.localEulerAngles) = (new(4, 0, 0), new(0, 270, 0));
        intro.rendBossHead = [.. face.All<MeshRenderer>()];
        var props = new SceneObject("Intro").Child(face).Child(tile).Add(intro)
            .Child("Lamp", at: hole + new Vector3(14, 4, -4), build: l => l.Add(new PointLight { color = Paints.Gold, range = 46, intensity = 2.4f }));
        // This wall stands across x, so the comb's x becomes z. The pitch is the tile size times
        // the root of 3, the same relation as between Pitch and CellSize.
        foreach (var at in Comb(TileSize * 1.732f, 30)) props.Child(Cell(hole + new Vector3(0, at.Y, at.X), TileSize, shut));
        return props;
    }

    /// <summary>The places of cells around one in the middle, which is left out.</summary>
    static IEnumerable<Vector2> Comb(float pitch, float reach)
    {
        // Rows are only 0.866 of a pitch apart, so more of them fit than reach / pitch. For 132
        // and 16 that is 8 + 2 = 10, and 9.5 are needed. A far larger ratio, such as 20, would
        // need 23.1 and get 22.
        int most = (int)(reach / pitch) + 2;
        // Odd rows shift by half a pitch, negative ones too, as -1 & 1 is 1. With the row height
        // of 0.866 this puts the six neighbours one pitch away. The test for more than 1 drops the
        // middle.
        for (int row = -most; row <= most; row++)
            for (int column = -most; column <= most; column++)
                if (new Vector2(column + (row & 1) * 0.5f, row * 0.866f) * pitch is var at && at.Length() > 1 && at.Length() < reach) yield return at;
    }

    static SceneObject Cell(Vector3 at, float size, Vector3 turn) => new SceneObject("Cell") { localPosition = at, localEulerAngles = turn, localScale = new Vector3(size) }
        .Add(new MeshRenderer(KeeperModels.HexCell));
}
