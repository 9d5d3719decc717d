namespace Shardwake;

/// <summary>The record of the whole run: what is played, how far it got, and what is saved of it.</summary>
[Order(Acts.Session)]
public sealed partial class GameManager : Singleton<GameManager>
{
    public enum MenuMode { InMenu, InGame }

    /// <summary>
    /// A second player steers a sphere that has the shards. Only developers wake it, and the next stage begins with it.
    /// </summary>
    public bool twoPlayerModeActive;

    // services on the same object
    [Needed] public ControllerManager controllerManager = null!;
    [Needed] public PerlinHandler perlinHandler = null!;
    [Needed] public RumblePresets rumblePresets = null!;
    [Needed] public SaveDataIO saveDataIO = null!;
    [Needed] public AmbientFader ambientFader = null!;
    [Needed] public SceneLoaderAsync sceneLoaderAsync = null!;
    [Needed] public BRush_Timer bossRushTimer = null!;
    [Needed] public LeaderboardsManager leaderboardsManager = null!;

    public UIManager? uiManager => UIGroup.exists ? ui : null;

    /// <summary>One of <see cref="Modes"/>.</summary>
    public int gameMode = Modes.Mission;
    /// <summary>Which of the three briefings the briefing scene plays.</summary>
    public int briefingType = 1;
    /// <summary>The one that waits behind a break in the boss rush, 1 to 6.</summary>
    public int nextBoss = 1;
    public MenuMode menuMode;

    /// <summary>Stage ids: where the mode began, where we are, and where the continue screen leads back to.</summary>
    public int startStage, currentStage, returnStage;

    public bool tutReturnToMenuWithoutOpener;
    public bool pausePlaytimeTimer;

    /// <summary>
    /// The last boss is beaten. The story goes on at once, without jingle and banner, and notices wait until its result is
    /// shown.
    /// </summary>
    public bool storyEnds;
    public bool suppressStageIntro;
    public bool returningFromContinueScreen;
    /// <summary>1 when the continue screen may offer to go on.</summary>
    public int continueCheck;

    /// <summary>The menu opens on the leaderboards.</summary>
    public bool lbOpenAtOnce;

    public int versionMaj, versionMin, versionRev, versionMinRev;
    public string versionPlatform = "";

    /// <summary>Degrees; restored after cutscenes.</summary>
    public float cameraFovIngame = 47.236f;

    protected override void OnCreated()
    {
        owner.persistent = true;
        var version = typeof(GameManager).Assembly.GetName().Version ?? new Version(0, 0, 0, 0);
        (versionMaj, versionMin, versionRev, versionMinRev) = (version.Major, version.Minor, version.Build, version.Revision);
        versionPlatform = Environment.OSVersion.Platform.ToString();

        controllerManager = owner.Get<ControllerManager>()!;
        perlinHandler = owner.Get<PerlinHandler>()!;
        rumblePresets = owner.Get<RumblePresets>()!;
        saveDataIO = owner.Get<SaveDataIO>()!;
        ambientFader = owner.Get<AmbientFader>()!;
        sceneLoaderAsync = owner.Get<SceneLoaderAsync>()!;
        bossRushTimer = owner.Get<BRush_Timer>()!;
        leaderboardsManager = owner.Get<LeaderboardsManager>()!;
    }

    protected override void OnFrame()
    {
        ChooseControls();
        if ((currentStage >= StageTable.Tutorial || currentStage == StageTable.Continue) && !pausePlaytimeTimer) CountPlaytime();
    }

    void CountPlaytime()
    {
        SVG_TMS += Time.delta * 1000;
        Clock.Carry(ref SVG_TMS, 1000, ref SVG_TS);
        Clock.Carry(ref SVG_TS, 60, ref SVG_TM);
        Clock.Carry(ref SVG_TM, 60, ref SVG_TH);
    }
}
