/*
 * Starts the game several times on the same files in a temporary folder and checks what the next
 * start still knows: accounts, players' values, leaderboards and the developer figures. Each game
 * is disposed before the next one opens the files. The last test needs no game and checks how
 * leaderboard ids are hashed, compared and written.
 */
namespace Shardwake.Tests;

/// <summary>What is kept for controllers and their players from one start of the game to the next.</summary>
public sealed class MemoryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The order of the fields is the format: code, first name, last name, id, hash and language.
    /// </summary>
    static void Create(FakeController controller, string name, string hash) => controller.Say(EventCode.Account, payload => payload
        .WriteByte((int)AccountCode.CreationRequest)
        .WriteString(name).WriteString("Lee").WriteString("id of " + name).WriteString(hash).WriteString("en"));

    /// <summary>All that the game says about accounts, a text for each event.</summary>
    static List<string> Hear(FakeController controller)
    {
        var heard = new List<string>();
        controller.heard += reader =>
        {
            // The code has to be read first in any case, because what follows depends on it.
            if ((EventCode)reader.ReadByte() != EventCode.Account) return;
            var code = (AccountCode)reader.ReadByte();
            // An entry is five texts. Other answers have at most one byte behind the code; without
            // it the trailing space is trimmed, as in "ListEnd".
            heard.Add(code == AccountCode.ListEntry
                ? string.Join('|', reader.ReadString(), reader.ReadString(), reader.ReadString(), reader.ReadString(), reader.ReadString())
                : $"{code} {(reader.bytesLeft > 0 ? reader.ReadByte() : "")}".TrimEnd());
        };
        return heard;
    }

    [Fact]
    public void AccountsOutliveARestartAndADamagedFileAndTellNoSecrets()
    {
        string file = Path.Combine(folder, "controllers.json"), accounts = file + ".accounts";
        // The first start creates the account, the second finds it again, and the third meets a
        // file that breaks off in the middle.
        for (int start = 0; start < 3; start++)
        {
            if (start == 2) File.WriteAllText(accounts, "[{\"nickName\":");
            using var game = new ControllerGame(file: file);
            var controller = game.Join(1);
            var heard = Hear(controller);
            if (start == 0) Create(controller, "Ann", "5ecret");
            // The name is already taken at every start, even after the damage, so this request is
            // refused with 0.
            Create(controller, "Ann", "other");
            controller.Say(EventCode.Account, payload => payload.WriteByte((int)AccountCode.ListRequest));
            game.Step(30);
            string[] expected = ["CreationConfirmation 0", "Ann|Lee|id of Ann||en", "ListEnd"];
            // The fourth field, where the hash would be, is empty in the list. Only the first
            // start has the additional confirmation with 1.
            Assert.Equal(start == 0 ? ["CreationConfirmation 1", .. expected] : expected, heard);
        }
        // On disk the hash is kept, and the copy beside the accounts has it even after the main
        // file was damaged.
        Assert.Contains("5ecret", File.ReadAllText(accounts + ".copy"));
    }

    [Fact]
    public void ValuesAndBoardsOutliveARestart()
    {
        string file = Path.Combine(folder, "controllers.json");
        LeaderboardID id = new(1, 2);
        using (var game = new ControllerGame(file: file))
        {
            // Not ready yet, so that the id is known before the player gets ready.
            var controller = game.Join(1, isReady: false);
            Name(controller, "me");
            controller.Say(EventCode.Ready);
            game.Step(10);
            game.players.GetPlayer(0)!.SetInt("best", 7);
            game.console.boards.boards["Runs"] = new() { [id] = new(id, "Ann", ["Ann", "Bo"], new DateTime(2026, 1, 2)) };
        }
        using var next = new ControllerGame(file: file);
        var other = next.Join(1, isReady: false);
        // One controller plays under two ids in turn. The value 7 belongs to "me", so "you" must
        // get the default 0 although the controller is the same.
        foreach (var (name, best) in new[] { ("me", 7), ("you", 0) })
        {
            Name(other, name);
            other.Say(EventCode.Ready);
            next.Step(10);
            Assert.Equal(best, next.players.GetPlayer(0)!.GetInt("best", 0));
        }
        // A newly made id finds the entry, so ids are compared by their parts.
        var entry = next.console.boards.boards["Runs"][new(1, 2)];
        // The names are joined into one text because arrays inside a tuple would be compared by
        // reference.
        Assert.Equal(("Ann", "Ann,Bo", 2026), (entry.name, string.Join(',', entry.playerNames), entry.dateTime.Year));

        static void Name(FakeController controller, string id) =>
            controller.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString(id));
    }

    [Fact]
    public void FiguresForDevelopersStayWhereTheyWerePut()
    {
        string file = Path.Combine(folder, "controllers.json");
        using (var game = new ControllerGame(stage: 1, file: file))
        {
            var controller = game.Join(1);
            // Each command changes one thing that is checked after the restart: whether the panel
            // shows, its language and its corner.
            foreach (var command in new[] { PerfCommand.ToggleDisplay, PerfCommand.ToggleConsoleLanguage, PerfCommand.CycleLocation })
                controller.Say(EventCode.PerfCommand, payload => payload.WriteByte((int)command));
            game.Step(20);
        }
        using var next = new ControllerGame(stage: 1, file: file);
        next.Step(20);
        var figures = next.play.All<PerfStats>().Single();
        Assert.Equal((true, "Language: en-us", Ui.BottomLeft), (figures.panel.active, figures.text.text, figures.panel.Get<UIRect>()!.anchor));
    }

    /// <summary>
    /// The hash starts at 1 and for each part is multiplied by 31 before the part is added: (31 +
    /// 1) * 31 + 2 = 994, while (31 + 2) * 31 + 1 = 1024, so order counts. The largest uint acts as
    /// -1 and gives 30. A default id keeps 1, yet differs from one with an empty list.
    /// </summary>
    [Fact]
    public void IdsOfBoardsTellPlayersApart() => Assert.Equal(
        (994, 1024, 30, 1, false, "12345"),
        (new LeaderboardID(1, 2).GetHashCode(), new LeaderboardID(2, 1).GetHashCode(), new LeaderboardID(uint.MaxValue).GetHashCode(),
            default(LeaderboardID).GetHashCode(), default == new LeaderboardID([]), new LeaderboardID(12, 345).ToString()));
}
