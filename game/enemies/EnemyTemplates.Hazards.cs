/*
 * Builds the templates of mines, rocks, missile floaters, plasma spheres, hover balls and
 * slimeballs. Each builder calls Enemy first in its chain, because the calls that set bursts, orbs
 * and escape rules look up the Enm_Kill it adds. Objects that a behaviour steers are made
 * beforehand, then both handed to it and hung in the tree. Rock and Floater are recipes shared by
 * two templates each, and the space mine, the hover ball and the slimeball carry a creator for
 * EnemyShotTemplates.Ring.
 */
namespace Shardwake;

/// <summary>What drifts, rolls or lies in wait.</summary>
public static partial class EnemyTemplates
{
    public static readonly Template SpaceMine = new("SpaceMine", o =>
    {
        const float size = 1.25f;
        // Both looks are made here and hung under the mine below, and the behaviour holds a
        // reference to each. The collider sits on the root, outside their scale, so it is
        // multiplied by size itself: 0.55 * 1.25 gives about 0.69.
        var mine = new MovSpaceMine
        {
            spaceMineActive = Part(EnemyModels.SpaceMineArmed, size),
            spaceMineInactive = Part(EnemyModels.SpaceMine, size),
            spawnOnSelfdestruct = new CreateObject { objectToCreate = EnemyShotTemplates.Ring },
        };
        var armed = mine.spaceMineActive.Get<MeshRenderer>()!;
        armed.emission = Paints.Ember;
        mine.spaceMineActive
            .Add(new GlowSine { rends = [armed], glowSpeed = 100, glowMinFactor = 0.5f, glowMaxFactor = 1.5f })
            .Child("Glow", build: glow => glow.Add(new SpriteRenderer { size = new(3), color = Paints.Ember }));
        o.Enemy(hp: (4, 7, 10), score: 200)
            .Add(new SphereCollider(0.55f * size))
            .Child(mine.spaceMineActive).Child(mine.spaceMineInactive)
            .BurstsMedium().StaysBehind()
            .Add(mine.spawnOnSelfdestruct).Add(mine);
    });

    public static readonly Template RollMine = new("RollMine", o =>
    {
        // One radius serves the collider, the height of the gun on top of the ball and the
        // distance the probe keeps from the floor; they must agree.
        const float radius = 0.55f;
        // Only this object is given to the mover as the ball. Gun and glow hang on the root, so
        // they do not roll with it; the five bullets fan over 120 degrees, 30 apart.
        var ball = new SceneObject("Ball").Child("Model", turn: new(0, 90, 0), build: m => m.Add(new MeshRenderer(EnemyModels.RollMine)));
        var glow = new SpriteRenderer { size = new(3.2f), color = Paints.Ember * 1.5f };
        o.Enemy(hp: (4, 6, 9), score: 2000, margin: 3)
            .Add(new SphereCollider(radius)).Child(ball)
            .Child("Glow", build: g => g.Add(glow))
            .Gun(at: new(0, radius, 0), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletsPerBlast = 5, spreadAngle = 120, bulletSpeed = 7 },
                turn: new(-90, 90, 0))
            .BurstsMedium().StaysBehind()
            .Add(new MovRollMine { rollMineObj = ball, glowObj = glow })
            .Add(new MovRollMineProbe { distFloor = radius });
    });

    /// <summary>
    /// AsteroidSmall must stand before Asteroid. Static fields are set in the order they are
    /// written, and Asteroid passes the value on at once; the other way round it would get null and
    /// be built as a piece itself.
    /// </summary>
    public static readonly Template
        AsteroidSmall = Rock("AsteroidSmall", EnemyModels.AsteroidSmall, 0.5f, hp: (3, 4, 5), score: 50),
        Asteroid = Rock("Asteroid", EnemyModels.Asteroid, 1.05f, hp: (6, 9, 12), score: 150, AsteroidSmall);

    public static readonly Template
        MissileFloater = Floater("MissileFloater", isWide: false),
        MissileFloaterWide = Floater("MissileFloaterWide", isWide: true);

    public static readonly Template PlasmaSphere = new("PlasmaSphere", o =>
    {
        var mover = new CharacterMover(0.6f, 1.2f) { mask = Layers.Ground };
        o.Enemy(hp: (3, 5, 7), score: 1000)
            .Model(EnemyModels.PlasmaSphere, new SphereCollider(0.5f), new RotateConstantly(3, 5, 2))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(3), color = Paints.Magenta }))
            .BurstsSmall().StaysBehind()
            .Add(mover).Add(new MovPlasmaSphere { cCon = mover, targetScale = 1.4f });
    });

    public static readonly Template HoverBall = new("HoverBall", o =>
    {
        // Size scales the model, the hit sphere (0.77) and the mover (0.7 and 1.4) together, so
        // change it here only.
        const float size = 1.4f;
        var ball = new MovHoverBall
        {
            goHoverBallVisual = Part(EnemyModels.HoverBall, size),
            cCon = new CharacterMover(0.5f * size, size) { mask = Layers.Ground },
            createRetaliator = new CreateObject { objectToCreate = EnemyShotTemplates.Ring },
        };
        o.Enemy(hp: (10, 14, 18), score: 2000)
            .Add(new SphereCollider(0.55f * size)).Child(ball.goHoverBallVisual)
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(2.8f), color = Paints.Ember * 0.7f }))
            .BurstsMedium()
            .Add(ball.cCon).Add(ball.createRetaliator).Add(ball);
    });

    /// <summary>Shot in time it leaves energy, else a ring of bullets.</summary>
    public static readonly Template Slimeball = new("Slimeball", o =>
    {
        var glow = new SpriteRenderer { size = new(3), color = Paints.Ember };
        var slime = new MovTojuWaspMissile
        {
            goBall = Part(EnemyModels.Slimeball, 1.4f),
            spawnOnSelfdestruct = new CreateObject { objectToCreate = EnemyShotTemplates.Ring },
        };
        o.Enemy(hp: (3, 5, 7), score: 200)
            .Add(new SphereCollider(0.6f)).Child(slime.goBall).Child("Glow", build: g => g.Add(glow))
            .BurstsSmall()
            .Add(slime.spawnOnSelfdestruct).Add(slime);
        o.Get<Enm_Kill>()!.destroyOnKillBullets = true;
    });

    /// <summary>
    /// Makes a bare model with no health, unlike the Part extension in EnemyParts. It has no parent
    /// yet; the caller must hang it in the tree.
    /// </summary>
    static SceneObject Part(Mesh mesh, float size) => new SceneObject(mesh.name) { localScale = new Vector3(size) }.Add(new MeshRenderer(mesh));

    /// <summary>Pieces of a rock leave one orb, and nobody minds if they get away.</summary>
    static Template Rock(string name, Mesh mesh, float radius, (float, float, float) hp, int score, Template? pieces = null) => new(name, o =>
    {
        var rock = new MovAsteroid { rb = new Body { lockZ = true }, debrisAsteroid = pieces };
        // The margin grows with the rock, so a big one is well out of sight before it is removed:
        // 1.55 for Asteroid, 1 for AsteroidSmall. The spin is drawn at random for each axis.
        o.Enemy(hp, score, margin: radius + 0.5f)
            .Model(mesh, new SphereCollider(radius), new RotateConstantly(Rng.Range(-4f, 4), Rng.Range(-4f, 4), Rng.Range(-4f, 4)))
            .Bursts(pieces == null ? EffectTemplates.SmallRockExplosion : EffectTemplates.RockExplosion, Sounds.ExplosionRock, CameraShakes.Faint)
            .Add(rock.rb).Add(rock);
        var kill = o.Get<Enm_Kill>()!;
        // This assigns and does not add, so a handler set earlier would be lost. BurstsBig adds
        // one, and would have to come after this line.
        kill.onDeathEvent = rock.SpawnDebris;
        kill.countForEscapeAchievement = false;
        // Having no pieces marks a rock as a piece itself. Asteroid stops here and keeps the usual
        // orbs and its place in the kill count; only AsteroidSmall goes on.
        if (pieces != null) return;
        kill.spawnFixedOrbAmount = 1;
        kill.hpManager!.dontCountInKillStats = true;
    });

    static Template Floater(string name, bool isWide) => new(name, o =>
    {
        o.Enemy(hp: (8, 12, 16), score: 300).Model(EnemyModels.MissileFloater, new SphereCollider(0.8f)).BurstsMedium().LeavesMuch().StaysBehind();
        // The same angle places each gun one unit from the centre and turns it outward: first the
        // two along z, then the two along y. All four children are called Gun, so only this order
        // tells them apart.
        foreach (float angle in (ReadOnlySpan<float>)[0, 180, 90, 270])
            o.Gun(at: Vector3.Transform(Vector3.UnitZ, Turn.Euler(angle, 0, 0)), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Missile,
                bulletSpeed = 11,
                acceleration = 0.12f,
                sndGrpShotSound = Sounds.EnemyMissile,
            }, turn: new(angle, 0, 0));
        // The flag is all that separates the two floaters; guns, health and score are the same.
        o.Add(new MovMissileFloater { isWideVariant = isWide });
    });
}
