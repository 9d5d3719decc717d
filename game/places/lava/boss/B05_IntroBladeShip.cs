/*
 * Plays three shots of a cutscene: the ship flies in rolling, opens while its light swells, then
 * shuts and flies off. OnFrame follows the scene number of the cutscene, and Cut resets the shared
 * progress values and places the ship before the next shot begins.
 */
namespace Shardwake;

/// <summary>The Dagger as it is met: it comes slowly, opens before the camera until its heart shines, and is gone.</summary>
public sealed class B05_IntroBladeShip : Component
{
    const float CenterLightSize = 4.3f;

    [Needed] public BladeShip_Body body = null!;
    [Needed] public PointLight centerLight = null!;

    /// <summary>From where to where it flies in the first shot and in the third.</summary>
    public Vector3 startSceneA, startSceneB, startSceneC, targetSceneC;

    readonly PerlinValueRanged perlinValueRanged = new();
    Color colCenterLight;
    float prog, progDist, timer, sineProgY;
    int shot = 1;

    protected override void OnStarted()
    {
        // The colour is kept before the light goes black, since Shine fades it in from this value.
        colCenterLight = centerLight.color;
        centerLight.color = Color.Black;
        body.Hold(open: false);
        body.pan = 270;
    }

    protected override void OnFrame()
    {
        // Cut raises shot, so this holds once per scene. The scenes have to come one by one, for a
        // skipped number would not match.
        if (view.cutSceneGeneric!.currentScene == shot + 1) Cut();
        switch (shot)
        {
            case 1: Come(); break;
            case 2: Shine(); break;
            case 3: Leave(); break;
        }
        // Added after the shot has moved the ship, because Come and Leave set the position
        // outright and would wipe it out.
        owner.position += new Vector3(0, 0.8f * Lib.vadDistFac * Clock.Swing(ref sineProgY, 5), 0);
    }

    void Cut()
    {
        (shot, prog, progDist, timer) = (shot + 1, 0, 0, 8);
        body.exhaustLength = 0.45f;
        owner.position = shot == 2 ? startSceneB : startSceneC;
        if (shot == 2) (body.opensLids, body.roll) = (true, 0);
    }

    void Come()
    {
        Clock.Advance(ref prog, 0.012f);
        owner.position = Mathfx.Sinerp(startSceneA, startSceneB, prog);
        body.roll += 3.5f * Clock.ticks;
        body.exhaustLength = Mathfx.Hermite(2, 0.75f, prog);
    }

    void Shine()
    {
        Clock.Advance(ref prog, 0.01f);
        if (prog > 0.12f) Clock.Advance(ref progDist, 0.075f);
        // Apart from the flicker, the range grows from 4.3 to 8.6 as prog goes from 0 to 1.
        centerLight.range = perlinValueRanged.Get(1, 3, 0, progDist * 4) + CenterLightSize * (1 + prog);
        centerLight.color = colCenterLight * progDist;
    }

    void Leave()
    {
        if (!Clock.CountDown(ref timer)) return;
        body.opensLids = false;
        Clock.Advance(ref progDist, 0.09f);
        // The lids get a head start: the ship moves only once progDist is past 0.4. Its roll then
        // quickens from about 1.8 to 4.5 degrees a tick.
        if (progDist <= 0.4f) return;
        Clock.Advance(ref prog, 0.03f);
        owner.position = Mathfx.Coserp(startSceneC, targetSceneC, prog);
        body.roll -= 4.5f * progDist * Clock.ticks;
        body.exhaustLength = Mathfx.Hermite(0.45f, 4, prog);
    }
}
