/*
 * Makes templates for a giant beam gun: it shapes the meshes and wires up the scene objects that a
 * GiantBeamGun component then drives. Gun returns a Template whose callback creates the turning
 * parts, beam, warning line, damage box and lamps, hands them to the component and hangs the same
 * instances in the tree. A moving part has to be in both places, or it is either not driven or not
 * seen. The beam and line meshes are shared by all guns, while the hull meshes belong to one call
 * of Gun.
 */
namespace Shardwake;

/// <summary>The great guns. The muzzle is at the origin, the beam runs along +x.</summary>
public static class BeamGuns
{
    /// <summary>
    /// The barrel lies from x = -17.8 to 0, the beam from 0 to 32. Meshes and colliders both take
    /// their sizes from here, so they change together.
    /// </summary>
    const float Length = 17.8f, Radius = 3.2f, BeamLength = 32, BeamWidth = 1.3f;

    /// <summary>
    /// Modelled at full thickness, a core of radius 0.325 inside a glow of 0.65: GiantBeamGun
    /// scales the ray across from 0 to 1 with its power.
    /// </summary>
    static readonly Mesh beam = new MeshBuilder("GunBeam")
        .Paint(Paints.Ember, 0.9f).AlongX(b => b.Lathe(12, new(0, BeamWidth / 2), new(BeamLength, BeamWidth / 2)))
        .Paint(Color.Hex(0xff90a8), 0.5f).AlongX(b => b.Lathe(10, new(0, BeamWidth / 4), new(BeamLength, BeamWidth / 4)))
        .Build();

    static readonly Mesh line = new MeshBuilder("GunLine")
        .Paint(Color.White, 0.6f).AlongX(b => b.Lathe(4, new(0, 0.05f), new(BeamLength, 0.05f))).Build();

    public static readonly Template Steel = Gun("SteelBeamGun", Color.Hex(0x2c3242), Paints.SteelDark, Paints.Hazard);

    /// <param name="marks">Bands round the barrel, and what turns in its mouth: they shine.</param>
    /// <param name="asleep">As in <see cref="GiantBeamGun"/>.</param>
    public static Template Gun(string name, Color skin, Color plates, Color marks, float asleep = 520)
    {
        // Each mesh is made when the first gun of this template is built, and later guns of the
        // template share it.
        Lazy<Mesh> barrel = new(() => Barrel(name, skin, plates, marks)), ring = new(() => Ring(name, skin, marks)),
            rim = new(() => Disc(name, 2.8f, 0.5f, skin, marks, 8)), disc = new(() => Disc(name, 2.1f, 0.34f, plates, marks, 5)),
            core = new(() => Disc(name, 1.2f, 0.5f, marks, marks, 3));
        return new(name, o =>
        {
            SceneObject Part(string part, Mesh mesh, float x) =>
                new SceneObject(part) { localPosition = new Vector3(x, 0, 0) }.Add(new MeshRenderer(mesh) { surface = Surfaces.Hull });
            SceneObject hoop = Part("Ring", ring.Value, -3.6f), outer = Part("Outer", rim.Value, 0), middle = Part("Middle", disc.Value, 0.05f),
                inner = Part("Inner", core.Value, 0.1f);
            // A share multiplies the turn and its sign gives the direction: at full power, 65
            // degrees a tick, the outer disc makes -97.5. The damage box is 1.04 high, a little
            // less than the beam, and centred at 16 to cover 0 to 32.
            var gun = new GiantBeamGun
            {
                asleep = asleep,
                wheels = [(inner, 1), (hoop, 1), (middle, -1), (outer, -1.5f)],
                ray = new SceneObject("Beam") { tag = Tags.DamageArea, layer = Layers.EnemyShots },
                rayRenderer = new MeshRenderer(beam) { surface = Surface.Light },
                lineRenderer = new MeshRenderer(line) { surface = Surface.Light },
                damageAreaCollider = new BoxCollider(BeamLength, BeamWidth * 0.8f, 3) { isTrigger = true, center = new(BeamLength / 2, 0, 0) },
                lights = [new() { color = marks, range = 7 }, new() { color = Paints.Ember, range = 9 }],
            };
            // GiantBeamGun reads the ScreenBoundsCheck from this same object before it shakes or
            // sounds, and has no fallback if it is missing.
            o.Add(new MeshRenderer(barrel.Value) { surface = Surfaces.Hull })
                .Add(new BoxCollider(Length, Radius * 1.9f, Radius * 1.9f) { center = new(-Length / 2, 0, 0) })
                .Add(new ScreenBoundsCheck { despawnOffsetX = 2, despawnOffsetY = 4 })
                .Child(hoop).Child(outer).Child(middle).Child(inner)
                .Child(gun.ray.Add(gun.rayRenderer).Add(gun.damageAreaCollider))
                .Child("Line", build: l => l.Add(gun.lineRenderer))
                .Child("Top lamp", at: new(-4.5f, 0, -4.5f), build: l => l.Add(gun.lights[0]))
                .Child("Mouth lamp", at: new(1.5f, 0, -1), build: l => l.Add(gun.lights[1]))
                .Add(gun);
        });
    }

    /// <summary>
    /// Lathe points are (place along the barrel, radius): wide up to -8, then a neck of about 2.2
    /// that leaves room for the hoop of 3.15. The marks lie at 1.015 of the radius, just proud of
    /// the skin.
    /// </summary>
    static Mesh Barrel(string name, Color skin, Color plates, Color marks) => new MeshBuilder(name + "Barrel")
        .AlongX(g => g
            .Paint(skin)
            .Lathe(10, new(-Length, 2), new(-Length * 0.92f, Radius), new(-8, Radius), new(-6.6f, 2.3f), new(-2.4f, 2.2f), new(-1.6f, 2.9f), new(0, 2.9f))
            .Greebles(60, 0.3f)
            .Paint(plates).Around(5, f => f.Box(new(Radius * 0.92f, 0, -12.4f), new(0.9f, 1.7f, 6.6f), 0.15f))
            .Around(5, f => f.Box(new(2.3f, 0, -4.2f), new(0.5f, 0.8f, 3), 0.1f))
            .Paint(marks, 1.3f).Row(2, new(0, 0, 7.4f), b => b.Lathe(10, new(-15.9f, Radius * 1.015f), new(-15.5f, Radius * 1.015f)))
            .Lathe(10, new(-1.3f, 2.95f), new(-1, 2.95f)))
        .Build();

    static Mesh Ring(string name, Color skin, Color marks) => new MeshBuilder(name + "Ring")
        .AlongX(g => g
            .Paint(skin).Ring(16, 3.15f, 0.5f, 0.7f)
            .Paint(marks, 1.3f).Around(4, l => l.Box(new(3.15f, 0, 0), new(0.3f, 1.3f, 0.74f))))
        .Build();

    /// <summary>A ring in the mouth with marks that show how fast it turns.</summary>
    static Mesh Disc(string name, float radius, float width, Color skin, Color marks, int count) => new MeshBuilder(name + "Disc")
        .AlongX(g => g
            .Paint(skin).Ring(16, radius - width / 2, width, 0.3f)
            .Paint(marks, 1.5f).Around(count, l => l.Box(new(radius - width / 2, 0, 0), new(width * 0.6f, radius * 0.5f, 0.34f))))
        .Build();
}
