/*
 * Builds the giant of the sand from a root that carries behaviour and gun, and a Body child that
 * carries mesh, eyes, claws, tentacles and shells. The animator from Motion moves Body alone, so
 * the root keeps the height at which it was placed while the giant digs out, crawls or sinks.
 * MovOhmu and MovOhmuClaws are handed the same instances that are hung into the tree, so the parts
 * are made before the tree is put together.
 */
namespace Shardwake;

public static partial class DesertEnemies
{
    /// <summary>So deep it lies, and so high it rears up when it dies.</summary>
    const float Depth = 9, GiantSize = 1.35f;

    /// <summary>Crawls to the right on the height at which it is placed, its tail towards the ship.</summary>
    public static readonly Template Ohmu = new("Ohmu", o =>
    {
        // up its back, each higher than the one before, so that level shots reach them all
        SceneObject[] eyes = [.. Enumerable.Range(0, 5).Select(i => Eye(new(0, 1.1f + DesertEnemyModels.ShellHeight(i) * 0.5f, -4 + 1.05f * i)))];
        SceneObject[] claws = [Claw(-1), Claw(1)];
        var dust = new SceneObject("Dust");
        // The eyes are handed over by their Enm_Kill, so Eye must have put one on each before this
        // runs.
        var ohmu = new MovOhmu
        {
            anim = Motion(),
            ohmuClaws = new MovOhmuClaws { claws = claws, gun = Fans(new(0, 5.5f, 3), [1, 3, 5], angle: 15, speed: 7, Sounds.EnemyVolley) },
            objShake = new PerlinObjectShake(),
            DigOutPfxPos = dust,
            eyes = [.. eyes.Select(eye => eye.Get<Enm_Kill>()!)],
            orbSpawners = [.. Enumerable.Range(0, 3).Select(i => new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsDistance = 5 + 2 * i })],
        };
        // It starts in the buried pose of OnHold, so it doesn't jump when the animator takes over.
        // The tracks in Motion find it by this name.
        var body = new SceneObject("Body") { localScale = new Vector3(GiantSize), localPosition = new Vector3(0, -Depth, 0) };
        body.Add(new MeshRenderer(DesertEnemyModels.OhmuBody));
        foreach (var part in (SceneObject[])[.. eyes, .. claws, Tentacle(-1.6f, -0.9f), Tentacle(1.5f, 1.1f)]) body.Child(part);
        foreach (var (z, height, radius) in new[] { (-3.2f, 0.6f, 1), (-1.6f, 1, 1.5f), (0.4f, 1.2f, 2.1f), (2.4f, 1.3f, 2.6f), (3.7f, 1, 1.5f) })
            body.Child("Shell", at: new(0, height, z), build: shell =>
            {
                shell.layer = Layers.EnemyEnts;
                shell.Add(new SphereCollider(radius));
            });

        // The gun hangs on the root, not on the body, so the animation doesn't rock its aim.
        o.Enemy(hp: (1, 1, 1), score: 0, margin: 9)
            .Child(body).Child(dust)
            .Add(ohmu.anim).Add(ohmu.objShake).Add(ohmu.ohmuClaws)
            .Child(ohmu.ohmuClaws.gun)
            .Add(ohmu);
        // A turn of -90 points straight up, so -60, -90 and -120 spread the sprays evenly about
        // the vertical.
        foreach (var (i, spray) in ohmu.orbSpawners.Index())
            o.Child("Orbs", at: new(0, 3, 0), turn: new(-60 - 30 * i, 0, 0), build: s => s.Add(spray));
        var kill = o.Get<Enm_Kill>()!;
        kill.spawnOrbsOnDeath = kill.countForEscapeAchievement = false;
    });

    static SceneObject Eye(Vector3 at) => new SceneObject("Eye") { localPosition = at, localEulerAngles = new Vector3(-34, 142, 0), localScale = new Vector3(1.2f) }
        .Part(hp: (8, 12, 16), score: 10000, orbs: 12)
        .Model(DesertEnemyModels.OhmuEye, new SphereCollider(0.55f))
        .BurstsMedium();

    /// <summary>
    /// The tilt sits on the child, so the claw object itself can be turned from a rest of zero.
    /// </summary>
    static SceneObject Claw(float side) => new SceneObject("Claw") { localPosition = new Vector3(side * 1.5f, 3, 3.6f) }
        .Child("Model", turn: new(-35, 0, 0), build: m => m.Add(new MeshRenderer(DesertEnemyModels.OhmuClaw)));

    /// <summary>
    /// Mind the order: z comes first. The root climbs 0.36 for each unit towards the head, so z =
    /// 1.5 gives 2.2 + 5.5 * 0.36 = 4.18.
    /// </summary>
    static SceneObject Tentacle(float z, float x)
    {
        var hull = new CapsuleCollider(0.3f, 1.7f) { center = new(0, 0.9f, 0) };
        var tentacle = new SceneObject("Tentacle") { localPosition = new Vector3(x, 2.2f + (z + 4) * 0.36f, z) }.Part(hp: (3, 4, 5));
        tentacle.Get<Enm_HP_Manager>()!.ignoreZeroHp = true;
        return tentacle.Model(DesertEnemyModels.OhmuTentacle, hull).Add(new MovOhmuTentacle { coll = hull });
    }

    /// <summary>
    /// Key times are shares of a state's length: 0.6 in DigOut is 1.5 of its 2.5. States begin and
    /// end buried or level, so that one can follow another without a jump; only DigOut goes on by
    /// itself, to Crawl.
    /// </summary>
    static Animator Motion()
    {
        const float slope = 24;
        Vector3 level = default, buried = new(0, -Depth, 0), up = new(-slope, 0, 0), down = new(slope, 0, 0);
        return new(
            State(MovOhmu.OnHold, 1, next: null, new PoseKey(0, buried)),
            State(MovOhmu.DigOut, 2.5f, next: MovOhmu.Crawl, new(0, buried, up), new(0.6f, new(0, 0.8f, 0), up), new(1, level, level)),
            State(MovOhmu.Crawl, 2, next: null, new(0, level, level), new(0.5f, new(0, 0.25f, 0), new(2.5f, 0, 0)), new(1, level, level)) with { loops = true },
            State(MovOhmu.DigIn, 2.6f, next: null, new(0, level, level), new(0.3f, new(0, 0.4f, 0), down), new(1, buried, down)),
            State(MovOhmu.Dead, 3.6f, next: null, new(0, level, level), new(0.3f, new(0, 1.4f, 0), new(-34, 0, 8)),
                new(0.5f, new(0, -0.9f, 0), new(4, 0, 16)), new(1, new(0, -2.6f, 0), new(4, 0, 20))));

        static AnimationState State(string name, float length, string? next, params PoseKey[] keys) =>
            new(name, length, next: next) { tracks = [new("Body", keys)] };
    }
}
