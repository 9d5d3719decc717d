using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The title: the name comes together, and any button of the ship or a click leads on to the menu.</summary>
public sealed class MMCanvasTitle : Component
{
    const float FlashSeconds = 0.12f;

    static readonly int[] starts = [Actions.Fire, Actions.GaugeShot, Actions.Blade, Actions.Attract, Actions.Pause];

    [Needed] public SceneObject mainMenuCanvas = null!, leaderboards = null!;
    [Needed] public MMTitleStartText startText = null!;
    [Needed] public MMTransitionFade transitionFader = null!;
    [Needed] public Fader whiteFlash = null!;
    [Needed] public TitleName name = null!;
    public string sndGrpStart = Sounds.MenuStart;

    /// <summary>A finger that is still down from before starts nothing.</summary>
    bool touchAllowed;

    /// <summary>Something to choose from lies over the title: it takes every press, also the one that closes it.</summary>
    bool isCovered;

    public static SceneObject Add(SceneObject menu, SceneObject mainMenu)
    {
        var canvas = menu.Canvas("Title", UILayers.Scene);
        var title = new MMCanvasTitle
        {
            mainMenuCanvas = mainMenu,
            leaderboards = menu.GetInChildren<MMLeaderboardsHandler>()!.owner,
            startText = MMTitleStartText.Add(canvas),
            name = TitleName.Add(canvas, 170, 1460),
            whiteFlash = Cover(menu, "Flash", Color.White, speed: 2),
            transitionFader = new MMTransitionFade { fader = Cover(menu, "Fade", Color.Black, speed: 1.67f) },
        };
        title.whiteFlash.curve = Mathfx.Coserp;
        menu.Add(title.transitionFader);
        canvas.Add(title);
        return canvas;
    }

    /// <summary>Not on the title itself: it is still there when that has gone.</summary>
    static Fader Cover(SceneObject menu, string name, Color color, float speed)
    {
        var canvas = menu.Canvas(name, UILayers.Logos);
        canvas.Image(name, null, Center, 0, 0, 1920, 1080).color = color;
        var fader = new Fader { group = canvas.Get<CanvasGroup>()!, speed = speed, target = 0 };
        canvas.Add(fader);
        return fader;
    }

    protected override void OnStarted()
    {
        game.tutReturnToMenuWithoutOpener = true;
        name.met = Flash;
        if (!game.lbOpenAtOnce) return;
        game.lbOpenAtOnce = owner.active = false;
        leaderboards.active = true;
    }

    protected override void OnEnabled()
    {
        touchAllowed = false;
        MenuCamera.instance.Look(MenuView.Title);
        MMManager.instance.buttonBar.Show(Hints.None);
    }

    protected override void OnFrame()
    {
        bool wasCovered = isCovered;
        isCovered = Focus.current != null;
        touchAllowed = !isCovered && (touchAllowed || !Input.pointerHeld);
        if (!isCovered && !wasCovered && !transitionFader.isActive && CheckForStartButtonPress()) SwitchPanels();
    }

    bool CheckForStartButtonPress() => Input.pointerHeld && touchAllowed || starts.Any(Input.player.Pressed);

    void SwitchPanels()
    {
        startText.SetBlinking();
        Audio.Play(sndGrpStart, Camera.main!.owner);
        transitionFader.DoTransitionFade(() =>
        {
            owner.active = false;
            mainMenuCanvas.active = true;
        });
    }

    /// <summary>The halves of the name meet, and the shards spring out between them.</summary>
    public void Flash()
    {
        whiteFlash.JumpTo(1);
        MenuShards.instance.SpringFrom(new(0.5f, 0.24f));
        // not the title's own routine: that may be left before the white has gone
        whiteFlash.StartRoutine(FadeFlash());
    }

    IEnumerator FadeFlash()
    {
        yield return Wait.Seconds(FlashSeconds);
        whiteFlash.FadeTo(0);
    }
}
