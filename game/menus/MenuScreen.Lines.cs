using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Puts lines into the column of a screen, one below the other. Up and down lead round it.</summary>
public sealed partial class MenuScreen
{
    public const float LineX = 176, LineWidth = 520, Tall = 68, Low = 50, Gap = 12;

    /// <summary>Below the title: all lines and panels of a screen begin there.</summary>
    public const float UpperEdge = 196;

    /// <summary>Where a column stands on the right of a screen.</summary>
    public const float RightX = 1304;
    const float FactHeight = 50, LetterSize = 25, ArrivalSpeed = 1 / 0.15f;

    /// <summary>Where the next line begins.</summary>
    public float x = LineX, y = UpperEdge;

    readonly List<UIButton> column = [];

    /// <summary>Closed at first; <paramref name="title"/> is a key of the texts.</summary>
    public static MenuScreen Add(SceneObject menu, string title, MenuView view)
    {
        var canvas = menu.Canvas(title, UILayers.Scene);
        canvas.active = false;
        canvas.Label(title, TopLeft, 96, -84, 1200, 54);
        var screen = new MenuScreen(view);
        canvas.Add(screen).Add(new Fader { group = canvas.Get<CanvasGroup>()!, speed = ArrivalSpeed, start = 0 });
        return screen;
    }

    public UIButton Line(string key, Action clicked, float height = Tall) =>
        Join(owner.Button(key, TopLeft, x, -y, LineWidth, () => Confirm(clicked), height), height);

    /// <summary>A line that opens another screen, which leads back here.</summary>
    public UIButton Line(string key, MenuScreen next, float height = Tall)
    {
        next.previousCanvas = owner;
        return Line(key, () => Open(next.owner), height);
    }

    public UIButton BackLine() => BackLine("label_gen_back", GoBack);

    /// <summary>The way back has a sound of its own, which keys play as well.</summary>
    public UIButton BackLine(string key, Action goBack) => Join(owner.Button(key, TopLeft, x, -y, LineWidth, goBack, Low), Low);

    /// <summary>Its name on the left; on the right a value between two arrows, which starts at 1.</summary>
    public ValueLine Values(string key, string[] keys, Func<int> read, Action<int> write)
    {
        hints |= Hints.Change;
        var button = Named(key);
        var box = button.owner.Box("Value", Right, -14, 0, 240, Tall);
        var text = new LocalizedText();
        var value = box.Text("Text", Center, 0, 0, 190, LetterSize, UIColors.Text);
        value.owner.Add(text);
        Colour(button, value);
        var values = new ValueLine { line = Browse(button, box), text = text, keys = keys, read = read, write = write };
        button.owner.Add(values);
        return values;
    }

    /// <summary>Lets a button be stepped, with an arrow at both ends of a box on it.</summary>
    public static BrowseLine Browse(UIButton button, SceneObject box, float margin = 0)
    {
        var line = new BrowseLine
        {
            button = button,
            leftArrow = box.Image("Left arrow", MenuIcons.LeftArrow, Left, margin, 0, 24, 24),
            rightArrow = box.Image("Right arrow", MenuIcons.RightArrow, Right, -margin, 0, 24, 24),
        };
        button.owner.Add(line);
        return line;
    }

    public ValueLine Difficulty() => Values("label_mm_b_difficulty", MenuTexts.Difficulties,
        static () => game.difficulty, static value => game.difficulty = value);

    /// <summary>From 0 to 1, by keys or by dragging. Each step is heard.</summary>
    public void Slider(string key, Func<float> read, Action<float> write, string sound = Sounds.MenuMove)
    {
        hints |= Hints.Change;
        var button = Named(key);
        var slider = new UISlider { bar = button.owner.Track("Bar", Right, -86, 0, 164, 14, FlightPanels.EnergyFill) };
        var number = button.owner.Text("Number", Right, -22, 0, 56, LetterSize, UIColors.Text);
        Colour(button, number);
        button.owner.Add(slider).Add(new SliderLine { slider = slider, number = number, read = read, write = write, sound = sound });
    }

    /// <summary>Below the lines: what can only be read.</summary>
    public SceneObject Facts(int rows) => Facts(owner, rows, x, y + 16, from: -40);

    public static SceneObject Facts(SceneObject canvas, int rows, float x, float top, float from) =>
        SlidingPanel(canvas, TopLeft, x, top, LineWidth, 32 + rows * FactHeight, from);

    /// <summary>Comes in from the side whenever its screen opens.</summary>
    public static SceneObject SlidingPanel(SceneObject canvas, Vector2 place, float x, float top, float width, float height, float from)
    {
        var panel = canvas.PanelBox("Panel", place, x, -top, width, height);
        var group = new CanvasGroup();
        return panel.Add(group).Add(new Fader { group = group, speed = ArrivalSpeed, start = 0, panel = panel.Get<UIRect>(), aside = new(from, 0) });
    }

    /// <summary>Its first row, across the whole panel.</summary>
    public static LocalizedText Headline(SceneObject panel)
    {
        var words = new LocalizedText();
        var text = panel.Text("Headline", TopLeft, 24, -19, LineWidth - 48, 34, UIColors.Text);
        text.isBold = true;
        text.owner.Add(words);
        return words;
    }

    public static UIText Fact(SceneObject panel, string key, int row)
    {
        float at = -21 - row * FactHeight;
        panel.Label(key, TopLeft, 24, at - 6, 320, 24);
        var value = panel.Text(key, TopRight, -24, at, 230, 30, UIColors.Text);
        value.isBold = true;
        return value;
    }

    /// <summary>Buttons side by side over the column, between its last line and its first, which lead to one of them.</summary>
    public UIButton[] Row(string[] keys, float width, float step, int chosen)
    {
        UIButton[] row = [.. keys.Select((key, i) => owner.Button(key, TopLeft, LineX + i * step, -UpperEdge, width, static () => { }, Low))];
        for (int i = 0; i < row.Length; i++)
        {
            row[i].neighbours[Way.Right] = row[(i + 1) % row.Length];
            row[i].neighbours[Way.Left] = row[(i + row.Length - 1) % row.Length];
            row[i].onlyNeighbours = true;
            Stack(column[^1], row[i]);
            Stack(row[i], column[0]);
        }
        Stack(column[^1], row[chosen]);
        Stack(row[chosen], column[0]);
        return row;
    }

    UIButton Named(string key)
    {
        var button = owner.Line(key, TopLeft, x, -y, LineWidth, Tall);
        Colour(button, button.owner.Label(key, Left, 24, 0, 232, LetterSize));
        return Join(button, Tall);
    }

    static void Colour(UIButton button, UIText text) => button.owner.Add(new ColorMatchButton { button = button, texts = [text] });

    UIButton Join(UIButton button, float height)
    {
        y += height + Gap;
        first ??= button;
        button.onlyNeighbours = true;
        if (column.Count > 0) Stack(column[^1], button);
        column.Add(button);
        Stack(button, column[0]);
        return button;
    }

    public static void Stack(UIButton upper, UIButton lower)
    {
        upper.neighbours[Way.Down] = lower;
        lower.neighbours[Way.Up] = upper;
    }
}
