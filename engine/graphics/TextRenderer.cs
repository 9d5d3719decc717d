/*
 * Draws a string as a row of quads cut from LetterSheet, centred on its object and running along
 * the object's own right.
 */
namespace Shardwake.Engine;

/// <summary>Letters that stand in the world, in a line around their object.</summary>
public sealed class TextRenderer : Renderer
{
    public string text = "";
    public float size = 1;

    public TextRenderer() => surface = LetterSheet.Surface;

    /// <summary>
    /// Counts every letter as one size wide; an empty text still gets the box of one letter.
    /// </summary>
    public override Bounds bounds => new(owner.position, new Vector3(size * MathF.Max(text.Length, 1) / 2) * owner.worldScale);

    internal override void Draw(QuadPass quads)
    {
        float width = 0;
        foreach (char letter in text) width += LetterSheet.Width(letter);
        var scale = owner.worldScale * size;
        // Widths 0.5 and 0.7 start the pen at -0.6, so the letters centre on -0.35 and 0.25.
        Vector3 right = owner.right * scale.X, up = owner.up * scale.Y, pen = owner.position - right * (width / 2);
        foreach (char letter in text)
        {
            var half = right * (LetterSheet.Width(letter) / 2);
            quads.Part(pen + half, right * LetterSheet.HalfCell, up * LetterSheet.HalfCell, light, LetterSheet.Cell(letter));
            pen += half * 2;
        }
    }
}
