/*
 * Shows the core with its wall, halo, lamp and a cloud of 34 drifting pieces. Add builds them
 * under the given place and returns the component, whose isBreaking the caller sets to start the
 * end. OnFrame then raises prog, and shaking, spin, size, light and the pace of explosions all
 * grow from that one value.
 */
namespace Shardwake;

/// <summary>The last core. Once it breaks, it shakes, spins and bursts ever faster, and its light grows.</summary>
public sealed class OutCore : Component
{
    const float Rate = 0.019f;
    static readonly Color pale = Color.Hex(0xffc0e8);

    static readonly Mesh stone = new MeshBuilder("Core").Paint(pale, 1.3f).Rock(default, 1.6f, 4, 2, bumps: 0.3f).Build();
    static readonly Mesh scrap = new MeshBuilder("Scrap").Paint(Color.Hex(0x8a6a90)).Box(default, new(0.5f, 0.9f, 0.3f), 0.05f).Build();

    /// <summary>A wall of dark cells that it has built around itself.</summary>
    static readonly Mesh wall = new MeshBuilder("Cells").Each(23 * 15, (m, i) => m
        .Paint(Color.Lerp(Color.Hex(0x2c2038), Color.Hex(0x4c3658), i * 7 % 11 / 10f))
        .At(new(i % 23 * 5.4f - 59 + i / 23 % 2 * 2.7f, i / 23 * 4.7f - 33, i * 5 % 7 * 0.4f),
            c => c.Lathe(6, new(0, 2.9f), new(1, 2.5f)), turn: new(0, 0, 30))).Build();

    readonly SpriteRenderer halo = new() { size = new(15), color = Color.Hex(0xff60b8) };
    readonly PointLight lamp = new() { color = Color.Hex(0xff80c8), range = 60, intensity = 2 };
    readonly SceneObject pieces = new("Pieces");

    float prog, nextBurst;

    public bool isBreaking;

    public static OutCore Add(SceneObject place)
    {
        var core = new OutCore();
        for (int i = 0; i < 34; i++)
        {
            // Heights step evenly from -0.97 to about 0.97 while the turn grows by 2.4, close to
            // the golden angle in radians, which spreads the pieces over a sphere without visible
            // rows. Their distance varies from 3.4 to 7.9.
            var way = Turn.Way(i / 17f - 1 + 0.03f, i * 2.4f);
            core.pieces.Child("Piece", at: way * (3.4f + i * 7 % 11 * 0.45f), turn: way * 160, build: o =>
            {
                o.Add(new MeshRenderer(scrap)).localScale = new(0.5f + i % 5 * 0.2f);
            });
        }
        place.Child("Wall", at: new(14, 0, 0), turn: new(0, 90, 0), build: o => o.Add(new MeshRenderer(wall)))
            .Child("Core", build: o => o.Add(new MeshRenderer(stone)).Add(core).Add(core.lamp))
            .Child("Halo", build: o => o.Add(core.halo))
            .Child(core.pieces);
        return core;
    }

    protected override void OnFrame()
    {
        // Stands before the check, so the pieces drift while the core is still whole.
        pieces.Rotate(new Vector3(0.1f, 0.2f + prog, 0.05f) * Clock.ticks);
        if (!isBreaking) return;
        Clock.Advance(ref prog, Rate);
        owner.Rotate(new Vector3(1.6f, 1.4f, 1.5f) * (4 * prog * Clock.ticks));
        // The offset replaces the position and does not add to it, so the core shakes around its
        // place, at most 0.12 away, and never wanders off.
        owner.localPosition = Rng.Direction() * (0.12f * prog);
        pieces.localScale = new(1 + 1.2f * prog);
        halo.size = new(15 + 26 * prog * prog);
        lamp.intensity = 3 + 5 * prog;
        if (!Clock.CountDown(ref nextBurst)) return;
        // The pause between bursts shrinks from 7 to 2 as prog rises; halfway it is 4.5.
        nextBurst = 7 - 5 * prog;
        game.rumblePresets.RumbleExplosionSmall();
        Pool.Spawn(EffectTemplates.Explosion, owner.position + Rng.Direction() * 2.5f);
        Audio.Play(Sounds.ExplosionMedium, owner.position);
    }
}
