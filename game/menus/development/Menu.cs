/*
 * Keeps a stack of pages and builds the objects for the topmost one anew whenever the stack
 * changes. The developer key opens it with menuScript or clears it. While a page is open, OnFrame
 * holds Time.scale at 0 and asks the captions for their text again, so lines follow the state they
 * describe. Closing gives back both time and the focus.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The developers' menu: a stack of pages over everything else. Time stands still behind it.</summary>
public sealed class Menu : Singleton<Menu>
{
    const int Rows = 16;
    const float ColumnWidth = 440, RowHeight = 56, LetterSize = 24;

    [Needed] public SceneObject canvas = null!;
    [Needed] public MenuPage menuScript = null!;

    readonly Stack<MenuPage> menuStack = new();
    readonly List<(UIText text, Func<string> caption)> captions = [];
    SceneObject? shown;
    UIButton? focusBefore;

    public bool isOpen => menuStack.Count > 0;

    public void PushMenu(MenuPage page)
    {
        // Remembered just on opening: on a deeper page the focus may be on a button of this menu,
        // which Show is about to destroy.
        if (!isOpen) focusBefore = Focus.current;
        menuStack.Push(page);
        Show();
    }

    /// <summary>The first page stays.</summary>
    public void PopMenu()
    {
        if (menuStack.Count < 2) return;
        menuStack.Pop();
        Show();
    }

    public void ClearMenu()
    {
        if (!isOpen) return;
        menuStack.Clear();
        // A pause that is active underneath keeps time at 0; otherwise it runs at 1 again.
        Time.scale = ui.pauseManager.isActive ? 0 : 1;
        Show();
        Focus.Select(focusBefore);
    }

    protected override void OnFrame()
    {
        if (Input.player.Pressed(Actions.Developer))
        {
            if (isOpen) ClearMenu();
            else PushMenu(menuScript);
        }
        // a pause that ends behind it, or a scene that begins, would let time go on
        if (isOpen) Time.scale = 0;
        foreach (var (text, caption) in captions) text.text = caption();
    }

    void Show()
    {
        // The old captions must go together with their panel, or OnFrame would write into texts
        // that are destroyed.
        shown?.Destroy();
        shown = null;
        captions.Clear();
        if (!menuStack.TryPeek(out var page)) return;
        var lines = menuStack.Count > 1 ? [(static () => "Back", PopMenu), .. page.lines] : page.lines;
        // Rounds up: 16 lines give (16 + 15) / 16 = 1 column, 17 lines give 2.
        int columns = (lines.Length + Rows - 1) / Rows;
        shown = canvas.PanelBox(page.title, TopLeft, 48, -48, columns * ColumnWidth + 32, 90 + Math.Min(lines.Length, Rows) * RowHeight);
        shown.Text("Title", TopLeft, 32, -20, ColumnWidth, 34, UIColors.Accent).text = page.title;
        var buttons = new List<UIButton>();
        for (int i = 0; i < lines.Length; i++)
        {
            var (x, y) = (16 + i / Rows * ColumnWidth, -76 - i % Rows * RowHeight);
            var (caption, press) = lines[i];
            var line = press == null ? shown.Box("Line", TopLeft, x, y, ColumnWidth - 16, RowHeight - 8) : Button(x, y, press, buttons);
            captions.Add((line.Text("Caption", Left, 16, 0, ColumnWidth - 48, LetterSize, UIColors.Text), caption));
        }
        for (int i = 0; i < buttons.Count; i++) MenuScreen.Stack(buttons[i], buttons[(i + 1) % buttons.Count]);
        // A page needs at least one line to press for this; on deeper pages Back is one.
        Focus.Select(buttons[0]);
    }

    SceneObject Button(float x, float y, Action press, List<UIButton> buttons)
    {
        var button = shown!.Line("Button", TopLeft, x, y, ColumnWidth - 16, RowHeight - 8);
        button.clicked = press;
        buttons.Add(button);
        return button.owner;
    }
}
