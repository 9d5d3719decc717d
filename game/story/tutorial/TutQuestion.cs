/*
 * Puts a yes-or-no panel on the screen and keeps the reply for others to read. Add builds it
 * hidden, Ask shows it and switches to menu mode, and SendYes or SendNo only records the answer.
 * OnFrame then closes the panel and ends menu mode, while the routine in Tutorial waits for answer
 * to be set.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Asks once whether to learn or to leave.</summary>
public sealed class TutQuestion : Component
{
    [Needed] public SceneObject box = null!;

    /// <summary>Whoever chose it in the menu knows that it comes first.</summary>
    public static string title => game.tutReturnToMenuWithoutOpener ? "label_mm_b_intro" : "label_tut_question";

    /// <summary>
    /// Null until there is a reply. Nothing sets it back, so a second Ask would be closed by the
    /// next OnFrame.
    /// </summary>
    public bool? answer { get; private set; }

    public static TutQuestion Add(Scene scene)
    {
        var question = new TutQuestion();
        scene.Add("Question", o =>
        {
            var canvas = o.Canvas("Question", UILayers.Menu);
            // the ship flies on below it
            question.box = canvas.PanelBox("Panel", Center, 0, 215, 760, 250);
            question.box.Label(title, Top, 0, -40, 700, 36).color = UIColors.Text;
            var yes = question.box.Button("label_gen_yes", Bottom, -180, 42, 320, () => Confirm(question.SendYes));
            question.box.Button("label_gen_no", Bottom, 180, 42, 320, () => Confirm(question.SendNo));
            question.box.active = false;
            var choice = new UnaskedChoice { group = new CanvasGroup(), first = yes };
            question.box.Add(choice.group).Add(choice);
            o.Add(question);
        });
        return question;
    }

    public void SendYes() => answer = true;
    public void SendNo() => answer = false;

    public void Ask()
    {
        box.active = true;
        game.menuMode = GameManager.MenuMode.InMenu;
    }

    protected override void OnFrame()
    {
        // Checking the box makes the return to InGame happen once, not in each frame after the
        // answer.
        if (answer == null || !box.active) return;
        box.active = false;
        game.menuMode = GameManager.MenuMode.InGame;
    }
}
