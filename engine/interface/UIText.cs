namespace Shardwake.Engine;

public sealed class UIText : Component
{
    TextLayout? layout;

    public string text = "";
    public float size = 32;
    public bool isBold;

    /// <summary>Breaks lines at the width of its rectangle.</summary>
    public bool wraps;
    public Color color = Color.White;
    public Align align = Align.Left;
    public VerticalAlign vertical = VerticalAlign.Middle;

    /// <summary>Added between letters, as a share of <see cref="size"/>: headings in capitals like some air.</summary>
    public float spacing;

    /// <summary>Shows only so many characters of <see cref="text"/>: typed text.</summary>
    public int? visibleLetters;

    /// <summary>Width and height of the text as it is set now, known at once.</summary>
    public Vector2 measured => Lay(wraps ? UIPlace.Of(owner).size.X : 0).size;

    /// <summary>The letters in their places; made anew only when something about them changes.</summary>
    internal TextLayout Lay(float width)
    {
        if (layout == null || !layout.Fits(text, size, isBold, spacing, wraps ? width : 0))
            layout = new TextLayout(text, size, isBold, spacing, wraps ? width : 0);
        return layout;
    }
}
