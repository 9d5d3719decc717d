/*
 * Checks the ship's whole life in a stage: flying in, steering by keys and pointer, being hit,
 * dying, coming again and leaving at the goal, and the same for a second player's sphere and ship.
 * Most tests start from InFlight, because before it returns the ship may lack control or still be
 * protected, and hits or keys would then give other results. From there a test sets keys, pointer
 * or obstacles, steps the world at 60 frames a second and reads movement, health and lives. Full
 * speed is 11.25, a new game has 3 lives and full health is 100, which the expected numbers build
 * on.
 */
namespace Shardwake.Tests;

public class FlightTests
{
    /// <summary>Through the flight in, until nothing protects the ship any more.</summary>
    static GameWorld InFlight(int difficulty = 1)
    {
        var play = new GameWorld(difficulty: difficulty);
        play.StepUntil(() => play.ship.controlAbility == 1 && play.ship.invulTimer == 0);
        return play;
    }

    [Fact]
    public void FliesInAndGainsControl()
    {
        using var play = new GameWorld();
        play.Step();
        // The ship starts 12 behind the rail, which moves on itself, hence the tolerance. It can
        // be targeted from the first frame but becomes active only within the next 19.
        Assert.Equal(-12 + play.rail.owner.position.X, play.ship.owner.position.X, 0.2f);
        Assert.False(play.ship.playerStats.isActive);
        Assert.True(play.ship.playerStats.canBeTargeted);
        play.Step(19);
        Assert.True(play.ship.playerStats.isActive);
        Assert.True(play.ship.invulTimer > 2);
    }

    [Fact]
    public void CalledInTwiceItComesOnce()
    {
        var heard = new List<string>();
        // Hooked up before the world exists, so that the sound of the first call is heard too.
        Audio.listener = heard.Add;
        using var play = new GameWorld();
        play.Step(2);
        // The second call comes while the ship is still flying in and must not start the flight
        // again.
        play.ship.SpawnPlayer();
        play.Step(30);
        // The listener is shared by all worlds, so it is taken off before the checks, where a
        // failure would leave the test early.
        Audio.listener = null;
        Assert.Single(heard, Sounds.ShipSpawn);
        Assert.True(play.ship.playerStats.isActive);
    }

    /// <summary>
    /// Of two opposite keys one wins instead of both cancelling out: Down beats Up and Left beats
    /// Right, whichever is held first here. A diagonal keeps the full speed, 11.25 / √2 = 7.955 on
    /// each axis.
    /// </summary>
    [Theory]
    [InlineData(new[] { Actions.Up }, 0, 11.25f)]
    [InlineData(new[] { Actions.Up, Actions.Down }, 0, -11.25f)]
    [InlineData(new[] { Actions.Left, Actions.Right }, -11.25f, 0)]
    [InlineData(new[] { Actions.Right, Actions.Up }, 7.955f, 7.955f)]
    public void KeysSteer(int[] keys, float x, float y)
    {
        using var play = InFlight();
        foreach (int key in keys) play.Hold(key);
        play.Step();
        Assert.Equal(x, play.ship.movement.X, 0.03f);
        Assert.Equal(y, play.ship.movement.Y, 0.03f);
    }

    [Fact]
    public void APushFromOutsideDiesDown()
    {
        using var play = InFlight();
        play.ship.thrust = new Vector3(-1.8f, 0, 0);
        play.Step();
        // Thrust counts in multiples of full speed: -1.8 * 11.25 = -20.25. A second later it has
        // to be exactly 0, not merely small.
        Assert.Equal(-1.8f * 11.25f, play.ship.movement.X, 0.05f);
        play.Step(60);
        Assert.Equal((0f, 0f), (play.ship.movement.X, play.ship.thrust.X));
    }

    /// <summary>With nose, tail and wings.</summary>
    [Fact]
    public void StaysInsideTheMovingField()
    {
        using var play = InFlight();
        // The distances are functions because the field moves on with the rail, so border and ship
        // must both be read after the flight. The ship keeps 2 free to the left and right and 0.8
        // above and below.
        foreach (var (key, border) in new (int, Func<float>)[]
        {
            (Actions.Right, () => view.BorderRight - play.ship.owner.position.X - 2),
            (Actions.Up, () => view.BorderTop - play.ship.owner.position.Y - 0.8f),
            (Actions.Left, () => play.ship.owner.position.X - view.BorderLeft - 2),
            (Actions.Down, () => play.ship.owner.position.Y - view.BorderBottom - 0.8f),
        })
        {
            play.Hold(key);
            play.Step(240);
            Assert.InRange(border(), -0.2f, 0.2f);
            play.Release(key);
        }
    }

    /// <summary>
    /// At difficulty 1 a hit takes 34 of 100, so the health runs 66, 32 and then out with the
    /// third.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    public void HitsCostByDifficulty(int difficulty, int hits)
    {
        using var play = InFlight(difficulty);
        for (int hit = 1; hit <= hits; hit++)
        {
            Assert.False(play.ship.playerStats.isDead);
            play.ship.ApplyPlayerDamage();
        }
        Assert.True(play.ship.playerStats.isDead);
        // The life is gone at once, in the same call as the last hit; the next ship comes only
        // with the following step, 12 behind the rail and with full health.
        Assert.Equal(2, play.game.playerLives);
        Assert.False(play.ship.playerStats.canBeTargeted);

        play.Step();
        Assert.Equal((false, 100), (play.ship.playerStats.isDead, play.ship.playerStats.currentHealth));
        Assert.Equal(play.rail.owner.position.X - 12, play.ship.owner.position.X, 0.2f);
    }

    [Fact]
    public void TheNextShipObeysAtOnce()
    {
        using var play = InFlight(difficulty: 3);
        play.ship.ApplyPlayerDamage();
        // The key goes down before the next ship has come, so it must be obeyed without a new
        // press, and while the protection still runs.
        play.Hold(Actions.Up);
        play.Step(2);
        play.StepUntil(() => play.ship.controlAbility == 1, seconds: 0.5f);
        Assert.Equal(11.25f, play.ship.movement.Y, 0.03f);
        Assert.True(play.ship.invulTimer > 2);
    }

    /// <summary>The ship flies under the held mouse pointer, neither standing nor leaping when that moves slowly, and fires.</summary>
    [Fact]
    public void FollowsASlowPointer()
    {
        // The pointer is given in fractions of the picture, so the speed is divided by the field
        // height: 2 / 17.45 / 60 is about 0.0019 a frame.
        const float pointerSpeed = 2, fieldHeight = 17.45f;
        using var play = InFlight();
        Input.pointerHeld = true;
        Input.pointer = new(0.5f, 0.3f);
        // Two seconds for the ship to arrive under the resting pointer, so that the way there does
        // not count.
        play.Step(120);
        for (int frame = 0; frame < 120; frame++)
        {
            Input.pointer += new Vector2(0, pointerSpeed / fieldHeight / 60);
            play.Step();
            // The pointer's Y grows downwards and the ship's upwards, hence the minus. The first
            // 11 frames are left out, then the speed must stay between 1.4 and 2.6.
            if (frame > 10) Assert.InRange(-play.ship.movement.Y, pointerSpeed * 0.7f, pointerSpeed * 1.3f);
        }
        Assert.False(play.game.statNoWeaponUsed);
    }

    [Fact]
    public void TouchingSomethingThrowsItBackAndProtectsIt()
    {
        using var play = InFlight();
        // The wall is 2 wide, so its near side is only 0.8 ahead of the ship's middle.
        var at = play.ship.owner.position + new Vector3(1.8f, 0, 0);
        play.Add("Wall", at, new BoxCollider(2, 4, 4)).layer = Layers.EnemyEnts;
        play.Hold(Actions.Right);
        play.Step(4);
        Assert.Equal(66, play.ship.playerStats.currentHealth);
        // The throw beats the held key, which would give +11.25.
        Assert.True(play.ship.movement.X < -5);
        // Protection works by switching off contacts between the two layers as a whole, so it must
        // be switched on again when the timer ends.
        Assert.False(Physics.LayersTouch(Layers.Player, Layers.EnemyEnts));
        play.Release(Actions.Right);
        play.Step(150);
        Assert.Equal((66, 0), (play.ship.playerStats.currentHealth, play.ship.invulTimer));
        Assert.True(Physics.LayersTouch(Layers.Player, Layers.EnemyEnts));
        // and not once more as it leaves
        play.ship.DespawnPlayer();
        play.Step(10);
        Assert.Equal(0, play.ship.movement.X);
    }

    /// <summary>What burns gives no push, and none from an earlier hit comes back: the ship flies out of it.</summary>
    [Fact]
    public void ABurntShipObeys()
    {
        using var play = InFlight();
        var wall = play.Add("Wall", play.ship.owner.position + new Vector3(1.8f, 0, 0), new BoxCollider(2, 4, 4));
        wall.layer = Layers.EnemyEnts;
        play.StepUntil(() => play.ship.invulTimer > 0);
        // The wall goes while the ship is still protected, since it would hit again as soon as the
        // protection ended.
        wall.Destroy();
        play.StepUntil(() => play.ship.invulTimer == 0);
        var fire = play.Add("Fire", play.ship.owner.position, new BoxCollider(2, 2, 2) { isTrigger = true });
        (fire.tag, fire.layer) = (Tags.DamageArea, Layers.EnemyShots);
        play.Hold(Actions.Up);
        play.Step(3);
        // The wall took 34 and the fire another 34, which leaves 32. X must be exactly 0: any rest
        // of the wall's push would show here.
        Assert.Equal((32, 0, 11.25f), (play.ship.playerStats.currentHealth, play.ship.movement.X, play.ship.movement.Y));
    }

    [Fact]
    public void TheLastLifeLeadsToTheContinueScreen()
    {
        using var play = InFlight(difficulty: 3);
        play.game.playerLives = 1;
        play.ship.ApplyPlayerDamage();
        // the rail still glides over the goal
        play.Step(30);
        // Reaching the goal after the last ship is lost must not win: the defeat jingle has to
        // replace this playlist, and stage 2 has to come.
        play.game.StartPlaylist(Playlists.Haste);
        play.rail.CallStageEndExternal();
        play.StepUntil(() => play.game.currentStage == 2);
        Assert.Equal((110, Playlists.DefeatJingle), (play.game.returnStage, Audio.playlist));
    }

    [Fact]
    public void TheSecondPlayersSphereFliesAndFiresAndLosesNothing()
    {
        using var play = InFlight();
        var sphere = PlayerTemplates.AddSecondPlayer(play.rail.owner, play.ship.owner).Get<P2ForceController>()!;
        play.StepUntil(() => sphere.controlAbility == 1 && sphere.invulTimer == 0);
        // At difficulty 1 this would cost a ship 34; the sphere must live on.
        sphere.ApplyPlayerDamage();
        Input.players[1].Set(Actions.Up, 1);
        Input.players[1].Set(Actions.Fire, 1);
        // the mouse is the first player's
        (Input.pointer, Input.pointerHeld) = (new(0.5f, 0.9f), true);
        play.Step(2);
        // The sphere goes up by its own key while the pointer, low in the picture, draws the ship
        // down, so neither takes the other's input.
        Assert.Equal((11.25f, true, false), (sphere.movement.Y, play.ship.movement.Y < 0, sphere.playerStats.isDead));
        Assert.Contains(play.world.roots, o => o.tag == Tags.PlayerShot);
    }

    [Fact]
    public void ASecondShipFliesAlongAndStays()
    {
        using var play = InFlight();
        var second = new PlayerShip_Multiplayer { isPlayerTwo = true };
        PlayerTemplates.AddPlayer(play.rail.owner, second);
        play.StepUntil(() => second.controlAbility == 1);
        Input.players[1].Set(Actions.Up, 1);
        Input.players[1].Set(Actions.Fire, 1);
        second.ApplyPlayerDamage();
        play.Step();
        // The second ship flies at 12 instead of 11.25, and the first one does not react to its
        // keys.
        Assert.Equal((12f, 0f, false), (second.movement.Y, play.ship.movement.Y, second.playerStats.isDead));
        Assert.Contains(play.world.roots, o => o.tag == Tags.PlayerShot);
        // For this ship the call must have no effect: it keeps control and no departure begins.
        second.DespawnPlayer();
        play.Step(30);
        Assert.Equal((1f, false), (second.controlAbility, second.despawnInitiated));
    }

    [Fact]
    public void ADangerZonePushesOutWhatIsInIt()
    {
        using var play = InFlight();
        var pushed = play.Add("Pushed", play.ship.owner.position + new Vector3(5, 0, 0), new SphereCollider(0.5f), new Body { isKinematic = true });
        pushed.Add(new PlayerPushDangerZone { enableThis = true, transToPush = pushed, layerMaskDangerZone = 1 << Layers.Shields, pushSpeed = 6 });
        float start = pushed.position.X;
        play.Step(10);
        Assert.Equal(start, pushed.position.X);
        play.Add("Zone", pushed.position, new BoxCollider(4, 4, 4) { isTrigger = true }).layer = Layers.Shields;
        play.Step(120);
        // To get free the sphere has to cover half the zone and its own radius, 2 + 0.5 = 2.5.
        // Were it pushed on after that, two seconds at speed 6 would take it 12 away.
        Assert.InRange(start - pushed.position.X, 2.3f, 2.8f);
    }

    [Fact]
    public void AShipGivenUpStaysDeadBehindTheCover()
    {
        using var play = InFlight();
        // While a scene loads no next ship may come and no life may be taken, unlike after a death
        // by damage, where the next step brings the new ship.
        play.game.sceneLoaderAsync.loadingInProgress = true;
        play.ship.playerStats.QuitKill();
        play.Step(30);
        Assert.True(play.ship.playerStats.isDead);
        Assert.Equal(3, play.game.playerLives);
    }

    [Fact]
    public void LeavesOnceAtTheGoal()
    {
        using var play = InFlight();
        play.ship.DespawnPlayer();
        play.ship.playerStats.hasReachedStageGoal = true;
        // Enough to kill a ship with full health, but one that has reached the goal must not lose
        // a life by it.
        play.ship.playerStats.TakeDamage(100);
        play.Step(60);
        Assert.False(play.ship.playerStats.isDespawned);
        // The hull vanishes first; the ship counts as gone only within the next 90 frames.
        Assert.False(play.ship.hull.enabled);
        play.Step(90);
        Assert.True(play.ship.playerStats.isDespawned);
        Assert.Equal(3, play.game.playerLives);
    }

    [Fact]
    public void DeathOnEasyDropsWhatWasCollected()
    {
        foreach (int difficulty in new[] { 1, 2 })
        {
            // Items are dropped at difficulty 1 only, but the loss itself is the same at both.
            using var play = InFlight(difficulty);
            (play.game.playerForceLevel, play.game.playerWpnType) = (4, 1);
            (play.game.playerWpnTypeSecondary, play.game.playerWpnLevelSecondary, play.game.playerCurrentEnergy) = (2, 2, 80);
            play.ship.playerStats.TakeDamage(100);
            (string, float)[] lost =
            [
                ("ItemForceShard", -20), ("ItemForceShard", -12), ("ItemForceShard", 12), ("ItemForceShard", 20), ("ItemLaser", 0),
                ("ItemTwinMissile", -9), ("ItemTwinMissile", 9),
            ];
            // Sorted by name and then by speed, so the expected list must keep that order too.
            // Each of the four shards, the main weapon and each of the two missile levels gives
            // one item.
            var dropped = play.All<MovItem>().Select(i => (i.owner.name, i.ySpeedStart)).Order();
            Assert.Equal(difficulty == 1 ? lost : [], dropped);
            Assert.Equal((0, 0, 0, 0f), (play.game.playerForceLevel, play.game.playerWpnType, play.game.playerWpnLevelSecondary, play.game.playerCurrentEnergy));
        }
    }

    [Theory]
    [InlineData(Actions.Up)]
    [InlineData(Actions.Down)]
    public void WhatIsLostAtTheEdgeCanBeCaughtAgain(int edge)
    {
        using var play = InFlight();
        play.game.playerForceLevel = 4;
        play.Hold(edge);
        // Long enough to reach the border, where items thrown up or down could most easily leave
        // the picture.
        play.Step(90);
        play.ship.playerStats.TakeDamage(100);
        play.Step(120);
        Assert.Equal(4, play.All<MovItem>().Count(item => view.CheckPos(item.owner)));
    }
}
