using System.Collections;

namespace Shardwake;

/// <summary>The players of all controllers, by slot: greets those who come, and lets those go who are lost.</summary>
public sealed partial class Players(Controllers console, Slots slots) : IEnumerable<KorvoPlayer>
{
    public const int MAX_PLAYERS = Slots.Count;

    /// <summary>In place of a slot: all of them.</summary>
    public const int PlayerAll = 255;

    readonly KorvoPlayer?[] arKorvoPlayers = new KorvoPlayer?[MAX_PLAYERS];

    /// <summary>Whether a player has come or gone, and in which slot.</summary>
    public event Action<bool, int>? OnPlayerConnectionChanged;

    /// <summary>Play goes on without whoever is in this slot.</summary>
    public event Action<int>? OnPlayerEjected;

    // told by the players themselves
    public Action<KorvoPlayer, PlayerState, PlayerState>? OnAnyPlayerStateChanged;
    public Action<KorvoPlayer>? OnAnyPlayerHomeMenuAction;
    public Action<KorvoPlayer, GameMenuAction>? OnPlayerGameMenuActivity;

    public int numPlayers => arKorvoPlayers.Count(player => player is { playerState: not PlayerState.Disconnected });

    /// <summary>Who has the ship. The others choose in menus, and whoever comes gets this place last.</summary>
    public KorvoPlayer? pilot
    {
        get => GetPlayer(slots.reserved);
        set => slots.reserved = value?.controllerIndex ?? -1;
    }

    /// <summary>Who the pilot is, as far as we know; still the lost one while somebody else has that controller.</summary>
    public PlayerIdentity? pilotIdentity { get; set; }

    /// <summary>Whose run it is: who has steered last. Nobody of us, if that was with keys, mouse or a pad.</summary>
    public PlayerIdentity? flownBy { get; set; }

    /// <summary>For the pilot the flight waits, and for nobody else.</summary>
    public bool isPilotLost => pilot is { isDisengaged: true };

    /// <summary>Somebody else has the controller of the lost pilot.</summary>
    public bool isPilotReplaced => pilotIdentity is { playerId: not "" } lost && pilot != null && pilot.playerID != lost.playerId;

    public KorvoPlayer? firstReady => Array.Find(arKorvoPlayers, player => player is { isConnected: true, isReady: true });

    public KorvoPlayer? GetPlayer(int slot) => arKorvoPlayers.ElementAtOrDefault(slot);

    public IEnumerator<KorvoPlayer> GetEnumerator() => arKorvoPlayers.OfType<KorvoPlayer>().GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Once a frame: whoever has come or gone, in that order, then everyone's own frame.</summary>
    public void Update(long now)
    {
        while (slots.changes.TryDequeue(out var change))
        {
            if (change.isConnect) Connect(change.slot, change.controller);
            else Lose(change.slot.number, change.controller);
        }
        foreach (var player in arKorvoPlayers)
            if (player is { playerState: not PlayerState.Disconnected }) player.Update(now);
    }

    /// <summary>An app that was here before finds its player; any other one gets a new one.</summary>
    void Connect(Slot slot, Controller controller)
    {
        if (!slot.isConnected || slot.controller != controller) return;
        int number = slot.number;
        var old = arKorvoPlayers[number];
        if (old?.controller != controller) old?.Close();
        var player = old?.controller == controller ? old : arKorvoPlayers[number] = new KorvoPlayer(console, controller, number);
        player.Connect(isReturn: old != null);
        Introduce(player);
        OnPlayerConnectionChanged?.Invoke(true, number);
    }

    void Lose(int slot, Controller controller)
    {
        if (arKorvoPlayers[slot] is not { playerState: not PlayerState.Disconnected } player || player.controller != controller) return;
        player.Disconnect();
        TellCount();
        OnPlayerConnectionChanged?.Invoke(false, slot);
    }

    /// <summary>All that a controller must know to begin.</summary>
    void Introduce(KorvoPlayer player)
    {
        var say = player.networkEventXfer;
        say.Send_AppConnected(Controllers.GameID, console.assets.directory.hash, player.controller.host.route.ownAddress().ToString());
        say.Send_Name(console.consoleName, console.consoleID);
        TellCount();
        player.SetOrientationRestriction(controllerOrientationLimit);
        say.Send_StateOfConsole(console.system.consoleState);
        say.Send_GameMenuActivity(isGameSettingsMenuEnabled ? GameMenuAction.Enable : GameMenuAction.Disable);
        player.SetOptionalControlsUsed(console.system.optionalControllerInputs);
        player.SetNumActionButtonsUsed(numActionButtonsUsedDefault);
        say.Send_PlayerOrder(player.controllerIndex);
    }

    /// <summary>Only to those who are there: for others it would wait, and come before their greeting.</summary>
    void TellCount()
    {
        int count = numPlayers;
        foreach (var player in this)
            if (player is { isConnected: true, playerState: not PlayerState.Disconnected }) player.networkEventXfer.Send_PlayerCount(count);
    }

    // ---- the menu that every game shares ----

    public int GetNumberOfPlayersOnHomeMenu() => arKorvoPlayers.Count(player => player is { isConnected: true, isReady: true, isOnHomeMenu: true });
    public bool AreAnyReadyPlayersOnHomeMenu() => GetNumberOfPlayersOnHomeMenu() > 0;

    public void EjectAllDisconnectedPlayers()
    {
        for (int slot = 0; slot < MAX_PLAYERS; slot++) EjectNonReadyPlayer(slot);
    }

    public void EjectNonReadyPlayer(int slot)
    {
        if (GetPlayer(slot) is not { } player || player == pilot && isPilotLost) return;
        if (!player.isConnected)
        {
            player.Close();
            arKorvoPlayers[slot] = null;
            OnPlayerConnectionChanged?.Invoke(false, slot);
        }
        else if (!player.EjectIfReconnecting()) return;
        OnPlayerEjected?.Invoke(slot);
    }
}
