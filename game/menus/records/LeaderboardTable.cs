/*
 * Add builds the panel and its ten rows. Show hands over new lines, and OnFrame then fades the
 * rows out and in, staggered from top to bottom, and swaps the text of a row halfway through its
 * fade. An empty news array means that nothing is moving, which is what isStill reports. Clear
 * skips the fade and writes empty places at once.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Ten lines that fade out and in again one after the other when there is something new to read.</summary>
public sealed class LeaderboardTable : Component
{
    /// <summary>Ticks from one line to the next, and the share of a fade for each tick.</summary>
    const float Apart = 2, FadeSpeed = 0.4f;
    const float Width = 1083, Height = 762, FirstLine = 72, LineHeight = 68;

    readonly (CanvasGroup group, UIText rank, UIText name, UIText score)[] lines = new (CanvasGroup, UIText, UIText, UIText)[AndroidLeaderboardsIntegration.Lines];
    BoardLine[] news = [];
    float ticks;

    [Needed] public LocalizedText valueHead = null!;

    public bool isStill => news.Length == 0;

    public static LeaderboardTable Add(SceneObject canvas)
    {
        var panel = MenuScreen.SlidingPanel(canvas, TopLeft, 96, MenuScreen.UpperEdge, Width, Height, from: -40);
        panel.Label("label_lb_h_rank", TopLeft, 44, -28, 130, 24);
        panel.Label("label_lb_h_name", TopLeft, 190, -28, 400, 24);
        var table = new LeaderboardTable { valueHead = panel.Label("label_lb_h_score", TopRight, -44, -28, 300, 24).owner.Get<LocalizedText>()! };
        for (int i = 0; i < table.lines.Length; i++) table.lines[i] = Line(panel, i);
        panel.Add(table);
        return table;
    }

    static (CanvasGroup, UIText, UIText, UIText) Line(SceneObject panel, int i)
    {
        var row = panel.Box("Line", TopLeft, 16, -FirstLine - i * LineHeight, Width - 32, LineHeight - 6);
        if (i % 2 == 0) row.Add(new UIImage { color = UIColors.Faint.WithAlpha(0.1f) });
        var group = new CanvasGroup();
        row.Add(group);
        var (rank, name) = (row.Text("Rank", Left, 28, 0, 110, 32, UIColors.Label), row.Text("Name", Left, 174, 0, 500, 32, UIColors.Text));
        var score = row.Text("Score", Right, -28, 0, 340, 32, UIColors.Text);
        score.isBold = true;
        return (group, rank, name, score);
    }

    /// <summary>At once: nothing is known yet.</summary>
    public void Clear()
    {
        // Ends a fade under way, which would otherwise write its lines over the empty places.
        news = [];
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].group.alpha = 1;
            Write(i, BoardLine.Free(i + 1));
        }
    }

    /// <summary>
    /// Takes a copy, so the caller may refill its array during the fade, and starts again from tick
    /// 0. There must not be more entries than rows.
    /// </summary>
    public void Show(BoardLine[] next) => (news, ticks) = ([.. next], 0);

    protected override void OnFrame()
    {
        if (isStill) return;
        ticks += Clock.ticks;
        float last = 0;
        for (int i = 0; i < news.Length; i++)
        {
            // From 0 to 1 the row fades out, from 1 to 2 it fades in. Row 0 is halfway at 2.5
            // ticks and done at 5; row 9 starts at tick 18 and is done at 23.
            last = Math.Clamp((ticks - Apart * i) * FadeSpeed, 0, 2);
            // The way back mirrors the way out: 1.5 gives the same alpha as 0.5.
            lines[i].group.alpha = Mathfx.Sinerp(1, 0, last < 1 ? last : 2 - last);
            // The old text stays until the row has faded out. After that the same line is written
            // again in each frame, which changes nothing.
            if (last >= 1) Write(i, news[i]);
        }
        // After the loop last belongs to the bottom row, which starts latest, so all the others
        // are done as well. Clamp yields exactly 2, which makes the comparison hold.
        if (last == 2) news = [];
    }

    void Write(int i, BoardLine line)
    {
        var (_, rank, name, score) = lines[i];
        (rank.text, name.text, score.text) = (line.rank, line.name, line.score);
        (rank.color, name.color, score.color) = line.isOwn ? (UIColors.Accent, UIColors.Accent, UIColors.Accent) : (UIColors.Label, UIColors.Text, UIColors.Text);
    }
}
