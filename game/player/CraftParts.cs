/*
 * Builds the parts of a craft and wires them to each other. Stats has to run before Arm, which
 * takes its PlayerStats and fills in forceScript. Arm makes the weapons and the force, gives the
 * nose its effects, hangs the shards on the craft and then adds the effects that need finished
 * shards. Flight's animator and the two components that Arm returns are not yet on any object: the
 * caller has to add them. The clip names come from Craft, which plays them and reads their
 * progress.
 */
namespace Shardwake;

/// <summary>What the ship and the second player's sphere are both fitted with.</summary>
static class CraftParts
{
    /// <summary>
    /// Moves the child "Flight" past the camera into the field, and out to the right with a leap. Only "Swing" rolls with
    /// it: muzzles stay level.
    /// </summary>
    public static Animator Flight() => new(
        new AnimationState("Still", 1, loops: true),
        new AnimationState(Craft.SpawnClip, 1.4f, next: "Still")
        {
            tracks = [
                new("Flight", new(0, new(-1, -7.5f, -7)), new(0.4f, new(2.6f, -0.8f, -2.5f)), new(0.7f, new(1.6f, 0.3f, 0)), new(1, Vector3.Zero)),
                new("Swing", new(0, turn: new(-300, -40, 30)), new(0.4f, turn: new(-110, -25, 12)), new(0.7f, turn: Vector3.Zero)),
            ],
        },
        new AnimationState(Craft.LeaveClip, 1.5f)
        {
            tracks = [
                new("Flight", new(0, Vector3.Zero), new(0.3f, new(-1.6f, 0, 0)), new(1, new(42, 3, 4))),
                new("Swing", new(0, turn: Vector3.Zero), new(0.3f, turn: new(-20, 0, 0)), new(1, turn: new(360, 0, 4))),
            ],
        });

    /// <summary>Health, and how it is seen that something has hit or ended it.</summary>
    public static PlayerStats Stats(SceneObject craft, Renderer hull, bool isPlayerTwo)
    {
        // One flash and one explosion go both into the stats, which refer to them, and onto the
        // craft as components.
        var flash = new HitFlash { renderersToHitFlash = [hull] };
        var explosion = new CreateObject { objectToCreate = EffectTemplates.PlayerExplosion, parentToEntCenter = true };
        var stats = new PlayerStats { isPlayerTwo = isPlayerTwo, hitFlash = flash, spawnObjectsOnDeath = [explosion] };
        craft.Add(stats).Add(flash).Add(explosion);
        return stats;
    }

    /// <summary>Weapons with their muzzles, and the shards that join in.</summary>
    public static (Shooting shooting, PlayerShip_Force force) Arm(SceneObject craft, SceneObject flight, PlayerStats stats, bool isPlayerTwo = false)
    {
        var shooting = new Shooting { isPlayerTwo = isPlayerTwo, mount = flight };
        var force = new PlayerShip_Force { isPlayerTwo = isPlayerTwo, playerShootingScript = shooting, ship = flight };
        shooting.pForce = stats.forceScript = force;
        AddNose(flight, shooting);
        // This has to come before the next three lines, which read objForceShard and take its
        // first entry.
        AddShards(craft, force, stats);
        shooting.pfxMuzzleFlashForceShard = [.. force.objForceShard.Select(s => Effect(s, PlayerEffects.Muzzle))];
        shooting.pfxChargeShipForceShard = [.. force.objForceShard.Select(s => Effect(s, PlayerEffects.Charge))];
        shooting.pfxDischargeFront = Effect(force.objForceShard[0], PlayerEffects.Discharge);
        return (shooting, force);
    }

    static void AddNose(SceneObject flight, Shooting shooting)
    {
        var nose = shooting.MuzzleAt(Muzzle.Nose);
        shooting.pfxMuzzleFlash = Effect(nose, PlayerEffects.Muzzle);
        shooting.pfxChargeShipFront = Effect(nose, PlayerEffects.Charge);
        shooting.pfxDischargeNose = Effect(nose, PlayerEffects.Discharge);
        // The shells leave from the flight object, while the other effects here sit at the nose
        // muzzle.
        shooting.pfxBulletShells = Effect(flight, PlayerEffects.Shells, turn: new(-60, 270, 0));
        var light = new PointLight { color = Paints.PlayerFire, range = 6, intensity = 2.5f };
        shooting.shotFlashFront = new PointLightShotFlash { lightComponent = light };
        nose.Add(light).Add(shooting.shotFlashFront);
    }

    static void AddShards(SceneObject craft, PlayerShip_Force force, PlayerStats stats)
    {
        // The spread runs the Select once and stores the four shards; kept as a lazy query, it
        // would build and attach new ones at each pass.
        force.objForceShard = [.. Enumerable.Range(1, 4).Select(number =>
        {
            // As a child of the craft, not of the flight object, a shard is not carried along by
            // the flight clips.
            var shard = new SceneObject($"Shard {number}") { tag = Tags.ForceShard, layer = Layers.PlayerForce, active = false };
            craft.Child(shard
                .Add(new SphereCollider(0.7f) { isTrigger = true })
                .Add(new PlayerShip_Force_Trigger { playerStats = stats })
                .Child("Look", build: l => l.Add(new MeshRenderer(ShipModels.Shard)).Add(new SpriteRenderer { size = new Vector2(1.9f) })));
            return shard;
        })];
        // Both lists keep the order of objForceShard, so one index finds a shard, its glow and its
        // stone.
        force.glows = [.. force.objForceShard.Select(s => s.GetInChildren<SpriteRenderer>()!)];
        force.stones = [.. force.objForceShard.Select(s => s.GetInChildren<MeshRenderer>()!)];
    }

    public static Particles Effect(SceneObject at, ParticleStyle style, Vector3 turn = default)
    {
        // Nothing shows until the effect is played, so the caller has to keep what is returned.
        var effect = new Particles(style) { playsAtOnce = false };
        at.Child("Effect", turn: turn, build: e => e.Add(effect));
        return effect;
    }
}
