/*
 * Tests the boss of arenas 111 and 311: the exact order of its states, a restart after a continue,
 * the beam it must live to fire, and fights by an armed pilot. Meet steps the world three times
 * and fetches the one boss, so it has to be called again after a reload. Shoot deals far more than
 * a normal hit, and the tests choose by the boss's state which part gets it: turrets during Wheel,
 * the core from Charging on.
 */
namespace Shardwake.Tests;

public class WardenTests
{
    static B01_Main Meet(GameWorld play)
    {
        play.Step(3);
        return play.All<B01_Main>().Single();
    }

    static void Shoot(SceneObject part) => part.Hit(strength: 1000);

    /// <summary>In each of its states the game is paused, and a ship is lost.</summary>
    [Theory]
    [InlineData(111, 120)]
    [InlineData(311, 321)]
    public void ItGoesThroughAllItsStatesWhateverHappensToTheShip(int arena, int next)
    {
        using var play = new GameWorld(arena, difficulty: 2);
        var boss = Meet(play);
        play.game.playerLives = 99;
        var states = new List<int>();
        play.StepUntil(seconds: 90, condition: () =>
        {
            // An empty list yields 0, so the state 0 at the start is not recorded. Only the last
            // entry is compared, so a state that returns is listed again, as 20 is.
            if (states.LastOrDefault() != boss.state)
            {
                states.Add(boss.state);
                var (place, enemies) = (boss.owner.position, play.Count<Spawner>());
                play.ui.pauseManager.Pause();
                play.Step(20);
                // Spawners are counted as well, because the boss could send out enemies during a
                // pause without changing its state.
                Assert.Equal((states[^1], enemies), (boss.state, play.Count<Spawner>()));
                Assert.Equal(0, Vector3.Distance(place, boss.owner.position), 0.6f);
                play.ui.pauseManager.Unpause();
                play.ship.playerStats.TakeDamage(100);
            }
            if (boss.state is >= 0 and < B01_Main.Swinging) Assert.True(boss.centerPartHpManager.isInvulnerable);
            if (boss.state == B01_Main.Wheel && boss.turrets.FirstOrDefault(turret => turret.active) is { } turret) Shoot(turret);
            // Charging comes twice, as 20 before and after 21. The core is spared the first time,
            // so that the beam is seen before the boss falls.
            if (states.Count(state => state == B01_Main.Charging) == 2) Shoot(boss.centerPartHpManager.owner);
            return boss.state < 0;
        });
        Assert.Equal([1, 2, 5, 9, 10, 11, 12, 13, 20, 21, 20, -1], states);
        play.StepUntil(() => play.game.currentStage == next, 30);
    }

    [Fact]
    public void AfterAContinueItWaitsWithoutItsIntroAndTheShipIsArmed()
    {
        using var play = new GameWorld(111, cutscenes: true);
        play.StepUntil(() => view.cutsceneActive);
        play.Step(10);
        Assert.False(play.ui.bossUI.active);
        // Both flags must be set before the stage is loaded again, since they decide how it
        // begins.
        play.game.suppressStageIntro = play.game.returningFromContinueScreen = true;
        play.game.sceneLoaderAsync.RestartLastStage();
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress, 20);
        // Fetched only when loading is over, as the restart builds the arena anew.
        var boss = Meet(play);
        Assert.True(boss.owner.activeInWorld && !view.cutsceneActive);
        play.StepUntil(() => play.Count<MovItem>() == 5, 3);
        play.StepUntil(() => boss.state == B01_Main.FiringFromAfar);
        Assert.Equal(boss.hpMax, boss.totalHP);
    }

    /// <summary>It holds on for its beam, however much hits it at once, and can be beaten after it.</summary>
    [Fact]
    public void NoVolleyEndsItBeforeItsBeam()
    {
        using var play = new GameWorld(111);
        var boss = Meet(play);
        var core = boss.centerPartHpManager.owner;
        play.StepUntil(seconds: 90, condition: () =>
        {
            if (boss.state == B01_Main.Wheel && boss.turrets.FirstOrDefault(turret => turret.active) is { } turret) Shoot(turret);
            // Two heavy hits within one step, repeated for as long as it charges; the boss must
            // still get to Firing.
            for (int i = 0; i < 2 && boss.state == B01_Main.Charging; i++) Shoot(core);
            return boss.state == B01_Main.Firing;
        });
        // The core must be open to hits now, as the next shot is meant to end the fight.
        Assert.True(core.Get<Collider>()!.enabled);
        Shoot(core);
        play.Step(2);
        Assert.True(boss.state < 0);

        // nothing of it is whole any more, and its pieces fly apart
        play.Step(120);
        Assert.DoesNotContain(boss.owner.All<MeshRenderer>(), look => look.enabled && look.owner.activeInWorld);
        // Pieces count only if their renderer is on; there must be as many as the model has, each
        // more than two rim radii away after 120 steps.
        var pieces = play.All<B01_DestructionHandler>().Where(piece => piece.owner.Get<MeshRenderer>()!.enabled).ToArray();
        Assert.Equal(WardenModels.Pieces.Length, pieces.Length);
        Assert.All(pieces, piece => Assert.True(Vector3.Distance(piece.owner.position, boss.owner.position) > 2 * WardenModels.RimRadius));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsIt(int difficulty)
    {
        using var play = new GameWorld(111, difficulty);
        var boss = Meet(play);
        play.BeatWhenArmed(boss);
    }
}
