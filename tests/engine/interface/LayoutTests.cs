namespace Shardwake.Tests;

public class LayoutTests
{
    [Theory]
    // anchor, pivot, position, size, then the expected corners in a parent of 400 x 200 at (100, 100)
    [InlineData(0, 0, 0, 0, 10, 20, 50, 60, 110, 120, 160, 180)]
    [InlineData(1, 1, 1, 1, -10, -20, 50, 60, 440, 220, 490, 280)]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0, 0, 100, 100, 250, 150, 350, 250)]
    [InlineData(0, 1, 0.5f, 0.5f, 0, 0, 100, 100, 50, 250, 150, 350)]
    public void ARectangleHangsOnAPointOfItsParent(float anchorX, float anchorY, float pivotX, float pivotY,
        float x, float y, float width, float height, float left, float bottom, float right, float top)
    {
        using var test = new TestWorld();
        var rect = new UIRect { anchor = new(anchorX, anchorY), pivot = new(pivotX, pivotY), position = new(x, y), size = new(width, height) };
        Box(test, out _).Child(new SceneObject("child").Add(rect));
        Assert.Equal(new Rect(new(left, bottom), new(right, top)), rect.worldRect);
    }

    [Fact]
    public void ScaleFillAndWorldPositionCountAtOnce()
    {
        using var test = new TestWorld();
        var box = Box(test, out var parent);
        var filling = new UIRect { fill = 10 };
        var small = new UIRect { size = new(20) };
        box.Child(new SceneObject("filling").Add(filling)).Child(new SceneObject("small").Add(small));
        Assert.Equal(new Rect(new(110, 110), new(490, 290)), filling.worldRect);
        box.localScale = new(0.5f, 0.5f, 1);
        Assert.Equal(new Rect(new(205, 155), new(395, 245)), filling.worldRect);
        small.worldPosition = new(250, 160);
        Assert.Equal(new Rect(new(245, 155), new(255, 165)), small.worldRect);
        parent.position += new Vector2(100, 0);
        Assert.Equal(new Vector2(350, 160), small.worldPosition);
    }

    [Fact]
    public void TextIsMeasuredAndWrappedAtOnce()
    {
        using var test = new TestWorld();
        var text = new UIText { text = "one two three four five six", size = 20 };
        var rect = new UIRect { size = new(110, 50) };
        test.Add("canvas", new Canvas()).Child(new SceneObject("text").Add(rect).Add(text));
        var oneLine = text.measured;
        text.wraps = true;
        Assert.InRange(text.measured.X, 60, 110);
        Assert.True(text.measured.Y >= oneLine.Y * 3);
        text.text = "日本語にはスペースがない。";
        Assert.InRange(text.measured.X, 80, 110);
        (text.wraps, text.shrinks) = (false, true);
        Assert.Equal(110, text.measured.X, 0.01f);
        text.text = "";
        Assert.Equal(0, text.measured.X);
    }

    [Theory]
    // in lines of five letters: how wide the widest one becomes
    [InlineData("zh-Hans", "一二三四五。六七", 4)] // no closing mark at the start
    [InlineData("zh-Hans", "一二三四《五六》", 4)] // no opening one at the end
    [InlineData("zh-Hans", "一二三四五 — 六", 4)] // nor a dash at the start
    [InlineData("zh-Hans", "一二三四五六七", 4)] // two letters are not left alone
    [InlineData("zh-Hans", "一二三四五六七八", 5)]
    [InlineData("zh-Hans", "一二三，四五六七", 4)] // a mark ends a line better than half a word
    [InlineData("ja", "ききききききゃきき", 5)]
    [InlineData("ja", "きききききゃきき", 4)] // nor a small kana at the start
    [InlineData("ja", "私が船を直した", 4)] // words stay whole
    [InlineData("ko", "한 번만 더 날아", 3)] // a word of one letter goes with the next
    public void LinesBreakWhereReadersExpectIt(string language, string words, int widest)
    {
        using var test = new TestWorld();
        Fonts.language = language;
        var text = new UIText { text = words, size = 20, wraps = true };
        test.Add("canvas", new Canvas()).Child(new SceneObject("text").Add(new UIRect { size = new(105, 50) }).Add(text));
        float found = text.measured.X;
        Fonts.language = null;
        Assert.Equal(widest * 20, found, 1f);
    }

    static SceneObject Box(TestWorld test, out UIRect rect)
    {
        rect = new UIRect { anchor = default, pivot = new(0.5f), position = new(300, 200), size = new(400, 200) };
        var box = new SceneObject("box").Add(rect);
        test.Add("canvas", new Canvas()).Child(box);
        return box;
    }
}
