/*
 * Recipes for the enemies of the ice: a worm made of linked parts, a bat, an alert turret, two
 * walkers and a mech. A recipe builds the visible parts, gives the root its health, score and
 * bursts through Enemy or Mech, and adds the component that moves it. Get only finds what has been
 * added before, so the lines that change a manager come after the calls that set it up. Worm and
 * bat also rely on their movement code to decide when they may die.
 */
namespace Shardwake;

/// <summary>Who lives in the ice, and who was sent there. Whoever comes alone leaves much energy.</summary>
public static class IceEnemies
{
    static readonly ParticleStyle digging = new()
    {
        rate = 40,
        speed = (2, 6),
        spread = 30,
        life = (0.3f, 0.7f),
        size = (0.25f, 0.7f),
        endSize = 1.4f,
        radius = 0.6f,
        color = Paints.Snow.WithAlpha(0.7f),
        endColor = Paints.Snow.WithAlpha(0),
        pull = new(0, -12, 0),
    };

    /// <summary>
    /// Damage goes to the head and the six segments, each with health of its own. MovIceWormMain
    /// watches them: once all segments are at 0 it empties the head, and once the head is at 0 it
    /// lets the root's own zero health count, which ends the worm.
    /// </summary>
    public static readonly Template IceWorm = new("IceWorm", o =>
    {
        const int links = 6;
        const float size = 0.9f, gap = 1.2f;
        // Silent at first, because MovIceWormHead plays it only while the head is hidden and keeps
        // it at the surface.
        var snow = new Particles(digging) { surface = EffectPictures.Soot, playsAtOnce = false };
        var head = Link("Head", IceEnemyModels.IceWormHead, size, hp: (5, 8, 11));
        // Tapers towards the tail: the factor falls from 1.01 for the first link to 0.56 for the
        // sixth, so sizes go from about 0.91 to 0.5. It would drop below 0 at a thirteenth.
        var segments = Enumerable.Range(1, links)
            .Select(i => Link($"Segment {i}", IceEnemyModels.IceWormSegment, size * (1.1f - 0.09f * i), hp: (2, 3, 4))).ToArray();
        for (int i = 0; i < links; i++)
        {
            // under the snow: only the head is seen as it dives in
            segments[i].localPosition = new Vector3(0, -2, gap * (i + 1));
            // The first segment follows the head, every other the one before it. The places set
            // above are only a start, as this component then draws each link in behind its front.
            segments[i].Add(new MovIceWormSegment { transMyParent = i == 0 ? head : segments[i - 1] });
        }
        o.Enemy(hp: default, score: 2000, margin: 6).BurstsMedium().LeavesMuch();
        // The root starts with no health, so without this it would count as dead from the start.
        o.Get<Enm_HP_Manager>()!.ignoreZeroHp = true;
        o.Child(head
                .Gun(at: new(0, -0.2f, 1.4f), Burst(3))
                .Add(new MovIceWormHead { transFirstSegment = segments[0], pfxDig = snow }))
            .Child("Snow", turn: new(-90, 0, 0), build: s => s.Add(snow))
            .Add(new MovIceWormMain
            {
                hpManagerHead = head.Get<Enm_HP_Manager>()!,
                hpManagersSegments = [.. segments.Select(segment => segment.Get<Enm_HP_Manager>()!)],
            });
        // Segments are children of the root, not of each other. If they were nested, each would be
        // carried along rigidly by the one before and could not lag behind it.
        foreach (var segment in segments) o.Child(segment);
    });

    static Enm_Weapon Burst(int shots) => new()
    {
        projectile = EnemyShotTemplates.Bullet,
        aimAtPlayer = true,
        bulletBlasts = shots,
        timeBetweenBlasts = 0.13f,
        bulletSpeed = 8.5f,
    };

    /// <summary>Part of a chain: broken it can no longer be seen or hit, but what follows it still does.</summary>
    static SceneObject Link(string name, Mesh mesh, float size, (float, float, float) hp)
    {
        // Only the look is scaled. The link itself keeps its scale, so the collider has to
        // multiply by size on its own.
        var look = new SceneObject("Look") { localScale = new Vector3(size) }.Add(new MeshRenderer(mesh));
        var link = new SceneObject(name).Part(hp, orbs: 1).BurstsSmall().Add(new SphereCollider(0.75f * size)).Child(look);
        // On death the link hides its look but is not destroyed, because the next segment goes on
        // reading its position through transMyParent.
        var kill = link.Get<Enm_Kill>()!;
        (kill.dontDestroyOnDeath, kill.deactivateOnDeath) = (true, look);
        return link;
    }

    public static readonly Template ShriekBat = new("ShriekBat", o =>
    {
        const float size = 1.5f;
        var visual = new SceneObject("Bat") { localScale = new Vector3(size) }.Add(new MeshRenderer(IceEnemyModels.BatBody));
        // Each wing hangs on a joint whose name the tracks in Wings use, so the names must match.
        // The half turn that points the left wing to -x sits on the inner object, where the
        // animated turn of the joint can't overwrite it.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            visual.Child(side < 0 ? "Left" : "Right", build: joint => joint
                .Child("Wing", turn: new(0, 0, side < 0 ? 180 : 0), build: wing => wing.Add(new MeshRenderer(IceEnemyModels.BatWing))));
        var bat = new MovShriekBat
        {
            visualShriekBat = visual,
            activationRange = IceTemplates.Noise(8),
            animatorShriekBat = Wings(),
            perlinObjectShake = new PerlinObjectShake(),
        };
        // Off until MovShriekBat shrieks, which switches it on for activationRangeTime, 0.2
        // seconds unless changed.
        bat.activationRange.active = false;
        o.Enemy(hp: (3, 4, 4), score: 2000, margin: 3)
            .Add(new SphereCollider(0.8f)).Child(visual)
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(2.6f), color = Paints.Magenta * 0.5f }))
            .Child(bat.activationRange)
            .BurstsSmall().LeavesMuch().StaysBehind()
            .Add(new Body { isKinematic = true }).Add(bat.animatorShriekBat).Add(bat.perlinObjectShake).Add(bat);
        o.Get<Enm_Kill>()!.achCountAsShriekBat = true;
    });

    /// <summary>
    /// Both beats begin and end at 35 degrees, so the loop closes without a jump and a clap leads
    /// back into flight. In the clap the joints rise to 85: the right wing then stands at 85
    /// degrees and the left at 180 - 85 = 95, almost touching overhead. MovShriekBat starts the
    /// clap only from Fly, so the names of the states matter too.
    /// </summary>
    static Animator Wings()
    {
        static PoseTrack[] Beat(float from, float to) =>
        [
            new("Left", new(0, turn: new(0, 0, -from)), new(0.5f, turn: new(0, 0, -to)), new(1, turn: new(0, 0, -from))),
            new("Right", new(0, turn: new(0, 0, from)), new(0.5f, turn: new(0, 0, to)), new(1, turn: new(0, 0, from))),
        ];
        return new(new AnimationState(MovShriekBat.Fly, 0.35f, loops: true) { tracks = Beat(35, -30) },
            new AnimationState(MovShriekBat.Clap, 0.5f, next: MovShriekBat.Fly) { tracks = Beat(35, 85), blend = 0.15f });
    }

    /// <summary>Ice is opened from afar: it fires as soon as it is seen, and its lamp shows it in the darkest niche.</summary>
    public static readonly Template TurretAlert = EnemyTemplates.Sentry("TurretAlert", first: 0.4f, pause: 1.3f, speed: 5, onHard: (3, 1),
        lamp: Paints.Ember * 1.2f);

    public static readonly Template WalkerBot = Walker("WalkerBot", isFast: false), WalkerBotFast = Walker("WalkerBotFast", isFast: true);

    /// <summary>
    /// Both walkers are the same but for their name and isFastVariant, so a change here reaches the
    /// two of them.
    /// </summary>
    static Template Walker(string name, bool isFast) => new(name, o =>
    {
        const float size = 1.7f;
        // The feet of the mesh end at y = -0.19, which is -0.32 at this size, so low puts them
        // about 1.04 below the origin. The walk passes low twice per loop with opposite tilt,
        // which makes two steps.
        Vector3 low = new(0, -0.72f, 0), high = new(0, -0.6f, 0);
        var bot = new MovWalkerBot
        {
            isFastVariant = isFast,
            walkerBotVisual = new SceneObject("Bot").Child("Look", build: l =>
            {
                l.localScale = new Vector3(size);
                l.Add(new MeshRenderer(IceEnemyModels.WalkerBot));
            }),
            walkerBotAnimator = new(new AnimationState("Walk", 0.45f, loops: true)
            {
                tracks =
                [
                    new("Look", new(0, low, new(0, 0, -5)), new(0.25f, high), new(0.5f, low, new(0, 0, 5)), new(0.75f, high), new(1, low, new(0, 0, -5))),
                ],
            }),
            cCon = new CharacterMover(0.5f, 2) { mask = 1 << Layers.Scenery },
        };
        o.Enemy(hp: (4, 6, 9), score: 3000, margin: 2)
            .Add(new BoxCollider(1.2f, 1.8f, 1.6f)).Child(bot.walkerBotVisual)
            .Gun(at: new(0, 0.7f, 1.2f), Burst(2))
            .Gun(at: new(0, 0.7f, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Needle, aimAtPlayer = true, bulletSpeed = 11 })
            .BurstsMedium().LeavesMuch()
            .Add(bot.walkerBotAnimator).Add(bot.cCon).Add(bot);
    });

    public static readonly Template MechStandard = new("MechStandard", o =>
    {
        // A salvo is 3 blasts of 3 bullets, 9 in all, with 0.44 seconds from the first blast to
        // the last.
        o.Mech(MechModels.Body, MechModels.Leg, new MovMechStandard(), new Enm_Weapon
        {
            projectile = EnemyShotTemplates.Bullet,
            bulletBlasts = 3,
            bulletsPerBlast = 3,
            spreadAngle = 30,
            timeBetweenBlasts = 0.22f,
            bulletSpeed = 9,
            sndGrpShotSound = Sounds.EnemyShotHeavy,
        }, hp: (30, 40, 50), score: 10000);
        o.LeavesMuch();
    });
}
