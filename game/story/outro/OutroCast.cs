/*
 * Builds the actors of the outro and offers the moves that the shots call on them. Place is the
 * base of the ship's motion: Fight, Flee and FlyHome work out a position and pass it on, and each
 * has to be called every frame of its shot. Burst only starts a timer, which FlyHome then
 * advances. Rest takes the explosion and the satellite to their end states.
 */
namespace Shardwake;

/// <summary>Who plays in the outro: the ship with its shards, the core, what is left of it, the fleet and the satellite.</summary>
public sealed class OutroCast
{
    const int Shards = 4;
    const float SmallSize = 0.3f, TicksPerShot = 1.5f;

    static readonly ParticleStyle shots = new()
    {
        rate = 11,
        speed = (60, 60),
        spread = 0.4f,
        life = (0.3f, 0.3f),
        size = (0.16f, 0.16f),
        endSize = 1,
        streak = 0.05f,
        color = Paints.PlayerFire * 1.6f,
    };

    static readonly ParticleStyle flames = new()
    {
        rate = 130,
        speed = (2, 9),
        radius = 8,
        life = (0.5f, 1),
        size = (2, 6),
        endSize = 0.3f,
        color = new(1.9f, 0.9f, 0.3f),
        endColor = new(0.9f, 0.16f, 0.06f, 0),
    };

    /// <summary>
    /// The negative speed draws the particles inward: the fastest, living a full second, cover the
    /// radius of 3 and just reach the middle.
    /// </summary>
    static readonly ParticleStyle gathering = new()
    {
        rate = 60,
        duration = 1.8f,
        radius = 3,
        speed = (-3, -2),
        life = (0.6f, 1),
        size = (0.03f, 0.07f),
        streak = 0.15f,
        color = Paints.Shard,
    };


    /// <summary>
    /// The first point is the spot where the first shot has the ship fight, so it doesn't jump at
    /// the cut.
    /// </summary>
    static readonly Spline escape = new(new(-9, -1, 0), new(-4, 0.2f, -1.4f), new(-6, 0.3f, -4), new(-14, -0.8f, -4.6f), new(-27, -2.1f, -4.2f));

    readonly SceneObject model, shards = new("Shards");
    readonly ShipFire exhaust;
    readonly OutExploder explosion;
    readonly Particles gather = new(gathering) { playsAtOnce = false };
    readonly SpriteRenderer wave = new() { surface = EffectPictures.Ring, enabled = false };
    /// <summary>
    /// burst is below zero until the ship bursts, and from then on counts the seconds since.
    /// </summary>
    float burst = -1, untilShot;

    public readonly SceneObject ship, core, fire, star;
    public readonly OutCore heart;
    public readonly Particles guns = new(shots) { playsAtOnce = false };
    public readonly OutCurtain curtain;
    public readonly OutFleetShip[] fleet;
    public readonly OutSatellite satellite;

    /// <summary>
    /// The ship has to exist before the curtain, which is built with it, and the explosion before
    /// the star, which is its owner.
    /// </summary>
    public OutroCast(Scene scene, StoryScene story)
    {
        model = new SceneObject("Model").Add(new MeshRenderer(OpenerScenery.Ship().mesh));
        exhaust = ShipFire.Add(model);
        model.localScale = new(2.8f);
        model.Child("Guns", at: new(1.2f, 0, 0), turn: new(0, 90, 0), build: o => o.Add(guns));
        for (int i = 0; i < Shards; i++)
        {
            shards.Child("Shard", build: o => o
                .Add(new MeshRenderer(ShipModels.Shard)).Add(new PointLight { color = Paints.Shard, range = 4, intensity = 1.2f }));
        }
        ship = scene.Add("Hero", o => o
            .Child(model).Child(shards).Child("Wave", build: w => w.Add(wave)).Child("Gathering", build: g => g.Add(gather)));

        core = scene.Add("Core", at: new(8, 0, 0));
        heart = OutCore.Add(core);
        fire = scene.Add("Fire", o => o
            .Add(new Particles(flames) { surface = EffectPictures.Fire })
            .Add(new PointLight { color = new(1, 0.5f, 0.2f), range = 60, intensity = 3 }));
        explosion = OutExploder.Add(scene, new(4, 1, 20));
        star = explosion.owner;
        var other = new OutEscapeShip().Build(star.localPosition);
        star.Child(other);
        other.active = false;
        // The escape ship stays hidden until the aftershock, and on easy beyond it.
        explosion.aftershock = () => other.active = !Difficulty.isEasy;

        curtain = OutCurtain.Add(scene, ship);
        fleet = [.. Enumerable.Range(1, 7).Select(i => AddFleetShip(story[$"fleet{i}"]))];
        satellite = OutSatellite.Add(story["satellite"]);
    }

    static OutFleetShip AddFleetShip(SceneObject ship)
    {
        var made = new OutFleetShip();
        ship.Add(made).Add(new PointLight { color = Paints.Thrust, range = 20, intensity = 2, enabled = false });
        return made;
    }

    /// <summary>Its nose points along +x; roll, turn and climb are degrees.</summary>
    public void Place(Vector3 at, Vector3 turn, float fire, float size = 1)
    {
        ship.position = at;
        // The roll is applied first, about the model's own long axis, and heading and climb after
        // it, so that it stays a roll whichever way the nose points. Only the model turns; the
        // circling shards don't.
        model.rotation = Turn.Euler(0, turn.Y, turn.Z) * Turn.Euler(turn.X, 0, 0);
        model.localScale = new(2.8f * size);
        exhaust.length = fire;
        float time = (float)Time.now;
        for (int i = 0; i < Shards; i++)
        {
            var (sin, cos) = MathF.SinCos(time * 1.6f + i * MathF.PI / 2);
            // Four shards, a quarter turn apart, circle the long axis, and the share in x tilts
            // their ring. At angle 0 a shard is at (0, 1.9, 0), the next at (1.2, 0, 1.9). Another
            // number of shards needs another step than a quarter turn.
            shards.children[i].localPosition = new Vector3(1.2f * sin, 1.9f * cos, 1.9f * sin) * size;
            shards.children[i].localScale = new(size);
        }
    }

    /// <summary>On the spot, as long as its guns fire.</summary>
    public void Fight(Vector3 at)
    {
        Place(at + Rng.Direction() * 0.005f, default, fire: 0.5f);
        // The guns are asked first, so the countdown runs only while they fire.
        if (!guns.isPlaying || !Clock.CountDown(ref untilShot)) return;
        untilShot = TicksPerShot;
        Audio.Play(Sounds.ShotDefault, ship);
        game.rumblePresets.RumbleThudGeneric();
    }

    /// <summary>Round, past the camera and away.</summary>
    public void Flee(float way)
    {
        var at = escape.At(way);
        // While the flight hasn't begun, the nose stays along +x as in the fight, not yet along
        // the curve.
        var along = way == 0 ? Vector3.UnitX : escape.DirectionAt(way);
        Place(at, default, fire: 0.2f + 1.6f * way);
        // This replaces the rotation Place has just set, so it must come after it. The -90 brings
        // the +x nose onto the direction of view; the bank is 0 at both ends and 60 degrees
        // halfway.
        model.rotation = Turn.Look(along, Vector3.UnitY) * Turn.Euler(0, -90, 0) * Turn.Euler(60 * MathF.Sin(way * MathF.PI), 0, 0);
    }

    /// <summary>Small before the wide world, nose to the left. On the first view it flies in.</summary>
    public void FlyHome(float time, bool arrives)
    {
        float way = arrives ? Shot.Part(time, 4, after: 0.4f) : 1;
        // Speeds up to the left: half a second after the burst it is 22.5 away and 1.5 higher,
        // after a whole second 90 and 3.
        var leaves = burst < 0 ? Vector3.Zero : new(-90 * burst * burst, 3 * burst, 0);
        var roll = new Vector3(-22.5f * MathF.Sin((float)Time.now * 0.75f), 180, 0);
        Place(Mathfx.Hermite(new Vector3(6, 1.4f, -1.5f), default, way) + leaves, roll, fire: 0.8f, size: SmallSize);
        if (burst < 0) return;
        burst += Time.delta;
        // The ring grows by 30 a second and has faded to nothing after one.
        wave.size = new(30 * burst);
        wave.color = Paints.Shard * Math.Max(0, 1 - burst);
    }

    /// <summary>What the last picture shows has come to its end, however early the way there was skipped.</summary>
    public void Rest()
    {
        explosion.Rest();
        satellite.Rest();
    }

    /// <summary>The shards draw something in.</summary>
    public void Gather() => gather.Play();

    /// <summary>A shock wave, and the ship is gone.</summary>
    public void Burst()
    {
        burst = 0;
        wave.enabled = true;
        Audio.Play(Sounds.ShipLeave, ship);
    }
}
