/*
 * Checks how rumble effects are mixed and passed to the gamepad. The constructor waits until the
 * cover has left the screen, silences the mixer and marks the pad as in use; each test then starts
 * effects and reads either the mixer's levels or what the motors receive. The two differ when the
 * pad is idle.
 */
namespace Shardwake.Tests;

public class RumbleTests : IDisposable
{
    readonly GameWorld play = new();
    readonly RumblePresets presets;
    readonly RumbleController mixer;

    public RumbleTests()
    {
        presets = play.game.rumblePresets;
        mixer = play.game.owner.Get<RumbleController>()!;
        play.StepUntil(() => !play.ui.transitionScreenManager.isClosed);
        mixer.joyRumbleStop = true;
        Input.isPadInUse = true;
        // The stop only takes effect in a step, so one is made before a test starts its own
        // effect.
        play.Step();
    }

    public void Dispose() => play.Dispose();

    [Fact]
    public void BothMotorsRiseAndFall()
    {
        play.game.rumbleStrength = 0.5f;
        presets.TestRumble();
        float strongest = 0;
        for (int i = 0; i < 8; i++)
        {
            play.Step();
            strongest = MathF.Max(strongest, Input.player.rumble.X);
        }
        // The peak is the full level times the strength: 1 × 0.5. The effect is over within the
        // eight frames, with both motors back at exactly zero.
        Assert.Equal(0.5f, strongest, 0.01f);
        Assert.Equal(default, Input.player.rumble);
    }

    [Fact]
    public void APadBesideTheKeyboardLiesStill()
    {
        Input.isPadInUse = false;
        play.Step();
        presets.RumbleEarthquakeLong();
        play.Step(30);
        // The mixer goes on counting the effect and only the output is held back, so the long
        // quake is felt midway once the pad is used again.
        Assert.True(mixer.currentLow > 0);
        Assert.Equal(default, Input.player.rumble);
        Input.isPadInUse = true;
        play.Step(2);
        Assert.NotEqual(default, Input.player.rumble);
    }

    [Fact]
    public void AKickMayComeAfterSilence()
    {
        presets.RumbleB03Pain();
        play.Step(14);
        // The two motors run on their own timing: the high one is still silent after 14 frames and
        // sets in within the next two.
        Assert.Equal(0, mixer.currentHigh);
        Assert.InRange(mixer.currentLow, 0.3f, 1);
        play.Step(2);
        Assert.InRange(mixer.currentHigh, 0.2f, 0.34f);
    }

    [Fact]
    public void SixAtOnceAreFeltAndAStopEndsAll()
    {
        var (faint, strong) = (new RumblePhase(100, Mathfx.Lerp, 0.01f), new RumblePhase(1000, Mathfx.Lerp, 1));
        for (int i = 0; i < 6; i++)
        {
            mixer.RumbleCall(false, faint, faint);
            play.Step();
        }
        // A seventh effect with six still running is dropped. It has a strength of 1 against 0.01,
        // yet the level stays low, and above zero because the faint ones go on.
        mixer.RumbleCall(false, strong, strong);
        play.Step(3);
        Assert.InRange(mixer.currentLow, 0.001f, 0.1f);
        mixer.joyRumbleStop = true;
        play.Step();
        Assert.Equal(0, mixer.currentLow);
    }

    [Fact]
    public void NothingIsFeltBehindTheCover()
    {
        play.ui.transitionScreenManager.CloseTransition();
        play.StepUntil(() => play.ui.transitionScreenManager.isClosed);
        presets.TestRumble();
        play.Step(2);
        // Here the mixer itself stays at zero, unlike with an idle pad, where only the output is
        // silent.
        Assert.Equal(0, mixer.currentLow);
    }
}
