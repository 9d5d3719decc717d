/*
 * Stages an explosion out of glowing sprites and particles, and leaves a star burning. After a
 * short wait phase climbs from 0 to 180: the spark swells and fades by its sine, particles stream
 * in past 80, a white flash starts past 150, and from 160 on Burn grows the star, beam and wave.
 * Burn also counts the ticks since the blast and calls aftershock a little later. Rest skips all
 * this and leaves only the end state.
 */
namespace Shardwake;

/// <summary>A spark beside Orsel swells, draws everything in, bursts, and leaves a star that nobody has on a map.</summary>
public sealed class OutExploder : Component
{
    const float FlashAfter = 10, FlashRate = 2, BlastAt = 160, LastPhase = 180, AftershockAfter = 4, WaveTicks = 60;
    static readonly Color gold = Color.Hex(0xffd8a0);

    static readonly ParticleStyle suction = new()
    {
        rate = 70,
        duration = 2,
        radius = 9,
        speed = (-9, -5),
        life = (0.7f, 1.1f),
        size = (0.06f, 0.12f),
        streak = 0.15f,
        color = gold,
    };

    readonly SpriteRenderer center = new() { color = gold }, flash = new() { color = gold }, quick = new() { color = Color.White * 1.6f },
        star = new() { color = gold * 1.4f }, beam = new() { color = gold * 0.9f };
    readonly SpriteRenderer wave = new() { surface = EffectPictures.Ring, color = gold * 0.8f };
    readonly Particles drawn = new(suction) { playsAtOnce = false };
    readonly PerlinValueRanged noise = new();

    float timer = FlashAfter, phase, quickProg, sinceBlast, grown;

    /// <summary>What comes out of it.</summary>
    public Action? aftershock;

    public static OutExploder Add(Scene scene, Vector3 at)
    {
        var made = new OutExploder();
        scene.Add("Explosion", o =>
        {
            o.Add(made).Add(made.drawn);
            foreach (var part in new[] { made.center, made.flash, made.quick, made.star, made.beam, made.wave })
                o.Child("Light", build: l => l.Add(part));
        }, at);
        return made;
    }

    /// <summary>To the star that is left of it, without a sound.</summary>
    public void Rest()
    {
        // With grown at 1, Burn skips its sounds and shaking, and with sinceBlast at 60 the
        // aftershock mark is already behind, so neither is set off.
        drawn.Stop();
        (timer, phase, quickProg, grown, sinceBlast) = (0, LastPhase, 1, 1, WaveTicks);
    }

    protected override void OnFrame()
    {
        float flicker = noise.Get(255, 18, 0.9f, 1.05f);
        center.size = new(1.5f * flicker);
        if (Clock.CountDown(ref timer) && phase < LastPhase) phase = Math.Min(LastPhase, phase + FlashRate * Clock.ticks);
        // Phase is read as degrees: the flash is widest, 7, at 90 and shrinks to the lower limit
        // at 180.
        flash.size = new(MathF.Max(0.001f, 7 * MathF.Sin(phase * MathF.PI / 180)));
        // Once grown has left 0 the blast has begun, and without that check the particles Burn
        // stops would start again.
        if (phase > 80 && !drawn.isPlaying && grown == 0) drawn.Play();
        if (phase > 150) Flash();
        star.enabled = beam.enabled = wave.enabled = phase >= BlastAt;
        if (phase >= BlastAt) Burn();
    }

    /// <summary>For a moment there is nothing but light.</summary>
    void Flash()
    {
        // The flash lasts about 11 ticks and peaks between 5 and 6 ticks in, just as the star
        // appears at phase 160, and so hides its sudden arrival.
        Clock.Advance(ref quickProg, 0.09f);
        quick.size = new(70 * MathF.Sin(quickProg * MathF.PI));
        quick.color = Color.White * (1.6f * MathF.Sin(quickProg * MathF.PI));
    }

    void Burn()
    {
        // Grown is 0 only until the advance below, which makes this the one-time start of the
        // blast.
        if (grown == 0)
        {
            drawn.Stop();
            game.rumblePresets.RumbleExploHugeLong();
            game.perlinHandler.PerlinShake(CameraShakes.Medium);
            Audio.Play(Sounds.ExplosionHuge, Camera.main!.owner.position);
            game.ambientFader.currentAmbientProfile = StoryMoods.StarBorn;
        }
        Clock.Advance(ref grown, 0.012f);
        float before = sinceBlast;
        sinceBlast += Clock.ticks;
        // Comparing the count before and after the step fires this once, even if a long frame
        // jumps from 3 to 6.
        if (before < AftershockAfter && sinceBlast >= AftershockAfter) Aftershock();
        float size = Mathfx.Sinerp(0, 1, grown), flicker = noise.Get(80, 18, 0.92f, 1.05f);
        star.size = new(5.5f * size * flicker);
        beam.size = new(46 * size, 0.5f * flicker);
        // Over 60 ticks the ring widens as it fades: after 30 it is 45 wide at half its
        // brightness.
        float spread = MathF.Min(1, sinceBlast / WaveTicks);
        wave.size = new(90 * spread);
        wave.color = gold * (0.8f * (1 - spread));
    }

    void Aftershock()
    {
        game.perlinHandler.PerlinShake(CameraShakes.Upheaval);
        game.ambientFader.currentAmbientProfile = StoryMoods.NewStar with { setInstantly = false, fadeSpeed = 0.4f };
        aftershock?.Invoke();
    }
}
