/*
 * Builds a box for each KeyHint in advance and shows one at a time with its keys moving. Add makes
 * the canvas and lets AddBox fill it; whatever can be pressed is registered in caps through Press.
 * Show picks the box and restarts the clock, then OnFrame fades the group and moves the caps.
 * TutLogic calls Show with a lesson's hint when it begins and with null when it is done.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Shows what to press: on whatever is in use. What is meant goes down and up.</summary>
public sealed class TutHint : Component
{
    const float Width = 560, Height = 190, Cap = 62, OneOrOther = 115, Down = 7, FadeRate = 0.2f;
    const float TapSeconds = 1, PressedFor = 0.35f, HoldSeconds = 2, HeldFor = 1.4f;

    [Needed] public CanvasGroup group = null!;

    readonly Dictionary<KeyHint, SceneObject> boxes = [];
    /// <summary>
    /// Keeps the height each cap was built at, since OnFrame sets positions from it; offsets from
    /// the current position would add up.
    /// </summary>
    readonly List<(UIRect place, float height, Action<Color> paint)> caps = [];
    KeyHint? shown;
    float time;

    public static TutHint Add(Scene scene)
    {
        var hint = new TutHint();
        scene.Add("Hints", o =>
        {
            var canvas = o.Canvas("Hint", UILayers.Flight);
            hint.group = canvas.Get<CanvasGroup>()!;
            var panel = canvas.PanelBox("Panel", BottomRight, -36, 28, Width, Height);
            var glass = new CanvasGroup();
            panel.Add(glass).Add(new SeeThrough { panel = panel.Get<UIRect>()!, group = glass, isRead = true });
            foreach (var one in KeyHint.All) hint.AddBox(panel, one);
            o.Add(hint);
        });
        return hint;
    }

    void AddBox(SceneObject panel, KeyHint hint)
    {
        var box = panel.Box(hint.label, Center, 0, 0, Width, Height);
        box.Label(hint.label, Top, 0, -14, Width - 40, 28).color = UIColors.Text;
        bool hasProgress = AddProgress(box, hint);
        float height = hasProgress ? 26 : 12, pictureSize = hasProgress ? 84 : 110;
        var keys = box.Box("Keys", Bottom, 0, height, Width, 130);
        // Keys stand 230 apart about the centre: two at -115 and 115 with the slash between them,
        // a single one at 0.
        if (hint == KeyHint.Fly) AddSteering(keys, hint.keys[0]);
        else foreach (var (i, key) in hint.keys.Index()) AddCap(keys, key, (2 * i + 1 - hint.keys.Length) * OneOrOther, 0);
        if (hint == KeyHint.Fly || hint.keys.Length > 1) keys.Text("Or", Center, 0, 0, 40, 34, UIColors.Label).text = "/";
        var button = box.Box("Pad", Bottom, 0, height, Width, 130).Image("Button", hint.pad, Center, 0, 0, pictureSize, pictureSize);
        Press(button);
        box.Add(new AndroidButtonChooser { goCanvTouchInfo = keys, goCanvPadInfo = button, mouse = hint.mouse, pad = hint.pad, handHeld = hint.handHeld }).active = false;
        boxes[hint] = box;
    }

    /// <summary>What one press alone doesn't do shows how far it is.</summary>
    static bool AddProgress(SceneObject box, KeyHint hint)
    {
        if (hint.heldAction is { } action) HoldBar.Add(box, action);
        else if (hint == KeyHint.ShardsBack) ShardPlaces.Add(box, goal: 0);
        else if (hint == KeyHint.ShardsFront) ShardPlaces.Add(box, goal: 3);
        else return false;
        return true;
    }

    void AddSteering(SceneObject keys, string letters)
    {
        // The first letter stands on top at -130, the next three below at -196, -130 and -64.
        // Fewer than four letters would throw.
        for (int i = 0; i < 4; i++) AddCap(keys, letters[i].ToString(), i == 0 ? -130 : -130 + (i - 2) * (Cap + 4), i == 0 ? 33 : -33);
        Press(keys.Image("Mouse", MouseIcons.Left, Center, 100, 0, 84, 84));
    }

    void AddCap(SceneObject keys, string text, float x, float y)
    {
        float width = text.Length > 1 ? 140 : Cap;
        var cap = keys.PanelBox(text, Center, x, y, width, Cap);
        var letter = cap.Text("Letter", Center, 0, 0, width - 10, 30, UIColors.Text);
        letter.text = text;
        Press(cap, color => letter.color = color);
    }

    void Press(UIImage picture) => Press(picture.owner, color => picture.color = color);

    void Press(SceneObject cap, Action<Color> paint)
    {
        var place = cap.Get<UIRect>()!;
        caps.Add((place, place.position.Y, paint));
    }

    /// <summary>None takes it away.</summary>
    public void Show(KeyHint? hint)
    {
        // With null the boxes stay as they are, so the last hint can still be seen while the group
        // fades out.
        if (hint != null)
            foreach (var (one, box) in boxes) box.active = one == hint;
        shown = hint;
        time = 0;
    }

    protected override void OnFrame()
    {
        // Comes before the early return because fading out happens while nothing is shown.
        group.alpha = Math.Clamp(group.alpha + (shown != null ? FadeRate : -FadeRate) * Clock.ticks, 0, 1);
        if (shown == null) return;
        time += Time.delta;
        // Each cycle begins pressed: at 1.2 seconds a tap is 0.2 into its second and down, while
        // at 3.5 a hold is 1.5 into its cycle and up.
        bool isDown = shown.holds ? time % HoldSeconds < HeldFor : time % TapSeconds < PressedFor;
        foreach (var (place, height, paint) in caps)
        {
            place.position.Y = height - (isDown ? Down : 0);
            paint(isDown ? UIColors.Accent : Color.White);
        }
    }
}
