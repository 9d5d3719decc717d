using SDL;
using static SDL.SDL_GamepadButton;

namespace Shardwake;

/// <summary>What the player is told to press for an action: <see cref="Bindings"/> say where it is.</summary>
public static class Signs
{
    static readonly Dictionary<SDL_GamepadButton, Picture> buttons = new()
    {
        [SDL_GAMEPAD_BUTTON_NORTH] = MenuIcons.NorthButton,
        [SDL_GAMEPAD_BUTTON_EAST] = MenuIcons.EastButton,
        [SDL_GAMEPAD_BUTTON_SOUTH] = MenuIcons.SouthButton,
        [SDL_GAMEPAD_BUTTON_WEST] = MenuIcons.WestButton,
        [SDL_GAMEPAD_BUTTON_LEFT_SHOULDER] = Shoulder("Left shoulder", "M10 62V40C12 26 30 24 46 24V62Z"),
        [SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER] = Shoulder("Right shoulder", "M90 62V40C88 26 70 24 54 24V62Z"),
    };

    /// <summary>What is printed on its first key.</summary>
    public static string Key(int action) => Keys(action)[0];
    public static string[] Keys(int action) => [.. Find(action).keys.Select(KeyNames.Printed)];

    public static Picture Pad(int action) => buttons[Find(action).buttons[0]];

    public static Picture Mouse(int action) => Find(action).mouse switch
    {
        MousePress.Right => MouseIcons.Right,
        MousePress.RightWithLeft => MouseIcons.Both,
        MousePress.Wheel => MouseIcons.Wheel,
        MousePress.WheelUp => MouseIcons.WheelUp,
        MousePress.WheelDown => MouseIcons.WheelDown,
        _ => MouseIcons.Left,
    };

    static Binding Find(int action) => Bindings.All.First(binding => binding.action == action);

    /// <summary>Both are drawn, the one that is meant is filled.</summary>
    static Picture Shoulder(string name, string filled) => Sketch.Make(name, 96,
        [new("M10 62V40C12 26 30 24 46 24V62Z M90 62V40C88 26 70 24 54 24V62Z", 0x7fdcf5, 4), new(filled, 0xf2f7ff)]);
}
