/*
 * Tests two things met during a flight: the extra ship that appears when the screen's edge comes
 * near its place, and the warning sign that switches itself off.
 */
namespace Shardwake.Tests;

public class OnTheWayTests
{
    [Fact]
    public void AFurtherShipWaitsAtItsPlaceOnce()
    {
        using var play = new GameWorld();
        play.Add("Ship to come", new Vector3(22, 0, 0), new OneUpSpawner { oneUpItemTemplate = ItemTemplates.OneUp });
        int Ships() => play.world.roots.Count(o => o.template == ItemTemplates.OneUp);
        play.Step(30);
        Assert.Equal(0, Ships());
        play.StepUntil(() => Ships() == 1, 2);
        // The ship's place is at X 22, so it appears when the right border is about 2 short of it.
        Assert.InRange(view.BorderRight, 20, 20.2f);
        play.Step(30);
        Assert.Equal(1, Ships());
    }

    [Fact]
    public void AWarningStaysOnTheScreenForAMomentEachTime()
    {
        using var play = new GameWorld();
        play.Step(2);
        var sign = play.world.Add(SignTemplates.Warning.Build());
        // The second turn shows that the time starts anew when the sign is switched on again:
        // visible after 106 steps, off by 110.
        for (int turn = 0; turn < 2; turn++)
        {
            play.Step(106);
            Assert.True(sign.active);
            Assert.True(view.CheckPos(sign));
            play.Step(4);
            Assert.False(sign.active);
            sign.active = true;
        }
    }
}
