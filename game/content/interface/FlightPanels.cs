/*
 * Builds the panels shown during a flight and stores their changing parts in UIManager's fields,
 * through which other code fills them. Add makes the canvas and calls one method for each panel;
 * most of these start with Panel, which gives the common glass background. Score, ships, pause and
 * console hang under inGameUI, while boss, arcade and boss rush hang beside it and so don't depend
 * on it being shown. Only the arcade's counts and multiplier are read by functions given to
 * CountText.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The instruments of a flight. The middle of the screen belongs to the fight.</summary>
public static class FlightPanels
{
    /// <summary>
    /// Edge is the margin to the screen's border, on a layout of 1920 by 1080.
    /// </summary>
    const float Edge = 36, LabelSize = 22;

    public static readonly Picture
        EnergyFill = Gradient("Energy", 0x2f8dff, 0x7ff0e6),
        BossFill = Gradient("Boss", 0xff707f, 0xff8a5c),
        GaugeFill = Gradient("Gauge", 0xff7a2e, 0xffd07a);

    /// <summary>Clearer than other panels: the fight goes on behind them.</summary>
    static readonly Picture glass = Panels.Make("Instrument", UIColors.Glass.WithAlpha(0.6f), UIColors.Border);

    static readonly Picture damageGlow = Panels.Make("Damage", UIColors.Danger.WithAlpha(0.6f), UIColors.Danger);

    public static void Add(SceneObject root, UIManager ui)
    {
        // Offsets count from the named anchor, x to the right and y upwards, so what hangs at the
        // top or right has negative ones.
        var all = root.Canvas("Flight", UILayers.Flight).Box("Instruments", Center, 0, 0, 1920, 1080);
        all.Add(ui.flightPanels = new CanvasGroup());
        all.Child(ui.inGameUI = new SceneObject("Ship"));
        AddScore(ui.inGameUI, ui);
        AddShips(ui.inGameUI, ui);
        AddPause(ui.inGameUI);
        AddConsole(ui.inGameUI, ui);
        AddBoss(all, ui);
        AddArcade(all, ui);
        AddBossRush(all, ui);
        // Comes last, when the methods above have given ui its panels.
        ui.HidePanels();
    }

    static void AddScore(SceneObject parent, UIManager ui)
    {
        var box = Panel(parent, "Score", TopLeft, Edge, -Edge, 300, 92);
        box.Label("label_hud_score", TopLeft, 22, -10, 250, LabelSize);
        ui.scoreLabel = box.Text("Points", BottomLeft, 21, 8, 260, 38, UIColors.Text);
        ui.scoreLabel.isBold = true;
    }

    static void AddShips(SceneObject parent, UIManager ui)
    {
        var box = Panel(parent, "Ships", TopRight, -Edge, -Edge, 372, 92);
        ui.playerHpDamageImage = box.Image("Damage", damageGlow, Center, 0, 0, 372, 92);
        // As large as the panel, but wholly transparent until something raises its alpha.
        ui.playerHpDamageImage.color = Color.White.WithAlpha(0);
        box.Label("label_hud_health", TopLeft, 22, -10, 180, LabelSize);
        ui.playerHpDisplayImage = box.Image("Hull", null, BottomLeft, 22, 16, 180, 34);
        box.Label("label_hud_lives", TopRight, -22, -10, 130, LabelSize);
        box.Image("Ship", FlightIcons.Ship, BottomRight, -76, 15, 34, 34);
        ui.livesLabel = box.Text("Lives", BottomRight, -22, 8, 60, 38, UIColors.Text);
        ui.livesLabel.isBold = true;
        ui.hpDisplays = FlightIcons.Hull;
    }

    static void AddPause(SceneObject parent)
    {
        // The ships' panel is 372 wide; 384 leaves a gap of 12 beside it.
        var box = Panel(parent, "Pause", TopRight, -Edge - 384, -Edge, 64, 92).Add(new ClickSpot { action = Actions.Pause });
        box.Image("Bars", MouseIcons.Pause, Center, 0, 0, 44, 44);
        // Sits on the parent rather than on the box, so it isn't part of what it shows.
        parent.Add(new ForMouse { shown = box });
    }

    static void AddConsole(SceneObject parent, UIManager ui)
    {
        var box = Panel(parent, "Console", Bottom, 0, Edge - 8, 620, 96);
        // Icons and power bars start without a picture; the lists for them are filled at the end
        // of this method. The sub-weapons' list begins with NoMissile, so index 0 means none and
        // the first missile has index 1.
        ui.playerMainWpnIcon = box.Image("Main weapon", null, Left, 18, 9, 68, 68);
        ui.playerMainWpnPowerBar = box.Image("Main power", null, BottomLeft, 18, 9, 66, 9);
        ui.playerSubWpnIcon = box.Image("Sub-weapon", null, Right, -18, 9, 68, 68);
        ui.playerSubWpnPowerBar = box.Image("Sub power", null, BottomRight, -18, 9, 66, 9);
        box.Label("label_hud_energy", Top, 0, -11, 380, LabelSize);
        ui.playerEnergySlider = box.Bar("Energy", Bottom, 0, 18, 400, 24, EnergyFill);
        ui.playerEnergySlider.max = 100;
        // The bar is 400 wide for 100 energy, so a mark each 80 stands for 20 energy: at 80, 160,
        // 240 and 320. Taking 1 off centres its width of 3.
        for (int mark = 1; mark < 5; mark++)
            ui.playerEnergySlider.owner.Image("Mark", null, Left, mark * 80 - 1, 0, 3, 24).color = UIColors.Glass;
        (ui.mainWpnIcons, ui.mainWpnPowerBars) = ([.. MainWeapons.All.Select(weapon => weapon.icon)], FlightIcons.MainPower);
        (ui.subWpnIcons, ui.subWpnPowerBars) = ([FlightIcons.NoMissile, .. Missiles.All.Select(missile => missile.icon)], FlightIcons.SubPower);
    }

    static void AddBoss(SceneObject canvas, UIManager ui)
    {
        ui.bossUI = Panel(canvas, "Boss", Top, 0, -Edge, 760, 76);
        ui.bossName = ui.bossUI.Text("Name", Top, 0, -6, 620, 26, UIColors.Text);
        ui.bossName.isBold = true;
        var warning = ui.bossUI.Image("Warning", FlightIcons.Warning, TopLeft, 20, -9, 30, 30);
        ui.bossUI.Add(new UiBlinkOnEnable { imgToBlink = warning });
        ui.bossHpSlider = ui.bossUI.Bar("Health", Bottom, 0, 14, 712, 16, BossFill);
    }

    static void AddArcade(SceneObject canvas, UIManager ui)
    {
        // The score above is 92 high; 104 leaves a gap of 12. The boss rush panel takes the same
        // spot.
        ui.arcadeModeUI = Panel(canvas, "Arcade", TopLeft, Edge, -Edge - 104, 300, 128);
        var box = ui.arcadeModeUI;
        // Must be set before the multiplier below, which belongs to it.
        ui.arcUiFx = ArcUiFx.Add(canvas, box);
        var multiplier = box.Text("Multiplier", TopLeft, 22, -6, 108, 50, UIColors.Accent);
        multiplier.isBold = true;
        // The level is a power of two: level 0 shows x1, level 3 shows x8.
        multiplier.owner.Add(new CountText(() => 1 << ui.arcUiFx.arcMultiplierLevel, "x{0}"));
        ui.arcUiFx.multiplier = multiplier.owner.Get<UIRect>()!;
        ui.sliderArcGauge = box.Bar("Gauge", TopRight, -22, -32, 140, 14, GaugeFill);
        AddCount(box, "label_hud_bombs", 22, static () => game.arcCountBombs, static () => game.arcCountBombsTotalDisplay);
        AddCount(box, "label_hud_astronauts", 158, static () => game.arcCountSecrets, static () => game.arcCountSecretsTotalDisplay);
    }

    static void AddCount(SceneObject box, string key, float x, Func<int> done, Func<int> total)
    {
        box.Label(key, BottomLeft, x, 36, 124);
        var count = box.Text(key + " count", BottomLeft, x, 8, 120, 24, UIColors.Text);
        // 7 of 12 becomes 712 and is shown as 07/12. A total of 100 or more would spill into the
        // first number: 7 of 100 gives 800, shown as 08/00.
        count.isBold = true;
        // both have two digits, and are written as one number
        count.owner.Add(new CountText(() => 100 * done() + total(), "{0:00/00}"));
    }

    static void AddBossRush(SceneObject canvas, UIManager ui)
    {
        ui.bossRushUI = Panel(canvas, "Boss rush", TopLeft, Edge, -Edge - 104, 300, 92);
        ui.bossRushUI.Label("label_hud_time", TopLeft, 22, -10, 250, LabelSize);
        ui.textBossRushTime = ui.bossRushUI.Text("Time", BottomLeft, 21, 8, 260, 38, UIColors.Text);
        ui.textBossRushTime.isBold = true;
    }

    static SceneObject Panel(SceneObject parent, string name, Vector2 place, float x, float y, float width, float height)
    {
        // Image returns the picture's component, and its owner is the object to build on. Each
        // panel has a CanvasGroup of its own, which SeeThrough gets along with the rectangle, so
        // one panel can change without the others.
        var box = parent.Image(name, glass, place, x, y, width, height).owner;
        var group = new CanvasGroup();
        return box.Add(group).Add(new SeeThrough { panel = box.Get<UIRect>()!, group = group });
    }

    static Picture Gradient(string name, uint from, uint to) => new(name, 256, 8, canvas =>
    {
        using var paint = new SkiaSharp.SKPaint();
        // The colours run from left to right across the full width of 256; the height of 8 holds
        // the same row throughout.
        using var shader = SkiaSharp.SKShader.CreateLinearGradient(
            new(0, 0), new(256, 0), [Color.Hex(from).ink, Color.Hex(to).ink], SkiaSharp.SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawRect(0, 0, 256, 8, paint);
    });
}
