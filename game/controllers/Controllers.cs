namespace Shardwake;

/// <summary>
/// Hand-held controllers and phones as players. It is made only when the game is started for them: then their port opens,
/// and each frame begins with what they have sent.
/// </summary>
public sealed class Controllers : IDisposable
{
    /// <summary>What controllers call the game. Whatever is kept for its players begins with it.</summary>
    public const string GameID = "shardwake";

    const int LongestName = 32;

    readonly ControllerLink link;
    readonly Seats seats;
    readonly Questions questions;
    readonly LightShow lights;
    readonly ControllerPages pages;

    public readonly Assets assets;
    public readonly Players players;
    public readonly KorvoSystem system;

    public readonly Levels levels;
    public readonly PlayerAccounts accounts;
    public readonly LocalBoards boards;

    /// <summary>What outlives the program, apart from the player's progress.</summary>
    public readonly Preferences preferences;
    public readonly PersistentData persistentData;

    /// <summary>How controllers tell this computer from others.</summary>
    public readonly string consoleID;

    /// <param name="accountFile">Without one, accounts last as long as this.</param>
    public Controllers(ControllerLink link, Assets assets, Preferences preferences, string accountFile)
    {
        (this.link, this.assets, this.preferences) = (link, assets, preferences);
        persistentData = new(preferences);
        string name = Environment.MachineName, deviceID = preferences.Get("DeviceID", Guid.NewGuid().ToString("N"));
        preferences.Set("DeviceID", deviceID);
        preferences.Save();
        link.consoleName = preferences.Get("ConsoleName", name[..Math.Min(name.Length, LongestName)]);
        consoleID = $"NonKorvo_{Names.Hash(deviceID):X}";

        players = new(this, link.slots);
        system = new(players, link);
        levels = new(this);
        accounts = new(accountFile, deviceID);
        boards = new(persistentData);
        seats = new(this);
        questions = new(players);
        lights = new(this, questions);
        pages = new(this);
    }

    /// <summary>Null, and a warning, if another program has their port.</summary>
    public static Controllers? Open()
    {
        var assets = new Assets(ControllerPages.Files, text => Log.Warning(ControllerPages.Folder + text));
        return ControllerLink.Open(assets.Find, Log.Warning) is { } link
            ? new(link, assets, new(UserFile("controllers.json")), UserFile("savedPlayerAccounts.pad")) : null;

        static string UserFile(string name) => Preferences.UserFile("Shardwake", name);
    }

    public string consoleName => link.consoleName;

    /// <summary>For trouble that controllers can cause again and again, or put into words: it floods no log.</summary>
    public void Warn(string text) => link.Warn(text);

    /// <summary>Before each frame, after the other devices.</summary>
    public void Update() => Update(LinkClock.now);

    public void Update(long now)
    {
        link.Receive(now);
        players.Update(now);
        seats.Update();
        questions.Update();
        lights.Update();
        pages.Update(questions.isAsking);
        link.state = system.consoleState;
        link.Send(now);
    }

    /// <summary>Controllers learn that the game ends.</summary>
    public void Dispose()
    {
        system.Exit();
        link.Dispose();
        boards.Save();
        preferences.Finish();
    }
}
