/*
 * Builds a reactor from rings, rods, a core and two glowing sprites, and animates it by a single
 * clock, time. Add places one that starts at 0 and assembles itself; Burning returns one whose
 * clock starts at 60, long after the assembly. OnFrame works out the positions, turns and sizes
 * afresh from time, so nothing else has to be carried from frame to frame.
 */
namespace Shardwake;

/// <summary>The Lantern's reactor. It builds itself: ring after ring comes from behind, round the ship, and locks before its fire.</summary>
public sealed class TutReactor : Component
{
    const float From = -70, Each = 0.55f, Apart = 0.17f, HeadStart = 0.3f;

    /// <summary>How far behind the ship each ring stands, and how wide it is.</summary>
    static readonly (float z, float radius)[] places = [(40, 10), (31, 12), (21, 14), (11, 16), (1, 18)];

    /// <summary>
    /// Has to stay above the meshes: static fields are set in the order of the text, and ring and
    /// rods are painted with these.
    /// </summary>
    static readonly Color gold = Color.Hex(0xffa838), bronze = Color.Hex(0x7c5444), dark = Color.Hex(0x3c3440);

    /// <summary>
    /// Modelled with a radius of about 1, because Build scales each ring by its radius in places.
    /// The lamps are turned by 22.5 degrees, half the step between eight parts, which puts them
    /// midway between the plates.
    /// </summary>
    static readonly Mesh ring = new MeshBuilder("Reactor ring")
        .Paint(bronze).Ring(48, 1.1f, 0.05f, 0.16f)
        .Paint(dark).Around(8, m => m.Each(3, (plate, i) => plate
            .At(default, p => p.Box(new(1.06f, 0, 0), new(0.13f, 0.21f, 0.26f), 0.03f), turn: new(0, 0, i * 11 - 11))))
        .Paint(bronze).Around(8, m => m.Box(new(0.98f, 0, 0), new(0.1f, 0.09f, 0.34f), 0.02f))
        .Paint(gold, 1.7f).Ring(64, 0.99f, 0.012f, 0.03f)
        .Around(8, m => m.At(default, lamp => lamp.Box(new(1.05f, 0, 0), new(0.03f, 0.16f, 0.1f)), turn: new(0, 0, 22.5f)))
        .Build();

    /// <summary>Lines that lead into the fire, one unit long.</summary>
    static readonly Mesh rods = new MeshBuilder("Reactor rods")
        .Around(8, m => m.Paint(bronze).Tube(5, 0.35f, new(11.5f, 0, -0.2f), new(11.5f, 0, 1)).Paint(gold, 1.5f).Box(new(11.1f, 0, 0.4f), new(0.1f, 0.18f, 1.2f)))
        .Build();

    static readonly Mesh fire = new MeshBuilder("Reactor fire").Paint(Color.Hex(0xffdc90), 1.8f).Ball(default, 1, 3).Build();

    readonly SceneObject[] rings = new SceneObject[places.Length];
    readonly SceneObject core = new SceneObject("Core") { localPosition = new(0, 0, 58) }
        .Add(new MeshRenderer(fire)).Add(new PointLight { color = Color.Hex(0xffb060), range = 110, intensity = 5 });
    readonly SceneObject frame = new SceneObject("Rods") { localPosition = new(0, 0, 56) }.Add(new MeshRenderer(rods) { surface = Surfaces.Hull });
    readonly SpriteRenderer halo = new() { color = Color.Hex(0xff8c30) * 0.9f }, heat = new() { color = Color.Hex(0xfff0c0) * 1.3f };

    float time;

    public static SceneObject Add(Scene scene, Vector3 middle)
    {
        var made = new TutReactor().Build();
        made.localPosition = middle;
        return scene.Add(made);
    }

    /// <summary>It has been built long ago.</summary>
    public static SceneObject Burning() => new TutReactor { time = 60 }.Build();

    /// <summary>
    /// Only once for each instance: core, frame and the sprites are fields, and a second call would
    /// hand the same objects to another parent.
    /// </summary>
    SceneObject Build()
    {
        var reactor = new SceneObject("Reactor").Add(this).Child(core).Child(frame)
            .Child("Halo", at: new(0, 0, 56), build: h => h.Add(halo)).Child("Heat", at: new(0, 0, 50), build: h => h.Add(heat));
        for (int i = 0; i < places.Length; i++)
            reactor.Child(rings[i] = new SceneObject("Ring") { localScale = new(places[i].radius) }.Add(new MeshRenderer(ring) { surface = Surfaces.Hull }));
        return reactor;
    }

    protected override void OnFrame()
    {
        time += Time.delta;
        for (int i = 0; i < rings.Length; i++)
        {
            // Each ring starts 0.17 seconds after the one before, all with 0.3 in hand: the last
            // locks at 0.68 + 0.55 - 0.3 = 0.93 seconds, as the rods, due at 0.9, begin to grow.
            float way = Mathfx.Sinerp(0, 1, Shot.Part(time + HeadStart, Each, after: Apart * i));
            rings[i].localPosition = new(0, 0, Mathfx.Lerp(From, places[i].z, way));
            // Even rings get the factor -1 and odd ones 1, so neighbours turn against each other.
            // The extra 90 degrees run out as way nears 1.
            rings[i].localEulerAngles = new(0, 0, (i % 2 * 2 - 1) * (14 * time + 90 * (1 - way)));
        }
        float lit = Mathfx.Berp(0.01f, 1, Shot.Part(time, 1)), reach = Mathfx.Hermite(0.01f, 76, Shot.Part(time, 0.5f, after: 0.9f));
        core.localScale = new(6 * lit);
        // The rods are modelled towards positive Z; the negative scale points them back through
        // the rings, from 56 to 56 - 76 = -20.
        frame.localScale = new(1, 1, -reach);
        halo.size = new(90 * lit);
        // Flickers by 5 percent either way: at full light between 20.9 and 23.1.
        heat.size = new(22 * lit * (1 + 0.05f * MathF.Sin(time * 9)));
    }
}
