/*
 * Add gives a screen four lines that read from and write straight into the filter of the boards,
 * with no copy in between. The component itself looks after the stage line alone: it follows the
 * chosen mode and locks that line where there are no stages.
 */
namespace Shardwake;

/// <summary>A line to step through for each part of the filter. Only the arcade has stages to choose from.</summary>
public sealed class LbFilterLines : Component
{
    static readonly string[] allStages = [BoardFilter.AllStages];

    [Needed] public MMLeaderboardsHandler lbHandler = null!;
    [Needed] public ValueLine stage = null!;

    public static void Add(MenuScreen screen, MMLeaderboardsHandler boards, bool wraps, Action? changed = null, Action? confirmed = null)
    {
        ValueLine Line(string key, string[] values, Func<int> read, Func<BoardFilter, int, BoardFilter> with)
        {
            var line = screen.Values(key, values, read, value =>
            {
                // The filter is a struct, so the changed copy has to be assigned back. This comes
                // before changed is called, which therefore finds the new filter.
                boards.filter = with(boards.filter, value);
                changed?.Invoke();
            });
            (line.wraps, line.line.confirmed) = (wraps, confirmed);
            return line;
        }

        Line("label_lb_h_who", BoardFilter.Who, () => boards.filter.who, static (filter, value) => filter with { who = value });
        Line("label_lb_h_mode", BoardFilter.GameModes, () => boards.filter.gameMode, static (filter, value) => filter with { gameMode = value });
        // Without stages the line has a single key, so it must read 1 whatever the filter holds.
        // The stage in the filter is left alone and shows again once the mode is back at the
        // arcade.
        var stage = Line("label_gen_stage", MenuTexts.StagesShort, () => boards.filter.hasStages ? boards.filter.stage : 1, static (filter, value) => filter with { stage = value });
        Line("label_mm_b_difficulty", MenuTexts.Difficulties, () => boards.filter.difficulty, static (filter, value) => filter with { difficulty = value });
        screen.owner.Add(new LbFilterLines { lbHandler = boards, stage = stage });
    }

    /// <summary>
    /// Also on enabling, so that the line is right before the first frame.
    /// </summary>
    protected override void OnEnabled() => Allow();
    protected override void OnFrame() => Allow();

    void Allow()
    {
        stage.line.button.isInteractable = lbHandler.filter.hasStages;
        stage.keys = lbHandler.filter.hasStages ? MenuTexts.StagesShort : allStages;
    }
}
