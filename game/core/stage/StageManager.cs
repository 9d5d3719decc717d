using System.Collections;

namespace Shardwake;

/// <summary>The record of a stage: which one it is, and what has been met and killed in it.</summary>
[Order(Acts.Session)]
public sealed class StageManager : SceneRecord<StageManager>
{
    const int KillBulletsFrames = 4;

    /// <summary>Written by the loader: mission, arcade and boss rush share their scenes.</summary>
    public int stageID;
    public bool isBossStage;
    public string? bossNameLabel;

    public SceneObject? skyBG;

    /// <summary>What lamps in its scenery shine like.</summary>
    public (Color color, float intensity) lampLight = (Paints.Lamp, 5);

    public ArcMultiplier? arcadeModeMultiplierSystem;
    public TutLogic? tutLogic;

    public int armedTransportSpawned, armedTransportKilled, shriekbatsSpawned, shriekbatsKilled;
    public int crashersSpawned, crashersKilled, mechsSpawned, mechsKilled;
    public int enemiesMissed, enemiesKilled, enemiesTotal;

    /// <summary>While set, enemy shots and what is marked for it end, and enemy weapons are silent.</summary>
    public bool killBullets;
    bool isFireOver;

    /// <summary>The beginning of its music is as long as the intro, and goes with it.</summary>
    protected override float musicStart =>
        CameraManager.exists && view.cutSceneGeneric is { isWanted: false } director ? director.length : 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        Layers.SetUpEnemies();
    }

    protected override void OnStarted()
    {
        if (game.gameMode != Modes.BossRush && StageTable.MissionNumber(stageID) is { } number)
            ui.splashMessageManager.ShowSplashMessage(number);
        base.OnStarted();
        StartRoutine(InitGUI());
    }

    /// <summary>The panels come when the intro is over.</summary>
    public IEnumerator InitGUI()
    {
        yield return null;
        if (game.gameMode == Modes.Mission && game.cutscenesEnabled)
            while (CameraManager.exists && view is { cutSceneGeneric.init: false } or { cutsceneActive: true }) yield return null;

        ui.inGameUI.active = true;
        if (isBossStage && bossNameLabel != null) ui.bossName.text = LocalizationManager.instance.GetLocalizedValue(bossNameLabel);
        ui.bossUI.active = isBossStage;
        if (game.gameMode == Modes.Arcade) ui.arcadeModeUI.active = true;
        if (game.gameMode == Modes.BossRush) ui.bossRushUI.active = true;
    }

    /// <summary>Clears the field of enemy fire.</summary>
    public void ExecKillBullets()
    {
        if (!killBullets) StartRoutine(KillBullets());
    }

    /// <summary>No enemy fires any more until the stage is over.</summary>
    public void EndFire() => killBullets = isFireOver = true;

    IEnumerator KillBullets()
    {
        killBullets = true;
        yield return Wait.Frames(KillBulletsFrames);
        killBullets = isFireOver;
    }
}
