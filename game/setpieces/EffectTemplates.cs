/*
 * Holds the recipes for explosions, hits, pick-ups and other short effects. Each Template has a
 * callback that chains the EffectParts methods onto a new object, and an AutoDespawn that sets how
 * long the whole lasts. Blast, Dust and Impact are common bases that bring their own AutoDespawn,
 * so the templates built on them only add parts. Delays place parts on one time line: in
 * BossExplosion the second barrage, both flashes, the ring and the lamp share 2.1 seconds, and
 * have to be moved together. Its lamp is the last of these to go out, at 3.6 of 4 seconds.
 */
namespace Shardwake;

/// <summary>What blows up, sparks and flashes. Each ends by itself.</summary>
public static class EffectTemplates
{
    /// <summary>
    /// Parts above 1 make a colour brighter than white, and templates scale them further with a
    /// factor. The embers have alpha 0 because they are the end colour of fire particles, which so
    /// fade out while they redden. Smoke and grit are half clear from the start, and their users
    /// take the alpha to 0 for the end.
    /// </summary>
    static readonly Color whiteHot = new(2.4f, 2.2f, 1.8f), fire = new(1.8f, 1, 0.36f), embers = new(0.9f, 0.16f, 0.06f, 0),
        smoke = new(0.46f, 0.36f, 0.4f, 0.5f), grit = new(0.5f, 0.43f, 0.42f, 0.4f);
    /// <summary>
    /// The colour tells whose effect it is: cyan where the ShotImpact pair strikes, red for enemy
    /// shots and muzzles, green for what is picked up, blue for the player's explosion, the respawn
    /// and the shard that absorbs a shot.
    /// </summary>
    static readonly Color cyan = new(0.8f, 1.6f, 1.9f), red = new(1.9f, 0.5f, 0.8f), green = new(0.5f, 1.7f, 1.05f),
        blue = new(1.3f, 1.5f, 1.9f);

    /// <summary>
    /// The number given to Blast or Dust scales the effect, and for Blast also the counts, cut down
    /// to whole numbers. Blast at 1.5 gives 15 fire puffs, 8 more thrown forward, 15 and 12 sparks,
    /// a ring of 7.5 and a lamp range of 11.5; at 0.9 the fire puffs are 12.6, so 12. The base
    /// lasts 1.9 seconds, which leaves room for debris, gone after 1.33 at the latest, and for the
    /// late second rings. In BigExplosion that ring reaches 14, as far as Blast's own, but starts
    /// 0.08 later and grows more slowly, so it trails behind.
    /// </summary>
    public static readonly Template
        SmallExplosion = new("SmallExplosion", o => Blast(o, 0.9f).Debris(DebrisModels.Enemy, 5, speed: 6, size: 1.2f)),
        Explosion = new("Explosion", o => Blast(o, 1.5f).Debris(DebrisModels.Enemy, 8, speed: 8, size: 1.6f).Streamers(fire, 3, speed: 9)),
        BigExplosion = new("BigExplosion", o => Blast(o, 2.8f).Debris(DebrisModels.Enemy, 16, speed: 11, size: 2.4f).Streamers(fire, 7, speed: 13, width: 0.3f)
            .Flash(whiteHot, 12, 0.25f, shape: EffectPictures.Star)
            .Ring(fire * 0.5f, 14, 0.6f, delay: 0.08f)),
        SmallRockExplosion = new("SmallRockExplosion", o => Dust(o, 0.7f).Debris(DebrisModels.Rock, 9, speed: 6, size: 0.8f)),
        RockExplosion = new("RockExplosion", o => Dust(o, 1.2f).Debris(DebrisModels.Rock, 14, speed: 8, size: 1.4f)),
        PlayerExplosion = new("PlayerExplosion", o => Blast(o, 2.2f)
            .Debris(DebrisModels.Player, 16, speed: 9, size: 1.7f)
            .Streamers(blue, 6, speed: 12, width: 0.25f)
            .Flash(blue, 9, 0.4f, shape: EffectPictures.Star)
            .Ring(blue, 9, 0.7f, delay: 0.08f));

    /// <summary>On top of its own explosion: a whole group is gone.</summary>
    public static readonly Template LastOfGroup = new("LastOfGroup", o => o
        .Add(new AutoDespawn(1.2f))
        .Flash(whiteHot * 0.7f, 8, 0.2f, shape: EffectPictures.Star)
        .Ring(fire * 0.6f, 11, 0.5f)
        .Sparks(fire, 26, speed: 20, size: 0.1f)
        .Streamers(fire, 5, speed: 12)
        .Lamp(fire, 14, 0.5f));

    /// <summary>On top of an explosion: something large breaks. Light bursts from it, and what is around stays in sight.</summary>
    public static readonly Template Break = new("Break", o => o
        .Add(new AutoDespawn(1.6f))
        .Flash(whiteHot, 13, 0.4f)
        .Flash(fire * 0.5f, 34, 0.7f)
        .Flash(whiteHot * 1.4f, 52, 0.5f, shape: EffectPictures.Star)
        .Ring(whiteHot, 30, 0.5f)
        .Ring(fire, 40, 0.9f, delay: 0.12f)
        .Sparks(whiteHot, 60, speed: 34, size: 0.14f)
        .Streamers(fire, 10, speed: 20, width: 0.35f)
        .Lamp(whiteHot, 34, 1));

    /// <summary>Blasts run over the hull before all of it goes.</summary>
    public static readonly Template BossExplosion = new("BossExplosion", o => o
        .Add(new AutoDespawn(4))
        .Add(new Barrage(Explosion) { count = 3, sideBySide = 4, pause = 0.7f, reach = new(3, 2, 1) })
        .Add(new Barrage(BigExplosion) { count = 1, sideBySide = 3, delay = 2.1f, reach = new(1.5f, 1, 0.5f) })
        .Flash(whiteHot * 0.7f, 17, 0.35f, delay: 2.1f)
        .Flash(whiteHot, 34, 0.6f, delay: 2.1f, EffectPictures.Star)
        .Ring(whiteHot, 34, 0.7f, delay: 2.1f)
        .Lamp(fire, 40, 1.5f, delay: 2.1f));

    /// <summary>
    /// Spray sits on a child turned by -90 degrees about x, so its sparks leave along the effect's
    /// up: whoever places these two has to point up out of the surface struck. The enemy's impact
    /// has no spray and looks the same whichever way it is turned, but for its sparks and star.
    /// </summary>
    public static readonly Template
        ShotImpact = new("ShotImpact", o => Impact(o, cyan, 1.4f).Spray(whiteHot, 7, speed: 15)),
        HeavyShotImpact = new("HeavyShotImpact", o => Impact(o, cyan, 2.6f).Ring(cyan, 2.6f, 0.25f).Spray(whiteHot, 14, speed: 22)),
        EnemyShotImpact = new("EnemyShotImpact", o => Impact(o, red, 1.4f));

    /// <summary>Something has torn at the player's hull.</summary>
    public static readonly Template ShipHit = new("ShipHit", o => Impact(o, fire, 2.8f)
        .Flash(whiteHot, 2.4f, 0.08f)
        .Ring(fire * 0.6f, 5, 0.3f)
        .Sparks(whiteHot, 18, speed: 16, size: 0.09f)
        .Debris(DebrisModels.Player, 6, speed: 8)
        .Lamp(fire, 8, 0.3f));

    /// <summary>A shard drinks an enemy's shot.</summary>
    public static readonly Template AbsorbFlash = new("AbsorbFlash", o => o
        .Add(new AutoDespawn(0.5f))
        .Flash(blue, 1.4f, 0.15f)
        .Ring(blue, 2, 0.25f)
        .Sparks(red * 0.7f, 5, speed: 3, size: 0.05f));

    /// <summary>
    /// Both lifetimes are only just longer than the slowest part, 0.7 of 0.8 seconds and 0.15 of
    /// 0.2. A part made longer needs a longer AutoDespawn too, or it is cut off.
    /// </summary>
    public static readonly Template
        ShockRing = new("ShockRing", o => o.Add(new AutoDespawn(0.8f)).Ring(whiteHot * 0.6f, 7, 0.7f)),
        EnemyMuzzleFlash = new("EnemyMuzzleFlash", o => o.Add(new AutoDespawn(0.2f)).Flash(red, 0.9f, 0.1f).Lamp(red, 4, 0.15f));

    /// <summary>
    /// The orb's effect is the smaller one, with 5 sparks and a star in place of ring and glitter.
    /// Glitter lives up to 0.9 of PickUp's 1 second, the orb's sparks up to 0.55 of 0.6.
    /// </summary>
    public static readonly Template
        PickUp = new("PickUp", o => o
            .Add(new AutoDespawn(1))
            .Flash(green, 1.8f, 0.2f)
            .Ring(green, 3, 0.4f)
            .Burst(Glitter(green, 16))),
        OrbPickUp = new("OrbPickUp", o => o
            .Add(new AutoDespawn(0.6f))
            .Flash(green, 1.3f, 0.12f, shape: EffectPictures.Star)
            .Sparks(green, 5, speed: 6, size: 0.07f));

    /// <summary>Light gathers and lets a new ship out.</summary>
    public static readonly Template Respawn = new("Respawn", o => o
        .Add(new AutoDespawn(1.5f))
        .Flash(blue, 5, 0.5f, shape: EffectPictures.Star)
        .Flash(blue, 3, 0.4f)
        .Ring(blue, 5, 0.5f)
        .Ring(blue * 0.5f, 8, 0.8f, delay: 0.12f)
        .Burst(Glitter(blue, 24))
        .Lamp(blue, 12, 0.6f));

    /// <summary>
    /// White core, fire, smoke, a ring, streaks and light on the neighbours. Most of it flies forward, as the last hit
    /// has struck. <paramref name="size"/> is the radius of its fire.
    /// </summary>
    static SceneObject Blast(SceneObject o, float size) => o
        .Add(new AutoDespawn(1.9f))
        .Burst(new ParticleStyle
        {
            burst = 6,
            speed = (0.2f, size * 1.3f),
            life = (0.7f, 1.5f),
            size = (size * 0.8f, size * 1.4f),
            endSize = 1.9f,
            color = smoke,
            endColor = smoke.WithAlpha(0),
            radius = size * 0.5f,
            drag = 2,
        }, EffectPictures.Soot)
        .Burst(new ParticleStyle
        {
            burst = (int)(9 + size * 4),
            speed = (size * 0.8f, size * 5),
            life = (0.2f, 0.6f),
            size = (size * 0.6f, size * 1.3f),
            endSize = 0.35f,
            color = fire,
            endColor = embers,
            radius = size * 0.3f,
            drag = 5,
        }, EffectPictures.Fire)
        .Burst(new ParticleStyle
        {
            burst = (int)(5 + size * 2),
            speed = (size * 3, size * 11),
            spread = 28,
            life = (0.2f, 0.5f),
            size = (size * 0.4f, size * 0.9f),
            endSize = 0.3f,
            color = fire,
            endColor = embers,
            drag = 5,
        }, EffectPictures.Fire)
        .Flash(whiteHot * 1.3f, size * 3, 0.08f)
        .Flash(fire * 0.4f, size * 5.5f, 0.3f)
        .Ring(fire * 0.7f, size * 5, 0.35f)
        .Sparks(whiteHot, (int)(6 + size * 6), speed: 8 + size * 6, size: 0.06f + size * 0.03f)
        .Sparks(whiteHot, (int)(6 + size * 4), speed: 16 + size * 9, size: 0.08f + size * 0.03f, spread: 24)
        .Lamp(fire, 4 + size * 5, 0.45f);

    /// <summary>Rock doesn't burn: it cracks with a short flash and leaves its dust hanging.</summary>
    static SceneObject Dust(SceneObject o, float size) => o
        .Add(new AutoDespawn(1.9f))
        .Burst(new ParticleStyle
        {
            burst = 10,
            speed = (size * 0.5f, size * 4),
            life = (0.5f, 1.5f),
            size = (size * 0.7f, size * 1.5f),
            endSize = 1.8f,
            color = grit,
            endColor = grit.WithAlpha(0),
            radius = size * 0.4f,
            drag = 3,
        }, EffectPictures.Soot)
        .Flash(whiteHot, size * 2, 0.08f)
        .Ring(grit.WithAlpha(1) * 1.4f, size * 4, 0.3f)
        .Sparks(whiteHot * 0.8f, 12, speed: 14, size: 0.07f, spread: 50)
        .Lamp(fire, 6, 0.2f);

    /// <summary>
    /// Size drives the number, speed and thickness of the sparks as well as the flashes. At 1.4
    /// there are 8 sparks (8.4 cut down) with a top speed of 11.2; at 2.6 there are 15 at up to
    /// 20.8. The star is 1.3 times as wide as the glow but goes out sooner.
    /// </summary>
    static SceneObject Impact(SceneObject o, Color color, float size) => o
        .Add(new AutoDespawn(0.6f))
        .Flash(color, size, 0.1f)
        .Flash(color, size * 1.3f, 0.07f, shape: EffectPictures.Star)
        .Sparks(color, (int)(6 * size), speed: 8 * size, size: 0.05f + 0.015f * size);

    /// <summary>
    /// Only describes the particles; the caller passes it to Burst, which falls back to
    /// Surface.Light when no surface is given. The end colour is the same tint at alpha 0, so the
    /// bits fade without changing hue. They start spread over a radius of 0.3, and the drag slows
    /// them.
    /// </summary>
    static ParticleStyle Glitter(Color color, int count) => new()
    {
        burst = count,
        speed = (0.5f, 4),
        life = (0.3f, 0.9f),
        size = (0.06f, 0.14f),
        color = color,
        endColor = color.WithAlpha(0),
        radius = 0.3f,
        drag = 3,
    };
}
