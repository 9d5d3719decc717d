/*
 * Lists the bindings of all actions as plain data, which Program hands to Devices at the start. An
 * action may have keys, buttons, an axis and a mouse press side by side: Fire answers to five
 * keys, a button and the right trigger. Scancodes stand for places on the keyboard, not letters,
 * so WASD keeps its shape on other layouts.
 */
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;
using static SDL.SDL_Scancode;

namespace Shardwake;

/// <summary>
/// Which keys and buttons mean which action. One hand on WASD and the other on IJKL, or arrows and the lower left row.
/// Hints name the first two keys of each, and its first button.
/// </summary>
public static class Bindings
{
    /// <summary>
    /// The order of keys within a binding matters, since hints name the first two. A key may serve
    /// several actions: Return is in Fire, Confirm and EndDemo, Escape in Pause and Back, so
    /// whoever reads them decides which action counts at the moment. The ten Arm bindings rely on
    /// SDL numbering the digit row 1 to 9 and then 0: i = 0 gets key 1, and i = 9 gets key 0.
    /// </summary>
    public static readonly IReadOnlyList<Binding> All =
    [
        new(Actions.Horizontal) { axis = SDL_GAMEPAD_AXIS_LEFTX },
        new(Actions.Vertical) { axis = SDL_GAMEPAD_AXIS_LEFTY },
        new(Actions.Up) { keys = [SDL_SCANCODE_W, SDL_SCANCODE_UP], buttons = [SDL_GAMEPAD_BUTTON_DPAD_UP] },
        new(Actions.Right) { keys = [SDL_SCANCODE_D, SDL_SCANCODE_RIGHT], buttons = [SDL_GAMEPAD_BUTTON_DPAD_RIGHT] },
        new(Actions.Down) { keys = [SDL_SCANCODE_S, SDL_SCANCODE_DOWN], buttons = [SDL_GAMEPAD_BUTTON_DPAD_DOWN] },
        new(Actions.Left) { keys = [SDL_SCANCODE_A, SDL_SCANCODE_LEFT], buttons = [SDL_GAMEPAD_BUTTON_DPAD_LEFT] },

        new(Actions.Fire)
        {
            keys = [SDL_SCANCODE_J, SDL_SCANCODE_SPACE, SDL_SCANCODE_Z, SDL_SCANCODE_RETURN, SDL_SCANCODE_KP_ENTER],
            buttons = [SDL_GAMEPAD_BUTTON_SOUTH],
            axis = SDL_GAMEPAD_AXIS_RIGHT_TRIGGER,
        },
        new(Actions.GaugeShot) { keys = [SDL_SCANCODE_K, SDL_SCANCODE_X], buttons = [SDL_GAMEPAD_BUTTON_WEST], mouse = MousePress.RightWithLeft },
        new(Actions.Blade) { keys = [SDL_SCANCODE_L, SDL_SCANCODE_C], buttons = [SDL_GAMEPAD_BUTTON_EAST], mouse = MousePress.Wheel },
        new(Actions.Attract)
        {
            keys = [SDL_SCANCODE_I, SDL_SCANCODE_V, SDL_SCANCODE_LSHIFT],
            buttons = [SDL_GAMEPAD_BUTTON_NORTH],
            axis = SDL_GAMEPAD_AXIS_LEFT_TRIGGER,
            mouse = MousePress.Right,
        },
        new(Actions.ForceLeft) { keys = [SDL_SCANCODE_Q, SDL_SCANCODE_U], buttons = [SDL_GAMEPAD_BUTTON_LEFT_SHOULDER], mouse = MousePress.WheelDown },
        new(Actions.ForceRight) { keys = [SDL_SCANCODE_E, SDL_SCANCODE_O], buttons = [SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER], mouse = MousePress.WheelUp },

        new(Actions.Pause) { keys = [SDL_SCANCODE_ESCAPE, SDL_SCANCODE_P], buttons = [SDL_GAMEPAD_BUTTON_START] },
        new(Actions.Confirm) { keys = [SDL_SCANCODE_RETURN, SDL_SCANCODE_KP_ENTER, SDL_SCANCODE_SPACE], buttons = [SDL_GAMEPAD_BUTTON_SOUTH] },
        new(Actions.Back) { keys = [SDL_SCANCODE_ESCAPE, SDL_SCANCODE_BACKSPACE], buttons = [SDL_GAMEPAD_BUTTON_EAST] },
        new(Actions.Developer) { keys = [SDL_SCANCODE_F1] },
        .. Enumerable.Range(0, 10).Select(i => new Binding(Actions.Arm + i) { keys = [SDL_SCANCODE_1 + i] }),
        new(Actions.EndDemo) { keys = [SDL_SCANCODE_RETURN, SDL_SCANCODE_SPACE], buttons = [SDL_GAMEPAD_BUTTON_SOUTH] },
    ];
}
