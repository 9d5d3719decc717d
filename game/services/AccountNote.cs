/*
 * Builds a small panel in the corner of the screen and keeps its icon and texts in step with the
 * account. Add makes the canvas, the sliding note and this component together. OnFrame then
 * compares the manager's state with the one seen last, lets the note slide in when a sign-in
 * begins or ends, and refreshes the contents whether or not it is in view.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>How a sign-in goes and how it ended. Only in the menu: a start that went as always needs no note.</summary>
public sealed class AccountNote : Component
{
    /// <summary>
    /// These and the icons are indexed by InitializationState, so their order must stay None,
    /// Initialized, Failed.
    /// </summary>
    static readonly string[] signInKeys = Keys("signin"), authorizeKeys = Keys("authorize"), syncKeys = Keys("sync");
    static readonly Picture[] icons = [MenuIcons.Throbber, MenuIcons.Tick, FlightIcons.Warning];

    const float TextX = 92;

    [Needed] public SlidingNote note = null!;
    [Needed] public LocalizedText signIn = null!, authorize = null!, sync = null!;
    [Needed] public UIText playerName = null!;
    [Needed] public UIImage icon = null!;

    /// <summary>Nothing before the first look: how the game has started is no news.</summary>
    InitializationState? shown;

    public static void Add(SceneObject root)
    {
        var canvas = root.Canvas("Account", UILayers.Notices);
        var box = canvas.PanelBox("Account", BottomRight, 0, 36, 520, 140);
        LocalizedText Line(float y, float width, float size, Color color)
        {
            var text = box.Text("Line", TopLeft, TextX, y, width, size, color);
            var line = new LocalizedText();
            text.owner.Add(line);
            return line;
        }
        // The compact position equals the width of the box, which takes it out past the right
        // edge; the detailed one rests 36 inside.
        var note = new SlidingNote { panel = box.Get<UIRect>()!, group = canvas.Get<CanvasGroup>()!, compactX = 520, detailedX = -36, seconds = 5 };
        canvas.Add(note).Add(new AccountNote
        {
            note = note,
            signIn = Line(-18, 260, 28, UIColors.Text),
            authorize = Line(-62, 404, 22, UIColors.Label),
            sync = Line(-96, 404, 22, UIColors.Label),
            playerName = box.Text("Name", TopRight, -24, -18, 140, 28, UIColors.Accent),
            icon = box.Image("Icon", icons[0], Left, 24, 0, 48, 48),
        });
    }

    protected override void OnFrame()
    {
        if (!AndroidManager.exists) return;
        var account = AndroidManager.instance;
        var now = account.generalInitializationState;
        // A sign-in reads as None while it runs, so a step straight from Initialized to Failed
        // counts as signing out and brings no note.
        bool isSignOut = (shown, now) == (InitializationState.Initialized, InitializationState.Failed);
        if (shown != null && shown != now && !isSignOut && MMManager.exists) note.Show();
        // Kept even when no note was shown, so a change outside the menu isn't announced later on
        // entering it.
        shown = now;
        var services = account.gameServices.initializationState;
        // progress that came through alone is no sign-in
        var outcome = now == InitializationState.None ? now : services;
        icon.picture = icons[(int)outcome];
        signIn.Show(signInKeys[(int)outcome]);
        authorize.Show(authorizeKeys[(int)services]);
        // Progress is exchanged only after the service has answered, so until then the line stays
        // blank.
        sync.Show(services == InitializationState.None ? "label_gen_blank" : syncKeys[(int)account.cloudSaving.initializationState]);
        playerName.text = account.gameServices.isAuthenticated ? account.gameServices.provider.playerName : "";
    }

    /// <summary>How a step stands: on its way, done, or failed.</summary>
    static string[] Keys(string step) => [$"label_gp_status_{step}_in_progress", $"label_gp_status_{step}_success", $"label_gp_status_{step}_failure"];
}
