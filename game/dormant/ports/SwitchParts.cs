namespace Shardwake;

// What a version for a console that is also a hand-held needs: nothing here speaks to one, and nobody calls it.

/// <summary>Its network knows one job at a time.</summary>
public sealed class NexManager : Component
{
    public enum ProcessType { PROCESS_PUT, PROCESS_GET, PROCESS_SAMPLE, NULL }

    [ThreadStatic] static bool ProcessReturnedError;

    public ProcessType m_processType = ProcessType.NULL;
    public BoardFilter nexRankingFilter = new(1, 1, 1, 1);
    public uint scoreToSend;
    public bool GetScoreSuccess, PutScoreSuccess, ProcessComplete;

    public static void SetProcessReturnedError() => ProcessReturnedError = true;
    public static bool GetProcessReturnedError() => ProcessReturnedError;
    public static void ResetProcessReturnedError() => ProcessReturnedError = false;
}

/// <summary>A lamp for every job and every step of it.</summary>
public sealed class NexStatus : Component
{
    public UIImage[] processTypes = new UIImage[4], managerStates = new UIImage[9], rankingStates = new UIImage[5];
    public Color colInactive = new(0.153f, 0.329f, 0.537f, 0.365f), colActive = new(1, 1, 0, 1);
}

/// <summary>By which its ways to hold a controller are told apart.</summary>
public static class NpadType
{
    public static readonly Guid
        ProCon = new("7bf3154b-9db8-4d52-950f-cd0eed8a5819"), Handheld = new("1fbdd13b-0795-4173-8a95-a2a75de9d204"),
        JoyConDual = new("521b808c-0248-4526-bc10-f1d16ee76bf1"), JoyConLeft = new("3eb01142-da0e-4a86-8ae8-a15c2b1f2a04"),
        JoyConRight = new("605dc720-1b38-473d-a459-67d5857aa6ea");
}

/// <summary>A hint for each of them.</summary>
public sealed class SwitchButtonChooser : Component
{
    public readonly Dictionary<Guid, SceneObject> buttons = [];
    public bool keepUpdatedWhileActive;
}

public sealed class TestNPadStyle : Component
{
    public UIText? txt, txtHardwareTypeGuid, txtHardwareIdentifier, txtHardwareName;
    public readonly Dictionary<Guid, SceneObject> schemes = [];
}

public sealed class SwitchLbTest : Component
{
    public UIText[] txtRanks = [], txtNames = [], txtScores = [];
    public int mode = 1;
}

/// <summary>Clips come in two layers, light and colour.</summary>
public abstract class VideoPlayerSwitch : Component
{
    public SceneObject? lumaObject, chromaObject, goCanvas;
    public UIImage? rawImage;
}

public sealed class AttractVideoPlayerSwitch : VideoPlayerSwitch
{
    public AttractVideoPlayerManager? attractVideoPlayerManager;
}

public sealed class LogoVideoPlayerSwitch : VideoPlayerSwitch
{
    public LogoVideoPlayerManager? logoVideoPlayerManager;
}

public sealed class SwitchLeaderboardsIntegration : Component
{
    public MMLeaderboardsHandler? leaderboardsHandler;
    public MenuScreen? mmBasicNavigation;
}
