using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Shardwake.Engine;

/// <summary>The game's window and its drawing context. Hidden ones serve for pictures and tests.</summary>
public sealed unsafe class Window : IDisposable
{
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;

    public readonly GL gl;

    /// <summary>Every event of the system: keys, pads, mouse, touch.</summary>
    public event Action<SDL_Event>? events;

    public event Action<bool>? focusChanged;

    /// <summary>By whomever: the program, the player's keys or the desktop.</summary>
    public event Action<bool>? fullScreenChanged;

    /// <summary>False once the player has closed it.</summary>
    public bool isOpen { get; private set; } = true;

    /// <exception cref="NotSupportedException">There is no screen, or its driver is too old.</exception>
    public Window(string title, int width, int height, bool isHidden = false)
    {
        using var quiet = new QuietLibraries();
        DriverMemory.Keep();
        // or the menu on macOS would be that of "dotnet"
        if (!isHidden) SDL_SetAppMetadata(title, null, null);
        // whether to close is decided in ReadEvents
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        bool canHide = isHidden && OperatingSystem.IsLinux();
        // what the player has set for other games may not work here; a busy screen refuses now and then, and what is hidden needs none
        bool isReady = (hasScreen || !canHide) && (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) || Open(default)) || canHide && Open("offscreen"u8);
        Check(quiet, isReady, "There is no screen to play on");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | (isHidden
            ? SDL_WindowFlags.SDL_WINDOW_HIDDEN
            : SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        window = SDL_CreateWindow(title, width, height, flags);
        Check(quiet, window != null, "The window can't be opened");
        if (!isHidden) Fit(width, height);
        context = SDL_GL_CreateContext(window);
        Check(quiet, context != null, "The graphics driver is missing or too old: the game needs OpenGL 3.3");
        SDL_GL_SetSwapInterval(isHidden ? 0 : 1);
        gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    /// <summary>On a dense screen as large as everything else there, and nowhere larger than the room beside the desktop's own bars.</summary>
    void Fit(int width, int height)
    {
        var screen = SDL_GetDisplayForWindow(window);
        SDL_Rect free;
        int top = 0, bottom = 0;
        if (!SDL_GetDisplayUsableBounds(screen, &free)) return;
        SDL_GetWindowBordersSize(window, &top, null, &bottom, null);
        float scale = Math.Min(SDL_GetDisplayContentScale(screen), Math.Min((float)free.w / width, (float)(free.h - top - bottom) / height));
        if (scale is 1 or <= 0) return;
        (width, height) = ((int)(width * scale), (int)(height * scale));
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, free.x + (free.w - width) / 2, free.y + (free.h + top - bottom - height) / 2);
    }

    /// <param name="driver">None for any that works.</param>
    static bool Open(Utf8String driver)
    {
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, driver, SDL_HintPriority.SDL_HINT_OVERRIDE);
        bool isReady = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        return isReady;
    }

    static bool hasScreen => Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 }
        || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    /// <summary>In pixels, which are smaller than the system's units on dense screens.</summary>
    public (int width, int height) size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    /// <summary>Pictures a second that its screen shows; 0 if the system doesn't tell.</summary>
    public float refreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    public bool isFullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(window, value);
    }

    /// <summary>Minimised, or wholly covered where the system tells.</summary>
    public bool isOutOfSight => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;

    /// <summary>The mouse can't leave it while it has the focus, which a click on the next screen would take away.</summary>
    public bool keepsMouse
    {
        get => SDL_GetWindowMouseGrab(window);
        set => SDL_SetWindowMouseGrab(window, value);
    }

    /// <summary>For bars and lists of open windows, from a file that has it 128 wide, too.</summary>
    public void SetIcon(Stream file)
    {
        using var encoded = SKData.Create(file);
        using var bitmap = SKBitmap.Decode(encoded, new SKImageInfo(128, 128, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var icon = SDL_CreateSurfaceFrom(bitmap.Width, bitmap.Height, SDL_PIXELFORMAT_RGBA32, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>Hands out what has happened since the last call.</summary>
    public void ReadEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: isOpen = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED when !IsSlip(): isOpen = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    StickyKeys.AskNobody();
                    focusChanged?.Invoke(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    StickyKeys.AskAsBefore();
                    focusChanged?.Invoke(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN: fullScreenChanged?.Invoke(true); break;
                case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN: fullScreenChanged?.Invoke(false); break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(e.key): isFullScreen = !isFullScreen; continue;
            }
            events?.Invoke(e);
        }
    }

    /// <summary>Draws go here from now on: the newest window has them until another one asks.</summary>
    public void Use() => SDL_GL_MakeCurrent(window, context);

    /// <summary>Shows what has been drawn.</summary>
    public void Show() => SDL_GL_SwapWindow(window);

    public void Dispose()
    {
        StickyKeys.AskAsBefore();
        gl.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Windows is where a program that is started from its folder has no terminal to say it in.</summary>
    public static void ShowTrouble(string title, string trouble)
    {
        if (OperatingSystem.IsWindows()) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, trouble, null);
    }

    /// <summary>On macOS Cmd+W closes windows, and who flies up with W has the thumb beside Cmd. Cmd+Q still ends the game.</summary>
    static bool IsSlip() => OperatingSystem.IsMacOS() && (SDL_GetModState() & SDL_Keymod.SDL_KMOD_GUI) != 0;

    static bool IsFullScreenKey(in SDL_KeyboardEvent key) => !key.repeat
        && (key.key == SDL_Keycode.SDLK_F11 || key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    /// <summary>If nobody catches the trouble, the program ends before any "using" does, and could no longer say it.</summary>
    static void Check(QuietLibraries quiet, bool worked, string trouble)
    {
        if (worked) return;
        quiet.Dispose();
        throw new NotSupportedException($"{trouble} ({SDL_GetError()}).");
    }
}
