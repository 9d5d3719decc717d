/*
 * Draws single letters of six languages into a small picture and requires that no two pictures of
 * the whole run are alike.
 */
namespace Shardwake.Tests;

[Collection("screen")]
public class LetterPictureTests
{
    /// <summary>A font without the letters would show the same box for both of a pair.</summary>
    [Fact]
    public void EveryScriptHasItsLetters()
    {
        using var test = new TestWorld();
        using var snapshot = new Snapshot(192, 108);
        var text = new UIText { size = 600, align = Align.Center };
        test.Add("canvas", new Canvas()).Child(new SceneObject("text").Add(new UIRect { fill = 0 }).Add(text));
        var seen = new Dictionary<string, string>();
        foreach (var (language, pair) in new[] { ("en", "Rg◂▸"), ("ru", "Жщ"), ("ja", "あ骨"), ("zh-Hans", "门语"), ("zh-Hant", "門語"), ("ko", "한글") })
        {
            Fonts.language = language;
            foreach (char letter in pair)
            {
                text.text = letter.ToString();
                using var picture = snapshot.Take(test.world);
                string shape = string.Concat(picture.Pixels.Select(pixel => pixel.Green > 128 ? '#' : '.'));
                // A blank or mostly filled picture would prove nothing; 5000 is about a quarter of
                // the 192 x 108 pixels.
                Assert.InRange(shape.Count(c => c == '#'), 100, 5000);
                // Arguments are worked out in order, so after TryAdd the shape is in seen and the
                // message can look it up even on success.
                Assert.True(seen.TryAdd(shape, text.text), $"{text.text} looks like {seen[shape]}");
            }
        }
        Fonts.language = null;
    }
}
