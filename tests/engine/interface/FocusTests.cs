/*
 * Checks which button has the focus and what gets clicked, on one canvas of five buttons with
 * input set by hand. The constructor builds the canvas and steps once; xUnit makes a new object
 * for each test case, so buttons and clicks start fresh. A test changes Input or Focus, lets the
 * world step, often through Press, and then looks at Focus.current or at the names gathered in
 * clicks.
 */
namespace Shardwake.Tests;

public sealed class FocusTests : IDisposable
{
    const int Up = 2, Right = 3, Down = 4, Left = 5, Submit = 6;

    readonly TestWorld test = new();
    readonly SceneObject canvas;
    readonly Dictionary<string, UIButton> buttons = [];
    readonly List<string> clicks = [];

    /// <summary>
    /// a b
    /// c d
    ///  e
    /// </summary>
    public FocusTests()
    {
        var input = new UIInput { horizontal = 0, vertical = 1, up = Up, right = Right, down = Down, left = Left, submit = Submit };
        canvas = test.Add("canvas", new Canvas(), input);
        // Positions count from the lower left corner, so a higher y is further up.
        Add(canvas, "a", 400, 900);
        Add(canvas, "b", 800, 900);
        Add(canvas, "c", 400, 800);
        Add(canvas, "d", 800, 800);
        Add(canvas, "e", 600, 700);
        test.Step();
    }

    public void Dispose() => test.Dispose();

    SceneObject Add(SceneObject parent, string name, float x, float y)
    {
        var button = buttons[name] = new UIButton { clicked = () => clicks.Add(name) };
        var made = new SceneObject(name).Add(new UIRect { anchor = default, position = new(x, y), size = new(300, 60) }).Add(button);
        parent.Child(made);
        return made;
    }

    void Press(int action)
    {
        // The action is held for three frames and must count once; the frame after the release
        // lets the next press count anew.
        Input.player.Set(action, 1);
        test.Step(3);
        Input.player.Set(action, 0);
        test.Step();
    }

    /// <summary>
    /// Nothing lies left of a, so the focus stays there. From e, both c and d are 200 across and
    /// 100 up, and c is the one expected.
    /// </summary>
    [Theory]
    [InlineData("a", Way.Right, "b")]
    [InlineData("a", Way.Down, "c")]
    [InlineData("a", Way.Left, "a")]
    [InlineData("c", Way.Down, "e")]
    [InlineData("e", Way.Up, "c")]
    [InlineData("d", Way.Up, "b")]
    public void TheNearestButtonThatWayIsNext(string from, Way way, string expected)
    {
        Focus.Select(buttons[from]);
        Focus.Move(way);
        Assert.Same(buttons[expected], Focus.current);
    }

    [Fact]
    public void FixedNeighboursComeFirstAndUnusableOnesArePassed()
    {
        buttons["a"].neighbours[Way.Down] = buttons["d"];
        buttons["d"].neighbours[Way.Down] = buttons["e"];
        Focus.Select(buttons["a"]);
        // By position c would follow below a, but the fixed neighbour d comes first. As d is
        // unusable, the way goes on through its own fixed neighbour to e.
        buttons["d"].isInteractable = false;
        Press(Down);
        Assert.Same(buttons["e"], Focus.current);
        // No neighbour is set above e, so the press finds nothing although c and d lie there.
        buttons["e"].onlyNeighbours = true;
        Press(Up);
        Assert.Same(buttons["e"], Focus.current);
    }

    [Fact]
    public void OnePressActsOnceAlsoWhenItOpensAnotherScreen()
    {
        var next = test.Add("next", new Canvas());
        Add(next, "n", 400, 900);
        next.active = false;
        buttons["a"].clicked += () =>
        {
            // Submit is still held when this runs, so n gets the focus during the press and must
            // not be clicked by it.
            next.active = true;
            Focus.Select(buttons["n"]);
        };
        Focus.Select(buttons["a"]);
        Press(Submit);
        Assert.Equal(["a"], clicks);
        Press(Submit);
        Assert.Equal(["a", "n"], clicks);
    }

    [Fact]
    public void AHiddenOrDisabledButtonLosesTheFocus()
    {
        int lost = 0;
        buttons["a"].deselected = buttons["b"].deselected = () => lost++;
        Focus.Select(buttons["a"]);
        buttons["a"].owner.active = false;
        // There is no step in between: the focus is gone as soon as the button is hidden.
        Assert.Null(Focus.current);
        Press(Down);
        // Without a focus to start from, the press selects a usable button instead of moving on
        // from a.
        Assert.Same(buttons["b"], Focus.current);
        canvas.Add(new CanvasGroup { isInteractable = false });
        Assert.Null(Focus.current);
        test.Step();
        Assert.Equal(2, lost);
    }

    [Fact]
    public void TheMouseSelectsByMovingAndClicksOnce()
    {
        // The pointer is a fraction of the screen with y from the top, so b at (800, 900) on 1920
        // x 1080 is at 1 - 900/1080.
        Input.pointer = new(800f / 1920, 1 - 900f / 1080);
        test.Step();
        Assert.Same(buttons["b"], Focus.current);
        // The pointer still lies on b but does not move, so it leaves the focus to the keys.
        Press(Down);
        Assert.Same(buttons["d"], Focus.current);
        Input.pointerHeld = true;
        test.Step(5);
        // The click goes to b under the pointer, not to d, and holding for five frames adds no
        // more.
        Assert.Equal(["b"], clicks);
        Input.pointerHeld = false;
        test.Step();
        Focus.isBlocked = Input.pointerHeld = true;
        test.Step();
        Press(Submit);
        Assert.Equal(["b"], clicks);
    }

    /// <summary>Whoever still fires with the mouse when a question comes would think that it is answered.</summary>
    [Fact]
    public void OnlyWhatWasPressedLooksPressed()
    {
        Input.pointerHeld = true;
        test.Step();
        // The mouse button was down before b was selected, so b must not look pressed.
        Focus.Select(buttons["b"]);
        test.Step();
        Assert.False(Focus.isPressing);
        Input.pointerHeld = false;
        test.Step();
        (Input.pointer, Input.pointerHeld) = (new(800f / 1920, 1 - 900f / 1080), true);
        test.Step(2);
        Assert.True(Focus.isPressing);
        Input.pointerHeld = false;
        test.Step();
        Assert.False(Focus.isPressing);
    }

    [Fact]
    public void ASliderTakesLeftRightAndTheMouse()
    {
        var told = new List<float>();
        var slider = new UISlider { changed = told.Add };
        buttons["a"].owner.Add(slider);
        Focus.Select(buttons["a"]);
        Press(Right);
        Press(Right);
        Assert.Equal([0.1f, 0.2f], told);
        // The rectangle is 300 wide around x = 400 and so begins at 250. The point at 0.68 of it
        // gives 0.7, the nearest tenth.
        Input.pointer = new((250 + 300 * 0.68f) / 1920, 1 - 900f / 1080);
        Input.pointerHeld = true;
        test.Step();
        // Far beyond the right end the value stops at 1, and the second frame there tells nothing
        // new.
        Input.pointer.X = 1;
        test.Step(2);
        Assert.Equal([0.1f, 0.2f, 0.7f, 1], told);
    }
}
