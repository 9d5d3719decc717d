/*
 * Builds the core with its four shells and hands them to the B06_Controller. AddCore fills the
 * controller's fields for the later forms, ties the core to the wall and the sky that it drives,
 * and hangs it under the boss. AddShell makes one quarter at a time, as a child of the core, so
 * the armour goes where the core goes.
 */
namespace Shardwake;

/// <summary>What is behind its face: a living core, and the armour that gathers around it.</summary>
public static partial class Keeper
{
    /// <summary>
    /// The negative speeds make the motes run inwards from the radius, not out of the middle.
    /// </summary>
    static readonly ParticleStyle suction = new()
    {
        rate = 90,
        speed = (-16, -7),
        life = (0.6f, 1.4f),
        size = (0.06f, 0.2f),
        radius = 16,
        color = Paints.Magenta * 1.6f,
        endColor = Color.White,
        streak = 0.05f,
        isLocal = true,
    };

    /// <summary>
    /// One burst of four for each frame in which B06_FracShell finds that its shell has lost
    /// health.
    /// </summary>
    static readonly ParticleStyle splinters = new()
    {
        burst = 4,
        speed = (3, 9),
        life = (0.25f, 0.7f),
        size = (0.08f, 0.24f),
        radius = 1.1f,
        color = Paints.Gold * 1.6f,
        endColor = Paints.Violet.WithAlpha(0),
        drag = 1.5f,
        streak = 0.03f,
    };

    static void AddCore(SceneObject boss, B06_Controller keeper, B06_HexWall wall, B06_FinalSky sky)
    {
        var heart = new MeshRenderer(KeeperModels.Core);
        SceneObject spikes = new("Spikes"), body = new("Body");
        var glow = new SpriteRenderer { size = new(8) };
        var material = new CoreMaterialController
        {
            coreRenderer = heart,
            spikes = spikes,
            colBaseBody = new(1, 0.75f, 0.9f),
            colDangerBody = new(1.15f, 0.8f, 0.5f),
            colBaseRim = Paints.Magenta * 0.2f,
            colDangerRim = Paints.Gold * 0.15f,
        };
        keeper.collCore = new SphereCollider(1.6f);
        keeper.objectShakeCore = new PerlinObjectShake();
        keeper.pfxSuction = new Particles(suction) { playsAtOnce = false };
        // This health is only a start: BeginForm overwrites enemyHP on the same manager when a
        // form begins.
        keeper.goCore = new SceneObject("Core").Part(hp: (300, 300, 300));
        keeper.hpManagerCore = Immortal(keeper.goCore);
        // Reads hpManagerCore, and B06_Core needs these hits in turn, so the order of the three
        // has to stay.
        var hits = new CoreHitReaction { hpManager = keeper.hpManagerCore, coreMaterialController = material, sndGrpCoreHit = Sounds.CoreHit };
        keeper.core = new B06_Core { hits = hits, body = body, glow = glow, finalSky = sky, hexWall = wall };
        // The collider sits on the core itself, while look and glow hang on body, which B06_Core
        // sways and scales: the area that can be hit doesn't sway along.
        keeper.goCore.Add(keeper.collCore).Add(keeper.objectShakeCore).Add(keeper.pfxSuction)
            .Add(new PointLight { color = new(1, 0.6f, 0.8f), range = 18, intensity = 2 })
            .Child(body.Add(material).Child(spikes.Add(heart)).Child("Glow", build: g => g.Add(glow)))
            .Add(hits).Add(keeper.core);
        keeper.pfxCharge = keeper.goCore.Charge(default, ticks: KeeperTemplates.Gathers);
        keeper.wake = new TrailRenderer { width = 4, seconds = 1.3f, color = Paints.Gold * 1.1f, isEmitting = false };
        keeper.goCore.Child("Wake", build: w => w.Add(keeper.wake));
        // A child of the boss, not of the core, so the circle stays where it is when the core
        // moves; the wake travels with the core.
        keeper.goPath = new SceneObject("Path") { active = false }.Add(new MeshRenderer(KeeperModels.Path) { surface = Surface.Light, color = Paints.Gold * 0.5f });
        boss.Child(keeper.goPath);
        keeper.fracShells = [.. Enumerable.Range(0, 4).Select(i => AddShell(keeper.goCore, i))];
        boss.Child(keeper.goCore);
    }

    static B06_FracShell AddShell(SceneObject core, int number)
    {
        // Mesh and collider lie on the diagonal of the shell's own frame, hence the 45 in side:
        // number 1 is turned by 90 degrees and comes in along 135.
        float angle = 90 * number;
        var shell = new B06_FracShell
        {
            objectShake = new PerlinObjectShake(),
            orbSpawner = Orbs(6),
            coll = new BoxCollider(1.9f, 1.9f, 2.6f) { center = new(1.7f, 1.7f, 0) },
            pfxDebrisSpawner = new Particles(splinters) { playsAtOnce = false },
            side = Turn.Way(0, float.DegreesToRadians(angle + 45)),
        };
        // Set after the initializer because it reads side. B06_FracShell starts 16 times side
        // further out and glides to this spot.
        shell.home = shell.side * 0.25f;
        core.Child(new SceneObject($"Shell {number}") { localEulerAngles = new Vector3(0, 0, angle) }
            .Part(hp: (20, 30, 40), score: 500, orbs: 10)
            .BurstsMedium()
            .Add(shell.coll).Add(shell.objectShake).Add(shell.orbSpawner)
            .Child("Look", build: l => l.Add(new MeshRenderer(KeeperModels.FractureShell) { surface = GrownStone.Surface }))
            .Child("Splinters", at: new(1.9f, 1.9f, -0.8f), build: s => s.Add(shell.pfxDebrisSpawner))
            .Add(shell));
        return shell;
    }
}
