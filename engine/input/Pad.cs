using SDL;
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;
using static SDL.SDL3;

namespace Shardwake.Engine;

/// <summary>One connected game pad.</summary>
sealed unsafe class Pad(SDL_JoystickID id) : IDisposable
{
    /// <summary>How long a motor runs on after the last word from the game; it is renewed well before.</summary>
    const uint RumbleMilliseconds = 250;
    const int FramesToRenewal = 6;

    readonly SDL_Gamepad* pad = SDL_OpenGamepad(id);
    Vector2 rumble;
    int framesLeft;

    public readonly SDL_JoystickID id = id;
    public readonly Switches buttons = new((int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT);

    public bool isOpen => pad != null;
    public string name => SDL_GetGamepadName(pad) ?? "Game pad";

    /// <summary>It has one button and two triggers above.</summary>
    bool lacksLeftShoulder => !SDL_GamepadHasButton(pad, SDL_GAMEPAD_BUTTON_LEFT_SHOULDER) && SDL_GamepadHasButton(pad, SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER);

    /// <summary>Where the left shoulder button is missing, the left trigger takes its place and does nothing else.</summary>
    public SDL_GamepadAxis? AxisFor(Binding binding)
    {
        if (!lacksLeftShoulder) return binding.axis;
        if (binding.buttons.Contains(SDL_GAMEPAD_BUTTON_LEFT_SHOULDER)) return SDL_GAMEPAD_AXIS_LEFT_TRIGGER;
        return binding.axis == SDL_GAMEPAD_AXIS_LEFT_TRIGGER ? null : binding.axis;
    }

    /// <summary>Sticks rest inside a round dead zone and grow from 0 at its border.</summary>
    public float Axis(SDL_GamepadAxis axis, float deadZone)
    {
        if (axis is SDL_GAMEPAD_AXIS_LEFT_TRIGGER or SDL_GAMEPAD_AXIS_RIGHT_TRIGGER) return Raw(axis);
        bool isLeft = axis is SDL_GAMEPAD_AXIS_LEFTX or SDL_GAMEPAD_AXIS_LEFTY;
        bool isSideways = axis is SDL_GAMEPAD_AXIS_LEFTX or SDL_GAMEPAD_AXIS_RIGHTX;
        var stick = new Vector2(
            Raw(isLeft ? SDL_GAMEPAD_AXIS_LEFTX : SDL_GAMEPAD_AXIS_RIGHTX),
            -Raw(isLeft ? SDL_GAMEPAD_AXIS_LEFTY : SDL_GAMEPAD_AXIS_RIGHTY));
        float far = stick.Length();
        if (far <= deadZone || deadZone >= 1) return 0;
        stick *= MathF.Min(1, (far - deadZone) / (1 - deadZone)) / far;
        return isSideways ? stick.X : stick.Y;
    }

    public void Rumble(Vector2 wanted)
    {
        wanted = Vector2.Clamp(wanted, Vector2.Zero, Vector2.One);
        if (wanted == rumble && (wanted == Vector2.Zero || --framesLeft > 0)) return;
        rumble = wanted;
        framesLeft = FramesToRenewal;
        SDL_RumbleGamepad(pad, (ushort)(wanted.X * ushort.MaxValue), (ushort)(wanted.Y * ushort.MaxValue), RumbleMilliseconds);
    }

    public void Dispose()
    {
        if (pad != null) SDL_CloseGamepad(pad);
    }

    float Raw(SDL_GamepadAxis axis) => Math.Clamp(SDL_GetGamepadAxis(pad, axis) / 32767f, -1, 1);
}
