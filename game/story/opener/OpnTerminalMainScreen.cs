/*
 * Runs a wall screen from calm to alarm, with its bar, warning sign and lamp. Add dresses an
 * object that must already carry a MeshRenderer, as its colour is set here and again in each
 * frame. Nothing fills until Receive sets state to 1; Fill then grows the bar and sets 3, after
 * which Blink reddens the screen and flashes the sign. The colours of screen and lamp both follow
 * redness.
 */
namespace Shardwake;

/// <summary>A screen in an empty room. Something comes in; when the bar is full it is an alarm, and nobody reads it.</summary>
public sealed class OpnTerminalMainScreen : Component
{
    const float Wait = 0.6f, FillSeconds = 2.4f, BlinkSeconds = 0.24f, RednessPerTick = 0.1f;
    static readonly Color calm = new(0.3f, 1, 1.5f), alarm = new(1.9f, 0.14f, 0.1f);
    static readonly Color calmLight = Color.Hex(0x3c9ce0), alarmLight = Color.Hex(0xff3824);

    static readonly Mesh
        sign = new MeshBuilder("Alarm sign").Paint(Color.Hex(0xffe2c8), 1.4f)
            .Tube(4, 0.11f, new(-0.95f, -0.8f, 0), new(0, 1.3f, 0), new(0.95f, -0.8f, 0), new(-0.95f, -0.8f, 0))
            .Hull(new(-0.1f, 0.55f, 0), new(0.1f, 0.55f, 0), new(-0.06f, -0.2f, 0), new(0.06f, -0.2f, 0), new(0, 0.2f, 0.05f))
            .Ball(new(0, -0.45f, 0), 0.1f, 1).Build(),
        bar = new MeshBuilder("Bar").Paint(Color.Hex(0xffa888), 1.2f).Box(new(0.5f, 0, 0), new(1, 0.22f, 0.02f)).Build();

    readonly MeshRenderer message = new(sign) { surface = new("sign") { isFogged = false }, enabled = false };
    readonly SceneObject progress = new SceneObject("Bar") { localPosition = new(-1.6f, -1.75f, -0.1f) }.Add(new MeshRenderer(bar));
    readonly PointLight lamp = new() { color = calmLight, range = 26, intensity = 1 };

    readonly PerlinValueRanged flicker = new();

    /// <summary>
    /// Time runs only while the bar fills, so the wait is counted from Receive and not from when
    /// the screen was made.
    /// </summary>
    float time, redness, nextBlink;

    /// <summary>1 comes in, 3 is the alarm.</summary>
    public int state { get; private set; }

    public static OpnTerminalMainScreen Add(SceneObject screen)
    {
        var made = new OpnTerminalMainScreen();
        screen.Get<MeshRenderer>()!.color = calm;
        screen.Add(made)
            .Child("Sign", at: new(0, 0.2f, -0.15f), build: o => o.Add(made.message))
            .Child(made.progress)
            .Child("Light", at: new(0, 0, -5), build: o => o.Add(made.lamp));
        return made;
    }

    public void Receive()
    {
        state = 1;
        Audio.Play(Sounds.TerminalReceive, owner);
    }

    protected override void OnFrame()
    {
        if (state == 1) Fill();
        if (state == 3) Blink();
        owner.Get<MeshRenderer>()!.color = Mathfx.SmootherStep(calm, alarm, redness);
        lamp.color = Color.Lerp(calmLight, alarmLight, redness);
        lamp.intensity = Mathfx.Lerp(1, 3.2f, redness) * flicker.Get(123, 14.4f, 1, 1.2f);
    }

    void Fill()
    {
        time += Time.delta;
        // The bar stays empty for 0.6 seconds and is full at 3. At 1.8 seconds it is half full,
        // which makes it 1.6 long.
        float full = Math.Clamp((time - Wait) / FillSeconds, 0, 1);
        // The bar's mesh begins at its origin, so stretching x moves only the right end, from -1.6
        // towards 1.6. The lower limit keeps the scale off zero.
        progress.localScale = new(MathF.Max(0.01f, full * 3.2f), 1, 1);
        if (full < 1) return;
        state = 3;
        Audio.Play(Sounds.TerminalConfirm, owner);
    }

    void Blink()
    {
        Clock.Advance(ref redness, RednessPerTick);
        nextBlink -= Time.delta;
        if (nextBlink > 0) return;
        // Read before the switch below: a sign about to show gets 0.48 seconds, one about to hide
        // gets 0.24.
        nextBlink = BlinkSeconds * (message.enabled ? 1 : 2);
        message.enabled = !message.enabled;
        if (message.enabled) Audio.Play(Sounds.Beep, owner, volume: 0.5f);
    }
}
