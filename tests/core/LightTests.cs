/*
 * Checks how the ambient fader moves fog and sun from one profile to the next, over time or at
 * once, and that it stops with its scene.
 */
namespace Shardwake.Tests;

public class LightTests
{
    static readonly AmbientSetupClass dusk = new() { fogEnd = 100, sunIntensity = 0, fadeSpeed = 0.4f };
    static readonly AmbientSetupClass noon = new() { fogEnd = 500, sunIntensity = 2, setInstantly = true };

    [Fact]
    public void AFadeLastsAndCanBeInterrupted()
    {
        using var play = new GameWorld();
        play.FlyIn();
        var fader = play.game.ambientFader;
        var air = play.world.atmosphere;
        fader.currentAmbientProfile = noon;
        play.Step();
        Assert.Equal((500, 2), (air.fogEnd, fader.sun!.intensity));

        fader.currentAmbientProfile = dusk;
        // At 0.4 a second a fade takes 2.5 seconds. After 75 frames, 1.25 seconds, fog is halfway
        // from 500 to 100.
        play.Step(75);
        Assert.Equal(300, air.fogEnd, 0.1f);
        fader.currentAmbientProfile = dusk with { fogEnd = 700 };
        // The new fade sets out from the 300 reached, not from either profile.
        play.Step();
        Assert.InRange(air.fogEnd, 300, 310);
        play.Step(150);
        Assert.Equal((700, false), (air.fogEnd, fader.fadeInProgress));
    }

    [Fact]
    public void AFadeEndsWithItsScene()
    {
        using var play = new GameWorld();
        play.game.ambientFader.currentAmbientProfile = dusk;
        play.Step(10);
        play.game.sceneLoaderAsync.EnterAtOnce(StageTable.MainMenu);
        float fog = play.world.atmosphere.fogEnd;
        play.Step(60);
        Assert.Equal(fog, play.world.atmosphere.fogEnd);
    }
}
