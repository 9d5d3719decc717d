/*
 * Puts together the scrap, presses, burners and falling wreck of the works from meshes, particle
 * styles and behaviours. Templates are recipes to be spawned, while Hulk and AddCrushers place
 * their objects at once. Where a behaviour works on another component, the same instance is both
 * added to an object and handed to the behaviour. Flame is shared by whatever needs a column of
 * fire and returns its two parts for the caller to wire up.
 */
namespace Shardwake;

/// <summary>Machines of the works that hurt who comes between them.</summary>
public static class FactoryTemplates
{
    /// <summary>
    /// Must stand above slamming, which reads it: static fields are set in the order they are
    /// written, and below it the smoke would get an empty colour.
    /// </summary>
    static readonly Color dust = new(0.42f, 0.3f, 0.24f, 0.6f);

    static readonly ParticleStyle slamming = new()
    {
        rate = 60,
        duration = 0.3f,
        burst = 20,
        speed = (3, 13),
        life = (0.3f, 0.9f),
        size = (0.6f, 1.5f),
        endSize = 1.9f,
        color = dust,
        endColor = dust.WithAlpha(0),
        radius = 2,
        drag = 3,
    };

    /// <summary>
    /// Speed times life gives the flame's reach, from about 4.2 to 7.7 units. Change it together
    /// with the damageAreaMaxScale of those who burn, or fire and danger part.
    /// </summary>
    static readonly ParticleStyle burning = new()
    {
        rate = 90,
        speed = (13, 17),
        life = (0.32f, 0.45f),
        size = (0.6f, 1),
        endSize = 2.2f,
        spread = 5,
        color = new(2, 0.9f, 1.3f),
        endColor = new(0.9f, 0.08f, 0.3f, 0),
        isLocal = true,
    };

    static readonly ParticleStyle trailing = new()
    {
        rate = 45,
        speed = (1, 5),
        life = (0.8f, 2.2f),
        size = (0.4f, 1.6f),
        endSize = 0.3f,
        color = new(2, 0.9f, 0.3f),
        endColor = new(0.7f, 0.1f, 0.03f, 0),
        radius = 7,
        drag = 1,
    };

    /// <summary>The light of a great fire far below.</summary>
    static readonly Template swallowed = new("Swallowed", o => o.Add(new AutoDespawn(2.6f))
        .Flash(new Color(1.6f, 0.7f, 0.2f), 90, 2.4f)
        .Lamp(Paints.Lava * 3, 90, 2.4f));

    /// <summary>
    /// Each mesh gets a template of its own, with its index in the name and the spin: piece 0 turns
    /// by (5, 3, 7), piece 2 by (7, 3, 3).
    /// </summary>
    public static readonly Template[] Waste = [.. WasteModels.All.Select((mesh, i) => new Template($"Waste{i}", o =>
    {
        o.Enemy(hp: (2, 3, 4), score: 50, margin: 2)
            .Model(mesh, new SphereCollider(0.5f), new RotateConstantly(5 + i, 3, 7 - 2 * i))
            .BurstsSmall()
            .Add(new WastePiece());
        // Enm_Kill is not added by name here, so this has to come after the calls that set up the
        // enemy.
        o.Get<Enm_Kill>()!.countForEscapeAchievement = false;
    }))];

    /// <summary>Pours its scrap through the field from above it.</summary>
    public static readonly Template WastePipe = new("WasteSpawner", o =>
    {
        var screen = new ScreenBoundsCheck { despawnOffsetX = -2, despawnOffsetY = 9 };
        o.Add(screen).Add(new WasteSpawner { screenBoundsCheck = screen, wastePiece = Waste });
    });

    /// <summary>A ship of the fleet, taken apart for the Dagger. What was cut still glows.</summary>
    public static SceneObject Hulk(StageScene stage)
    {
        // Its distance behind the field. From 58 above, FallingHulk lets it drop to 60 below, 118
        // units in about ten seconds.
        const float far = 60;
        var hulk = new SceneObject("Hulk") { localPosition = new(0, 58, far), localEulerAngles = new(0, 35, -74), localScale = new(2.1f) }
            .Add(new MeshRenderer(FleetModels.Wreck) { surface = Surfaces.Hull })
            .Add(new Particles(trailing) { surface = EffectPictures.Fire })
            .Child("Fire", build: f => f.Add(new PointLight { color = Paints.Lava, intensity = 4, range = 34 }))
            .Add(new FallingHulk { plunge = swallowed });
        // As a child of the anchor its local height is counted from there, and FallingHulk ends
        // the fall by that height.
        stage.anchor.Child(hulk);
        return hulk;
    }

    /// <summary>A press for each pair of jaws, from their open places.</summary>
    public static void AddCrushers(Scene scene, Vector3[] jaws)
    {
        // Jaws belong together when their x rounds to the same whole number: 99.8 and 100.3 do,
        // 100.4 and 100.6 do not. The highest and the lowest of a group are used, so give each
        // column two, and keep columns at least a unit apart.
        foreach (var pair in jaws.GroupBy(jaw => MathF.Round(jaw.X)))
        {
            // The roll of 270 points the teeth down, that of 90 up. The yaws are the base from
            // which Crusher works out its pans: the upper jaw goes from -180 open to -202.5 shut,
            // the lower from -45 to -5.
            SceneObject upper = Jaw(pair.MaxBy(jaw => jaw.Y), new(0, -202.5f, 270)), lower = Jaw(pair.MinBy(jaw => jaw.Y), new(0, -22.5f, 90));
            // Silent until Crusher plays it at the slam. It has an object of its own because
            // Crusher moves that to where the jaws meet.
            var smoke = new Particles(slamming) { surface = EffectPictures.Soot, playsAtOnce = false };
            // The lower jaw has no Crusher; the one on the upper jaw drives both. Its start reads
            // this jaw's height and moves the smoke, so both are added first.
            scene.Add(lower);
            scene.Add("Smoke", o => o.Add(smoke));
            // they start just so early that a ship that has fallen back to the left edge finds them open
            scene.Add(upper.Add(new ScreenBoundsCheck { despawnOffsetX = Difficulty.Pick(3, 0, 9.5f) }).Add(new Crusher
            {
                goCounterPart = lower,
                objectShake = upper.Get<PerlinObjectShake>()!,
                objectShakeCounterPart = lower.Get<PerlinObjectShake>(),
                pfxSmashSmoke = smoke,
                looks = [upper.Get<Renderer>()!, lower.Get<Renderer>()!],
            }));
        }
    }

    /// <summary>
    /// The collider runs from x -16.5 to -0.5 and is 0.8 narrower than the mesh one way, so the
    /// very tips of the teeth do not touch.
    /// </summary>
    static SceneObject Jaw(Vector3 tip, Vector3 turn) => new SceneObject("Jaw") { layer = Layers.Scenery, localPosition = tip, localEulerAngles = turn }
        .Add(new MeshRenderer(CrusherModels.Jaw) { surface = Surfaces.Hull })
        .Add(new BoxCollider(CrusherModels.Length, CrusherModels.Width - 0.8f, CrusherModels.Width) { center = new(-CrusherModels.Length / 2 - 0.5f, 0, 0) })
        .Add(new PerlinObjectShake());

    /// <summary>A burner that looks up along its y.</summary>
    public static readonly Template FlameThrower = new("FlameThrower", o =>
    {
        // Flame has already hung both parts on the burner; they are kept here only to be handed to
        // the behaviour.
        var (flames, area) = Flame(o);
        var screen = new ScreenBoundsCheck { despawnOffsetX = 2, despawnOffsetY = 4 };
        o.Add(new MeshRenderer(CrusherModels.Burner) { surface = Surfaces.Hull })
            .Add(screen)
            .Add(new FlameThrower { screenBoundsCheck = screen, pfxFlames = flames, goDamageArea = area, collDamageArea = area.Get<Collider>()! });
    });

    /// <summary>A flame along y, and the area that burns with it: two units long at scale 1.</summary>
    public static (Particles flames, SceneObject area) Flame(SceneObject burner)
    {
        var flames = new Particles(burning) { surface = EffectPictures.Fire, playsAtOnce = false };
        // The box starts at y 0, not around it, so stretching y lengthens it away from the nozzle
        // only: scale 4.2 reaches 8.4 units. It stays disabled until its behaviour lights it.
        var area = new SceneObject("Flame") { tag = Tags.DamageArea, layer = Layers.EnemyShots }
            .Add(new BoxCollider(1.1f, 2, 2) { center = new(0, 1, 0), isTrigger = true, enabled = false });
        burner.Child("Flames", turn: new(-90, 0, 0), build: f => f.Add(flames)).Child(area);
        return (flames, area);
    }
}
