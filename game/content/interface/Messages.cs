/*
 * Builds the radio window, the achievement box, the message box and the saving note. Add gives the
 * radio a canvas of its own and hangs the two boxes in one shared area; each helper creates the
 * visible parts, hands them to a manager and stores that manager in the UIManager. AddSaving is
 * called separately and returns its message, so the caller has to keep it.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What speaks to the player: the radio, and the boxes for achievements and news.</summary>
public static class Messages
{
    /// <summary>
    /// Distance of the radio window from the lower edge. The letterbox passes the same constant to
    /// its manager along with the window, so both keep agreeing on where the radio lies.
    /// </summary>
    public const float RadioHeight = 28;

    public static void Add(SceneObject root, UIManager ui)
    {
        AddRadio(root.Canvas("Radio", UILayers.Radio), ui);
        var notices = root.Canvas("Notices", UILayers.Notices).Box("Area", Center, 0, 0, 1920, 1080);
        notices.Add(new NoticeArea { area = notices.Get<UIRect>()! });
        AddAchievementBox(notices, ui);
        AddMessageBox(notices, ui);
    }

    static void AddRadio(SceneObject canvas, UIManager ui)
    {
        var voice = new AudioSource { bus = AudioBus.Speech, isFlat = true };
        var radio = new TppMessage { audioSource = voice, speak = Voice.Speak };
        canvas.Add(voice).Add(radio);

        var box = canvas.PanelBox("Window", BottomLeft, 36, RadioHeight, 600, 156);
        radio.window = box;
        // Uses the group of the whole canvas, whereas radio.elements below is a second group
        // inside the window. The two can therefore be faded independently of each other.
        canvas.Add(new SeeThrough { panel = box.Get<UIRect>()!, group = canvas.Get<CanvasGroup>()!, isRead = true });
        radio.elements = new CanvasGroup();
        box.Add(radio.elements);
        radio.speaker = box.Text("Speaker", TopLeft, 158, -12, 400, 22, UIColors.Accent);
        radio.speaker.isBold = true;
        radio.line = new UIText { size = 27, color = UIColors.Text, wraps = true, vertical = VerticalAlign.Top };
        // Starts right of the portrait, in line with the speaker's name, and stays inside the 600
        // by 156 window: 158 + 426 = 584 across and 43 + 106 = 149 down. Longer text wraps within
        // this box.
        box.Box("Line", TopLeft, 158, -43, 426, 106).Add(radio.line);
        var signal = box.Box("Signal", TopRight, -24, -14, 24, 24);
        signal.Image("Waves", FlightIcons.Signal, Center, 0, 0, 24, 24).owner.Add(new TppThrobber());
        // The portrait gets the same audio source that the radio holds, so both refer to one
        // voice.
        radio.portrait = ZiriPortrait.Add(box, voice);
        radio.moods = ZiriMoods.ByLine;
        ui.tppManager = radio;
    }

    static void AddAchievementBox(SceneObject canvas, UIManager ui)
    {
        var box = canvas.PanelBox("Achievement", TopRight, -36, -140, 520, 104);
        // The group is created here but takes effect on the box only through the Add below;
        // manager and box must share this one instance.
        var manager = new AchBoxManager { window = box, elements = new CanvasGroup(), sndNotification = Sounds.Achievement };
        box.Add(manager.elements);
        manager.achBoxIcon = box.Image("Icon", null, Left, 16, 0, 80, 80);
        manager.achImageList = AchievementIcons.All;
        manager.heading = box.Text("Heading", TopLeft, 114, -16, 390, 20, UIColors.Label);
        manager.heading.isBold = true;
        manager.line = box.Text("Title", BottomLeft, 114, 16, 390, 32, UIColors.Text);
        manager.line.isBold = true;
        canvas.Add(manager);
        ui.achBoxManager = manager;
    }

    public static SavingMsg AddSaving(SceneObject canvas)
    {
        // clear of whatever can lie in this corner
        var text = canvas.Label("label_hud_saving", BottomRight, -58, 184, 400, 20);
        // The label is anchored at its right end, so right alignment keeps the margin of 58 the
        // same however long the translated text is.
        text.align = Align.Right;
        var message = new SavingMsg { canvGrpSavingMsg = canvas.Get<CanvasGroup>()!, label = text.owner.Get<LocalizedText>()! };
        // Invisible from the start, through the group of the canvas that was passed in; anything
        // else on that canvas would be hidden with it.
        message.canvGrpSavingMsg.alpha = 0;
        canvas.Add(message);
        return message;
    }

    static void AddMessageBox(SceneObject canvas, UIManager ui)
    {
        var box = canvas.PanelBox("Message", Top, 0, -128, 760, 116);
        var manager = new MsgBoxManager { window = box, elements = new CanvasGroup(), sndNotification = Sounds.Message };
        box.Add(manager.elements);
        manager.heading = box.Text("Heading", Top, 0, -14, 700, 30, UIColors.Accent);
        manager.heading.isBold = true;
        manager.line = box.Text("Text", Bottom, 0, 16, 720, 27, UIColors.Text);
        canvas.Add(manager);
        ui.mshBoxManager = manager;
    }
}
