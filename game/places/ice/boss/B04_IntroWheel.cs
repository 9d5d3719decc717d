/*
 * Plays the wheel's part in a cutscene, with the number of the current shot as its cue. The first
 * two changes of state wait for shots 2 and 3, the last for the gates to be fully open. Enter
 * zeroes prog, so each state runs its own course from 0 to 1, and sets a pause that Opening and
 * Slamming wait out. Whatever the state, OnFrame ends in Show, which turns speed, tilt and
 * lightProg into the picture.
 */
namespace Shardwake;

/// <summary>The wheel as it is met: it idles, wakes with the second shot, and with the third its gates open and slam.</summary>
public sealed class B04_IntroWheel : Component
{
    enum State { Idle, Waking, Opening, Slamming }

    /// <summary>Degrees a tick. The red between its spokes fills the picture: faster it would flash.</summary>
    const float FastTurn = 8;

    const float OpenAngle = 38, Slammed = 0.7f;

    static readonly Color hub = Color.Hex(0xd08c42);
    static readonly Color[] segments = [Color.Hex(0xf16039), Color.Hex(0x24cb37), Color.Hex(0x37a4e3)];

    [Needed] public SceneObject goMainWheel = null!, goMainFrame = null!;
    [Needed] public SceneObject[] gates = null!;

    /// <summary>That of the hub, then one for each segment.</summary>
    [Needed] public PointLight[] introLights = null!;
    [Needed] public PerlinObjectShake perlinObjectShake = null!;

    readonly PerlinValueRanged perlinValueRanged = new();
    State state;
    float rotationSpeed = 4, prog, lightProg, timer, angle, tilt, timerNoiseSnd = 12;
    bool shakeOnce;

    static int shot => view.cutSceneGeneric!.currentScene;

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        // The test for more than zero makes this creak sound once: after the countdown has ended,
        // the right side is not reached again.
        if (timerNoiseSnd > 0 && Clock.CountDown(ref timerNoiseSnd)) Audio.Play(Sounds.Creak, owner.position);
        switch (state)
        {
            case State.Idle when shot == 2:
                Enter(State.Waking);
                Audio.Play(Sounds.SpinUp, owner.position);
                break;
            case State.Waking:
                Clock.Advance(ref prog, 0.05f);
                Clock.Advance(ref lightProg, 0.1f);
                rotationSpeed = Mathfx.Lerp(4, FastTurn, prog);
                // Speed and light advance in this state alone, so if the shot changes early they
                // stay at the values reached by then.
                if (shot == 3) Enter(State.Opening, pause: 14.5f);
                break;
            case State.Opening when mayAct:
                // Enter left prog at 0 and the next line moves it on, so this marks the first
                // frame after the pause.
                if (prog == 0) Audio.Play(Sounds.Creak, owner.position);
                bool isOpen = Clock.Advance(ref prog, 0.03f);
                tilt = Mathfx.Hermite(0, OpenAngle, prog);
                if (isOpen) Enter(State.Slamming, pause: 24);
                break;
            case State.Slamming when mayAct:
                Clock.Advance(ref prog, 0.29f);
                tilt = Mathfx.Berp(OpenAngle, 0, prog);
                // This state has no successor and keeps running, hence the flag. In steps of one
                // tick prog goes 0.29, 0.58, 0.87, so the blow falls on the third.
                if (prog >= Slammed && !shakeOnce) Slam();
                break;
        }
        Show();
    }

    void Enter(State next, float pause = 0) => (state, prog, timer) = (next, 0, pause);

    void Slam()
    {
        shakeOnce = true;
        perlinObjectShake.ObjectShakePreset(owner, ObjectShakes.Medium);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        game.rumblePresets.RumblePipecrash();
        Audio.Play(Sounds.Clang, owner.position);
    }

    void Show()
    {
        angle = (angle + rotationSpeed * Clock.ticks) % 360;
        goMainWheel.localEulerAngles = new Vector3(0, 0, angle);
        gates[0].localEulerAngles = new Vector3(0, 0, -tilt);
        gates[1].localEulerAngles = new Vector3(0, 0, tilt);
        float strength = Mathfx.Lerp(0.5f, 0.8f, lightProg) * Lib.vadDistFac, glow = Mathfx.Coserp(0.1f, 1, lightProg);
        float Noise(float place, float speed, float reach) => perlinValueRanged.Get(place, speed, -reach, reach) * strength;
        goMainWheel.localPosition = new Vector3(Noise(123, 10, 8), Noise(10, 12, 8), Noise(180, 8, 4));
        goMainFrame.localPosition = new Vector3(Noise(42, 7, 10), Noise(90, 14, 9), Noise(200, 12, 6));
        introLights[0].color = hub;
        // Six segments share three colours, so lights 1 and 4, which face each other, match. Light
        // 0 is the hub's and does not dim with the rest.
        for (int i = 1; i < introLights.Length; i++) introLights[i].color = segments[(i - 1) % 3] * glow;
    }
}
