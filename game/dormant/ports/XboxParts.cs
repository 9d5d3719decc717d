/*
 * Keeps a sign-in state that consists of two flags and an event, next to small components for the
 * screens around it. login runs Init, sets its flag and then tells the listeners of userChanged. A
 * few components switch objects or texts, at their start or in each frame; the others carry fields
 * or nothing at all. The components don't read the sign-in state.
 */
namespace Shardwake;

// What a version for another console needs: nothing here speaks to one, and nobody calls it.

/// <summary>Knows no user: whoever asks for a name gets none.</summary>
public static class UserManager
{
    /// <summary>
    /// Held per thread, and false on each until Init or login runs there.
    /// </summary>
    [ThreadStatic] static bool isIn, isInitialized;

    public static readonly Guid serviceConfigId = Guid.Empty;

    /// <summary>
    /// Also per thread: a handler hears only of changes raised on the thread where it was added.
    /// </summary>
    [ThreadStatic] public static Action? userChanged;

    public static bool loggedIn => isIn;
    public static bool initialized => isInitialized;

    public static void Init()
    {
        // Later calls end here, so the preferences are initialized once per thread.
        if (isInitialized) return;
        isInitialized = true;
        VraskPlayerPrefs.Init();
    }

    public static void login()
    {
        Init();
        isIn = true;
        // Comes last, so that a handler that reads loggedIn already finds it true. A repeated
        // login raises the event again.
        triggerChangedEvent();
    }

    public static void triggerChangedEvent() => userChanged?.Invoke();
    public static string GetCurrentUserName() => "INVALID";
    public static void DebugLog(string logString) => Log.Error(logString);
}

public sealed class XbShowUser : Component
{
    [Needed] public SceneObject goCanvUserManagement = null!, goProfileSwitchInfo = null!;

    protected override void OnStarted() => goCanvUserManagement.active = goProfileSwitchInfo.active = false;
}

public sealed class XbStartScreen : Component
{
    [Needed] public UIText txtWaiting = null!, txtSuccess = null!;

    protected override void OnStarted() => StartRoutine(Swap());

    /// <summary>
    /// The pause comes before the swap, so that the waiting text is left as it is until the routine
    /// goes on.
    /// </summary>
    System.Collections.IEnumerator Swap()
    {
        yield return null;
        (txtWaiting.enabled, txtSuccess.enabled) = (false, true);
    }
}

/// <summary>The card of the player in a line of the boards; without an id there is none.</summary>
public sealed class XboxOneCallGamercard : Component
{
    [Needed] public UIButton thisButton = null!;
    [Needed] public SceneObject goGamercardInfo = null!;
    public string strUserId = "";

    public void CallGamercard() { }

    protected override void OnFrame()
    {
        // Only ever switches on: once the button has had the focus, the info stays when the focus
        // moves away.
        goGamercardInfo.active |= ReferenceEquals(Focus.current, thisButton);
        // Written anew in each frame, so a value set from elsewhere doesn't last; to lock the
        // button, empty strUserId.
        thisButton.isInteractable = strUserId != "";
    }
}

public sealed class XbLbTest : Component
{
    public UIText[] txtRanks = [], txtNames = [], txtScores = [];
    public int mode = 1;
}

public sealed class XbStartupLogInBox : Component
{
    public SceneObject? goTextSetLogin, goTextSetLoading;
    public bool waitForKeypress = true;
}

public sealed class XboxOneLeaderboards : Component
{
    public string lastLeaderboardUploadedTo = "";
}

public sealed class XboxOneLeaderboardsIntegration : Component
{
    public MMLeaderboardsHandler? leaderboardsHandler;
    public bool lbUpdateSuccessful = true;
}

public sealed class XboxSetMaterialColor : Component
{
    public Color xboxColor;
    public Renderer? rend;
}

public sealed class XbMainMenuShowUser : Component;
public sealed class XbSplashWorkaround : Component;
public sealed class XboxOneStatsManager : Component;
public sealed class XboxOneTitleAccountPicker : Component;
public sealed class MMShowXboxAchUI : Component;
public sealed class Ps4LeaderboardsManager : Component;
