/*
 * Assembles the first player's ship and the second player's sphere in code. Both methods first
 * create the parts that refer to each other, then let CraftParts.Arm supply shooting and force,
 * and only then add everything to the object and hang it under the anchor. AddPlayer has to run
 * first, because AddSecondPlayer links its stats to those of the ship. AddBlade and AddAttraction
 * hang their own children on the ship and return the script that the player keeps.
 */
namespace Shardwake;

/// <summary>The player's ship and all that flies with it.</summary>
public static class PlayerTemplates
{
    /// <summary>
    /// Scales the model and what hangs on it, but not the hull, whose measures are given at full
    /// size.
    /// </summary>
    const float Size = 1.45f;

    /// <summary>Puts the ship and all that belongs to it under the rail's anchor, and returns the ship.</summary>
    public static SceneObject AddPlayer(SceneObject anchor)
    {
        var ship = new SceneObject("PlayerShip") { layer = Layers.Player, localPosition = new Vector3(-12, 0, 0) };
        var look = new MeshRenderer(ShipModels.Player);
        var flame = new MeshRenderer(ShipModels.Flame) { surface = Surface.Light };
        var flameGlow = new SpriteRenderer { size = new Vector2(0.8f), color = Paints.Thrust };
        // The player only holds references to these parts. Those that are components still have to
        // be added to the ship below, as the same instances.
        var player = new PlayerShip
        {
            hull = new BoxCollider(1.3f, 0.34f, 0.5f),
            bankedModel = new SceneObject("Model") { localEulerAngles = PlayerShip.Level, localScale = new Vector3(Size) },
            flight = CraftParts.Flight(),
            looks = [look, flame, flameGlow],
            playerStats = new PlayerStats
            {
                hitFlash = new HitFlash { renderersToHitFlash = [look] },
                spawnObjectsOnDeath = [new CreateObject { objectToCreate = EffectTemplates.PlayerExplosion, parentToEntCenter = true }],
            },
        };

        // Measured in the model's own space, so Size applies as well: 0.86 becomes about 1.25 from
        // the model's centre. Flame and glow share the point and turn with the model when it
        // banks.
        var nozzle = new Vector3(0.86f, 0, -0.05f);
        player.bankedModel.Add(look)
            .Child("Flame", at: nozzle, build: f => f.Add(flame).Add(new ExhaustScaler { playerShip = player }))
            .Child("FlameGlow", at: nozzle, build: g => g.Add(flameGlow));
        // Light, wing tips and sparks are siblings of the model, so its scale and its banking
        // don't reach them.
        var flight = new SceneObject("Flight") { layer = Layers.Player }
            .Child(player.bankedModel)
            .Child("Light", at: new(1, 3, -4), build: l => l.Add(new PointLight { color = Color.Hex(0xfff0e0), range = 8, intensity = 1.4f }))
            .Child("Tip", at: new(-1.05f, 0.75f, 0), build: WingTrail)
            .Child("Tip", at: new(-1.15f, -0.62f, 0), build: WingTrail)
            .Child("Sparks", at: new(-1.3f, 0, 0), turn: new(0, 270, 0), build: e => e.Add(new Particles(PlayerEffects.Exhaust)));

        // Arm takes the stats that the player already holds, so weapons and ship work on one
        // instance. The links between player and shooting script are then set by hand in both
        // directions.
        var (shooting, force) = CraftParts.Arm(ship, flight, player.playerStats);
        shooting.pShip = player;
        player.shootingScript = shooting;
        player.bulletBladeScript = AddBlade(ship, player.playerStats);
        player.attractScript = AddAttraction(ship, player);
        player.pfxPickUp = CraftParts.Effect(flight, PlayerEffects.PickUp);

        var hum = new AudioSource { clip = SoundBank.Clip(Sounds.EngineHum), loops = true };
        // Hit flash and death effect are reached through the stats but added here as components of
        // their own. The engine voice gets the same audio source that is added to the ship, so it
        // controls the hum that is heard.
        ship.Add(new Body { lockZ = true }).Add(player.hull).Add(player.flight).Add(player)
            .Add(player.playerStats).Add(player.playerStats.hitFlash).Add(player.playerStats.spawnObjectsOnDeath[0])
            .Add(force).Add(shooting).Add(new EdgeRider { ship = player }).Add(hum).Add(new EngineVoice { playerShip = player, source = hum })
            .Child(flight);
        // Attached last, when the references between the parts are all set.
        anchor.Child(ship);
        return ship;
    }

    /// <summary>The sphere that a second player steers beside the ship, with shards and main weapon of its own.</summary>
    public static SceneObject AddSecondPlayer(SceneObject anchor, SceneObject ship)
    {
        // A separate object under the anchor, not a child of the ship, so it doesn't inherit the
        // ship's movement.
        var sphere = new SceneObject("P2Force") { layer = Layers.Player };
        var glow = new SpriteRenderer { size = new Vector2(1.8f), color = Paints.Shard };
        var controller = new P2ForceController
        {
            hull = new SphereCollider(0.35f),
            flight = CraftParts.Flight(),
            looks = [glow],
            p2TrailRenderer = new TrailRenderer { width = 0.3f, color = Paints.PlayerFire },
            playerStats = new PlayerStats { isPlayerTwo = true },
        };
        var flight = new SceneObject("Flight").Add(glow).Add(controller.p2TrailRenderer);
        var (shooting, force) = CraftParts.Arm(sphere, flight, controller.playerStats, isPlayerTwo: true);
        shooting.pShip = controller;
        controller.shootingScript = shooting;
        // The ship must already carry its PlayerStats, as AddPlayer leaves it; otherwise this line
        // throws.
        ship.Get<PlayerStats>()!.p2PlayerStats = controller.playerStats;

        sphere.Add(new Body { lockZ = true }).Add(controller.hull).Add(controller.flight).Add(controller).Add(controller.playerStats)
            .Add(force).Add(shooting)
            .Child(flight);
        anchor.Child(sphere);
        return sphere;
    }

    static void WingTrail(SceneObject tip) =>
        tip.Add(new TrailRenderer { width = 0.1f, seconds = 0.3f, color = Color.Hex(0x90b0ff) * 0.7f });

    static BulletBlade AddBlade(SceneObject ship, PlayerStats stats)
    {
        // Starts hidden. The blade script holds this renderer and the collider, so both must be
        // the instances added to the item below.
        var look = new MeshRenderer(ShipModels.BulletBlade) { surface = Surface.Light, enabled = false };
        var reach = new SphereCollider(3.3f) { isTrigger = true };
        var blade = new BulletBlade { playerStats = stats, sphereCollider = reach, bulletBladeVisual = look };
        // A layer of its own, apart from the ship's, for the blade's trigger sphere.
        var item = new SceneObject("BulletBlade") { layer = Layers.PlayerForce };
        ship.Child(item.Add(reach).Add(blade).Child("Look", build: l => l.Add(look)));
        return blade;
    }

    static Attract AddAttraction(SceneObject ship, PlayerShip player)
    {
        // A function rather than one shared renderer, since border and inner circle each need an
        // instance on a child of their own. Both start hidden.
        static Renderer Circle() => new MeshRenderer(ShipModels.AttractRing) { surface = Surface.Light, enabled = false };
        var attract = new Attract { playerScript = player, attractCircleBorder = Circle(), attractCircleInner = Circle() };
        ship.Child("Attract", build: a => a.Add(attract)
            .Child("Border", build: c => c.Add(attract.attractCircleBorder))
            .Child("Inner", build: c => c.Add(attract.attractCircleInner)));
        return attract;
    }
}
