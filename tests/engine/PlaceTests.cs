/*
 * Checks how a SceneObject turns Euler angles into a direction, reads them back from its rotation
 * and keeps its place under a parent. The tests work on bare objects without a world and compare
 * with a tolerance, because the values pass through rotations in floating point.
 */
namespace Shardwake.Tests;

public class PlaceTests
{
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(0, 270, 0, -1, 0, 0)]
    [InlineData(45, 90, 0, 0.7071f, -0.7071f, 0)]
    [InlineData(315, 90, 0, 0.7071f, 0.7071f, 0)]
    public void ForwardFollowsTheAngles(float x, float y, float z, float toX, float toY, float toZ)
    {
        // A positive X looks down: at 45, 90, 0 the yaw swings forward from +Z to +X, and the
        // pitch leaves 0.7071 along X and -0.7071 along Y. 315 stands for -45 and looks up.
        var turned = new SceneObject { eulerAngles = new Vector3(x, y, z) };
        Assert.True(Vector3.Distance(new Vector3(toX, toY, toZ), turned.forward) < 1e-3f);
    }

    [Theory]
    [InlineData(10, 20, 30, 10, 20, 30)]
    [InlineData(-10, -20, -30, 350, 340, 330)]
    [InlineData(315, 270, 0, 315, 270, 0)]
    [InlineData(-90, 180, 0, 270, 180, 0)]
    [InlineData(90, 30, 10, 90, 20, 0)]
    [InlineData(100, 0, 0, 80, 180, 180)]
    public void AnglesReadBackFrom0To360(float x, float y, float z, float backX, float backY, float backZ)
    {
        // Several triples describe one rotation, so the input needn't come back. A pitch of 100
        // returns as 80 with yaw and roll at 180. At a pitch of 90, yaw and roll turn about the
        // same axis, and 30 - 10 = 20 returns as yaw alone.
        var angles = new SceneObject { eulerAngles = new Vector3(x, y, z) }.eulerAngles;
        Assert.True(Vector3.Distance(new Vector3(backX, backY, backZ), angles) < 0.2f, angles.ToString());
    }

    [Fact]
    public void ANewParentCanKeepThePlace()
    {
        var parent = new SceneObject { position = new Vector3(5, 0, 0), eulerAngles = new Vector3(0, 90, 0), localScale = new Vector3(2) };
        var item = new SceneObject { position = new Vector3(1, 2, 3), eulerAngles = new Vector3(0, 0, 45) };
        item.SetParent(parent);
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), item.position) < 1e-4f);
        Assert.Equal(45, item.eulerAngles.Z, 0.01f);
        // The parent's scale of 2 stretches offsets below it but not its own move, so the item
        // shifts by 1.
        parent.position += Vector3.UnitX;
        Assert.True(Vector3.Distance(new Vector3(2, 2, 3), item.position) < 1e-4f);
        item.SetParent(null);
        Assert.True(Vector3.Distance(Vector3.One, item.localScale) < 1e-4f);
    }

    [Fact]
    public void ImpossibleTurnsKeepTheOldOne()
    {
        var item = new SceneObject { eulerAngles = new Vector3(0, 90, 0) };
        // Zeros are no rotation, and a look at one's own position has no direction. Straight up,
        // further down, is a valid turn although it runs along the usual up vector.
        item.rotation = new Quaternion(0, 0, 0, 0);
        item.LookAt(item.position);
        Assert.Equal(90, item.eulerAngles.Y, 0.01f);
        item.LookAt(new Vector3(0, 5, 0));
        Assert.True(Vector3.Distance(Vector3.UnitY, item.forward) < 1e-4f);
    }
}
