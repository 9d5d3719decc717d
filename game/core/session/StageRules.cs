namespace Shardwake;

/// <summary>What a change of stage does to the session.</summary>
public static class StageRules
{
    /// <summary>So many escaped enemies that the achievement for few of them is out of reach.</summary>
    const int NoEscapeCheck = 999;

    /// <summary>The counts of the old stage end with it.</summary>
    public static void Leave()
    {
        game.statNoWeaponUsed = true;
        game.achCheckPowerBarUsage = false;
        game.arcMaxScoreBase = 0;
        game.achCheckEscaped = game.gameMode == Modes.BossRush ? NoEscapeCheck : 0;
    }

    /// <summary>Before the stage is built.</summary>
    public static void Prepare(Stage stage)
    {
        if (stage.kind is StageKind.Menu or StageKind.Tutorial or StageKind.Briefing or StageKind.Outro)
            game.returningFromContinueScreen = game.suppressStageIntro = false;
        if (stage.kind == StageKind.Briefing) game.briefingType = stage.number;
        if (stage.kind is StageKind.BossRushStart or StageKind.BossRushBreak) game.nextBoss = stage.number;
        // from the menu the mode of the last run would still be set
        if (stage.kind == StageKind.Tutorial) game.gameMode = Modes.Tutorial;
        if (stage.kind is StageKind.Tutorial or StageKind.MissionBoss) game.achCheckEscaped = NoEscapeCheck;
        // each flight is a new chance to reach its boss unharmed
        if (stage.kind == StageKind.Mission) game.ResetStageStats();
    }

    /// <summary>When its objects are there and none has started.</summary>
    public static void Enter(Stage stage)
    {
        game.currentStage = stage.id;
        if (StageManager.exists) StageManager.instance.stageID = stage.id;
        game.menuMode = stage.kind == StageKind.Menu ? GameManager.MenuMode.InMenu : GameManager.MenuMode.InGame;
        game.pausePlaytimeTimer = false;
        game.storyEnds &= stage.kind == StageKind.Outro;
        if (stage.kind is StageKind.Mission or StageKind.MissionBoss) game.returnStage = stage.id;
        // developers may begin in the middle
        if (stage.kind == StageKind.BossRushStart || stage.mode == Modes.BossRush && !game.bossRushTimer.brushTimerActive) game.BossRush_Init();
        game.bossRushTimer.brushTimerState = BRush_Timer.State.Waiting;
        if (stage.kind == StageKind.BossRushBoss) game.bossRushTimer.TakeIntermediateTime();
    }
}
