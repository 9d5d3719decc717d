using System.Runtime.InteropServices;
using SDL;

namespace Shardwake.Engine;

/// <summary>What the player would like to read, as the system knows it.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>Such as "de" or "pt-BR", the favourite first; none when the system doesn't say.</summary>
    public static string[] preferred
    {
        get
        {
            int count;
            var found = SDL3.SDL_GetPreferredLocales(&count);
            if (found == null) return [];
            var names = new string[count];
            for (int i = 0; i < count; i++) names[i] = Name(*found[i]);
            SDL3.SDL_free(found);
            return names;
        }
    }

    static string Name(SDL_Locale locale)
    {
        string language = Marshal.PtrToStringUTF8((nint)locale.language)!;
        return Marshal.PtrToStringUTF8((nint)locale.country) is { } country ? $"{language}-{country}" : language;
    }
}
