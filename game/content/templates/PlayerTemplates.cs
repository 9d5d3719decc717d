namespace Shardwake;

/// <summary>The player's ship and all that flies with it.</summary>
public static class PlayerTemplates
{
    const float Size = 1.45f;

    static readonly Dictionary<Muzzle, (Vector3 at, float tilt)> muzzlePlaces = new()
    {
        [Muzzle.Default] = (new(1.7f, 0, 0), 0),
        [Muzzle.Laser1] = (new(1.4f, 0.24f, 0), 0),
        [Muzzle.Laser2] = (new(1.4f, -0.24f, 0), 0),
        [Muzzle.Spread1] = (new(1.5f, 0.08f, 0), -2),
        [Muzzle.Spread2] = (new(1.5f, -0.08f, 0), 2),
        [Muzzle.Spread3] = (new(1.3f, 0.2f, 0), -4),
        [Muzzle.Spread4] = (new(1.3f, -0.2f, 0), 4),
        [Muzzle.Rebound] = (new(1.7f, 0, 0), 0),
        [Muzzle.Homing1] = (new(0, 0.45f, 0), 0),
        [Muzzle.Homing2] = (new(0, -0.45f, 0), 0),
        [Muzzle.TwinUp1] = (new(-0.35f, 0.4f, 0), 0),
        [Muzzle.TwinUp2] = (new(0.35f, 0.4f, 0), 0),
        [Muzzle.TwinDown1] = (new(-0.35f, -0.4f, 0), 0),
        [Muzzle.TwinDown2] = (new(0.35f, -0.4f, 0), 0),
        [Muzzle.Ground] = (new(0.1f, -0.4f, 0), 0),
    };

    /// <summary>Puts the ship and all that belongs to it under the rail's anchor, and returns the ship.</summary>
    public static SceneObject AddPlayer(SceneObject anchor)
    {
        var ship = new SceneObject("PlayerShip") { layer = Layers.Player, localPosition = new Vector3(-12, 0, 0) };
        var hull = new BoxCollider(1.3f, 0.34f, 0.5f);
        var flight = new SceneObject("Flight") { layer = Layers.Player };
        var model = new SceneObject("Model") { localEulerAngles = PlayerShip.Level, localScale = new Vector3(Size) };
        var look = new MeshRenderer(ShipModels.Player);
        var flame = new SceneObject("Flame") { localPosition = new Vector3(0.86f, 0, -0.05f) };
        var flameLook = new MeshRenderer(ShipModels.Flame) { surface = Surface.Light };
        var flameGlow = new SpriteRenderer { size = new Vector2(0.8f), color = Paints.Thrust };

        var stats = new PlayerStats();
        var shooting = new Shooting();
        var force = new PlayerShip_Force { playerShootingScript = shooting, ship = flight };
        var player = new PlayerShip
        {
            playerStats = stats,
            shootingScript = shooting,
            hull = hull,
            bankedModel = model,
            flight = Flight(),
            looks = [look, flameLook, flameGlow],
        };

        model.Add(look).Child(flame.Add(flameLook).Add(new ExhaustScaler { playerShip = player }))
            .Child("FlameGlow", at: flame.localPosition, build: g => g.Add(flameGlow));
        flight.Child(model)
            .Child("Light", at: new(1, 3, -4), build: l => l.Add(new PointLight { color = Color.Hex(0xfff0e0), range = 8, intensity = 1.4f }))
            .Child("Sparks", at: new(-1.3f, 0, 0), turn: new(0, 270, 0), build: e => e.Add(new Particles(PlayerEffects.Exhaust)));
        ship.Child(flight);

        stats.forceScript = force;
        stats.hitFlash = new HitFlash { renderersToHitFlash = [look] };
        stats.spawnObjectsOnDeath = [new CreateObject { objectToCreate = EffectTemplates.PlayerExplosion, parentToEntCenter = true }];
        shooting.pShip = player;
        shooting.pForce = force;
        AddMuzzles(flight, shooting);
        AddShards(ship, force, shooting, stats);
        player.bulletBladeScript = AddBlade(ship, stats);
        player.attractScript = AddAttraction(ship, player);
        player.pfxPickUp = Effect(flight, PlayerEffects.PickUp);

        ship.Add(new Body { lockZ = true }).Add(hull).Add(player.flight).Add(player).Add(stats).Add(stats.hitFlash)
            .Add(stats.spawnObjectsOnDeath[0]).Add(force).Add(shooting);
        anchor.Child(ship);
        return ship;
    }

    /// <summary>In from the left with a swing, out to the right with a leap.</summary>
    static Animator Flight() => new(
        new AnimationState("Still", 1, loops: true),
        new AnimationState(Craft.SpawnClip, 1.4f, next: "Still")
        {
            tracks = [new("Flight", new(0, new(-9, -2.5f, -3)), new(0.12f, new(-7, -2, -2)), new(0.75f, new(1.2f, 0.3f, 0)), new(1, Vector3.Zero))],
        },
        new AnimationState(Craft.LeaveClip, 1.5f)
        {
            tracks = [new("Flight", new(0, Vector3.Zero), new(0.3f, new(-1.6f, 0, 0)), new(1, new(42, 3, 4)))],
        });

    static void AddMuzzles(SceneObject flight, Shooting shooting)
    {
        var muzzles = new Dictionary<Muzzle, SceneObject>();
        foreach (var (muzzle, (at, tilt)) in muzzlePlaces)
        {
            var point = new SceneObject(muzzle.ToString()) { localPosition = at, localEulerAngles = new Vector3(tilt, 90, 0) };
            flight.Child(point);
            muzzles[muzzle] = point;
        }
        shooting.muzzles = muzzles;

        var nose = muzzles[Muzzle.Default];
        shooting.pfxMuzzleFlash = Effect(nose, PlayerEffects.Muzzle);
        shooting.pfxChargeShipFront = Effect(nose, PlayerEffects.Charge);
        shooting.pfxBulletShells = Effect(flight, PlayerEffects.Shells, turn: new(-60, 270, 0));
        var light = new PointLight { color = Paints.PlayerFire, range = 6, intensity = 2.5f };
        shooting.shotFlashFront = new PointLightShotFlash { lightComponent = light };
        nose.Add(light).Add(shooting.shotFlashFront);
    }

    static void AddShards(SceneObject ship, PlayerShip_Force force, Shooting shooting, PlayerStats stats)
    {
        var shards = new SceneObject[4];
        for (int i = 0; i < shards.Length; i++)
        {
            var shard = shards[i] = new SceneObject($"Shard {i + 1}") { tag = "ForceShard", layer = Layers.PlayerForce, active = false };
            // gathered shards share one point and circle it, each on its own side
            shard.Child("Look", at: new(0, 0.3f, 0), build: l => l.Add(new MeshRenderer(ShipModels.Shard)))
                .Child("Glow", at: new(0, 0.3f, 0), build: g => g.Add(new SpriteRenderer { size = new Vector2(1.1f) }));
            shard.Add(new SphereCollider(0.55f) { isTrigger = true })
                .Add(new PlayerShip_Force_Trigger { playerStats = stats });
            ship.Child(shard);
        }
        force.objForceShard = shards;
        force.glows = [.. shards.Select(s => s.GetInChildren<SpriteRenderer>()!)];
        shooting.pfxMuzzleFlashForceShard = [.. shards.Select(s => Effect(s, PlayerEffects.Muzzle))];
        shooting.pfxChargeShipForceShard = [.. shards.Select(s => Effect(s, PlayerEffects.Charge))];
    }

    static BulletBlade AddBlade(SceneObject ship, PlayerStats stats)
    {
        var look = new MeshRenderer(ShipModels.BulletBlade) { surface = Surface.Light, enabled = false };
        var reach = new SphereCollider(3.3f) { isTrigger = true };
        var blade = new BulletBlade { playerStats = stats, sphereCollider = reach, bulletBladeVisual = look };
        var item = new SceneObject("BulletBlade") { layer = Layers.PlayerForce };
        ship.Child(item.Add(reach).Add(blade).Child("Look", build: l => l.Add(look)));
        return blade;
    }

    static Attract AddAttraction(SceneObject ship, PlayerShip player)
    {
        Renderer Circle() => new MeshRenderer(ShipModels.AttractRing) { surface = Surface.Light, enabled = false };
        var attract = new Attract { playerScript = player, attractCircleBorder = Circle(), attractCircleInner = Circle() };
        ship.Child("Attract", build: a => a.Add(attract)
            .Child("Border", build: c => c.Add(attract.attractCircleBorder))
            .Child("Inner", build: c => c.Add(attract.attractCircleInner)));
        return attract;
    }

    static Particles Effect(SceneObject at, ParticleStyle style, Vector3 turn = default)
    {
        var effect = new Particles(style) { playsAtOnce = false };
        at.Child("Effect", turn: turn, build: e => e.Add(effect));
        return effect;
    }
}
