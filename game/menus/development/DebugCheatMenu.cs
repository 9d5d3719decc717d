/*
 * Describes a page of cheats, each row pairing a text function with an action, or with null where
 * it only informs. The actions change the shared game state directly, and the texts read that
 * state again when called, so a row can show the result of its own action. Where a method sets a
 * value that the HUD shows, it also updates the HUD itself.
 */
using System.Globalization;

namespace Shardwake;

/// <summary>Opens modes and fills up the ship. What it unlocks is saved like what was earned.</summary>
public static class DebugCheatMenu
{
    public const int AllShards = 4;
    const int BossRush = 7;

    /// <summary>
    /// Ids 1 to 7 each give a row that toggles its mode. Difficulty goes round: 1, 2, 3, then 3 % 3
    /// + 1 = 1 again.
    /// </summary>
    public static MenuPage Page => new("Cheats",
    [
        .. Enumerable.Range(1, BossRush).Select(id => ((Func<string>)(() => Name(id)), (Action?)(() => ToggleUnlock(id)))),
        (() => $"99 ships ({game.playerLives})", RestockLives),
        (() => "3 ships", LivesToNormal),
        (() => $"Full energy ({game.playerCurrentEnergy:0})", MaxEnergy),
        (() => $"All shards ({game.playerForceLevel})", MaxForceShards),
        (() => $"Second player from the next stage: {(game.twoPlayerModeActive ? "on" : "off")}", ToggleSecondPlayer),
        (() => $"Difficulty {game.difficulty}", () => game.difficulty = game.difficulty % 3 + 1),
        (() => "Sample runs on all boards", FillBoards),
        (Playtime, null),
        (() => $"Achievements: {game.achievementStatus.Count(granted => granted)}, extra continues: {game.SVG_ExtraContinuesEarned}", null),
    ]);

    /// <param name="id">1 to 6 for the stages of the arcade, 7 for the boss rush.</param>
    public static void ToggleUnlock(int id)
    {
        // Stages count from 1 and the array from 0, so id 3 flips entry 2. Any other id changes
        // nothing.
        if (id is >= 1 and <= 6) game.arcadeUnlocked[id - 1] ^= true;
        else if (id == BossRush) game.SVG_UnlockBossRush ^= true;
    }

    public static void RestockLives() => game.AddLive(99);

    public static void LivesToNormal()
    {
        // Assigned directly rather than through a method like AddLive, hence the call to refresh
        // the HUD.
        game.playerLives = 3;
        ui.UpdateHud();
    }

    public static void MaxEnergy()
    {
        game.playerCurrentEnergy = 100;
        ui.UpdateEnergySlider(100);
    }

    public static void MaxForceShards()
    {
        game.playerForceLevel = AllShards;
        ui.UpdateMainWpnPowerHud(AllShards);
    }

    /// <summary>The second pad is theirs from now on.</summary>
    public static void ToggleSecondPlayer() => game.twoPlayerModeActive = Input.isShared = !game.twoPlayerModeActive;

    /// <summary>So that there is something to look at.</summary>
    public static void FillBoards()
    {
        // Twelve runs for each board, with timed boards drawing from a range of their own.
        foreach (string board in Boards.Ids)
            for (int i = 0; i < 12; i++)
                AndroidManager.instance.gameServices.ReportLeaderboard(board, Boards.IsTimed(board) ? Rng.Range(300000, 900000) : Rng.Range(1000, 5000000));
    }

    /// <summary>
    /// Expects 1 to 7: unlike ToggleUnlock it doesn't check the id, and 0 would index the array at
    /// -1 and throw.
    /// </summary>
    static string Name(int id)
    {
        bool isOpen = id == BossRush ? game.SVG_UnlockBossRush : game.arcadeUnlocked[id - 1];
        return $"{(id == BossRush ? "BossRush" : $"Arcade S{id}")}: {(isOpen ? "Unlocked" : "Locked")}";
    }

    /// <summary>
    /// The invariant culture keeps the format independent of the device's language; 1, 2, 3 and 45
    /// give 01:02:03:045.
    /// </summary>
    static string Playtime() => string.Create(CultureInfo.InvariantCulture,
        $"Played: {game.SVG_TH:00}:{game.SVG_TM:00}:{game.SVG_TS:00}:{game.SVG_TMS:000}");
}
