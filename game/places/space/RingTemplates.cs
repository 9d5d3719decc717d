/*
 * Assembles the space rings: scene objects, renderers, colliders, particles, and the references by
 * which S01_SpaceRings runs them. Between makes the group with one controller and has Build called
 * for each ring. Build sets nodes and generators on a circle, adds barriers and orb sprays, and
 * hands them to the ring's component. Its order matters, since it collects renderers and particles
 * by searching what the ring holds at that moment.
 */
namespace Shardwake;

/// <summary>The three great rings that the fleet's way leads through.</summary>
public static class RingTemplates
{
    public const float Radius = 6.2f;
    const float Lean = 15, Margin = 50;

    /// <summary>The field is as deep as a leaning ring, so that what is seen to be hit is hit.</summary>
    const float Depth = 3.8f;

    static readonly Color storm = new(0.8f, 0.4f, 1.2f);

    /// <summary>
    /// Also serves as a mark: Build finds the particles of the charge by this style, so whatever
    /// carries it starts and stops with the ring.
    /// </summary>
    static readonly ParticleStyle charging = new()
    {
        rate = 70,
        speed = (0.5f, 3),
        life = (0.15f, 0.4f),
        size = (0.05f, 0.12f),
        color = storm * 2,
        endColor = storm.WithAlpha(0),
        radius = 0.7f,
        streak = 0.05f,
    };

    static readonly ParticleStyle burning = new()
    {
        rate = 45,
        speed = (0.4f, 1.8f),
        life = (0.5f, 1.3f),
        size = (0.8f, 1.8f),
        endSize = 1.4f,
        color = new(1.6f, 0.7f, 0.3f, 0.6f),
        endColor = new(0.3f, 0.08f, 0.1f, 0),
        radius = 0.5f,
    };

    /// <summary>Each ring between two generators. All turn together, every second one the other way.</summary>
    public static SceneObject Between(Vector3[] generators)
    {
        // Generators must come in pairs, one after the other: an odd last one fails at pair[1],
        // and an empty array at middles[0]. Sorting by x makes the leftmost ring the origin of the
        // group and lets the directions alternate from left to right.
        Vector3[] middles = [.. generators.Chunk(2).Select(pair => (pair[0] + pair[1]) / 2).OrderBy(middle => middle.X)];
        var controller = new S01_SpaceRingsController { turnSpeed = 2.6f };
        var group = new SceneObject("SpaceRings") { localPosition = middles[0] }.Add(controller);
        foreach (var (i, middle) in middles.Index())
            group.Child($"Ring {i}", at: middle - middles[0], turn: new(0, Lean, 0),
                build: ring => Build(ring, new() { mainController = controller, direction = i % 2 == 0 ? 1 : -1 }));
        return group;
    }

    static void Build(SceneObject o, S01_SpaceRings ring)
    {
        MeshRenderer frame = new(RingModels.Ring) { surface = Surfaces.Hull }, coil = new(RingModels.Coil);
        SceneObject[] nodes = [.. Enumerable.Range(0, 8).Select(i => OnCircle(new("Node"), 22.5f + 45 * i, Radius - 0.2f))];
        var (a, b) = (Generator(90), Generator(270));
        foreach (var part in (SceneObject[])[.. nodes, a, b]) o.Child(part);
        foreach (var node in nodes) node.Add(new MeshRenderer(RingModels.Node));
        o.Child("Frame", build: f => f.Add(frame).Add(coil));

        ring.hpManagerGenA = a.Get<Enm_HP_Manager>()!;
        ring.hpManagerGenB = b.Get<Enm_HP_Manager>()!;
        ring.orbSpawnerScriptA = Spray(o, a);
        ring.orbSpawnerScriptB = Spray(o, b);
        // Nodes 1 and 6 sit at 67.5 and 292.5 degrees, 2 and 5 at 112.5 and 247.5. Each pair
        // shares its x, about 2.3 and -2.3, so both bolts stand upright in the ring. Barrier
        // relies on that, as it doesn't turn its collider.
        ring.lightningArcs = [Barrier(o, nodes[1], nodes[6]), Barrier(o, nodes[2], nodes[5])];
        ring.damageArea = [.. ring.lightningArcs.Select(bolt => bolt.owner.Get<Collider>()!)];
        // Must come after the barriers, which add sprites and particles to their nodes. The fire
        // of the generators has another style and is left out.
        ring.pfxActive = [.. o.All<Particles>().Where(p => p.style == charging)];
        ring.glowColor = storm;
        ring.glowing = [coil, .. o.All<SpriteRenderer>()];
        ring.hulls = [.. o.All<MeshRenderer>()];
        ring.explosionPrefab = EffectTemplates.Explosion;
        // Thirty steps of 12 degrees make one full round, starting at the upper generator.
        ring.exploPositions = [.. Enumerable.Range(0, 30).Select(i => OnCircle(new("Explosion"), 90 + 12 * i, Radius + 0.4f))];
        foreach (var place in ring.exploPositions) o.Child(place);
        o.Add(ring);
    }

    /// <summary>Its y axis looks at the middle of the ring.</summary>
    static SceneObject OnCircle(SceneObject part, float angle, float radius)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        part.localPosition = new Vector3(cos, sin, 0) * radius;
        // At 90 degrees, the top, this gives 180, so the part hangs upside down and faces the
        // middle.
        part.localEulerAngles = new Vector3(0, 0, angle + 90);
        return part;
    }

    static SceneObject Generator(float angle)
    {
        var generator = OnCircle(new("Generator"), angle, Radius);
        var hull = new MeshRenderer(RingModels.Generator);
        var fire = new SceneObject("Fire") { active = false }.Add(new Particles(burning) { surface = EffectPictures.Fire });
        // so far that none is lost when it swings out of the picture again
        generator.Enemy(hp: (22, 26, 30), score: 500, margin: Margin)
            .Add(hull).Add(new BoxCollider(1.9f, 2.2f, Depth)).Bursts(EffectTemplates.BigExplosion, Sounds.ExplosionLarge)
            .Child("Core", at: new(0, 0.5f, 0), build: core => core
                .Add(new MeshRenderer(RingModels.GeneratorCore))
                .Add(new SpriteRenderer { size = new(3.4f), color = Color.Black })
                .Add(new Particles(charging) { playsAtOnce = false }))
            .Child(fire).StaysBehind();
        // A dead generator stays as a burning wreck without its core. It drops no orbs itself, as
        // S01_SpaceRings switches on the sprays when the ring breaks up.
        var kill = generator.Get<Enm_Kill>()!;
        (kill.dontDestroyOnDeath, kill.spawnOrbsOnDeath) = (true, false);
        (kill.activateOnDeath, kill.deactivateOnDeath) = (fire, generator.Find("Core"));
        return generator;
    }

    static OrbSpawner Spray(SceneObject ring, SceneObject generator)
    {
        var spray = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsDistance = 4 };
        // The turn points the z axis of the spray at the middle of the ring: down from the upper
        // generator, up from the lower.
        ring.Child("Orbs", at: generator.localPosition, build: o => o.Add(spray), turn: new(generator.localPosition.Y > 0 ? 90 : -90, 0, 0));
        return spray;
    }

    static LightningBolt Barrier(SceneObject ring, SceneObject from, SceneObject to)
    {
        Vector3 start = from.localPosition, end = to.localPosition;
        var bolt = new LightningBolt { start = from, end = to, color = storm * 1.3f };
        // Bolt and collider share one object, so that Build can get the collider from the bolt's
        // owner. The collider starts disabled and is enabled by SetDischarge.
        var area = new SceneObject("Barrier") { tag = Tags.DamageArea, layer = Layers.EnemyShots, localPosition = (start + end) / 2 };
        ring.Child(area.Add(bolt).Add(new BoxCollider(0.5f, Vector3.Distance(start, end), Depth) { isTrigger = true, enabled = false }));
        // The sprites start black and show once Glow gives them light.
        foreach (var node in (SceneObject[])[from, to])
            node.Add(new SpriteRenderer { size = new(2), color = Color.Black }).Add(new Particles(charging) { playsAtOnce = false });
        return bolt;
    }
}
