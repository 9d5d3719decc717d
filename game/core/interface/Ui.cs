namespace Shardwake;

/// <summary>Short words for putting the interface together. A place is a point of the parent that the element hugs.</summary>
public static class Ui
{
    public static readonly Vector2
        TopLeft = new(0, 1), Top = new(0.5f, 1), TopRight = new(1, 1),
        Left = new(0, 0.5f), Center = new(0.5f, 0.5f), Right = new(1, 0.5f),
        BottomLeft = new(0, 0), Bottom = new(0.5f, 0), BottomRight = new(1, 0);

    /// <summary>Dark glass with a thin bright border; it stretches to any size.</summary>
    public static readonly Picture Panel = Panels.Make("Panel", UIColors.Glass, UIColors.Border);

    /// <summary>The same shape without a border, to be coloured.</summary>
    static readonly Picture line = Panels.Make("Line", Color.White, default, cut: 10, line: 0);

    public static SceneObject Canvas(this SceneObject parent, string name, int layer)
    {
        var made = new SceneObject(name).Add(new Canvas { layer = layer }).Add(new CanvasGroup());
        parent.Child(made);
        return made;
    }

    public static SceneObject Box(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float height)
    {
        var made = new SceneObject(name);
        made.Add(new UIRect { anchor = place, pivot = place, position = new(x, y), size = new(width, height) });
        parent.Child(made);
        return made;
    }

    public static SceneObject PanelBox(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float height) =>
        parent.Box(name, place, x, y, width, height).Add(new UIImage { picture = Panel });

    public static UIImage Image(this SceneObject parent, string name, Picture? picture, Vector2 place, float x, float y, float width, float height)
    {
        var image = new UIImage { picture = picture };
        parent.Box(name, place, x, y, width, height).Add(image);
        return image;
    }

    public static UIText Text(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float size, Color color)
    {
        var align = place.X == 0 ? Align.Left : place.X == 1 ? Align.Right : Align.Center;
        var text = new UIText { size = size, color = color, align = align, shrinks = true };
        parent.Box(name, place, x, y, width, size * 1.3f).Add(text);
        return text;
    }

    /// <summary>Small letters that say what a panel shows, in the player's language.</summary>
    public static UIText Label(this SceneObject parent, string key, Vector2 place, float x, float y, float width, float size = 20)
    {
        var text = parent.Text(key, place, x, y, width, size, UIColors.Label);
        text.isBold = true;
        text.spacing = 0.05f;
        text.owner.Add(new LocalizedText(key));
        return text;
    }

    /// <summary>A line to choose, lit while the player is on it.</summary>
    public static UIButton Button(this SceneObject parent, string key, Vector2 place, float x, float y, float width, Action clicked, float height = 64)
    {
        var button = parent.Line(key, place, x, y, width, height);
        button.clicked = clicked;
        var label = button.owner.Label(key, Center, 0, 0, width - 24, MathF.Min(30, height * 0.48f));
        button.owner.Add(new ColorMatchButton { button = button, texts = [label] });
        return button;
    }

    /// <summary>The same with nothing on it yet.</summary>
    public static UIButton Line(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float height)
    {
        var image = new UIImage { picture = line };
        var button = new UIButton
        {
            image = image,
            normal = UIColors.Line,
            focused = UIColors.Accent,
            pressed = UIColors.Text,
            disabled = UIColors.Line.WithAlpha(0.7f),
        };
        parent.Box(name, place, x, y, width, height).Add(image).Add(button);
        return button;
    }

    /// <summary>Does what the player has chosen, and lets it be heard.</summary>
    public static void Confirm(Action chosen)
    {
        Audio.Play(Sounds.MenuConfirm, Camera.main!.owner);
        if (MenuShards.exists) MenuShards.instance.Knock();
        chosen();
    }

    /// <summary>A bar that can only be read.</summary>
    public static UISlider Bar(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float height, Picture fill)
    {
        var bar = parent.Track(name, place, x, y, width, height, fill);
        var slider = new UISlider { bar = bar };
        bar.owner.parent!.Add(slider);
        return slider;
    }

    /// <summary>What grows within a bar.</summary>
    public static UIImage Track(this SceneObject parent, string name, Vector2 place, float x, float y, float width, float height, Picture fill)
    {
        var bar = new UIImage { picture = fill };
        parent.Box(name, place, x, y, width, height)
            .Add(new UIImage { color = UIColors.Faint })
            .Child(new SceneObject("Fill").Add(new UIRect { fill = 0 }).Add(bar));
        return bar;
    }
}
