/*
 * Add builds the return counter and the two cards under the root, each on a canvas that its own
 * OnCreated puts to sleep. The page of the developers' menu wakes them through their singletons,
 * so Add must have run before its lines are used. The clips and the choice of stages belong to the
 * main menu and do nothing without it.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The game on a fair, played by whoever passes by: all of it sleeps until it is switched on from the developers' menu.</summary>
public static class Fair
{
    public static void Add(SceneObject root)
    {
        var counter = root.Canvas("Return", UILayers.Notices);
        var message = counter.PanelBox("Message", Center, 0, 0, 640, 220);
        message.Label("label_demo_returning", Top, 0, -36, 580, 32);
        counter.Add(new ReturnCounter { canvReturnMessage = message, txtCountdown = message.Text("Number", Bottom, 0, 24, 200, 84, UIColors.Accent) });

        AddCard(root, new DemoEndCard(), "label_hint_hold");
        AddCard(root, new DemoControlsPanelStartText(), "label_mm_title_tap_touchscreen");
    }

    static void AddCard<T>(SceneObject root, DemoCard<T> card, string prompt) where T : DemoCard<T>
    {
        var holder = root.Canvas(typeof(T).Name, UILayers.Notices);
        card.canvas = holder.Box("Card", Center, 0, 0, 1920, 1080);
        // The holder above carries the component and sleeps on its own; this inner box is what the
        // card turns on in Show and off after its fade.
        card.canvas.active = false;
        card.group = new CanvasGroup();
        card.canvas.Add(card.group).Image("Shade", null, Center, 0, 0, 1920, 1080).color = UIColors.Glass.WithAlpha(0.9f);
        TitleName.AddStill(card.canvas, 560, 300, 800);
        var box = card.canvas.Box("Prompt", Bottom, 0, 200, 600, 60);
        card.promptGroup = new CanvasGroup();
        box.Add(card.promptGroup);
        card.txtPrompt = box.Label(prompt, Center, 0, 0, 560, 34);
        holder.Add(card);
        // Last, because a card may hang its parts on the canvas as well as on the prompt.
        card.Furnish(box);
    }

    public static MenuPage Page => new("Fair",
        (() => $"Return to the title: {Switched(ReturnCounter.instance.owner)}", () => Switch(ReturnCounter.instance.owner)),
        (() => $"Clips on the title: {(AttractVideoPlayerManager.exists ? Switched(AttractVideoPlayerManager.instance.owner) : "only in the menu")}", SwitchClips),
        (() => "Stages to choose from", ChooseStage),
        (() => "End card", () => Show(DemoEndCard.instance)),
        (() => "Controls", () => Show(DemoControlsPanelStartText.instance)));

    static string Switched(SceneObject part) => part.active ? "on" : "off";
    static void Switch(SceneObject part) => part.active = !part.active;

    static void SwitchClips()
    {
        if (AttractVideoPlayerManager.exists) Switch(AttractVideoPlayerManager.instance.owner);
    }

    static void ChooseStage()
    {
        if (!MMManager.exists) return;
        Menu.instance.ClearMenu();
        var title = MMManager.instance.canvTitleScreen;
        var select = DemoStageSelect.Add(title.parent!);
        select.previousCanvas = title;
        // Closes the title and each MenuScreen beside it; the and-assignment leaves the rest as it
        // was and opens nothing. The new screen is a MenuScreen too, so it is opened only
        // afterwards.
        foreach (var canvas in title.parent!.children) canvas.active &= canvas.Get<MenuScreen>() == null && canvas != title;
        select.owner.active = true;
    }

    static void Show<T>(DemoCard<T> card) where T : DemoCard<T>
    {
        Menu.instance.ClearMenu();
        // The owner has to be awake first, or the card gets no frames to fade in.
        card.owner.active = true;
        card.Show();
    }
}
