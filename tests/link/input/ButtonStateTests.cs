/*
 * Sets a button's raw state, runs UpdateFrameState once per frame, and checks that each edge shows
 * for one frame.
 */
namespace Shardwake.Tests;

public class ButtonStateTests
{
    [Fact]
    public void APressIsSeenInOneFrameAndQuickOnesAreCounted()
    {
        var button = new ButtonState();
        var seen = new List<string>();
        foreach (bool isDown in new[] { false, true, true, false, false })
        {
            button.downVolatile = isDown;
            button.UpdateFrameState();
            seen.Add(button.ToString());
        }
        Assert.Equal(["up", "depressed", "down", "released", "up"], seen);

        // Each round ends with the button up, so no frame sees a press, yet numReleases gives 3
        // and is back at 0 a frame later.
        for (int i = 0; i < 3; i++) (button.downVolatile, button.downVolatile) = (true, false);
        button.UpdateFrameState();
        Assert.Equal((3, "up"), (button.numReleases, button.ToString()));
        button.UpdateFrameState();
        Assert.Equal(0, button.numReleases);
    }
}
