/*
 * Assembles the object trees for a player's ship, for the second player's sphere and for an
 * unsteered ship in cutscenes. AddPlayer and AddSecondPlayer build the parts, link them through
 * their fields and attach the tree to the anchor last, so the parts already know each other when
 * they get there. AddPlayer has to run first, because AddSecondPlayer looks up the ship's
 * PlayerStats and ties the sphere to it. CraftParts supplies what ship and sphere share.
 */
namespace Shardwake;

/// <summary>The player's ship and all that flies with it.</summary>
public static class PlayerTemplates
{
    const float Size = 1.45f;
    /// <summary>
    /// In the model's own axes, before Size applies: midway between the two engines of
    /// ShipModels.Player, at their height of -0.05 and just inside their ends at 0.93.
    /// </summary>
    static readonly Vector3 nozzle = new(0.86f, 0, -0.05f);

    /// <summary>Puts the ship and all that belongs to it under the rail's anchor, and returns the ship.</summary>
    /// <param name="player">Another kind of ship than the usual one.</param>
    public static SceneObject AddPlayer(SceneObject anchor, PlayerShip? player = null)
    {
        player ??= new PlayerShip();
        // False for the usual ship and for the first of two, so the caller has to set isPlayerTwo
        // before handing the ship in.
        bool isPlayerTwo = player is PlayerShip_Multiplayer { isPlayerTwo: true };
        var ship = new SceneObject("PlayerShip") { layer = Layers.Player, localPosition = new Vector3(-12, 0, 0) };
        player.hull = new BoxCollider(0.9f, 0.3f, 0.5f);
        // BuildModel also fills player.looks, with the hull first. The next lines read looks[0]
        // and the model, so it has to run before them.
        player.vardoShipModel = BuildModel(player);
        player.vardoShipModelAnimation = CraftParts.Flight();
        player.playerStats = CraftParts.Stats(ship, player.looks[0], isPlayerTwo);
        var (shooting, force) = CraftParts.Arm(ship, player.vardoShipModel, player.playerStats, isPlayerTwo);
        // The shards ask shooting.pShip in their frames whether the goal is reached, so it can't
        // stay null.
        shooting.pShip = player;
        player.shootingScript = shooting;
        player.bulletBladeScript = AddBlade(ship, player.playerStats);
        player.attractScript = AddAttraction(ship, player);
        player.pfxPickUp = CraftParts.Effect(player.vardoShipModel, PlayerEffects.PickUp);

        var hum = new AudioSource { clip = SoundBank.Clip(Sounds.EngineHum), loops = true };
        ship.Add(new Body { lockZ = true }).Add(player.hull).Add(player.vardoShipModelAnimation).Add(player)
            .Add(force).Add(shooting).Add(new EdgeRider { ship = player }).Add(hum).Add(new EngineVoice { playerShip = player, source = hum })
            .Child(player.vardoShipModel);
        anchor.Child(ship);
        // The lines hang from the anchor and so don't move with the ship. The second player's ship
        // adds none, or they would be there twice.
        if (!isPlayerTwo) anchor.Child("SpeedLines", build: AddSpeedLines);
        return ship;
    }

    static SceneObject BuildModel(PlayerShip player)
    {
        var look = new MeshRenderer(ShipModels.Player) { emission = new Color(0.05f, 0.05f, 0.06f, 0) };
        var flame = new MeshRenderer(ShipModels.Flame) { surface = Surface.Light };
        var flameGlow = new SpriteRenderer { size = new Vector2(0.8f), color = Paints.Thrust };
        player.looks = [look, flame, flameGlow];

        var flicker = Flicker();
        // ExhaustScaler stretches Exhaust and the flicker scales the Flame inside it, so the two
        // multiply: 4 from the stick and 1.14 from the flicker make 4.56. The glow is a sibling
        // and keeps its size.
        player.Vardo_Ship = new SceneObject("Model") { localEulerAngles = PlayerShip.Level, localScale = new Vector3(Size) }
            .Add(look)
            .Child("Exhaust", at: nozzle, build: f => f
                .Add(new ExhaustScaler { playerShip = player }).Add(flicker).Add(new PlayerExhaust { m_Animator = flicker })
                .Child("Flame", build: fire => fire.Add(flame)))
            .Child("FlameGlow", at: nozzle, build: g => g.Add(flameGlow))
            .Child("Tip", at: new(0.92f, 0.62f, -0.31f), build: WingTrail)
            .Child("Tip", at: new(0.92f, -0.62f, -0.31f), build: WingTrail);
        // PlayerShip.Steer overwrites the rotation of Model alone, so the light and sparks out
        // here don't bank with it. Model is turned half round, which puts the nozzle at -0.86 *
        // 1.45 = -1.25; the sparks start just behind it.
        return new SceneObject("Flight") { layer = Layers.Player }
            .Child("Swing", build: s => s.Child(player.Vardo_Ship))
            .Child("Light", at: new(1, 3, -4), build: l => l.Add(new PointLight { color = Color.Hex(0xfff0e0), range = 8, intensity = 2.6f }))
            .Child("Sparks", at: new(-1.3f, 0, 0), turn: new(0, 270, 0), build: e => e.Add(new Particles(PlayerEffects.Exhaust)));
    }

    /// <summary>For cutscenes: the ship on its way, steered by nobody.</summary>
    public static SceneObject Passing(Vector3 from, Vector3 speed) => new SceneObject("Ship") { localPosition = from }
        .Add(new Body { velocity = speed })
        .Child("Model", turn: PlayerShip.Level, build: m =>
        {
            m.localScale = new Vector3(Size);
            m.Add(new MeshRenderer(ShipModels.Player))
                .Child("Flame", at: nozzle, build: f => f.Add(new MeshRenderer(ShipModels.Flame) { surface = Surface.Light }))
                .Child("Glow", at: nozzle, build: g => g.Add(new SpriteRenderer { size = new(1.2f), color = Paints.Thrust }))
                .Child("Tip", at: new(0.92f, 0.62f, -0.31f), build: WingTrail)
                .Child("Tip", at: new(0.92f, -0.62f, -0.31f), build: WingTrail);
        });

    static void AddSpeedLines(SceneObject lines)
    {
        var look = new MeshRenderer(ShipModels.BoostLines) { surface = Surface.Light };
        lines.Add(look).Add(new SpeedLines { look = look });
    }

    /// <summary>
    /// The track names the child that BuildModel calls Flame, so rename both together. First and
    /// last key are both the plain size, so the loop closes without a jump.
    /// </summary>
    static Animator Flicker() => new(new AnimationState(PlayerExhaust.Idle, 0.3f, loops: true)
    {
        tracks =
        [
            new("Flame", new(0, scale: Vector3.One), new(0.2f, scale: new(1.14f, 0.9f, 0.9f)), new(0.4f, scale: new(0.88f, 1.05f, 1.05f)),
                new(0.65f, scale: new(1.08f, 1, 1)), new(0.8f, scale: new(0.94f, 1.1f, 1.1f)), new(1, scale: Vector3.One)),
        ],
    });

    /// <summary>The sphere that a second player steers beside the ship, with shards and main weapon of its own.</summary>
    public static SceneObject AddSecondPlayer(SceneObject anchor, SceneObject ship)
    {
        var sphere = new SceneObject("P2Force") { layer = Layers.Player };
        var glow = new SpriteRenderer { size = new Vector2(1.8f), color = Paints.Shard };
        var controller = new P2ForceController
        {
            hull = new SphereCollider(0.35f),
            vardoShipModelAnimation = CraftParts.Flight(),
            looks = [glow],
            p2TrailRenderer = new TrailRenderer { width = 0.3f, color = Paints.PlayerFire },
            playerStats = CraftParts.Stats(sphere, glow, isPlayerTwo: true),
        };
        controller.spawnVoice = new P2PlaySpawnSound { p2ForceController = controller };
        // The voice sits on the flight and not on the sphere, since it plays at its owner's
        // position.
        var flight = new SceneObject("Flight").Add(glow).Add(controller.p2TrailRenderer).Add(controller.spawnVoice);
        controller.vardoShipModel = flight;
        var (shooting, force) = CraftParts.Arm(sphere, flight, controller.playerStats, isPlayerTwo: true);
        shooting.pShip = controller;
        controller.shootingScript = shooting;
        // Through this link player one's death takes the sphere along in two-player mode. A ship
        // without PlayerStats would throw here.
        ship.Get<PlayerStats>()!.p2PlayerStats = controller.playerStats;

        sphere.Add(new Body { lockZ = true }).Add(controller.hull).Add(controller.vardoShipModelAnimation).Add(controller)
            .Add(new P2Manager()).Add(force).Add(shooting).Add(new EdgeRider { ship = controller })
            .Child(flight);
        anchor.Child(sphere);
        return sphere;
    }

    /// <summary>
    /// The drift draws the trail out even behind a ship that holds its place: in 0.16 seconds, 16 *
    /// 0.16 = 2.56 units.
    /// </summary>
    static void WingTrail(SceneObject tip) =>
        tip.Add(new TrailRenderer { width = 0.09f, seconds = 0.16f, drift = new(-16, 0, 0), color = Color.Hex(0x90b0ff) * 0.55f });

    static BulletBlade AddBlade(SceneObject ship, PlayerStats stats)
    {
        var look = new MeshRenderer(ShipModels.BulletBlade) { surface = Surface.Light, enabled = false };
        // The same radius as the mesh ShipModels.BulletBlade: change both, or the blade's reach no
        // longer fits what is seen.
        var reach = new SphereCollider(3.3f) { isTrigger = true };
        var blade = new BulletBlade { playerStats = stats, sphereCollider = reach, bulletBladeVisual = look };
        var item = new SceneObject("BulletBlade") { layer = Layers.PlayerForce };
        ship.Child(item.Add(reach).Add(blade).Child("Look", build: l => l.Add(look)));
        return blade;
    }

    static Attract AddAttraction(SceneObject ship, PlayerShip player)
    {
        // Called twice because border and inner circle each need a renderer of their own, though
        // they share one mesh; both start hidden.
        static Renderer Circle() => new MeshRenderer(ShipModels.AttractRing) { surface = Surface.Light, enabled = false };
        var attract = new Attract { playerScript = player, attractCircleBorder = Circle(), attractCircleInner = Circle() };
        ship.Child("Attract", build: a => a.Add(attract)
            .Child("Border", build: c => c.Add(attract.attractCircleBorder))
            .Child("Inner", build: c => c.Add(attract.attractCircleInner)));
        return attract;
    }
}
