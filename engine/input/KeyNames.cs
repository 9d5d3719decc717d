using SDL;

namespace Shardwake.Engine;

/// <summary>Bindings go by places, but a player reads what is printed there, which differs from country to country.</summary>
public static class KeyNames
{
    /// <param name="letters">What an American keyboard has in those places.</param>
    public static string Printed(string letters) => string.Concat(letters.Select(Printed));

    static string Printed(char letter)
    {
        var key = SDL3.SDL_GetKeyFromScancode(SDL_Scancode.SDL_SCANCODE_A + (letter - 'A'), SDL_Keymod.SDL_KMOD_NONE, true);
        return SDL3.SDL_GetKeyName(key) is { Length: 1 } name ? name : letter.ToString();
    }
}
