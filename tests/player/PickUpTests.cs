/*
 * Checks what the ship collects: energy orbs, which fill energy and score, and items, which change
 * its weapons, shards or lives. Drop places a template from the pool relative to the ship, and
 * after a few steps the tests read the counters or whether the object is still alive. The rest
 * covers the objects' own life: how long they stay, where they drift and what the pool hands out
 * again.
 */
namespace Shardwake.Tests;

public class PickUpTests
{
    static GameWorld InFlight()
    {
        var play = new GameWorld();
        play.FlyIn();
        return play;
    }

    static SceneObject Drop(GameWorld play, Template template, Vector3 from) => Pool.Spawn(template, play.ship.owner.position + from);

    [Fact]
    public void OrbsAreTakenNearAndPulledFromAfar()
    {
        using var play = InFlight();
        // The count is compared with its value before, so the test does not depend on where it
        // starts.
        int before = play.game.SVG_CountOrbsCollected;
        Drop(play, ItemTemplates.EnergyOrbBig, new(1.1f, 0, 0));
        var far = Drop(play, ItemTemplates.EnergyOrb, new(9, 0, 0));
        play.Step(2);
        Assert.Equal((1, 1.5f, 5), (play.game.SVG_CountOrbsCollected - before, play.game.playerCurrentEnergy, play.game.playerScore));
        Assert.True(far.alive);
        play.Hold(Actions.Attract);
        play.Step(60);
        // The small orb adds 0.5 to the 1.5 of the big one.
        Assert.Equal((2, 2f), (play.game.SVG_CountOrbsCollected - before, play.game.playerCurrentEnergy));
    }

    [Fact]
    public void ForgottenOrbsFadeAway()
    {
        using var play = InFlight();
        // With the camera standing still the orb is not left behind, so only its age can end it:
        // alive after 7 seconds, gone after 8.
        play.rail.ctStopCamera = true;
        var orb = Drop(play, ItemTemplates.EnergyOrb, new(14, 5, 0));
        play.Step(60 * 7);
        Assert.True(orb.alive);
        play.Step(60);
        Assert.False(orb.alive);
        // The pool may hand out the faded orb again, so its sprite must have been switched on once
        // more.
        Assert.True(Drop(play, ItemTemplates.EnergyOrb, new(14, 5, 0)).GetInChildren<SpriteRenderer>()!.enabled);
    }

    [Fact]
    public void ASprayBecomesOrbs()
    {
        using var play = InFlight();
        var spawner = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 3, active = true };
        play.Add("Spray", play.ship.owner.position + new Vector3(12, 0, 0), spawner);
        play.Step(15);
        Assert.Equal((false, true), (spawner.active, spawner.over));
        var orbs = play.world.roots.Where(o => o.template == ItemTemplates.EnergyOrb).ToArray();
        Assert.Equal(3, orbs.Length);
        // The orbs exist already but cannot act as orbs yet; EnergyOrb is switched on only within
        // the next 32 frames.
        Assert.All(orbs, o => Assert.False(o.Get<EnergyOrb>()!.enabled));
        play.Step(32);
        Assert.All(orbs, o => Assert.True(o.Get<EnergyOrb>()!.enabled));
    }

    /// <summary>
    /// Each letter is one item, taken in order. Shards stop at 4 and missiles at level 2. A new
    /// main weapon replaces the old one, and a missile of another type starts again at level 1, so
    /// HHT ends as type 2, level 1.
    /// </summary>
    public static TheoryData<string, (int shards, int main, int sub, int subLevel)> Items => new()
    {
        { "F", (1, 0, 0, 0) },
        { "FFFFF", (4, 0, 0, 0) },
        { "LSR", (0, 3, 0, 0) },
        { "HHH", (0, 0, 1, 2) },
        { "HHT", (0, 0, 2, 1) },
        { "LG", (0, 1, 3, 1) },
    };

    [Theory, MemberData(nameof(Items))]
    public void ItemsChangeTheShip(string items, (int, int, int, int) expected)
    {
        using var play = InFlight();
        foreach (char item in items)
        {
            Drop(play, item switch
            {
                'F' => ItemTemplates.ForceShard,
                'L' => ItemTemplates.Laser,
                'S' => ItemTemplates.Spread,
                'R' => ItemTemplates.Rebound,
                'H' => ItemTemplates.HomingMissile,
                'T' => ItemTemplates.TwinMissile,
                _ => ItemTemplates.GroundMissile,
            }, new(0.5f, 0, 0));
            // Two frames let the ship take each item before the next one is dropped, which keeps
            // the order of the letters.
            play.Step(2);
        }
        var game = play.game;
        Assert.Equal(expected, (game.playerForceLevel, game.playerWpnType, game.playerWpnTypeSecondary, game.playerWpnLevelSecondary));
    }

    [Fact]
    public void ItemsDriftOutOfTheFieldUnlessTheyWereLost()
    {
        using var play = InFlight();
        var item = Drop(play, ItemTemplates.Laser, new(16, 6, 0));
        var lost = Drop(play, ItemTemplates.Laser, new(16, -6, 0));
        // The flag makes the only difference that counts: the item without it is gone within 12
        // seconds, while this one outlasts it, though not for ever.
        lost.Get<MovItem>()!.droppedByPlayer = true;
        play.StepUntil(() => !item.alive, seconds: 12);
        Assert.True(lost.alive);
        play.StepUntil(() => !lost.alive, seconds: 20);
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 0)]
    public void WhoComesBackFindsItems(bool isBack, int items)
    {
        using var play = new GameWorld();
        // Set before the first step, as the flight in decides whether items come.
        play.game.returningFromContinueScreen = isBack;
        play.Step(60 * 3);
        Assert.Equal(items, play.Count<MovItem>());
    }

    [Fact]
    public void OneUpAddsALife()
    {
        using var play = InFlight();
        Drop(play, ItemTemplates.OneUp, new(1, 0, 0));
        play.Step(2);
        // From 3 lives to 4. The text that shows it must clear itself away within 3 seconds.
        Assert.Equal(4, play.game.playerLives);
        play.Step(180);
        Assert.DoesNotContain(play.world.roots, o => o.template == ItemTemplates.OneUpText);
    }
}
