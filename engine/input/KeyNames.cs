using SDL;
using static SDL.SDL_Scancode;

namespace Shardwake.Engine;

/// <summary>Bindings go by places, but a player reads what is printed there, which differs from country to country.</summary>
public static class KeyNames
{
    public static string Printed(SDL_Scancode key) => key switch
    {
        SDL_SCANCODE_RETURN => "Enter",
        SDL_SCANCODE_ESCAPE => "Esc",
        SDL_SCANCODE_UP => "▴",
        SDL_SCANCODE_DOWN => "▾",
        SDL_SCANCODE_LEFT => "◂",
        SDL_SCANCODE_RIGHT => "▸",
        _ => SDL3.SDL_GetKeyName(SDL3.SDL_GetKeyFromScancode(key, SDL_Keymod.SDL_KMOD_NONE, true)) is { Length: > 0 } name
            ? name : SDL3.SDL_GetScancodeName(key) ?? "",
    };
}
