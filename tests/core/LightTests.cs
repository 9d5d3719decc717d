namespace Shardwake.Tests;

public class LightTests
{
    static readonly AmbientSetupClass dusk = new() { fogEnd = 100, sunIntensity = 0, fadeSpeed = 0.4f };
    static readonly AmbientSetupClass noon = new() { fogEnd = 500, sunIntensity = 2, setInstantly = true };

    [Fact]
    public void AFadeLastsAndCanBeInterrupted()
    {
        using var run = new GameWorld();
        var fader = run.game.ambientFader;
        var air = run.world.atmosphere;
        fader.currentAmbientProfile = noon;
        run.Step();
        Assert.Equal((500, 2), (air.fogEnd, fader.sun!.intensity));

        fader.currentAmbientProfile = dusk;
        run.Step(75);
        Assert.Equal(300, air.fogEnd, 0.1f);
        fader.currentAmbientProfile = dusk with { fogEnd = 700 };
        run.Step();
        Assert.InRange(air.fogEnd, 300, 310);
        run.Step(150);
        Assert.Equal((700, false), (air.fogEnd, fader.fadeInProgress));
    }

    [Fact]
    public void AFadeEndsWithItsScene()
    {
        using var run = new GameWorld();
        run.game.ambientFader.currentAmbientProfile = dusk;
        run.Step(10);
        run.game.sceneLoaderAsync.EnterAtOnce(StageTable.MainMenu);
        float fog = run.world.atmosphere.fogEnd;
        run.Step(60);
        Assert.Equal(fog, run.world.atmosphere.fogEnd);
    }
}
