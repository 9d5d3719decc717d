/*
 * Assembles the boss and wires its components to each other. Look makes the visible body, eye, lid
 * and tubes without health or guns, so that the intro can use them as well; Build takes the same
 * result and adds what a fight needs. The order in Build matters: the tubes come before AddEye,
 * which needs two of them, and AddEye before AddWyrm, which needs the health and the B02_Eye it
 * adds.
 */
namespace Shardwake;

/// <summary>The parts of the Sleeper. It fills the right side of the field and what lies behind it.</summary>
public static class Sleeper
{
    /// <summary>
    /// With the guide's gap of 0.9 the wyrm is 25 * 0.9 = 22.5 long, and the guide works out where
    /// the tail is from this count.
    /// </summary>
    const int Links = 26;
    const float Darkened = 0.6f;
    static readonly Vector3 eyeAt = new(9, 0, 0), eyeTurn = new(0, 245, 0), mouthTurn = new(0, 264, 0);

    /// <summary>
    /// Built on first use and then shared, so the sleeper of the intro and that of the fight draw
    /// the same body mesh.
    /// </summary>
    static readonly Lazy<Mesh> body = new(() => SleeperModels.Body(eyeAt, SleeperPaths.Mouths)), bones = new(SleeperModels.Bones);

    static readonly ParticleStyle splatter = new()
    {
        rate = 36,
        speed = (3, 9),
        spread = 34,
        life = (0.3f, 0.8f),
        size = (0.12f, 0.4f),
        radius = 0.9f,
        color = Paints.Amber * 0.9f,
        endColor = Paints.Flesh.WithAlpha(0),
        pull = new(0, -9, 0),
    };

    /// <summary>What is seen of it, asleep.</summary>
    public sealed record Parts(SceneObject whole, SceneObject eye, B02_Lid lid, (SceneObject mouth, Renderer look)[] tubes);

    public static Parts Look()
    {
        var whole = new SceneObject("Body")
            .Child("Hill", build: hill => hill
                .Add(new MeshRenderer(body.Value) { color = (Color.White * Darkened).WithAlpha(1) }).Add(new B02_Body()));
        SceneObject Half() => new SceneObject("Lid").Add(new MeshRenderer(SleeperModels.EyeLid));
        var eye = new SceneObject("Eye") { localPosition = eyeAt };
        var lid = new B02_Lid
        {
            upper = Half(),
            lower = Half(),
            eyeLight = new PointLight { color = Paints.Ember, range = 13 },
            glow = new SpriteRenderer { size = new(8), color = Paints.Ember * 0.5f },
        };
        // the glow is before the socket, which would cut it off
        eye.Add(lid).Add(lid.eyeLight).Child("Glow", at: new(-1.3f, 0, -2.6f), build: g => g.Add(lid.glow))
            .Child("Ball", turn: eyeTurn, build: ball => ball.Add(new MeshRenderer(SleeperModels.Eye)).Child(lid.upper).Child(lid.lower));
        // ToArray runs this at once and only once. The lambda also hangs each mouth on the body,
        // so a lazy sequence would build and attach new tubes whenever it was read.
        var tubes = SleeperPaths.Mouths.Select((at, i) =>
        {
            var look = new MeshRenderer(SleeperModels.Tube) { color = (Color.White * B02_Tube.Resting).WithAlpha(1) };
            var mouth = new SceneObject("Tube") { localPosition = at + new Vector3(SleeperPaths.Inside, 0, 0), localEulerAngles = mouthTurn };
            // no two breathe alike
            whole.Child(mouth.Child("Lips", build: lips => lips.Add(look).Add(new B02_Body { rate = 13 + i, depth = 0.04f })));
            return (mouth, (Renderer)look);
        }).ToArray();
        return new(whole.Child(eye), eye, lid, tubes);
    }

    public static SceneObject Build(B02_BgLights lights, Renderer[] lightRays, SceneObject roofFall)
    {
        var (whole, eye, lid, mouths) = Look();
        B02_Tube[] tubes = [.. mouths.Select(tube => AddTube(tube.mouth, tube.look))];
        // B02_WyrmGuide takes indices below 2 as above, so 0 and 2 give the eye one mouth above
        // and one below.
        var health = AddEye(eye, lid, [tubes[0], tubes[2]]);
        // Reaches the hill and the lips of each tube, as both hang under the body by now. Look
        // leaves this field null, and then they would not speed up when the eye's health is gone.
        foreach (var flesh in whole.All<B02_Body>()) flesh.eyeHpManager = health;
        var skeleton = new SceneObject("Bones") { active = false };
        var bonesShake = new PerlinObjectShake();
        skeleton.Add(new MeshRenderer(bones.Value) { surface = Surfaces.Stone, emission = Paints.Ivory * 0.4f })
            .Add(bonesShake).Add(new B02_Bones { objectShake = bonesShake });

        var boss = new SceneObject("Sleeper") { layer = Layers.EnemyEnts };
        var spray = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 30, orbsDistance = 9 };
        var shake = new PerlinObjectShake();
        var guide = AddWyrm(boss, eye.Get<B02_Eye>()!, health, tubes);
        guide.lightRays = lightRays;
        // The links and the guide are children of the boss, not of the body: when B02_Controller
        // hides the body, the wyrm can go on falling.
        return boss.Child(whole).Child(skeleton)
            .Child("Orbs", at: eyeAt, turn: new(0, 270, 0), build: o => o.Add(spray))
            .Child("Flank", at: new(13.9f, 0, 0), build: o =>
            {
                o.layer = Layers.EnemyEnts;
                o.Add(new BoxCollider(6.2f, 7, 4));
            })
            .Add(new ScreenBoundsCheck()).Add(shake)
            .Add(new B02_Controller
            {
                eyeHpManager = health,
                wyrmGuide = guide,
                bgLights = lights,
                roofFall = roofFall,
                objectShakeBossBody = shake,
                goBossBody = whole,
                goBossBodyBones = skeleton,
                orbSprayOnCriticalHp = spray,
            });
    }

    static Enm_HP_Manager AddEye(SceneObject eye, B02_Lid lid, B02_Tube[] frontTubes)
    {
        // One entry for each index that B02_Eye hands to Fire, 0 to 2 by difficulty.
        var gun = DesertEnemies.Fans(new(-1.8f, 0, 0), [1, 3, 5], angle: 13, speed: 11, Sounds.EnemyShotHeavy);
        // Top to bottom, as B02_Eye counts them from 1 and takes those above 2 for the lower pair.
        // With the wyrm bound for a mouth above, neither easy nor hard set and no raging yet, just
        // number 3 throws, at y -3.
        SceneObject[] slime = [.. new[] { 6f, 3, -3, -6 }.Select(y => new SceneObject("Slime") { localPosition = new Vector3(0, y, 0) })];
        eye.Part(hp: (400, 320, 220), score: 20000).Add(new SphereCollider(1.9f)).Child(gun);
        foreach (var place in slime) eye.Child(place);
        eye.Add(new B02_Eye { lid = lid, gun = gun, frontTubes = frontTubes, slimeballSpawnPos = slime });
        // At zero health the eye has to stay: the guide goes on reading its health and the lid
        // still has to fade its light.
        eye.Get<Enm_Kill>()!.dontDestroyOnDeath = true;
        // so large and so pale it would blind
        eye.Get<HitFlash>()!.hitFlashColor *= 0.4f;
        return eye.Get<Enm_HP_Manager>()!;
    }

    static B02_Tube AddTube(SceneObject mouth, Renderer look)
    {
        mouth.layer = Layers.EnemyEnts;
        // Silent until B02_Tube plays it, on opening and on bleeding.
        var drops = new Particles(splatter) { playsAtOnce = false };
        var gun = DesertEnemies.Fans(new(0, 0, 3), [1, 3, 5], angle: 14, speed: 9, Sounds.EnemyVolley);
        var tube = new B02_Tube { mouth = mouth, gun = gun, look = look, pfxSplatter = drops };
        mouth.Child("Drops", at: new(0, 0, 3.2f), build: d => d.Add(drops)).Child(gun)
            .Add(new BoxCollider(2.6f, 2.6f, 3) { center = new(0, 0, 1) }).Add(tube);
        return tube;
    }

    static B02_WyrmGuide AddWyrm(SceneObject boss, B02_Eye eye, Enm_HP_Manager health, B02_Tube[] tubes)
    {
        SceneObject[] links = [.. Enumerable.Range(0, Links).Select(i =>
        {
            var shake = new PerlinObjectShake();
            float girth = SleeperPaths.Girth(i, Links);
            // Girth scales x and y but not z, so a thin link is as long as a thick one and the
            // even gap along the path still fits.
            return new SceneObject($"Link {i}") { layer = Layers.EnemyEnts, localScale = new Vector3(girth, girth, 1) * 1.1f, active = false }
                .Add(new MeshRenderer(i == 0 ? SleeperModels.Head : SleeperModels.Segment)).Add(new SphereCollider(0.66f * girth))
                .Add(shake).Add(new B02_WyrmDeathHandler { objectShake = shake });
        })];
        foreach (var link in links) boss.Child(link);
        var guide = new B02_WyrmGuide { bossEye = eye, eyeHpManager = health, tubes = tubes, wyrmParts = links };
        // The guide moves this object to the head each frame while awake, so its gun goes with the
        // head. The links stay outside it, or they would be dragged along.
        boss.Child("Guide", build: g => g.Add(new ScreenBoundsCheck())
            .Gun(at: default, new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 9 })
            .Add(guide));
        return guide;
    }
}
