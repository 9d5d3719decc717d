namespace Shardwake;

// what the game asks of one player, or of all; what it has asked of all, it asks of those who come later as well
public sealed partial class Players
{
    const int MostActionButtons = 3;

    public OrientationLimit controllerOrientationLimit { get; private set; }
    public bool isGameSettingsMenuEnabled { get; private set; }
    public int numActionButtonsUsedDefault { get; private set; } = MostActionButtons;

    /// <summary>Asks the player in a slot, or <see cref="PlayerAll"/>. The request returns the number of what it has sent.</summary>
    /// <param name="done">When all of them have it, or are gone.</param>
    public void To(int slot, Func<KorvoPlayer, int> request, Action? done = null)
    {
        KorvoPlayer[] asked = [.. this.Where(player => player.isConnected && (slot == PlayerAll || slot == player.controllerIndex))];
        var waiting = done == null ? null : new NetworkEventVadTracker(this, done);
        foreach (var player in asked)
        {
            int number = request(player);
            waiting?.AddController(player, number);
        }
        waiting?.CheckDone();
    }

    public void SetNumActionButtonsUsed(int count)
    {
        if (count is < 0 or > MostActionButtons) return;
        numActionButtonsUsedDefault = count;
        To(PlayerAll, player => player.SetNumActionButtonsUsed(count));
    }

    public void SetOrientationRestriction(OrientationLimit limit, int slot = PlayerAll)
    {
        controllerOrientationLimit = limit;
        To(slot, player => player.SetOrientationRestriction(limit));
    }

    public void SetPlayerColor(Color color, int slot)
    {
        if (slot < numPlayers) To(slot, player => player.SetPlayerColor(color));
    }

    public void SendGameMenuAction(GameMenuAction action, int slot = PlayerAll)
    {
        if (action is GameMenuAction.Enable or GameMenuAction.Disable) isGameSettingsMenuEnabled = action == GameMenuAction.Enable;
        To(slot, player => player.networkEventXfer.Send_GameMenuActivity(action));
    }

    public void SetGameSettingsMenuEnabled(bool isEnabled) => SendGameMenuAction(isEnabled ? GameMenuAction.Enable : GameMenuAction.Disable);
}
