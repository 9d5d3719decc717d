/*
 * Builds the mission, boss rush and arcade start screens by hand on the title, with lists and
 * toggles in place of lines. The records are filled in before the screens are added; then choosing
 * in a list or a toggle and one Step must bring the matching record into the labels.
 */
namespace Shardwake.Tests;

/// <summary>Start screens with lists and toggles show what those with lines show.</summary>
public class SecondLayoutTests
{
    [Fact]
    public void TheListOfDifficultiesDecidesWhatIsShown()
    {
        using var play = new GameWorld(StageTable.MainMenu);
        // The second index is the difficulty counted from 0, the same number that the list's value
        // has.
        play.game.mainMissionRecords[0, 1] = 12345;
        play.game.bossRushRecords[0, 1] = 754321.6f;
        play.game.arcadeRecords[2, 1] = 99;
        play.game.arcadeUnlocked[2] = true;
        UIText record = new(), continues = new(), time = new(), points = new(), name = new();
        var stages = new Dropdown();
        Toggle[] toggles = [.. Enumerable.Range(0, 6).Select(_ => new Toggle())];
        Dropdown[] lists = [new(), new(), new()];
        play.Add("Mission", default, lists[0], stages, new MMMainMissionHandleDifficulty { dropdownDifficulty = lists[0], dropdownStartStage = stages, highscoreText = record, continuesText = continues });
        play.Add("Boss rush", default, lists[1], new MMBossRushHandleDifficulty { dropdownDifficulty = lists[1], recordTimeText = time });
        play.Add("Arcade", default, lists[2], new MMArcadeModeHandleDifficulty { dropdownDifficulty = lists[2], toggleStages = toggles, highscoreText = points, stageNameText = name });
        // With the list still at its first entry a start stage can be chosen; the last assert
        // expects that to be locked at the second.
        Assert.Equal((2, true), (stages.options.Length, stages.isInteractable));
        foreach (var list in lists) list.value = 1;
        toggles[2].isOn = true;
        play.Step();
        // Scores are filled up to ten digits. 754321.6 ms are 12 minutes, 34 seconds and 321 ms,
        // with the fraction dropped.
        Assert.Equal(("0,000,012,345", "02", "12:34:321", "0,000,000,099"), (record.text, continues.text, time.text, points.text));
        Assert.False(stages.isInteractable);
    }
}
