/*
 * Turns the run into one Booking by game mode, keeps it in game.booking and saves the progress.
 * ResultScreenManager.Show closes the book first; RevealPanel calls Close again and gets the same
 * booking to show. isRunWon must be set before the first call, since feats, cleared stages and
 * boss times depend on it.
 */
namespace Shardwake;

/// <summary>
/// The one place where a run is written down: in its record, on its board, and in what a victory opens. Whatever ends a
/// run calls it, and only the first call counts.
/// </summary>
public static class RunBook
{
    public static Booking Close()
    {
        if (game.booking is { } known) return known;
        // An arcade run without a stage number and a lost boss rush get an empty Booking, which
        // still blocks later calls.
        game.booking = game.gameMode switch
        {
            Modes.Mission => BookMission(),
            Modes.Arcade when (StageTable.ArcadeNumber(game.currentStage) ?? StageTable.ArcadeNumber(game.returnStage)) is { } stage => BookArcade(stage),
            Modes.BossRush when game.isRunWon => BookBossRush(),
            _ => new(),
        };
        game.saveDataIO.SavePlayerProgress();
        return game.booking;
    }

    static Booking BookMission()
    {
        if (game.isRunWon && Difficulty.isHard) ui.achBoxManager.TriggerAchievement(Achievements.MissionOnHard);
        AndroidManager.instance.UploadRankingMainMission();
        return Keep(ref RecordTable.Mission(game.difficulty), new(points: game.playerScore));
    }

    static Booking BookArcade(int stage)
    {
        var run = new Booking(points: game.playerScore) { feats = game.isRunWon ? CountFeats() : [] };
        // Stages count from 1, so stage 3 is entry 2; the |= keeps an earlier win when the stage
        // is lost later.
        game.arcadeCleared[stage - 1] |= game.isRunWon;
        game.playerScore = run.total;
        AndroidManager.instance.UploadRankingArcadeMode(stage);
        return Keep(ref RecordTable.Arcade(stage, game.difficulty), run);
    }

    static Booking BookBossRush()
    {
        AndroidManager.instance.UploadRankingBossRush();
        ref float record = ref RecordTable.BossRush(game.difficulty);
        return new(record, RecordTable.Beat(ref record, game.bossRushTimer.brushTimerTotalMs));
    }

    /// <summary>
    /// Initialisers run in written order: toBeat copies the old record before Beat gets the ref and
    /// may overwrite it.
    /// </summary>
    static Booking Keep(ref int record, Booking run) => run with { toBeat = record, isRecord = RecordTable.Beat(ref record, run.total) };

    static Feat[] CountFeats() =>
    [
        new("label_res_bombs", game.arcCountBombs, game.arcAccBonusBombsDestroyed, game.arcCountBombsTotalDisplay),
        new("label_res_crew", game.arcCountSecrets, game.arcAccBonusAstronautsPickedUp, game.arcCountSecretsTotalDisplay),
        new("label_res_waves", game.arcCountWaves, game.arcAccBonusWaveDestroyed),
        new("label_res_multiplier", game.arcCountMultiMax, game.arcAccBonusMultiplierMax),
        new("label_res_ships", game.playerLives, game.arcAccBonusLivesLeft),
    ];
}
