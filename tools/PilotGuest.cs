using SDL;
using static SDL.SDL_Scancode;

namespace Shardwake.Tools;

/// <summary>
/// Plays as a guest does who sits down before the game: with nothing but keys, from the first picture on. It learns what
/// the training asks, flies, skips what is told, and finds its way through the menus by the names of their lines.
/// </summary>
public sealed class PilotGuest
{
    const int TapFrames = 4;

    /// <summary>The lines and buttons that it chooses; from all others it goes on to the next.</summary>
    public string[] wishes = [];

    /// <summary>What it takes where the game asks for them.</summary>
    public int stage = 1, difficulty = 1;

    readonly Pilot pilot = new() { delay = 0.1f };
    readonly PilotStudent student = new();

    static bool isWatching => CameraManager.exists && view.cutsceneActive;
    static bool isAtTitle => MMManager.exists && MMManager.instance.canvTitleScreen.active;

    /// <summary>Call it before each step of the world.</summary>
    public void Act()
    {
        if (Focus.current is { } line) Tap(Choose(line));
        else if (isAtTitle) Tap(SDL_SCANCODE_SPACE);
        else if (game.sceneLoaderAsync.loadingInProgress || !CameraManager.exists) LetGo();
        else if (isWatching) Hold(SDL_SCANCODE_ESCAPE);
        else if (game.gameMode == Modes.Tutorial) student.Act();
        else if (view.playerShip is { controlAbility: 1 }) pilot.Act();
        else LetGo();
    }

    SDL_Scancode Choose(UIButton line)
    {
        var screen = line.owner.GetInParents<MenuScreen>();
        var wrong = screen?.owner.All<ValueLine>().FirstOrDefault(question => Wanted(question) is { } value && value != question.read());
        if (wrong?.owner == line.owner) return wrong.read() < Wanted(wrong) ? SDL_SCANCODE_RIGHT : SDL_SCANCODE_LEFT;
        if (wrong == null && wishes.Contains(line.owner.name)) return SDL_SCANCODE_RETURN;
        // lines are below each other, buttons often side by side
        return screen != null || Time.frame / TapFrames % 2 == 0 ? SDL_SCANCODE_DOWN : SDL_SCANCODE_RIGHT;
    }

    int? Wanted(ValueLine question) => question.keys == MenuTexts.StagesShort ? stage : question.keys == MenuTexts.Difficulties ? difficulty : null;

    static void Tap(SDL_Scancode key)
    {
        if (Time.frame % TapFrames == 0) Hold(key);
        else LetGo();
    }

    /// <summary>This key and no other.</summary>
    public static void Hold(SDL_Scancode key)
    {
        foreach (var binding in Bindings.All) Input.player.Set(binding.action, binding.keys.Contains(key) ? 1 : 0);
    }

    public static void LetGo() => Hold(SDL_SCANCODE_UNKNOWN);
}
