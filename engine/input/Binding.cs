using SDL;

namespace Shardwake.Engine;

/// <summary>What a player presses or pushes for one numbered action. Keys go by their place on the keyboard.</summary>
public sealed record Binding(int action)
{
    public SDL_Scancode[] keys { get; init; } = [];
    public SDL_GamepadButton[] buttons { get; init; } = [];

    public MousePress? mouse { get; init; }

    /// <summary>A stick or trigger; right and up are positive.</summary>
    public SDL_GamepadAxis? axis { get; init; }
}
