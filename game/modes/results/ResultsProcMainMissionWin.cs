using System.Collections;

namespace Shardwake;

/// <summary>The end of the main mission, won or lost.</summary>
public sealed class ResultsProcMainMissionWin : RevealPanel
{
    static string farewell => Difficulty.Pick("label_msgbox_finished_easy", "label_msgbox_finished_medium", "label_msgbox_finished_hard");

    protected override float idle => 8;
    protected override string title => game.isRunWon ? farewell + "_title" : "label_arc_mm_subh_failed";

    /// <summary>What the credits have begun plays on.</summary>
    protected override string music => game.isRunWon ? Playlists.Tutorial : base.music;

    /// <summary>The end of the whole story is larger, and below what is seen of it.</summary>
    protected override void OnEnabled()
    {
        var panel = owner.Get<UIRect>()!;
        (panel.position.Y, panel.size.Y) = game.isRunWon ? (76, 470) : (ResultPanels.LowerEdge, 380);
        (heading.size, heading.color) = game.isRunWon ? (60, UIColors.Accent) : (46, UIColors.Text);
        // whoever has seen the end goes home, whoever lost tries again
        var ways = choices.All<UIButton>();
        choices.Get<UnaskedChoice>()!.first = game.isRunWon ? ways.Last() : ways.First();
        base.OnEnabled();
    }

    protected override IEnumerator Reveal(Booking run)
    {
        if (game.isRunWon) Words(farewell + "_text");
        yield return ShortPause();
        Line("label_res_yourscore", RecordTable.Score(run.points), Large);
        if (run.isRecord) CelebrateRecord();
        yield return ShortPause();
        Line("label_gen_record", RecordTable.Score(Math.Max((int)run.toBeat, run.total)));
        yield return ShortPause();
        yield return LongPause();
    }
}
