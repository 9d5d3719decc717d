/*
 * Tests the flashes that cover the screen: how fast they reach their peak, that they follow the
 * flight and remove themselves, and how the boss flash changes the light of the stage for a while.
 */
namespace Shardwake.Tests;

public class FlashTests
{
    public static TheoryData<Template, float, int> Flashes => new()
    {
        { FlashTemplates.Short, 1, 14 },
        { FlashTemplates.Long, 0.5f, 170 },
    };

    [Theory, MemberData(nameof(Flashes))]
    public void AFlashPeaksFastAndEndsByItself(Template template, float peak, int frames)
    {
        using var play = new GameWorld();
        var flash = Pool.Spawn(template, new Vector3(40, 3, 0));
        var veil = flash.GetInChildren<SpriteRenderer>()!;
        // Begins fully transparent, so nothing pops up in the frame of the spawn.
        Assert.Equal(0, veil.color.a);
        play.Step(5);
        Assert.Equal(peak, veil.color.a, 0.01f);
        // The flash was spawned at X 40, yet its veil must be where the flight is.
        Assert.Equal(play.rail.owner.position.X, veil.owner.position.X, 0.1f);
        play.StepUntil(() => !flash.alive, frames / 60f);
    }

    [Fact]
    public void ABossesEndRelightsTheStageAndGivesItsLightBack()
    {
        using var play = new GameWorld();
        play.Step(5);
        var air = play.world.atmosphere;
        var before = air.groundLight;
        var end = Pool.Spawn(FlashTemplates.Boss, Vector3.Zero);
        play.Step(5 * 60);
        // For the first five seconds the light must stay as it was. It changes by the time the
        // veil is opaque, which hides the switch, and returns after the flash has gone.
        Assert.Equal(before, air.groundLight);
        play.StepUntil(() => end.GetInChildren<SpriteRenderer>()!.color.a == 1, 4);
        Assert.NotEqual(before, air.groundLight);
        play.StepUntil(() => !end.alive, 2);
        play.StepUntil(() => air.groundLight == before, 4);
    }
}
