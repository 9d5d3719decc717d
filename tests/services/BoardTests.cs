/*
 * Tests the boards that are kept in a file on this device: BoardFile, which orders, limits and
 * writes the runs, and LocalProvider, which answers the game's questions from it. Adding returns a
 * task that completes once the run is written, and loading gives a result to wait for, which the
 * helpers use to let earlier work finish. A new BoardFile on the same path shows what has really
 * reached the disk. The tests with a world play the way from an upload or a result screen to the
 * board.
 */
namespace Shardwake.Tests;

public sealed class BoardTests : IDisposable
{
    const string Board = "lb_ArcadeS1_easy";

    /// <summary>
    /// xUnit makes a new instance for each test case, so no two of them share a board file.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("boards").FullName;
    string file => Path.Combine(folder, "boards.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Result blocks until the board has been loaded. Many tests call this just to wait, relying on
    /// the runs added earlier being dealt with first.
    /// </summary>
    static long[] Values(BoardFile boards, string board = Board) => boards.Load(board, runs => runs.Select(run => run.value).ToArray()).Result;
    /// <summary>
    /// Tells whether the run was written, not whether it is on the board: loading waits until the
    /// write has been tried, and a run the disk refused then leaves its task open.
    /// </summary>
    static bool IsTaken(BoardFile boards, long value)
    {
        var written = boards.Add(Board, Fly(value));
        Values(boards);
        return written.IsCompleted;
    }

    static Run Fly(long value) => new("Nova", value, DateTime.UtcNow);

    /// <summary>
    /// Both write the same file in turn, so one that saved only what it knows itself would erase
    /// the other's runs. The 40 runs stay below the limit of fifty, so none may be missing.
    /// </summary>
    [Fact]
    public void TwoGamesAtOnceLoseNoRun()
    {
        BoardFile one = new(file), other = new(file);
        for (int i = 1; i <= 20; i++)
        {
            one.Add(Board, Fly(i));
            other.Add(Board, Fly(i * 100));
        }
        one.Finish();
        other.Finish();
        Assert.Equal(Enumerable.Range(1, 20).SelectMany(i => new long[] { i, i * 100 }).OrderDescending(), Values(new(file)));
    }

    /// <summary>
    /// As 61 is a prime, i * 37 % 61 gives each number from 1 to 60 once, in mixed order: 37, 13,
    /// 50 and so on. The arcade board keeps the highest, 60 down to 11, the boss rush board the
    /// shortest times, 1 up to 50.
    /// </summary>
    [Fact]
    public void TheBestFiftyStayBestFirst()
    {
        var boards = new BoardFile(file);
        foreach (string board in new[] { Board, "lb_BossRush_hard" })
            for (int i = 1; i <= 60; i++) boards.Add(board, Fly(i * 37 % 61));
        Assert.Equal(Enumerable.Range(11, 50).Reverse().Select(i => (long)i), Values(boards));
        Assert.Equal(Enumerable.Range(1, 50).Select(i => (long)i), Values(boards, "lb_BossRush_hard"));
    }

    [Fact]
    public void DamageCostsNoRunAndAFullDiskOnlyDelaysThem()
    {
        using var test = new TestWorld { expectsErrors = true };
        var boards = new BoardFile(file);
        boards.Add(Board, Fly(7));
        boards.Add(Board, Fly(8));
        Values(boards);
        // A file cut short, one without boards and one with foreign content. The fresh BoardFile
        // must find the runs again in each case, though the file itself no longer has them.
        foreach (string damage in new[] { "{ \"lb_Arc", "{}", "{ \"themes\": [] }" })
        {
            File.WriteAllText(file, damage);
            boards = new(file);
            Assert.Equal([8, 7], Values(boards));
        }
        // A folder with this name is in the way of the file written there, so saving fails as on a
        // full disk. The 9 is shown nonetheless, stays unwritten, and gets to the disk with Finish
        // once the folder is gone.
        Directory.CreateDirectory(file + ".new");
        Assert.False(IsTaken(boards, 9));
        Assert.Equal([9, 8, 7], Values(boards));
        Directory.Delete(file + ".new");
        boards.Finish();
        Assert.Equal([9, 8, 7], Values(new(file)));
    }

    /// <summary>It comes again when the game has ended before it knew that the run was written.</summary>
    [Fact]
    public void ARunThatIsSentTwiceIsThereOnce()
    {
        // The second 7 carries a later time than the first, so the time can't be what tells a
        // repeated run. It must be reported as written, or the game would go on sending it.
        foreach (int value in new[] { 7, 9, 7 }) Assert.True(IsTaken(new(file), value));
        Assert.Equal([9, 7], Values(new(file)));
    }

    /// <summary>
    /// Ann's run is refused by the disk and written only after Ben has taken over. It must appear
    /// under the name of the pilot at the time of the flight.
    /// </summary>
    [Fact]
    public void ARunThatTheDiskRefusedStaysWithWhoHasFlownIt()
    {
        using var test = new TestWorld { expectsErrors = true };
        string pilot = "Ann";
        var boards = new BoardFile(file);
        var provider = new LocalProvider(new(""), boards, () => pilot);
        Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { provider = provider }));
        Directory.CreateDirectory(file + ".new");
        Fly(4000);
        Directory.Delete(file + ".new");
        pilot = "Ben";
        Fly(3000);
        IReadOnlyList<RankedRun>? found = null;
        provider.LoadScores("lb_MainMission_easy", RankScope.Everyone, runs => found = runs);
        provider.Finish();
        Assert.Equal([("Ann", 4000), ("Ben", 3000)], found!.Select(run => (run.name, run.value)));
        // Once the run is written, the game must not hold it for another upload.
        Assert.Equal(0, game.saveDataIO.GetUnsubmittedScore("lb_MainMission_easy"));

        void Fly(int score)
        {
            game.playerScore = score;
            AndroidManager.instance.UploadRankingMainMission();
            // Waits until the write has been tried; the step after it lets the game take notice of
            // the outcome.
            Values(boards);
            test.Step();
        }
    }

    /// <summary>
    /// The newest run counts as the player's own. One dated five years ahead, as after a wrong
    /// clock, would hold that place for years, so the mark goes to the 3.
    /// </summary>
    [Fact]
    public void ARunFromTheFutureIsNotTheNewest()
    {
        var boards = new BoardFile("");
        boards.Add(Board, new("Nova", 5, DateTime.UtcNow.AddYears(5)));
        boards.Add(Board, Fly(3));
        IReadOnlyList<RankedRun>? found = null;
        var provider = new LocalProvider(new(""), boards);
        provider.LoadScores(Board, RankScope.Everyone, runs => found = runs);
        provider.Update();
        Assert.Equal([false, true], found!.Select(run => run.isOwn));
    }

    /// <summary>
    /// The board holds 100 to 5000. A 50 doesn't get on it, so no run is marked and the last ten
    /// are shown, from rank 41. A 4250 has eight runs above it, 4300 to 5000, so it is ninth and
    /// the view begins five ranks earlier, at 4.
    /// </summary>
    [Fact]
    public void OnAFullBoardNobodyElsesRunIsTakenForTheLastOne()
    {
        var boards = new BoardFile("");
        for (int i = 1; i <= 50; i++) boards.Add(Board, Fly(i * 100));
        var provider = new LocalProvider(new(""), boards, () => "Ann");
        provider.ReportScore(Board, 50, _ => { });
        Assert.Equal((null, 41), Find());
        provider.ReportScore(Board, 4250, _ => { });
        Assert.Equal((4250, 4), Find());

        (long? own, int first) Find()
        {
            IReadOnlyList<RankedRun>? found = null;
            provider.LoadScores(Board, RankScope.AroundMe, runs => found = runs);
            provider.Update();
            return (found!.SingleOrDefault(run => run.isOwn)?.value, found![0].rank);
        }
    }

    /// <summary>Also when the player leaves before its last line is there.</summary>
    [Theory]
    [InlineData(Modes.Arcade, 12345)]
    [InlineData(Modes.BossRush, 334000)]
    [InlineData(Modes.Mission, 12345)]
    public void ARunIsOnItsBoardAfterARestart(int mode, int value)
    {
        // The second game gets new preferences, so the run can reach it only through the board
        // file. Boss rush takes the time, 334 seconds as 334000, and the other modes the score.
        Play(world =>
        {
            (game.gameMode, game.returnStage, game.difficulty, game.playerScore) = (mode, StageTable.Arcade(3), 2, 12345);
            game.bossRushTimer.brushTimerS = 334;
            var results = ui.resultScreenManager;
            if (mode == Modes.Arcade) results.ShowArcadeModeFailed();
            else if (mode == Modes.BossRush) results.ShowBossRushWin();
            else results.ShowMainMissionFailed();
            world.Step(2);
        });
        IReadOnlyList<RankedRun>? found = null;
        Play(_ =>
        {
            var provider = AndroidManager.instance.gameServices.provider;
            provider.LoadScores(Boards.Find(mode, 3, 2), RankScope.Everyone, runs => found = runs);
            provider.Finish();
            provider.Update();
        });
        Assert.Equal(new RankedRun(1, "Ann", value, isOwn: true), found!.Single());
    }

    void Play(Action<World> play)
    {
        using var test = new TestWorld();
        var progress = new Preferences("");
        Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { provider = new LocalProvider(progress, new(file), () => "Ann"), preferences = progress }));
        play(test.world);
        // Tells the game of its end while the world still exists, which is its last chance to
        // write the run.
        test.world.TellQuitting();
    }
}
