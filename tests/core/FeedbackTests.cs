/*
 * Checks the shakes, knocks and flashes that make a hit felt. Each of them changes a position or
 * an emission for some frames, and the tests ask for the value that would be there without it
 * afterwards. xUnit builds the class anew for each test, so no effect is left over in the
 * TestWorld.
 */
namespace Shardwake.Tests;

public class FeedbackTests : IDisposable
{
    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    /// <summary>The widest offset of the next frames.</summary>
    float Widest(PerlinHandler handler, int frames)
    {
        float widest = 0;
        for (int i = 0; i < frames; i++)
        {
            test.Step();
            widest = MathF.Max(widest, handler.cameraShakeOffset.Length());
        }
        return widest;
    }

    [Fact]
    public void AStrongerShakeTakesOverAndAWeakerOneWaits()
    {
        var handler = new PerlinHandler();
        test.Add("Shake", handler);
        handler.PerlinShake(CameraShakes.Faint);
        Assert.InRange(Widest(handler, 10), 0.001f, 0.1f);
        handler.PerlinShake(CameraShakes.Large);
        Assert.InRange(Widest(handler, 20), 0.15f, 1.6f);
        // The weaker shake is kept behind Large. Sixty frames after Large began the offset is down
        // to Faint's range but not zero, and 100 frames after this call it is gone.
        handler.PerlinShake(CameraShakes.Faint);
        Assert.InRange(Widest(handler, 10), 0.1f, 1.6f);
        test.Step(30);
        Assert.InRange(Widest(handler, 20), 0.001f, 0.1f);
        test.Step(40);
        Assert.Equal(default, handler.cameraShakeOffset);
    }

    [Fact]
    public void AShakenObjectEndsWhereItsOwnWayLeads()
    {
        var shake = new PerlinObjectShake();
        var body = test.Add("Body", shake, new Drift());
        shake.ObjectShakePreset(body, ObjectShakes.Jolt);
        float farthest = 0;
        for (int i = 0; i < 30; i++)
        {
            test.Step();
            farthest = MathF.Max(farthest, MathF.Abs(body.position.Y));
            // The second shake begins while the first may have moved the body. If it took that
            // place for the resting one, Y wouldn't come back to 0.
            if (i == 15) shake.ObjectShakePreset(body, ObjectShakes.Faint);
        }
        Assert.True(farthest > 0.02f);
        test.Step(30);
        Assert.Equal(60 * Drift.Speed, body.position.X, 1e-4f);
        Assert.Equal(0, body.position.Y, 1e-4f);
    }

    [Fact]
    public void AHitKnocksAnObjectBackWithoutChangingItsWay()
    {
        var jolt = new HitJolt();
        var body = test.Add("Body", jolt, new Drift());
        jolt.Push(Vector3.UnitY);
        test.Step();
        // The whole distance is there after one frame, and only the way back takes time.
        Assert.Equal(jolt.distance, body.position.Y, 1e-4f);
        test.Step(30);
        Assert.Equal(31 * Drift.Speed, body.position.X, 1e-4f);
        Assert.Equal(0, body.position.Y, 1e-4f);
    }

    [Fact]
    public void SwitchingAShakenObjectOffPutsItBack()
    {
        var shake = new PerlinObjectShake();
        var body = test.Add("Body", shake);
        shake.ObjectShakePreset(body, ObjectShakes.Large);
        test.Step(5);
        // The next line has no step before it, so switching off itself must undo the offset.
        // Switching on again must not take the shake up where it stopped.
        body.active = false;
        Assert.Equal(0, body.position.Length(), 1e-5f);
        body.active = true;
        test.Step(5);
        Assert.Equal(0, body.position.Length(), 1e-5f);
    }

    sealed class Drift : Component
    {
        public const float Speed = 0.05f;

        /// <summary>
        /// Adds to the position instead of setting it, so an effect that put back an old position
        /// would cost the body some of its way, and X would fall short.
        /// </summary>
        protected override void OnFrame() => owner.localPosition += new Vector3(Speed, 0, 0);
    }

    [Fact]
    public void AHitLightsTheModelForTwoFramesAndRestoresIt()
    {
        var glow = Color.Hex(0x203040);
        var skin = new SpriteRenderer { emission = glow };
        var flash = new HitFlash { renderersToHitFlash = [skin] };
        var body = test.Add("Body", skin, flash);
        flash.DoHitFlash();
        test.Step();
        // A hit during the flash must not take the flash colour for the model's own, nor make the
        // flash longer: glow is back two frames after the first hit.
        flash.DoHitFlash();
        Assert.Equal(flash.hitFlashColor, skin.emission);
        test.Step();
        Assert.Equal(glow, skin.emission);

        flash.DoHitFlash();
        body.active = false;
        Assert.Equal(glow, skin.emission);
    }

    /// <summary>More than three can harm a player, and something may burst as well. Each hit is seen nevertheless.</summary>
    [Fact]
    public void QuickHitsFlashTwiceASecondAndGlimmerBetween()
    {
        var skin = new SpriteRenderer { emission = Color.Black };
        var flash = new HitFlash { renderersToHitFlash = [skin] };
        test.Add("Body", skin, flash);
        int flashes = 0;
        // Fifteen hits, four frames apart, fill one second. Two get the full colour, and the rest
        // must still raise red above 0.1.
        for (int hit = 0; hit < 15; hit++)
        {
            flash.DoHitFlash();
            Assert.True(skin.emission.r > 0.1f);
            if (skin.emission == flash.hitFlashColor) flashes++;
            test.Step(4);
        }
        Assert.Equal(2, flashes);
    }
}
