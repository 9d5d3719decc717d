using SDL;
using static SDL.SDL3;

namespace Shardwake.Tests;

[Collection("screen")]
public class SystemLanguageTests
{
    [Fact]
    public void TheFavouriteComesFirst()
    {
        // whoever runs the tests may have set another one
        SDL_SetHintWithPriority(SDL_HINT_PREFERRED_LOCALES, "pt_BR,de", SDL_HintPriority.SDL_HINT_OVERRIDE);
        Assert.Equal(["pt-BR", "de"], SystemLanguage.preferred);
        SDL_ResetHint(SDL_HINT_PREFERRED_LOCALES);
    }
}
