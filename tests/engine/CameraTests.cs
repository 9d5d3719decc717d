/*
 * Checks how a camera maps the screen to the world and back, and which camera is the main one.
 */
namespace Shardwake.Tests;

public class CameraTests
{
    /// <summary>
    /// The screen runs from 0, 0 at the top left to 1, 1 at the bottom right, so a larger screen y
    /// is a lower world y. 0.75 is halfway from the centre to the right edge: 15.55 / 2 = 7.775.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0, 0)]
    [InlineData(0, 0, -15.55f, 8.745f)]
    [InlineData(0.75f, 1, 7.775f, -8.745f)]
    public void PlacesOnTheScreenArePointsInTheWorld(float screenX, float screenY, float x, float y)
    {
        using var test = new TestWorld();
        var camera = new Camera();
        test.Add("camera", camera).position = new Vector3(100, 2, -20);
        var point = camera.ScreenToWorld(new(screenX, screenY), 20);
        Assert.True(Vector3.Distance(new(100 + x, 2 + y, 0), point) < 0.01f, point.ToString());
        Assert.True(Vector2.Distance(new(screenX, screenY), camera.WorldToScreen(point)) < 1e-4f);
    }

    [Fact]
    public void AnotherCameraTakesOverWhenTheMainOneIsSwitchedOff()
    {
        using var test = new TestWorld();
        var first = test.Add("first", new Camera());
        var second = test.Add("second", new Camera());
        Assert.Same(first, Camera.main?.owner);
        first.active = false;
        Assert.Same(second, Camera.main?.owner);
        second.Destroy();
        // The first camera still exists but is switched off, so it doesn't count.
        Assert.Null(Camera.main);
    }
}
