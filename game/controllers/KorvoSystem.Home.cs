namespace Shardwake;

// the same system serves the menu from which a console launches its games
public sealed partial class KorvoSystem
{
    /// <summary>This program is that menu, and no game.</summary>
    public bool isKorvoUxRunning;

    /// <summary>Controllers learn which game comes.</summary>
    public void NotifyOfGameLaunch(string packageName)
    {
        if (!isKorvoUxRunning)
        {
            Log.Error("You are not the Korvo Home Menu. Don't try to launch a game.");
            return;
        }
        consoleState = ConsoleState.LaunchingApp;
        players.To(Players.PlayerAll, player => player.networkEventXfer.Send_StateOfConsoleLaunching(consoleState, packageName, 0));
    }

    /// <summary>While a game is played the menu leaves its controllers to it.</summary>
    public void ToggleKorvoUxComms(bool isSuspended)
    {
        if (!isKorvoUxRunning) return;
        link.isSuspended = isSuspended;
        if (!isSuspended) consoleState = ConsoleState.SystemApp;
    }
}
