/*
 * Builds a table of six stages by three difficulties next to the stage selection and keeps it in
 * step with the game. Add lays out the panel, and AddRow fills the two arrays that OnEnabled later
 * writes to. Locks, ticks and ratings are read only in OnEnabled, so a change in the records shows
 * when the table is next enabled. The light moves in OnLateFrame instead, because stage and
 * difficulty change while the screen is open.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>All stages with their ratings on every difficulty, a mark at those that are chosen now, and what ratings depend on most.</summary>
public sealed class MMArcadeModeRatingHandler : Component
{
    const float Width = 860, RowHeight = 66, FirstRow = 172, FirstCell = 470, CellWidth = 124, HintHeight = 50;

    /// <summary>
    /// Indexed by the number behind a Rating, so the order must follow that type, and a rating
    /// without an entry here would throw.
    /// </summary>
    static readonly (string letter, Color color)[] looks =
    [
        ("–", UIColors.Inactive), ("D", UIColors.Inactive), ("C", UIColors.Label), ("B", UIColors.Text), ("A", UIColors.Accent),
    ];

    [Needed] public MMArcadeStageSelect arcadeStageSelect = null!;

    /// <summary>Behind the rating of what is chosen.</summary>
    [Needed] public UIRect light = null!;

    readonly UIText[,] cells = new UIText[6, 3];
    readonly (UIText name, UIImage locked, UIImage cleared)[] rows = new (UIText, UIImage, UIImage)[6];

    /// <summary>Returns the heading, for the name of the chosen stage.</summary>
    public static LocalizedText Add(SceneObject canvas, MMArcadeStageSelect select)
    {
        // The height comes to 172 + 6 * 66 + 22 + 50 = 640: the head, six rows, a gap and the hint
        // below them.
        var panel = MenuScreen.SlidingPanel(canvas, TopRight, -96, MenuScreen.UpperEdge, Width, FirstRow + 6 * RowHeight + 22 + HintHeight, from: 40);
        var heading = new LocalizedText();
        var name = panel.Text("Name", TopLeft, 34, -26, Width - 68, 42, UIColors.Text);
        name.isBold = true;
        name.owner.Add(heading);
        for (int i = 0; i < 3; i++) panel.Box("Head", TopLeft, CellX(i), -112, CellWidth, 40).Label(MenuTexts.Difficulties[i], Center, 0, 0, CellWidth - 12, 22);

        panel.Text("Hint", BottomLeft, 34, 26, Width - 68, 24, UIColors.Label).owner.Add(new LocalizedText("label_arc_hint"));

        var light = panel.Image("Chosen", null, TopLeft, 0, 0, 112, 52);
        light.color = UIColors.Chosen.WithAlpha(0.6f);
        var table = new MMArcadeModeRatingHandler { arcadeStageSelect = select, light = light.owner.Get<UIRect>()! };
        // The rows are made before the table joins the panel, so that OnEnabled finds every cell
        // in place.
        for (int stage = 0; stage < 6; stage++) table.AddRow(panel, stage);
        panel.Add(table);
        return heading;
    }

    public static Color ColorOf(Rating rating) => looks[(int)rating].color;

    /// <summary>
    /// Measured from the left edge of the panel, with difficulty counted from 0: 470, 594 and 718.
    /// </summary>
    static float CellX(int difficulty) => FirstCell + difficulty * CellWidth;

    void AddRow(SceneObject panel, int stage)
    {
        var row = panel.Box("Row", TopLeft, 12, -FirstRow - stage * RowHeight, Width - 24, RowHeight - 6);
        if (stage % 2 == 0) row.Add(new UIImage { color = UIColors.Faint.WithAlpha(0.1f) });
        var name = row.Text("Name", Left, 76, 0, 360, 28, UIColors.Text);
        name.owner.Add(new LocalizedText(MenuTexts.Stages[stage]));
        // Lock and tick lie on the same spot; OnEnabled switches each by its own flag.
        rows[stage] = (name, row.Image("Locked", MenuIcons.Lock, Left, 20, 0, 34, 34), row.Image("Cleared", MenuIcons.Tick, Left, 20, 0, 34, 34));
        for (int i = 0; i < 3; i++)
        {
            // The row itself begins 12 to the right of the panel's edge, so 12 is taken off to
            // bring the cell under its heading.
            cells[stage, i] = row.Text("Rating", Left, CellX(i) - 12, 0, CellWidth, 34, UIColors.Text);
            cells[stage, i].align = Align.Center;
            cells[stage, i].isBold = true;
        }
    }

    protected override void OnEnabled()
    {
        for (int stage = 0; stage < 6; stage++)
        {
            // The arrays count stages and difficulties from 0, RecordTable.ArcadeRating from 1,
            // hence the + 1 on both further down.
            bool isOpen = game.arcadeUnlocked[stage];
            rows[stage].name.color = isOpen ? UIColors.Text : UIColors.Inactive;
            rows[stage].locked.enabled = !isOpen;
            rows[stage].cleared.enabled = game.arcadeCleared[stage];
            for (int i = 0; i < 3; i++)
                (cells[stage, i].text, cells[stage, i].color) = looks[(int)RecordTable.ArcadeRating(stage + 1, i + 1)];
        }
    }

    /// <summary>
    /// Stage 3 on difficulty 2 gives x = 594 + 6 = 600 and y = -172 - 132 - 4 = -308. The 6 and 4
    /// centre the light of 112 by 52 in a cell of 124 by 60.
    /// </summary>
    protected override void OnLateFrame() =>
        light.position = new(CellX(game.difficulty - 1) + 6, -FirstRow - (arcadeStageSelect.stageSelected - 1) * RowHeight - 4);
}
