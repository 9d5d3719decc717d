/*
 * Holds the short effects of breaking ice, snow and shrieks as static templates, and makes the
 * templates of scenery that acts. A word looked up in Behaviours gives a function that takes the
 * name of a kind and returns its template, with the picture taken from PropBehaviours. Hearing
 * runs beside that: AddNoise hangs a trigger sphere on the ship, and the component on it calls
 * Hear on the FallingIcicle above whatever collider it touches. Meshes and particle styles are
 * static and shared, while each build makes its own renderers and components.
 */
namespace Shardwake;

/// <summary>Ice that breaks, and what in the scenery of the ice acts.</summary>
public static class IceTemplates
{
    /// <summary>
    /// Green and blue of glint lie above 1, brighter than plain white, and the effects scale it to
    /// their need: glint * 0.5f is (0.45, 0.75, 0.9).
    /// </summary>
    static readonly Color glint = new(0.9f, 1.5f, 1.8f), frost = new(0.6f, 0.78f, 0.9f, 0.4f);

    /// <summary>
    /// The longest life, 1.1, has to stay below the 1.4 after which Spray despawns, or the last
    /// snow would be cut off before it fades to alpha 0.
    /// </summary>
    static readonly ParticleStyle spraying = new()
    {
        burst = 34,
        speed = (4, 15),
        spread = 28,
        life = (0.4f, 1.1f),
        size = (0.5f, 1.3f),
        endSize = 1.8f,
        radius = 0.8f,
        drag = 1.5f,
        color = Paints.Snow.WithAlpha(0.8f),
        endColor = Paints.Snow.WithAlpha(0),
        pull = new(0, -15, 0),
    };

    static readonly Mesh heat = HazeModels.Cloud("Heat", Vector3.UnitX, Color.Hex(0xf08030), 0.6f, new(6.4f, 6.4f, 0));

    /// <summary>
    /// The seeds 1, 2 and 3 give three different lumps, built once and shared by the debris of each
    /// Shatter.
    /// </summary>
    static readonly Mesh[] pieces = [.. Enumerable.Range(1, 3)
        .Select(seed => new MeshBuilder("IcePiece").Paint(Paints.Ice, 0.15f).Rock(default, 0.2f, seed, detail: 0, bumps: 0.6f).Build())];

    public static readonly Template Shatter = new("IceShatter", o => o
        .Add(new AutoDespawn(1.3f))
        .Burst(new ParticleStyle
        {
            burst = 7,
            speed = (0.5f, 3.5f),
            life = (0.4f, 1),
            size = (0.6f, 1.4f),
            endSize = 1.6f,
            color = frost,
            endColor = frost.WithAlpha(0),
            radius = 0.6f,
            drag = 3,
        }, EffectPictures.Soot)
        .Flash(glint * 0.7f, 2.4f, 0.12f)
        .Sparks(glint, 9, speed: 10, size: 0.06f)
        .Debris(pieces, 9, speed: 7, size: 0.9f)
        .Lamp(glint, 6, 0.2f));

    /// <summary>Trickles from the root where an icicle tears off.</summary>
    public static readonly Template Frost = new("IceFrost", o => o
        .Add(new AutoDespawn(1.2f))
        .Burst(new ParticleStyle
        {
            burst = 14,
            speed = (0.2f, 2),
            life = (0.4f, 1.1f),
            size = (0.05f, 0.14f),
            color = glint,
            endColor = glint.WithAlpha(0),
            pull = new(0, -9, 0),
            radius = 0.7f,
        })
        .Flash(glint * 0.5f, 2, 0.15f));

    /// <summary>Something breaks through the snow.</summary>
    public static readonly Template Spray = new("SnowSpray", o => o
        .Add(new AutoDespawn(1.4f))
        .Child("Snow", turn: new(-90, 0, 0), build: s => s.Add(new Particles(spraying) { surface = EffectPictures.Soot })));

    /// <summary>A shriek can be seen.</summary>
    public static readonly Template ShriekRing = new("ShriekRing", o => o
        .Add(new AutoDespawn(1))
        .Ring(Paints.Magenta * 1.2f, 16, 0.5f)
        .Ring(Paints.Magenta * 0.7f, 16, 0.6f, delay: 0.12f)
        .Ring(Paints.Magenta * 0.4f, 16, 0.7f, delay: 0.24f));

    /// <summary>How loud the ship is: what hangs above it comes down.</summary>
    public static void AddNoise(SceneObject ship)
    {
        // Comes first, because Noise puts its sphere on this layer.
        Layers.SetUpNoise();
        ship.Child(Noise(3));
    }

    /// <summary>Whoever listens is shaken off within this reach.</summary>
    public static SceneObject Noise(float reach) => new SceneObject("Noise") { layer = Layers.Noise }
        .Add(new SphereCollider(reach) { isTrigger = true }).Add(new ShriekBatActivationRange());

    /// <summary>Scenery that acts, by the word that the table of kinds has for it.</summary>
    public static readonly Dictionary<string, Func<string, Template>> Behaviours = new()
    {
        ["iceCube"] = kind => new(kind, o =>
        {
            // no two look alike
            var look = PropBehaviours.Picture(kind);
            // Rolled inside the build, so each run draws its own offset and brightness; outside
            // it, cubes of a kind would share one roll.
            look.pictureOffset = new Vector2(Rng.value, Rng.value);
            look.color = Color.White * Rng.Range(0.86f, 1.1f);
            o.Add(look).Add(new BoxCollider(look.mesh.bounds.size)).Add(new HitFlash()).Add(new IceCube());
        }),
        ["fallingIcicle"] = kind => new(kind, o =>
        {
            var look = PropBehaviours.Picture(kind);
            var box = look.mesh.bounds;
            // The tip is how far the mesh reaches below its origin: a lowest point at y = -3 gives
            // 3.
            o.Add(look).Add(new MeshCollider(look.mesh)).Add(new FallingIcicle { tip = -box.min.Y })
                .Child("Ear", build: ear =>
                {
                    // A layer belongs to a whole object, so the ear is a child and the icicle
                    // keeps its own layer. It has to stay below the icicle, since the listener
                    // climbs from it with GetInParents.
                    ear.layer = Layers.Noise;
                    ear.Add(new BoxCollider(box.size) { isTrigger = true, center = box.center });
                });
        }),
        ["blastDoor"] = kind => Door(kind, isFast: false),
        ["blastPlate"] = kind => Door(kind, isFast: true),
        ["running"] = kind => new(kind, o => o.Add(PropBehaviours.Picture(kind)).Add(new RotateConstantly(0, 0, 0.7f))
            .Child("Heart", build: h => h.Add(new MeshRenderer(EngineZeroModels.Heart) { surface = Surfaces.Blaze }).Add(new RotateConstantly(0, 0, -3)))
            .Child("Glow", build: g => g.Add(new MeshRenderer(heat) { surface = HazeModels.Far }))),
        ["foam"] = kind => new(kind, o =>
        {
            // Called twice on purpose: FxFoam handles two layers, and each needs a renderer of its
            // own.
            var (first, second) = (PropBehaviours.Picture(kind), PropBehaviours.Picture(kind));
            o.Child("First", build: f => f.Add(first)).Child("Second", build: s => s.Add(second))
                .Add(new FxFoam { rendFoamLayerA = first, rendFoamLayerB = second });
        }),
    };

    static Template Door(string kind, bool isFast)
    {
        // Built when the first door of this kind needs it, then shared by the later ones, as the
        // Lazy lives outside the build.
        Lazy<Mesh> lamps = new(() =>
        {
            var box = SceneryModels.Find(kind).bounds;
            // Two strips on the front face, half an extent below and above the middle.
            return new MeshBuilder("DoorLamps").Paint(Paints.ColdLamp, 2)
                .Row(2, new(0, box.extents.Y, 0), l => l.Box(new(0, -box.extents.Y / 2, box.min.Z), new(box.extents.X, 0.16f, 0.04f))).Build();
        });
        return new(kind, o =>
        {
            var look = PropBehaviours.Picture(kind);
            var lights = new MeshRenderer(lamps.Value) { surface = Surface.Light };
            // The gate holds the very renderer and shaker that are added to the door below, so
            // replace them in both places.
            var gate = new MovGate { isFastGate = isFast, lightsObject = lights, pObjShake = new PerlinObjectShake() };
            o.Add(look).Add(new BoxCollider(look.mesh.bounds.size)).Add(gate.pObjShake)
                .Child("Lights", build: l => l.Add(lights))
                .Add(gate).Add(new LowDoor { gate = gate });
        });
    }
}
