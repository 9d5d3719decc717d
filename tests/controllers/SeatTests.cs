/*
 * Checks who holds the ship when several controllers share a game, and when play waits for whom.
 * Fake controllers join, get ready, withdraw, leave or vanish from network.controllers, and after
 * some frames the tests compare the pilot's index, the kind of pause and Time.scale. Indices count
 * from 0 while the numbers given to Join start at 1, so the first to join a new game has index 0.
 * Input is static, and raising Input.uses stands for a use of keys or pointer, which also decides
 * who flies.
 */
namespace Shardwake.Tests;

public class SeatTests
{
    /// <summary>
    /// Bits, so Pull | Charge holds two buttons at once. The names fit the way a controller is held
    /// at first: in LandscapeRight the Blade bit pulls and the Pull bit is the blade.
    /// </summary>
    const int Pull = 2, Blade = 4, Charge = 8;

    /// <summary>
    /// Steps until a pause is allowed and the ship obeys fully. Before that a reason to wait
    /// doesn't stop the flight yet, as UnderTheBannerOfAStageThePilotFliesUntilPlayCanWait shows,
    /// and a test that expects a pause at once would fail. The caller disposes of the game.
    /// </summary>
    static ControllerGame InFlight(BoardFile? boards = null)
    {
        var game = new ControllerGame(boards: boards);
        game.StepUntil(() => game.play.ui.pauseManager.isAllowed && game.play.ship.controlAbility == 1, seconds: 20);
        return game;
    }

    /// <summary>
    /// Tells the game which page of its home menu a controller shows. None means that the menu is
    /// closed, and that is an event of its own: it can let a waiting flight go on.
    /// </summary>
    static void OpenHomeMenu(FakeController player, HomeMenuAction page) =>
        player.Say(EventCode.HomeMenuActivity, payload => payload.WriteByte((int)page));

    [Fact]
    public void TheFirstWhoIsReadyFlies()
    {
        using var game = InFlight();
        var idle = game.Join(1, isReady: false);
        var pilot = game.Join(2);
        var guest = game.Join(3);
        (idle.disc, pilot.disc, guest.disc) = (-Vector2.UnitX, new(0.5f, 0), Vector2.UnitY);
        // Each disc points another way, so the axes tell whose is read: idle's would give -1, 0
        // and the guest's 0, 1. Idle has the first place but isn't ready, so the ship is the
        // second's.
        game.Step(5);
        Assert.Equal((0.5f, 0), (Input.player.Axis(Actions.Horizontal), Input.player.Axis(Actions.Vertical)));
        // No button is down yet: Fire counts as held while a controller flies. With keys it
        // doesn't, see WhoFliesWithKeysWaitsForNoControllerAndFiresWhenHeWants.
        Assert.True(Input.player.Held(Actions.Fire));
        float left = game.play.ship.owner.position.X - game.play.middle.X;
        game.Step(30);
        Assert.True(game.play.ship.owner.position.X - game.play.middle.X > left + 1);

        pilot.buttons = Pull | Charge;
        game.Step(5);
        Assert.Equal((true, false, true), Pressed());
        pilot.buttons = Blade;
        game.Step(5);
        Assert.Equal((false, true, false), Pressed());
        // The Blade bit stays down while the controller is turned round, and the same bit now has
        // to pull.
        pilot.Say(EventCode.OrientationChanged, payload => payload.WriteByte((int)Orientation.LandscapeRight));
        game.Step(5);
        Assert.Equal((true, false, false), Pressed());

        // a stroke to the left over its screen moves the shards
        bool hasMoved = false;
        for (int i = 0; i < 20; i++)
        {
            // The touch goes from 0.8 to 0.25 in twelve frames and is lifted for the last eight.
            // The press is looked for after each frame, since it may be gone again by the end of
            // the loop.
            pilot.touch = i < 12 ? new(0.8f - i * 0.05f, 0.5f) : null;
            game.Step();
            hasMoved |= Input.player.Pressed(Actions.ForceLeft);
        }
        Assert.True(hasMoved);

        pilot.disc = null;
        game.Step(5);
        Assert.Equal(0, Input.player.Axis(Actions.Horizontal));

        static (bool pull, bool blade, bool charge) Pressed() =>
            (Input.player.Held(Actions.Attract), Input.player.Held(Actions.Blade), Input.player.Held(Actions.GaugeShot));
    }

    [Fact]
    public void ALostControllerHoldsTheFlightUntilItIsBackAndReady()
    {
        using var game = InFlight();
        var pilot = game.Join(1);
        // Taken from the list without a goodbye, so the game has to notice the silence by itself,
        // within 2.5 seconds.
        game.network.controllers.Remove(pilot);
        game.StepUntil(() => game.system.isGamePaused, seconds: 2.5f);
        game.Step(2);
        // Time stands still and the pause manager is active, but its canvas stays hidden: waiting
        // for a controller is not the game's own pause menu.
        Assert.Equal((0, true, false), (Time.scale, game.play.ui.pauseManager.isActive, game.play.ui.pauseManager.pauseCanvas.active));

        game.network.controllers.Add(pilot);
        pilot.Beat();
        // A sign of life alone isn't enough. For two seconds he counts as Reconnecting, and the
        // flight waits until he says Ready.
        game.Step(120);
        Assert.Equal((true, PlayerState.Reconnecting), (game.system.isGamePaused, game.players.GetPlayer(0)!.playerState));
        pilot.Say(EventCode.Ready);
        // The flight doesn't jump on at once: it still waits half a second after Ready, and goes
        // on before 70 frames have passed.
        game.Step(30);
        Assert.True(game.system.isGamePaused);
        game.Step(40);
        Assert.Equal((ConsoleState.GameInPlay, 1), (game.system.consoleState, Time.scale));
    }

    [Fact]
    public void APilotLostWhileAnythingElseIsGoingOnIsMissedInFlight()
    {
        using var game = InFlight();
        var pilot = game.Join(1);
        game.play.ui.pauseManager.Pause();
        game.Step(2);
        pilot.Leave();
        game.Step(10);
        // The game's own menu is open already, so the loss doesn't show yet. It has to be
        // remembered until Unpause, where the wait for the pilot takes over and keeps time at 0.
        Assert.True(game.system.isGameInMenu);
        // who clicks on "Fly on" doesn't fly yet
        (Input.pointerHeld, Input.uses) = (true, Input.uses + 1);
        game.Step();
        game.play.ui.pauseManager.Unpause();
        game.Step(5);
        Assert.Equal((true, 0), (game.system.isGamePaused, Time.scale));
    }

    [Fact]
    public void WhoeverIsStillThereCanGoOnWithoutTheLost()
    {
        using var game = InFlight();
        FakeController pilot = game.Join(1), other = game.Join(2);
        pilot.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("me"));
        game.Step(5);
        pilot.Leave();
        game.Step(5);
        Assert.True(game.system.isGamePaused);
        // Opening and closing the home menu is how the other one says that play may go on without
        // the lost pilot.
        foreach (var action in new[] { HomeMenuAction.OpenMenu, HomeMenuAction.None })
        {
            OpenHomeMenu(other, action);
            game.Step(10);
        }
        game.Step(60);
        // The place of the lost pilot is given up, not just passed over: slot 0 is empty and one
        // player is left.
        Assert.Equal((true, true, 1), (game.system.isGameInPlay, game.players.GetPlayer(0) == null, game.players.numPlayers));

        OpenHomeMenu(other, HomeMenuAction.OpenMenu);
        game.Step(10);
        Assert.Equal(0, Time.scale);
        // The home menu stays open here, yet Pause on the keys ends the wait for it.
        game.play.Hold(Actions.Pause);
        game.Step(2);
        Assert.Equal((true, 1), (game.system.isGameInPlay, Time.scale));

        // He sends no name this time. One beat brings back both his old slot and the name he gave
        // before.
        pilot.Beat();
        game.Step(5);
        Assert.Equal("Ann", game.players.GetPlayer(0)!.playerName);
    }

    [Theory]
    [InlineData(false, "Connection lost")]
    [InlineData(true, "left the game")]
    public void ABadgeTellsWhoIsAwayForAsLongAsTheFlightWaits(bool isOnPurpose, string told)
    {
        using var game = InFlight();
        FakeController pilot = game.Join(1), guest = game.Join(2);
        guest.Say(EventCode.Name, payload => payload.WriteString("Bob").WriteString("Lee").WriteString("me"));
        game.Step(5);
        if (isOnPurpose) guest.Leave();
        else game.network.controllers.Remove(guest);
        // The guest's absence is what the badge tells, but it's the pilot's that makes the flight
        // wait. After 300 frames, five seconds, the text must still be there.
        game.network.controllers.Remove(pilot);
        game.Step(300);
        // The badge has number 1 as it counts from 0, while its text says P2.
        var badge = ControllerScreen.instance.owner.All<KorvoPlayerConnectionUI>().Single(one => one.number == 1).txtStatus;
        Assert.Equal($"[P2] Bob {told}", badge.text);
        // The key ends the wait, and with it the reason for the longer text.
        game.play.Hold(Actions.Pause);
        game.Step(5);
        Assert.Equal("[P2] Not available", badge.text);
    }

    /// <summary>
    /// Of three the first flies and the last isn't ready. Each step is one of them: O opens the home menu, C closes it, V changes
    /// volumes there, W withdraws, L leaves, and J is back. Play must wait: for the first, or in the game's own pause for anyone.
    /// </summary>
    [Theory]
    [InlineData("O0 C0 L0", true)]
    [InlineData("O1 L1 L0", true)]
    [InlineData("L0 O2 V2", true)]
    [InlineData("W1 L0 J0 O0 C0", false)]
    [InlineData("W1 L0 O2 C2", false)]
    public void NobodyLosesTheShipByAccidentAndNoneFliesOnAlone(string steps, bool isAwaited)
    {
        using var game = InFlight();
        FakeController[] people = [game.Join(1), game.Join(2), game.Join(3, isReady: false)];
        // In "O0 C0 L0" the pilot closes his own menu before he leaves, which must not count as
        // leave to fly on without him. In "W1 L0 O2 C2" the third closes his while the pilot is
        // away, so the pilot's place is given up, but nobody who is ready is left to take the
        // ship.
        foreach (string step in steps.Split(' '))
        {
            // The digit is an index into people: "O1" is the second to join.
            var one = people[step[1] - '0'];
            if (step[0] == 'L') one.Leave();
            else if (step[0] == 'J') one.Beat();
            else if (step[0] == 'W') one.Say(EventCode.Withdraw);
            else OpenHomeMenu(one, step[0] switch { 'O' => HomeMenuAction.OpenMenu, 'V' => HomeMenuAction.AudioVolume, _ => HomeMenuAction.None });
            game.Step(5);
        }
        // Longer than a flight needs to resume once it may, so a Time.scale of 0 means that it
        // really waits.
        game.Step(75);
        // isGamePaused is the wait for the pilot's controller, and index 0 keeps the ship
        // meanwhile. In the other cases there is no pilot, and the canvas shows the game's own
        // pause instead.
        Assert.Equal((isAwaited ? 0 : null, isAwaited, 0), (game.players.pilot?.controllerIndex, game.system.isGamePaused, Time.scale));
        Assert.Equal(!isAwaited, game.play.ui.pauseManager.pauseCanvas.active);
    }

    [Fact]
    public void UnderTheBannerOfAStageThePilotFliesUntilPlayCanWait()
    {
        using var game = new ControllerGame();
        FakeController pilot = game.Join(1), guest = game.Join(2);
        OpenHomeMenu(guest, HomeMenuAction.OpenMenu);
        pilot.disc = Vector2.UnitY;
        game.Step(5);
        Assert.Equal((false, true, 1), (game.play.ui.pauseManager.isAllowed, game.system.isGameInPlay, Input.player.Axis(Actions.Vertical)));
        // Nobody opens the menu a second time: the request made under the banner has to be kept
        // until a pause is allowed.
        game.StepUntil(() => game.system.isGamePaused);
        Assert.Equal(0, Time.scale);
    }

    [Fact]
    public void WhoComesWhileThePilotIsLostGetsAnotherPlace()
    {
        using var game = InFlight();
        FakeController[] people = [.. Enumerable.Range(1, 8).Select(process => game.Join(process))];
        // The ship goes on to index 1. Then both of them go, so the slot of the pilot and one that
        // nobody waits for are without a controller.
        people[0].Say(EventCode.Withdraw);
        game.Step(5);
        foreach (var one in people[..2])
        {
            one.Leave();
            game.network.controllers.Remove(one);
            game.Step(5);
        }
        // The newcomer is ready and gets slot 0, not the pilot's. The ship stays kept for index 1,
        // and stage 110 shows that the run wasn't begun anew.
        game.Join(9);
        Assert.Equal((1, true, 110), (game.players.pilot?.controllerIndex, game.system.isGamePaused, game.play.game.currentStage));
        Assert.True(game.players.GetPlayer(0)!.isReady);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoFliesWithKeysWaitsForNoControllerAndFiresWhenHeWants(bool isLostInPause)
    {
        using var game = InFlight();
        var idle = game.Join(1);
        // The controller is ready and could fly, but the use of a key gives the ship to the keys,
        // and the constant fire ends with that.
        Input.uses++;
        game.Step(2);
        Assert.Equal((false, false), (game.play.game.controllerManager.isHandHeldFlying, Input.player.Held(Actions.Fire)));
        var pause = game.play.ui.pauseManager;
        pause.Pause();
        game.Step(5);
        if (isLostInPause) idle.Leave();
        game.Step(5);
        pause.Unpause();
        game.Step(5);
        Assert.False(Input.player.Held(Actions.Fire));
        // Where he was lost in the pause he leaves a second time, which must change nothing
        // either. For whoever flew, a loss would stop time within these 60 frames.
        idle.Leave();
        game.Step(60);
        Assert.Equal((true, 1), (game.system.isGameInPlay, Time.scale));
    }

    [Fact]
    public void WhoHasTheShipKeepsItWhoeverComesBack()
    {
        using var game = InFlight();
        FakeController first = game.Join(1), pilot = game.Join(2), guest = game.Join(3);
        first.Say(EventCode.Withdraw);
        game.Step(5);
        // Being ready again doesn't give the ship back: it went to index 1 with the withdrawal and
        // stays there.
        first.Say(EventCode.Ready);
        game.Step(5);
        Assert.Equal(1, game.players.pilot!.controllerIndex);
        // Neither of these two is flying, so play goes on without them.
        first.Leave();
        guest.Leave();
        game.Step(10);
        Assert.True(game.system.isGameInPlay);

        // the flight waits for its pilot alone, also when he comes back as another app
        pilot.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("me"));
        game.Step(5);
        game.network.controllers.Remove(pilot);
        game.StepUntil(() => game.system.isGamePaused);
        var again = game.Join(4, isReady: false);
        // The same three strings tell that it's the same pilot, though process 4 gets index 3. He
        // still has to be ready before the flight goes on, and then the ship moves from index 1 to
        // 3.
        again.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("me"));
        game.Step(60);
        Assert.True(game.system.isGamePaused);
        again.Say(EventCode.Ready);
        game.Step(60);
        Assert.Equal((true, 3), (game.system.isGameInPlay, game.players.pilot!.controllerIndex));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AShipThatItsLastPilotLeavesWaitsInTheGamesOwnPause(bool isInHomeMenu)
    {
        using var game = InFlight();
        var pilot = game.Join(1);
        if (isInHomeMenu) OpenHomeMenu(pilot, HomeMenuAction.Withdraw);
        game.Step(10);
        pilot.Say(EventCode.Withdraw);
        // A menu that closes after its owner has withdrawn must not start the flight again, as
        // nobody is there to fly it.
        if (isInHomeMenu) OpenHomeMenu(pilot, HomeMenuAction.None);
        game.Step(120);
        var pause = game.play.ui.pauseManager;
        // Unlike a loss, a withdrawal leaves nobody to wait for: the canvas is shown and the
        // console is in its menu, so the flight can be resumed by hand.
        Assert.Equal((0, true, true, ConsoleState.GameInMenu), (Time.scale, pause.isActive, pause.pauseCanvas.active, game.system.consoleState));
        // With a key used before the resume, the ship is flown by the keys and needs no
        // controller.
        Input.uses++;
        game.Step();
        pause.DoUnpause();
        game.Step(60);
        Assert.Equal((1, true), (Time.scale, game.system.isGameInPlay));
    }

    [Fact]
    public void APilotLostDuringTheBriefingIsMissedInFlight()
    {
        using var game = new ControllerGame(StageTable.FirstBriefing);
        var pilot = game.Join(1);
        // keys that were pressed in menus don't fly
        Input.uses++;
        pilot.Leave();
        game.Step(10);
        // The loss has to outlast the change of scene: the pause is awaited in the mission, though
        // nothing more happens to the controller there.
        game.play.game.sceneLoaderAsync.LoadScene(StageTable.FirstMission);
        game.StepUntil(() => game.system.isGamePaused, seconds: 30);
        Assert.Equal(StageTable.FirstMission, game.play.game.currentStage);
    }

    [Fact]
    public void RedIsNoAndBlueIsYesHoweverAControllerIsHeld()
    {
        using var game = new ControllerGame(StageTable.MainMenu);
        var player = game.Join(1);
        // The same bits as in flight trade places when the controller is turned: red is the Pull
        // bit in LandscapeLeft and the Blade bit in LandscapeRight. So Back is always red,
        // whichever bit that is.
        foreach (var (way, red, blue) in new[] { (Orientation.LandscapeLeft, Pull, Blade), (Orientation.LandscapeRight, Blade, Pull) })
        {
            player.Say(EventCode.OrientationChanged, payload => payload.WriteByte((int)way));
            player.buttons = red;
            game.Step(5);
            Assert.Equal((true, false), (Input.player.Held(Actions.Back), Input.player.Held(Actions.Confirm)));
            player.buttons = blue;
            game.Step(5);
            Assert.Equal((false, true), (Input.player.Held(Actions.Back), Input.player.Held(Actions.Confirm)));
        }
    }

    [Fact]
    public void HowAControllerIsHeldGoesWithItToAnotherSlot()
    {
        using var game = new ControllerGame(StageTable.MainMenu);
        var phone = game.Join(1);
        phone.Say(EventCode.OrientationChanged, payload => payload.WriteByte((int)Orientation.LandscapeRight));
        for (int i = 2; i <= 8; i++) game.Join(i);
        phone.Leave();
        game.network.controllers.Remove(phone);
        // The ninth takes the slot that the phone has left. The list now holds processes 2 to 9,
        // so its entry 3 is process 5, whose slot is 4. With that one gone, slot 4 is where the
        // phone has to land.
        game.Join(9);
        var other = game.network.controllers[3];
        other.Leave();
        game.network.controllers.Remove(other);
        game.Step(5);
        game.network.controllers.Add(phone);
        phone.Beat();
        game.Step(10);
        // The phone doesn't send its orientation again, so isTurned must have come along from slot
        // 0.
        Assert.Equal((4, true), (game.players.GetPlayer(4)!.controllerIndex, game.players.GetPlayer(4)!.isTurned));
    }

    /// <summary>A controller that lies beside the keys flies nothing, and neither does who only takes the ship over.</summary>
    [Fact]
    public void ARunIsWhoseWhoSteeredLast()
    {
        using var game = InFlight();
        FakeController ann = game.Join(1), bob = game.Join(2);
        foreach (var (phone, name) in new[] { (ann, "Ann"), (bob, "Bob") })
            phone.Say(EventCode.Name, payload => payload.WriteString(name).WriteString("Lee").WriteString(name));
        game.Step(10);
        // Steering with a key makes the run nobody's, although Ann is the pilot by her controller.
        PressKey(Actions.Left);
        Assert.Null(game.players.flownBy);
        ann.disc = Vector2.UnitY;
        game.Step(5);
        ann.disc = null;
        PressKey(Actions.Pause);
        Assert.True(game.play.ui.pauseManager.isActive);
        // Bob gets the ship by her withdrawal, but he hasn't steered yet, so the run remains Ann's
        // until his disc moves.
        ann.Say(EventCode.Withdraw);
        game.Step(10);
        game.play.ui.pauseManager.DoUnpause();
        game.Step(10);
        Assert.Equal(("Bob", "Ann"), (game.players.pilot?.playerName, game.players.flownBy?.nickName));
        bob.disc = Vector2.UnitY;
        game.Step(5);
        Assert.Equal("Bob", game.players.flownBy?.nickName);

        // Presses and lets go, two frames each. Both count as a use of the keys, which Hold alone
        // isn't relied on to do.
        void PressKey(int action)
        {
            foreach (float value in new[] { 1f, 0 })
            {
                Input.uses++;
                game.play.Hold(action, value);
                game.Step(2);
            }
        }
    }

    /// <summary>
    /// Process 1 is the pilot's own controller with somebody else's name, 9 is another controller.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    public void SomebodyElseInThePilotsPlaceBeginsAnewAndThePilotsRunCounts(int process)
    {
        var boards = new BoardFile("");
        using var game = InFlight(boards);
        var pilot = game.Join(1);
        pilot.Say(EventCode.Name, payload => payload.WriteString("Eve").WriteString("Lee").WriteString("me"));
        // With eight slots taken, the one who comes later can only get the pilot's, unlike in
        // WhoComesWhileThePilotIsLostGetsAnotherPlace.
        for (int i = 2; i <= 8; i++) game.Join(i);
        // He has to steer once, or the run wouldn't be his and his name wouldn't be on the board.
        pilot.disc = Vector2.UnitY;
        game.Step(5);
        game.play.game.playerScore = 4321;
        pilot.Leave();
        game.network.controllers.Remove(pilot);
        game.Step(10);
        var fresh = game.Join(process, isReady: false);
        fresh.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("another"));
        game.Step(10);
        Assert.True(game.system.isGamePaused);
        fresh.Say(EventCode.Ready);
        game.Step(30);
        // The game is back in stage 0 with time running, and there is still just one
        // ControllerScreen after the restart.
        Assert.Equal((0, 1, 1), (game.play.game.currentStage, Time.scale, game.play.Count<ControllerScreen>()));
        (string, long)[] ranked = [];
        // Load hands the runs to a callback, which must have run before the assertion below. Eve's
        // 4321 are ranked under her name, not that of Ann, who caused the new beginning.
        boards.Load("lb_MainMission_easy", runs => ranked = [.. runs.Select(run => (run.name, run.value))]);
        Assert.Equal([("Eve", 4321)], ranked);
    }
}
