/*
 * Feeds keys, mouse and virtual gamepads to Devices and checks what Input reports after a step.
 * Keys and mouse events are handed straight to Take, while those of pads come through SDL's queue,
 * which the local Step empties into Take before it steps the world. The world reads its input
 * through devices.Read, so events count from the next step on. Rumble travels the other way, from
 * Input.player through Devices and SDL to Hear, which notes it in static fields.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Shardwake.Tests;

/// <summary>
/// Hints and attached pads belong to the whole process, so tests that touch them mustn't run side
/// by side.
/// </summary>
[Collection("screen")]
public sealed unsafe class DeviceTests : IDisposable
{
    /// <summary>
    /// These must agree with the order of axes and buttons in Bindings.All.
    /// </summary>
    const int Horizontal = 0, Vertical = 1, Fire = 2;

    /// <summary>
    /// Static because SDL calls Hear through a bare function pointer, with no instance. The values
    /// outlast a test, so whoever counts rumbles sets it to 0 first.
    /// </summary>
    static (ushort low, ushort high) motors;
    static int rumbles;

    readonly TestWorld test = new();
    readonly Devices devices = new(Bindings.All);

    public DeviceTests() => test.world.readInput = devices.Read;

    public void Dispose()
    {
        devices.Dispose();
        test.Dispose();
    }

    [Fact]
    public void KeysEndWhenTheWindowLosesFocusAndShortTapsCount()
    {
        // Down and up both arrive before the step. The tap must still be seen as pressed in one
        // frame and released in the next.
        Key(true);
        Key(false);
        test.Step();
        Assert.True(Input.player.Pressed(Fire));
        test.Step();
        Assert.True(Input.player.Released(Fire));
        Key(true);
        test.Step(2);
        Assert.True(Input.player.Held(Fire));
        // The release of a key goes to whichever window has the focus, so losing it has to end
        // what is held.
        devices.Take(new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST });
        test.Step();
        Assert.False(Input.player.Held(Fire));
    }

    [Fact]
    public void APadSteersRumblesAndMayBePulledOutAndPluggedInAgain()
    {
        // SDL drops pad events while no window of the program has the focus, and these tests open
        // none.
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        string told = "";
        Input.padConnected += () => told += "in ";
        Input.padLost += () => told += "out ";
        var id = AttachPad();
        // The test needs a handle of its own to move the virtual controls, and has to close it
        // itself.
        var pad = SDL_OpenJoystick(id);
        Step();
        Assert.Equal(("in ", 1, true), (told, Input.padCount, Input.isPadInUse));

        SDL_SetJoystickVirtualButton(pad, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH, true);
        // 6000 of 32767 is about 0.18, which has to read as no movement at all.
        SDL_SetJoystickVirtualAxis(pad, 0, 6000);
        Step();
        Assert.True(Input.player.Pressed(Fire));
        Assert.Equal(0, Input.player.Axis(Horizontal));
        SDL_SetJoystickVirtualAxis(pad, 0, short.MinValue);
        Step();
        Assert.Equal(-1, Input.player.Axis(Horizontal));
        Assert.True(Input.isPadInUse);
        SDL_SetJoystickVirtualAxis(pad, 0, 0);
        // SDL counts the vertical axis downwards, so its lowest value is fully up and reads as 1.
        SDL_SetJoystickVirtualAxis(pad, 1, short.MinValue);
        Step();
        Assert.Equal((0, 1), (Input.player.Axis(Horizontal), Input.player.Axis(Vertical)));
        SDL_SetJoystickVirtualAxis(pad, 1, 0);
        Step();
        // The pad's button is still down. A new key press must win over something that is merely
        // held.
        Key(true);
        Step();
        Assert.False(Input.isPadInUse);
        Key(false);

        Input.player.rumble = new(0.5f, 1);
        Step();
        // 0.5 of 65535 is 32767.5, cut to a whole number; X drives the low motor and Y the high
        // one.
        Assert.Equal((32767, 65535), motors);

        SDL_CloseJoystick(pad);
        SDL_DetachVirtualJoystick(id);
        Step();
        Assert.Equal(("in out ", 0), (told, Input.padCount));
        // The button was never released, so pulling out the pad has to end it.
        Assert.False(Input.player.Held(Fire));

        id = AttachPad();
        pad = SDL_OpenJoystick(id);
        Step();
        SDL_SetJoystickVirtualButton(pad, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH, true);
        Step();
        Assert.Equal(("in out in ", true), (told, Input.player.Held(Fire)));
        SDL_CloseJoystick(pad);
        SDL_DetachVirtualJoystick(id);
    }

    [Fact]
    public void OnlyThePadInHandRumblesAndIsMissed()
    {
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        int lost = 0;
        Input.padLost += () => lost++;
        // Both pads are connected, but only the second gets a button press and so becomes the one
        // in hand.
        var (idle, used) = (AttachPad(), AttachPad());
        var pad = SDL_OpenJoystick(used);
        Step();
        SDL_SetJoystickVirtualButton(pad, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH, true);
        Step();
        rumbles = 0;
        Input.player.rumble = Vector2.One;
        Step();
        Assert.Equal(1, rumbles);

        SDL_DetachVirtualJoystick(idle);
        Step();
        // Losing the idle pad is no event for the player; losing the used one, below, is.
        Assert.Equal((0, true), (lost, Input.isPadInUse));
        SDL_CloseJoystick(pad);
        SDL_DetachVirtualJoystick(used);
        Step();
        Assert.Equal((1, false), (lost, Input.isPadInUse));
    }

    [Theory]
    [InlineData(true, Actions.Attract, Actions.ForceLeft)]
    [InlineData(false, Actions.ForceLeft, Actions.Attract)]
    public void TheLeftTriggerStandsInForAShoulderButtonThatIsMissing(bool hasShoulder, int means, int not)
    {
        // With a shoulder button the trigger means Attract. Without one it takes over ForceLeft
        // and must no longer attract.
        PushLeftTrigger(short.MaxValue, hasShoulder);
        Assert.Equal((true, 0), (Input.player.Held(means), Input.player.Axis(not)));
    }

    [Fact]
    public void ATriggerThatTremblesIsNotInUse()
    {
        // The lowest value is a trigger at rest, and 6000 of the 65535 above it are about 0.09.
        // The axis passes that on, but it must not count as use of the pad.
        PushLeftTrigger(short.MinValue + 6000);
        Assert.Equal((true, 0), (Input.player.Axis(Actions.Attract) > 0, Input.uses));
    }

    /// <summary>The left button flies and fires.</summary>
    [Theory]
    [InlineData(false, Actions.Attract, Actions.GaugeShot)]
    [InlineData(true, Actions.GaugeShot, Actions.Attract)]
    public void TheRightMouseButtonMeansSomethingElseBesideTheLeft(bool flies, int means, int not)
    {
        // Where flies is false this sends a release with no press before it, which leaves the left
        // button up.
        Mouse(SDLButton.SDL_BUTTON_LEFT, flies);
        Mouse(SDLButton.SDL_BUTTON_RIGHT, true);
        test.Step();
        Assert.Equal((flies, true, false), (Input.pointerHeld, Input.player.Held(means), Input.player.Held(not)));
    }

    [Theory]
    [InlineData(1, Actions.ForceRight)]
    [InlineData(-1, Actions.ForceLeft)]
    public void ANotchOfTheWheelIsATap(int way, int action)
    {
        var e = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_MOUSE_WHEEL };
        // Finely graded wheels send fractions. Here integer_y stays 0, so no whole notch is
        // reached and no action follows.
        e.wheel.y = way * 0.1f;
        devices.Take(e);
        test.Step();
        Assert.False(Input.player.Held(action));
        (e.wheel.y, e.wheel.integer_y) = (way, way);
        devices.Take(e);
        test.Step();
        Assert.True(Input.player.Pressed(action) && Input.isMouseInUse);
        // A wheel sends no release, so the tap has to end by itself after one frame.
        test.Step();
        Assert.False(Input.player.Held(action));
    }

    void Mouse(SDLButton button, bool down)
    {
        var e = new SDL_Event { type = (uint)(down ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP) };
        e.button.button = (byte)button;
        e.button.down = down;
        devices.Take(e);
    }

    void Key(bool down)
    {
        var e = new SDL_Event { type = (uint)(down ? SDL_EventType.SDL_EVENT_KEY_DOWN : SDL_EventType.SDL_EVENT_KEY_UP) };
        e.key.scancode = SDL_Scancode.SDL_SCANCODE_SPACE;
        e.key.down = down;
        devices.Take(e);
    }

    /// <summary>
    /// For tests with pads: test.Step alone would leave their events in SDL's queue.
    /// </summary>
    void Step()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) devices.Take(e);
        test.Step();
    }

    /// <summary>
    /// The first Step makes the pad known before its trigger moves, the second takes in the
    /// movement. No step follows the detaching, so callers still find the input as the trigger left
    /// it.
    /// </summary>
    void PushLeftTrigger(short far, bool hasShoulder = true)
    {
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        var id = AttachPad(hasShoulder);
        var pad = SDL_OpenJoystick(id);
        Step();
        SDL_SetJoystickVirtualAxis(pad, (int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER, far);
        Step();
        SDL_CloseJoystick(pad);
        SDL_DetachVirtualJoystick(id);
    }

    /// <summary>
    /// The pad stays attached until the caller detaches it by the returned id.
    /// </summary>
    static SDL_JoystickID AttachPad(bool hasShoulder = true)
    {
        // which buttons a pad has is remembered by its name
        fixed (byte* name = hasShoulder ? "Pad"u8 : "Pad with fewer buttons"u8)
        {
            // SDL expects the size of the struct as its version. The mask without the shoulder has
            // every bit set but that button's.
            var desc = new SDL_VirtualJoystickDesc
            {
                version = (uint)sizeof(SDL_VirtualJoystickDesc),
                type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
                name = name,
                naxes = (ushort)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT,
                nbuttons = (ushort)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT,
                button_mask = hasShoulder ? 0 : ~(1u << (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER),
                Rumble = &Hear,
            };
            return SDL_AttachVirtualJoystick(&desc);
        }
    }

    /// <summary>
    /// Native code calls this by pointer, so the calling convention must match and no exception may
    /// escape. Returning true tells SDL that the pad took the rumble.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Hear(IntPtr data, ushort low, ushort high)
    {
        motors = (low, high);
        rumbles++;
        return true;
    }
}
