namespace Shardwake.Engine;

public sealed class UIText : Component
{
    TextLayout? layout;

    public string text = "";
    public float size = 32;
    public bool isBold;

    /// <summary>Breaks lines at the width of its rectangle.</summary>
    public bool wraps;

    /// <summary>Gets smaller rather than wider than its rectangle: translations differ in length.</summary>
    public bool shrinks;

    public Color color = Color.White;
    public Align align = Align.Left;
    public VerticalAlign vertical = VerticalAlign.Middle;

    /// <summary>Added between letters, as a share of <see cref="size"/>: headings in capitals like some air.</summary>
    public float spacing;

    /// <summary>Shows only the beginning of <see cref="text"/>, as if it were being typed.</summary>
    public int? visibleLetters;

    /// <summary>Width and height of the text as it is set now, known at once.</summary>
    public Vector2 measured => Lay(wraps || shrinks ? UIPlace.Of(owner).size.X : 0).size;

    /// <summary>The letters in their places; made anew only when something about them changes.</summary>
    internal TextLayout Lay(float width)
    {
        var setting = new TextSetting(text, size, isBold, spacing, Fonts.language)
        {
            width = wraps || shrinks ? width : 0,
            shrinks = shrinks && !wraps,
        };
        if (layout == null || layout.setting != setting) layout = new TextLayout(setting);
        return layout;
    }
}
