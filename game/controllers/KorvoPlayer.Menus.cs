namespace Shardwake;

// the menus on its own screen: the game's, and the one that every game shares
public sealed partial class KorvoPlayer
{
    const int MostSavedCallbacks = 16;

    Callbacks callbacks;
    readonly Stack<Callbacks> stackCallbacks = [];

    /// <summary>The game's own menu on the controller.</summary>
    public GameMenuAction gameMenuAction { get; private set; }

    /// <summary>What the player does in the menu that every game shares, and did before.</summary>
    public HomeMenuAction homeMenuAction
    {
        get;
        private set
        {
            oldHomeMenuAction = field;
            field = value;
            if (value == oldHomeMenuAction) return;
            OnHomeMenuAction?.Invoke();
            console.players.OnAnyPlayerHomeMenuAction?.Invoke(this);
        }
    }

    public HomeMenuAction oldHomeMenuAction { get; private set; }
    public bool isOnHomeMenu => homeMenuAction != HomeMenuAction.None;
    public bool isOnGameMenu => gameMenuAction == GameMenuAction.Open;
    public bool isOnControllerMenu => isOnHomeMenu || isOnGameMenu;

    /// <summary>What its player has changed last.</summary>
    public VolumeKind volumeKind { get; private set; }

    public event Action? OnHomeMenuAction;

    /// <summary>While that menu is open it may ask things of its own; afterwards the game gets its answers again.</summary>
    void TakeGameMenu(GameMenuAction action)
    {
        gameMenuAction = action;
        if (action == GameMenuAction.Close && stackCallbacks.TryPop(out var saved)) callbacks = saved;
        if (action == GameMenuAction.Open && stackCallbacks.Count < MostSavedCallbacks) stackCallbacks.Push(callbacks);
        console.players.OnPlayerGameMenuActivity?.Invoke(this, action);
    }

    void TakeHomeMenu(HomeMenuAction action)
    {
        homeMenuAction = action;
        console.levels.FollowHomeMenu(this);
    }

    /// <summary>Play goes on without waiting for it.</summary>
    public void LeaveHomeMenu() => TakeHomeMenu(HomeMenuAction.None);

    void TakeVolume(VolumeKind kind, float level)
    {
        if (kind >= VolumeKind.All) return;
        volumeKind = kind;
        console.levels.SetAudioVolume(kind, level);
    }
}
