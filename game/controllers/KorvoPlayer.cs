namespace Shardwake;

/// <summary>
/// Whoever plays with one controller: who it is, how far it has come, and the order of its frame. It keeps its place while
/// the controller is away, and goes when another one gets that.
/// </summary>
public sealed partial class KorvoPlayer
{
    const int LongestName = 32, LongestShortName = 10, LongestID = 64;

    readonly Controllers console;
    public readonly Controller controller;

    /// <summary>Its slot, 0 to 7.</summary>
    public readonly int controllerIndex;

    double timeOfDisconnect;

    public KorvoPlayer(Controllers console, Controller controller, int slot)
    {
        (this.console, this.controller, controllerIndex) = (console, controller, slot);
        persistentData = new(console.preferences);
        buttonEvents = new(this, GetButton, touchScreen: "TouchScreen");
        controller.channel.received += OnNetworkEventXfer;
        controller.channel.answered += OnNetworkEventVad;
    }

    public EventWriter networkEventXfer => controller.events;

    // ---- who ----

    /// <summary>None before the controller has told it. Nothing proves that it is true.</summary>
    public PlayerIdentity? identity { get; private set; }

    public bool isSignedIn => identity != null;
    public string playerName => identity?.nickName ?? $"player {controllerIndex + 1}";
    public string playerLastName => identity?.lastName ?? "";
    public string playerID => identity?.playerId ?? "";

    /// <summary>On the big screen, also before the controller has told one.</summary>
    public string shownName => isSignedIn && playerName != "" ? playerName : $"Player {controllerIndex + 1}";

    /// <summary>For where there is little room: of a long name the first word, or what it begins with.</summary>
    public string shortName
    {
        get
        {
            string word = shownName.Length > LongestShortName ? shownName.Split(' ')[0] : shownName;
            return word.Length > LongestShortName ? Cut(word, LongestShortName - 1) + "…" : word;
        }
    }

    public bool isGuest => playerID.StartsWith("Player_", StringComparison.Ordinal);

    /// <summary>Its nick and its last name.</summary>
    public event Action<string, string>? OnPlayerNameChanged;

    public void SetPlayerIdentity(string nickName, string lastName, string playerIdGuid)
    {
        identity = new(Clean(nickName, LongestName), Clean(lastName, LongestName), Clean(playerIdGuid, LongestID));
        OnPlayerNameChanged?.Invoke(playerName, playerLastName);
    }

    /// <summary>Texts of others may be of any length and hold anything.</summary>
    static string Clean(string text, int longest) => Cut(string.Concat(text.Where(letter => !char.IsControl(letter))).Trim(), longest);

    /// <summary>An emoji is two letters long, and never halved.</summary>
    static string Cut(string text, int longest) =>
        text.Length <= longest ? text : text[..(char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)];

    // ---- how far ----

    /// <summary>The state before, and the one now; also when it was set to what it is.</summary>
    public event Action<PlayerState, PlayerState>? OnPlayerStateChanged;
    public event Action? OnPlayerReady, OnPlayerWithdrawn;

    public PlayerState playerState
    {
        get;
        private set
        {
            var old = field;
            field = value;
            if (value == PlayerState.Ready) OnPlayerReady?.Invoke();
            if (old != PlayerState.Uninitialized && playerState == PlayerState.Connected) OnPlayerWithdrawn?.Invoke();
            OnPlayerStateChanged?.Invoke(old, playerState);
            console.players.OnAnyPlayerStateChanged?.Invoke(this, old, playerState);
        }
    }

    public bool isReady => playerState == PlayerState.Ready;

    /// <summary>Its controller is there, in this very slot.</summary>
    public bool isConnected => controller.host.isConnected && controller.host.slot!.number == controllerIndex;

    /// <summary>Its controller is away because its player wanted so.</summary>
    public bool hasLeft => controller.host.hasLeft;

    /// <summary>Its controller is away, or back without being ready again.</summary>
    public bool isDisengaged => playerState is PlayerState.Disconnected or PlayerState.Reconnecting;

    /// <summary>Seconds.</summary>
    public double timeElapsedDisconnected => Time.unscaledNow - timeOfDisconnect;

    /// <param name="isReturn">Its slot was already someone's.</param>
    public void Connect(bool isReturn)
    {
        playerState = isReturn ? PlayerState.Reconnecting : PlayerState.Connected;
        if (controller.host.identity is { nickName: not "", playerId: not "" } known)
            SetPlayerIdentity(known.nickName, known.lastName, known.playerId);
    }

    public void Disconnect()
    {
        timeOfDisconnect = Time.unscaledNow;
        playerState = PlayerState.Disconnected;
        homeMenuAction = HomeMenuAction.None;
        controller.host.identity = null;
    }

    /// <summary>Play goes on without whoever isn't ready.</summary>
    public bool EjectIfReconnecting()
    {
        if (playerState == PlayerState.Reconnecting) playerState = PlayerState.Connected;
        return playerState == PlayerState.Connected;
    }

    /// <summary>Another player gets its slot, or nobody. Whoever comes back on the same controller is still known.</summary>
    public void Close()
    {
        controller.host.identity ??= identity;
        controller.channel.received -= OnNetworkEventXfer;
        controller.channel.answered -= OnNetworkEventVad;
    }

    // ---- a frame ----

    public void Update(long now)
    {
        UpdateInput(now);
        controller.files.Update(now, console.players.numPlayers);
        if (isConnected)
        {
            if (networkEventXfer.isDialogItemsFlushPending) networkEventXfer.Send_DialogItemsFlush();
            controller.channel.Update();
        }
        buttonEvents.Check();
        FollowScreen();
    }
}
