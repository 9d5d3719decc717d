using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A name in wide capitals whose letters come to light one by one.</summary>
public sealed class LogoName
{
    const float Step = 92;

    readonly UIText[] letters;
    readonly Color lit;

    public LogoName(SceneObject screen, string name, float y, Color lit)
    {
        this.lit = lit;
        letters = [.. name.Select((letter, i) =>
        {
            var text = screen.Text(letter.ToString(), Center, (i - (name.Length - 1) / 2f) * Step, y, Step, 72, Color.Clear);
            (text.text, text.isBold) = (letter.ToString(), true);
            return text;
        })];
    }

    /// <summary>Light that has come so far from the middle, in letters, and is so bright.</summary>
    public void Light(float reach, float strength)
    {
        for (int i = 0; i < letters.Length; i++)
        {
            float away = MathF.Abs(i - (letters.Length - 1) / 2f);
            letters[i].color = lit.WithAlpha(Math.Clamp(reach - away, 0, 1) * strength);
        }
    }
}
