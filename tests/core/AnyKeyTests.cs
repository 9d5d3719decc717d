/*
 * Plays 60 * 1200 = 72000 frames, twenty minutes, of random input, to find orders of presses that
 * no other test thinks of.
 */
namespace Shardwake.Tests;

public class AnyKeyTests
{
    /// <summary>Through menus, stages, pauses, deaths and results. Every error in the log fails it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void WhateverIsPressedTheGameGoesOn(int seed)
    {
        using var play = new GameWorld(StageTable.MainMenu, cutscenes: true);
        // A seed repeats its whole run, so a failure can be played again.
        var dice = new Random(seed);
        var seen = new HashSet<int>();
        for (int frame = 0; frame < 60 * 1200; frame++)
        {
            // Presses and releases are drawn separately, so an action may stay held for long.
            if (dice.Next(8) == 0) play.Hold(dice.Next(Actions.EndDemo + 1), dice.Next(2));
            if (play.isFlight && dice.Next(900) == 0) play.rail.CallStageEndExternal();
            if (play.isFlight && dice.Next(1500) == 0) play.ship.playerStats.TakeDamage(100);
            play.Step();
            seen.Add(play.game.currentStage);
        }
        Assert.True(seen.Count > 5, $"It ends in stage {play.game.currentStage}, after {seen.Count} others.");
    }
}
