using static SDL.SDL3;

namespace Shardwake.Tests;

[Collection("screen")]
public class SystemLanguageTests
{
    [Fact]
    public void TheFavouriteComesFirst()
    {
        SDL_SetHint(SDL_HINT_PREFERRED_LOCALES, "pt_BR,de");
        Assert.Equal(["pt-BR", "de"], SystemLanguage.preferred);
        SDL_ResetHint(SDL_HINT_PREFERRED_LOCALES);
    }
}
