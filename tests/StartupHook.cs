using SDL;
using static SDL.SDL3;

/// <summary>A hand inside the real program. The runtime finds it by this name, and each line that it is told is a key to press or an event.</summary>
static class StartupHook
{
    public static void Initialize() => new Thread(Obey) { IsBackground = true }.Start();

    static void Obey()
    {
        while (Console.ReadLine() is { } word)
        {
            if (Enum.TryParse(word, out SDL_Scancode key))
            {
                Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = key, down = true } });
                Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_UP, scancode = key } });
            }
            else
            {
                Push(new() { type = (uint)Enum.Parse<SDL_EventType>(word) });
            }
        }
    }

    static unsafe void Push(SDL_Event happens) => SDL_PushEvent(&happens);
}
