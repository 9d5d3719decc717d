/*
 * Holds the templates for four enemies and for the tail that a snake trails behind it. Each
 * template makes the behaviour, its particles and its mover inside its own lambda, so each run
 * gets fresh ones, and then both attaches them to the object and sets them as fields of the
 * behaviour. Looks come from FactoryEnemyModels and movement from the Mov classes. Legs and Gait
 * serve only the Spiderbug, and have to agree on the names of the leg groups.
 */
namespace Shardwake;

/// <summary>What lives in the melt, and what the works send out. Whoever comes alone leaves much energy.</summary>
public static class LavaEnemies
{
    /// <summary>
    /// Sets both the size of the array and the number of segments made. Above 44 the scale of the
    /// last segments would fall to zero or below.
    /// </summary>
    const int TailLength = 25;

    /// <summary>
    /// Has to stand above trailing: static fields are filled from top to bottom, and trailing
    /// copies this colour as it is made.
    /// </summary>
    static readonly Color glow = new(1.9f, 0.5f, 1.2f);

    static readonly ParticleStyle trailing = new()
    {
        rate = 26,
        speed = (0.3f, 1.4f),
        life = (0.15f, 0.45f),
        size = (0.3f, 0.7f),
        endSize = 0.3f,
        color = glow,
        endColor = new(0.8f, 0.05f, 0.25f, 0),
        radius = 0.2f,
    };

    /// <summary>
    /// Soot for a Crasher on its way down; MovCrasher starts it once the carrier has caught fire.
    /// </summary>
    static readonly ParticleStyle smoking = new()
    {
        rate = 40,
        speed = (0.3f, 1.6f),
        life = (0.5f, 1.2f),
        size = (0.5f, 1.1f),
        endSize = 2,
        color = new(0.3f, 0.22f, 0.22f, 0.7f),
        endColor = new(0.2f, 0.14f, 0.14f, 0),
        radius = 0.4f,
    };

    /// <summary>What follows the head for one leap.</summary>
    static readonly Template snakeTail = new("FlemSnakeTail", o =>
    {
        // The manager and its segments know each other: the array is filled in the loop, and each
        // segment gets the manager and its place in the row.
        var tail = new MovFlemSnekTailManager { goTailParts = new MovFlemSnekSegment[TailLength] };
        for (int i = 0; i < TailLength; i++)
        {
            // One particle system for each segment, silent until it is played, so the tail can
            // light up piece by piece.
            var fire = new Particles(trailing) { surface = EffectPictures.Fire, playsAtOnce = false };
            tail.goTailParts[i] = new MovFlemSnekSegment { parentManager = tail, serialNumber = i, pfxFire = fire, explosion = EffectTemplates.SmallExplosion };
            // Segments shrink towards the end: the first has scale 1.1, the last 1.1 - 0.025 * 24
            // = 0.5.
            o.Child($"Segment {i}", build: s =>
            {
                (s.tag, s.layer, s.localScale) = (Tags.DamageArea, Layers.EnemyShots, new Vector3(1.1f - 0.025f * i));
                // The collider is a trigger on a damage area: a segment hurts what it touches but
                // does not push it.
                s.Add(new MeshRenderer(FactoryEnemyModels.SnakeSegment)).Add(new SphereCollider(0.45f) { isTrigger = true }).Add(fire).Add(tail.goTailParts[i]);
            });
        }
        o.Add(tail);
    });

    public static readonly Template FlemSnake = new("FlemSnake", o => o
        .Enemy(hp: (6, 9, 12), score: 4000, margin: 16)
        .Model(FactoryEnemyModels.SnakeHead, new SphereCollider(1))
        .BurstsMedium()
        .LeavesMuch()
        .Add(new MovFlemSnek { tail = snakeTail }));

    public static readonly Template PathBlocker = new("PathBlocker", o =>
    {
        o.Enemy(hp: (8, 12, 16), score: 3000, margin: 4)
            .Model(FactoryEnemyModels.PathBlocker, new SphereCollider(1.1f))
            .BurstsMedium()
            .LeavesMuch();
        // Half a turn about x points the flame down, out of the nozzle at the bottom of the model.
        var burner = new SceneObject("Burner") { localPosition = new Vector3(0, -0.7f, 0), localEulerAngles = new Vector3(180, 0, 0) };
        var (flames, area) = FactoryTemplates.Flame(burner);
        // The behaviour gets flame, area and collider separately. The area has to carry a
        // collider, as the field is filled without a check.
        o.Child(burner).Add(new MovPathBlocker { pfxFlameThrow = flames, goDamageArea = area, collDamageArea = area.Get<Collider>()! });
    });

    public static readonly Template Crasher = new("Crasher", o =>
    {
        // MovCrasher sets the mover's mask and its answer to a touch when it starts, so neither is
        // set here.
        var crasher = new MovCrasher
        {
            cCon = new CharacterMover(0.8f, 1.6f),
            createObjectTriggerExplosion = new CreateObject { objectToCreate = EffectTemplates.Explosion },
            pfxSmoke = new Particles(smoking) { surface = EffectPictures.Soot, playsAtOnce = false },
        };
        // It catches fire at three quarters of its points: with 7 on hard that is at 5.25.
        o.Enemy(hp: (5, 6, 7), score: 4000, margin: 3)
            .Model(FactoryEnemyModels.Crasher, new BoxCollider(2, 1.3f, 2.8f))
            .BurstsBig()
            .LeavesMuch()
            .Child("Smoke", at: new(0, 0, -1.4f), build: s => s.Add(crasher.pfxSmoke))
            .Add(crasher.cCon).Add(crasher.createObjectTriggerExplosion).Add(crasher);
        // Has to follow the chain above, which gives the object its Enm_Kill.
        o.Get<Enm_Kill>()!.achCountAsCrasher = true;
    });

    public static readonly Template Spiderbug = new("Spiderbug", o =>
    {
        // Only the model is scaled. Collider, mover and gun sit on the object itself and keep
        // their sizes, so a change here does not reach them.
        const float size = 1.5f;
        var model = new SceneObject("Model") { localScale = new Vector3(size) }
            .Add(new MeshRenderer(FactoryEnemyModels.SpiderBody)).Child(Legs("LegsA", 0.2f)).Child(Legs("LegsB", -0.2f));
        var bug = new MovSpiderbug { cCon = new CharacterMover(0.8f, 2.2f) { mask = Layers.Ground }, meshTransform = model, anim = Gait() };
        // The gun sits on the bug's back and points straight up from it, with its bullets fanned
        // over 80 degrees.
        o.Enemy(hp: (4, 6, 8), score: 1000, margin: 4)
            .Add(new SphereCollider(1.1f)).Child(model)
            .Gun(at: new(0, 0.8f, 0), turn: new(-90, 270, 0), weapon: new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = Difficulty.Pick(2, 3, 4),
                spreadAngle = 80,
                bulletSpeed = 7,
            })
            .BurstsSmall()
            .LeavesMuch()
            .Add(bug.cCon).Add(bug.anim).Add(bug);
    });

    /// <summary>Half of its legs, on both sides.</summary>
    static SceneObject Legs(string name, float shift)
    {
        var legs = new SceneObject(name);
        // Four legs to a group. The leg model reaches to +x, so 180 makes the left side, and the
        // sign flips to keep both sides mirrored: at z -0.35 the turns are -21 and 201. With
        // shifts of 0.2 and -0.2 the two groups interleave, at -0.15 and 0.45 against -0.55 and
        // 0.05.
        foreach (float z in (ReadOnlySpan<float>)[-0.35f, 0.25f])
            foreach (float side in (ReadOnlySpan<float>)[0, 180])
                legs.Child("Leg", at: new(0, 0, z + shift), turn: new(0, side + z * 60 * (side == 0 ? 1 : -1), 0),
                    build: leg => leg.Add(new MeshRenderer(FactoryEnemyModels.SpiderLeg)));
        return legs;
    }

    /// <summary>
    /// AnimationType picks the state: 10 stands, 20 and 21 both walk, 30 shoots. ShootB has no
    /// exits, so it runs to its end and goes on to Shot. Shot has none for 30, so leaving the value
    /// at 30 does not fire the animation again; it has to change first.
    /// </summary>
    static Animator Gait()
    {
        (string, float, string) On(int type, string state) => (MovSpiderbug.AnimationType, type, state);
        // Ends in the pose it began with, so the loop does not jump. The groups get 20 and -20 and
        // so always swing against each other.
        PoseTrack Sway(string legs, float way) => new(legs, new(0, turn: new(0, -way, 0)), new(0.5f, turn: new(0, way, 0)), new(1, turn: new(0, -way, 0)));
        return new(
            new AnimationState("Idle", 1.2f, loops: true) { exits = [On(20, "Walk"), On(21, "Walk"), On(30, MovSpiderbug.ShootB)] },
            new AnimationState("Walk", 0.3f, loops: true) { exits = [On(10, "Idle"), On(30, MovSpiderbug.ShootB)], tracks = [Sway("LegsA", 20), Sway("LegsB", -20)] },
            new AnimationState(MovSpiderbug.ShootB, 0.35f, next: "Shot")
            {
                tracks = [new("LegsA", new(0, turn: Vector3.Zero), new(0.4f, turn: new(-18, 0, 0)), new(1, turn: Vector3.Zero))],
            },
            new AnimationState("Shot", 1, loops: true) { exits = [On(10, "Idle"), On(20, "Walk"), On(21, "Walk")] });
    }
}
