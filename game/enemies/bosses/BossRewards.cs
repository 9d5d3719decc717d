/*
 * Books a boss's defeat as its end routine starts, before the explosion; that routine's guard
 * against a second run keeps the booking single. Give counts the kill in any mode, then hands over
 * to the mission or the boss rush branch. Checks on the player's state at that moment follow for
 * both modes.
 */
namespace Shardwake;

/// <summary>What a beaten boss is worth: achievements, and in a boss rush the record of its time.</summary>
public static class BossRewards
{
    public static void Give(bool isFinalBoss)
    {
        game.SVG_CountEnemiesKilled++;
        if (game.gameMode == Modes.Mission) RewardMission(isFinalBoss);
        if (game.gameMode == Modes.BossRush) KeepTime();
        if (game.gameMode is not (Modes.Mission or Modes.BossRush)) return;
        if (game is { playerWpnType: 0, playerWpnTypeSecondary: 0, playerForceLevel: 0 }) Grant(Achievements.BossUnarmed);
        if (game is { achCheckPowerBarUsage: false, playerCurrentEnergy: 100 }) Grant(Achievements.BossWithFullEnergy);
    }

    static void RewardMission(bool isFinalBoss)
    {
        int id = stage.stageID;
        // Boss achievements must be numbered in a row, in arena order: arena 3 earns Boss1 + 2.
        if (StageTable.Find(id) is { kind: StageKind.MissionBoss } arena) Grant(Achievements.Boss1 + arena.number - 1);
        else Log.Warning($"!ERROR: Unrecognized Stage ID in Enm_BossEndRoutine: #{id}");
        if (game.statNoDamageTaken) Grant(Achievements.BossUnharmed);
        if (!isFinalBoss) return;
        game.UnlockBossRushMode();
        if (game.statNoDamageTakenAtAll) Grant(Achievements.MissionUnharmed);
        if (!game.achCheckOrbsUsed) Grant(Achievements.LastBossWithoutEnergy);
    }

    static void KeepTime()
    {
        game.BossRush_PauseTimer();
        var clock = game.bossRushTimer;
        // This fight's share of the run: a total of 90000 with 60000 at the intermediate mark
        // gives 30000. A zero split ends the method, so nothing is recorded or granted here.
        float split = clock.brushTimerTotalMs - clock.brushIntermediateTime;
        if (split == 0) return;
        if (StageTable.Find(game.currentStage) is not { kind: StageKind.BossRushBoss } arena)
        {
            Log.Warning($"!ERROR: Unrecognized Stage ID in Enm_BossEndRoutine (Boss Rush Records): #{stage.stageID}");
            return;
        }
        // Arena and difficulty count from 1, the table from 0: arena 3 at difficulty 2 is [2, 1].
        RecordTable.Beat(ref game.bossRushBossRecords[arena.number - 1, game.difficulty - 1], split);
        if (arena.id != StageTable.LastBoss) return;
        Grant(Achievements.BossRushDone);
        if (game.statNoDamageTaken) Grant(Achievements.BossRushUnharmed);
        // Measures the whole run, not the last split.
        if (RecordTable.IsWithin(clock.brushTimerTotalMs, game.SVG_Ach21_target)) Grant(Achievements.BossRushInTime);
        game.BossRush_DeInit();
    }

    static void Grant(int achievement) => ui.achBoxManager.TriggerAchievement(achievement);
}
