/*
 * Wires scenery to the components that drive it. Behaviours turns a kind into a template, while
 * Barriers builds lightning from positions alone, with one FlashController that gives its barriers
 * their turns. Lamps, particles, bolts and colliders are made first, then both put on objects and
 * handed to their component, so the two have to be the same instance.
 */
namespace Shardwake;

/// <summary>Scenery of the last place that acts.</summary>
public static class FortressTemplates
{
    /// <summary>
    /// Read while discharge is being filled, so it has to stay above it.
    /// </summary>
    static readonly Color spark = new(1.4f, 0.6f, 0.9f);

    static readonly ParticleStyle dust = new()
    {
        burst = 12,
        speed = (0.6f, 3.4f),
        life = (0.5f, 1.5f),
        size = (0.05f, 0.14f),
        color = Paints.Gold * 1.6f,
        endColor = Paints.Gold.WithAlpha(0),
        radius = 2,
        drag = 1,
    };

    static readonly ParticleStyle discharge = new()
    {
        rate = 60,
        speed = (1, 5),
        life = (0.15f, 0.4f),
        size = (0.05f, 0.1f),
        color = spark * 1.5f,
        endColor = spark.WithAlpha(0),
        radius = 0.3f,
        streak = 0.05f,
    };

    public static readonly Template BeamGun = BeamGuns.Gun("MarbleBeamGun", Paints.Violet, Paints.Marble, Paints.Gold, asleep: -250);

    /// <summary>By the word that the table of kinds has for it.</summary>
    public static readonly Dictionary<string, Func<string, Template>> Behaviours = new()
    {
        ["conduit"] = kind => new(kind, o => o.Add(PropBehaviours.Picture(kind)).Add(new Conduit())),
        ["glowRock"] = kind => new(kind, o =>
        {
            var look = PropBehaviours.Picture(kind);
            var (lamp, glitter) = (new PointLight { color = Paints.Gold }, new Particles(dust) { playsAtOnce = false });
            o.Add(look).Add(new MeshCollider(look.mesh)).Add(glitter)
                .Child("Lamp", build: l => l.Add(lamp))
                .Add(new HiveGlowRock { rend = look, lightSource = lamp, pfxFairyDust = glitter });
        }),
    };

    /// <summary>Lightning between the poles, each from an upper one to the lower one that leans towards it, in turn.</summary>
    public static SceneObject Barriers(Vector3[] poles)
    {
        var turns = new FlashController();
        var group = new SceneObject("Barriers").Add(turns);
        // Both lists run from left to right, so Zip joins like with like: upper poles at x 0 and 8
        // and lower ones at 3 and 11 give 0 to 3 and 8 to 11. It takes four poles; with three, one
        // would be in both lists.
        var (upper, lower) = (poles.OrderByDescending(pole => pole.Y).Take(2).OrderBy(pole => pole.X), poles.OrderBy(pole => pole.Y).Take(2).OrderBy(pole => pole.X));
        // The barriers strike in turns 1 and 3 of the controller's four; 2 and 4 are pauses, in
        // which the next one shows its thread.
        foreach (var (i, (from, to)) in upper.Zip(lower).Index()) group.Child(Barrier(from, to, turns, 1 + 2 * i));
        return group;
    }

    static SceneObject Barrier(Vector3 from, Vector3 to, FlashController turns, int turn)
    {
        var middle = (from + to) / 2;
        SceneObject start = new("Start") { localPosition = from - middle }, end = new("End") { localPosition = to - middle };
        // The collider's height is the distance between the poles, so y is turned onto the line
        // that joins them. The two must differ, or there is no direction to normalize.
        var arc = new SceneObject("Arc") { tag = Tags.DamageArea, layer = Layers.EnemyShots, localRotation = Turn.Between(Vector3.UnitY, Vector3.Normalize(to - from)) };
        var flasher = new Flasher
        {
            flashController = turns,
            screenBoundsCheck = new() { despawnOffsetX = 3 },
            lightning = new() { start = start, end = end, color = spark },
            flashCollider = new BoxCollider(0.5f, Vector3.Distance(from, to), 3) { isTrigger = true },
            pfxEmitters = [new(discharge) { playsAtOnce = false }, new(discharge) { playsAtOnce = false }],
            myFlashIds = [turn],
        };
        return new SceneObject("Barrier") { localPosition = middle }
            .Add(flasher.screenBoundsCheck).Add(flasher.lightning)
            .Child(start.Add(flasher.pfxEmitters[0])).Child(end.Add(flasher.pfxEmitters[1])).Child(arc.Add(flasher.flashCollider))
            .Add(flasher);
    }
}
