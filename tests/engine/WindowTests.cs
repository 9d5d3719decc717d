/*
 * Opens real SDL windows on the offscreen driver and checks their picture, size, focus and
 * closing, and how game and pointer follow them. The constructor sets up a scene that fog colours
 * green, so a test of the picture only has to look for green pixels. The system changes windows
 * with a delay; tests therefore go through Until, which reads events until a condition holds. The
 * collection keeps these tests from running beside others that use SDL, whose state belongs to the
 * whole process.
 */
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Shardwake.Tests;

/// <summary>On a screen of its own, which needs no window manager and covers nobody's work.</summary>
[Collection("screen")]
public sealed unsafe class WindowTests : IDisposable
{
    readonly TestWorld test = new();
    readonly Window window;
    readonly SceneView view;

    public WindowTests()
    {
        // SDL reads the hint when it starts video, so it must be set before the window is made.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        window = new Window("Test", 320, 180);
        view = new SceneView(window.gl);
        (test.world.atmosphere.fog, test.world.atmosphere.fogStart, test.world.atmosphere.fogEnd) = (new Color(0, 1, 0), 0, 1);
        test.Add("Camera", new Camera());
        // The wall stands 20 ahead and the fog is full at a distance of 1, so it appears in the
        // green of the fog.
        test.Add("Wall", new MeshRenderer(new MeshBuilder("Wall").Box(default, new(90, 90, 1)).Build())).localPosition = new(0, 0, 20);
        test.Step();
    }

    public void Dispose()
    {
        // A test may have worked with another window since. The view has to free its resources in
        // the context they were made in, and before that context goes with its window.
        window.Use();
        view.Dispose();
        window.Dispose();
        test.Dispose();
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
    }

    [Fact]
    public void ThePictureFillsEverySize()
    {
        ExpectPicture(320, 180);
        SDL_SetWindowSize(Native("Test"), 640, 360);
        ExpectPicture(640, 360);

        window.isFullScreen = true;
        // The flag alone isn't enough, as the new size may arrive later.
        Until(() => window.isFullScreen && window.size.width > 640);
        ExpectPicture(window.size.width, window.size.height);
        window.isFullScreen = false;
        ExpectPicture(640, 360);
    }

    /// <summary>Players can tell their driver to smooth the edges of every game: such windows take no copies of another size.</summary>
    [Fact]
    public void TheSmallerPictureOfSlowMachinesFillsASmoothedWindow()
    {
        // The attributes count for windows made from now on, hence they are set just before this
        // one and reset right after it.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLEBUFFERS, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLESAMPLES, 4);
        using var smoothed = new Window("Smoothed", 320, 180);
        SDL_GL_ResetAttributes();
        using var coarse = new SceneView(smoothed.gl);
        while (coarse.scale == 1) coarse.Coarsen();
        coarse.Draw(test.world, PictureArea.In(320, 180));
        // ReadPixels takes from the bound read framebuffer, and 0 is the window itself.
        smoothed.gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        uint pixel;
        smoothed.gl.ReadPixels(160, 90, 1, 1, PixelFormat.Rgba, PixelType.UnsignedByte, &pixel);
        // Without the four samples the window would be an ordinary one and the test would show
        // nothing.
        Assert.Equal(4, smoothed.gl.GetInteger(GLEnum.Samples));
        // The bytes are red, green, blue, alpha from the lowest up, so a shift by 8 gives green.
        Assert.True((pixel >> 8 & 255) > 150, $"Green, not {pixel:x8}");
    }

    [Fact]
    public void TellsWhenItLosesTheFocusAndGetsItBack()
    {
        string told = "";
        window.focusChanged += focused => told += focused ? "in " : "out ";
        // Waits for the first focus before hiding the window. As told only grows, a report that
        // came twice would never match.
        Until(() => told == "in ");
        SDL_HideWindow(Native("Test"));
        Until(() => told == "in out ");
        SDL_ShowWindow(Native("Test"));
        Until(() => told == "in out in ");
    }

    [Fact]
    public void ItsCloseButtonClosesIt()
    {
        // Takes in the events from opening, so that only the pushed one can close the window
        // below.
        window.ReadEvents();
        Assert.True(window.isOpen);
        var press = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED };
        SDL_PushEvent(&press);
        window.ReadEvents();
        Assert.False(window.isOpen);
    }

    [Fact]
    public void TheOptionForFullScreenFollowsTheWindowAndTheWindowTheOption()
    {
        Assert.True(Game.Start(test.world, StageTable.MainMenu, new() { window = window }));
        game.isFullScreen = true;
        // The step carries the option to the window. Further down the window changes by itself and
        // the option has to follow.
        test.Step();
        Until(() => window.isFullScreen);

        // who flies by mouse doesn't click beside the game
        (game.menuMode, Input.isMouseInUse) = (GameManager.MenuMode.InGame, true);
        test.Step();
        Assert.True(window.keepsMouse);

        window.isFullScreen = false;
        Until(() => !game.isFullScreen);
        test.Step();
        // Leaving full screen has to set the mouse free again.
        Assert.False(window.keepsMouse);
    }

    /// <summary>As when the bars of a film leave a wide window.</summary>
    [Fact]
    public void AMouseThatIsHeldStillIsFoundAgainWhenThePictureChangesItsShape()
    {
        SDL_SetWindowSize(Native("Test"), 640, 270);
        Until(() => window.size == (640, 270));
        using var devices = new Devices(Bindings.All);
        test.world.readInput = devices.Read;
        var press = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN };
        (press.button.windowID, press.button.x, press.button.y) = (SDL_GetWindowID(Native("Test")), 320, 27);
        (press.button.button, press.button.down) = ((byte)SDLButton.SDL_BUTTON_LEFT, true);
        devices.Take(press);
        test.Step();
        // The press was 27 down in a height of 270.
        Assert.Equal(0.1f, Input.pointer.Y, 0.01f);
        // No mouse event follows. The pointer must be worked out again from its place in the
        // window and the changed picture, or it would stay at 0.1.
        PictureArea.spare = 0.25f;
        test.Step();
        Assert.Equal(0.2f, Input.pointer.Y, 0.01f);
    }

    /// <summary>
    /// Looks just inside two opposite corners, since a picture of a wrong size or place would leave
    /// one of them without green. The pixels are read before Show, because the back buffer isn't
    /// certain to keep them afterwards.
    /// </summary>
    void ExpectPicture(int width, int height)
    {
        Until(() => window.size == (width, height));
        var area = PictureArea.In(width, height);
        view.Draw(test.world, area);
        foreach (var (x, y) in new[] { (area.x + 2, area.y + 2), (area.x + area.width - 3, area.y + area.height - 3) })
        {
            uint pixel;
            window.gl.ReadPixels(x, y, 1, 1, PixelFormat.Rgba, PixelType.UnsignedByte, &pixel);
            Assert.True((pixel >> 8 & 255) > 150, $"Green at {x}, {y} of {width} x {height}, not {pixel:x8}");
        }
        window.Show();
    }

    /// <summary>The system answers when it likes.</summary>
    void Until(Func<bool> happened)
    {
        // Gives up after 300 rounds of 10 milliseconds, about three seconds. The condition is
        // asked many times, and once more at the end, so it must change nothing.
        for (int i = 0; i < 300 && !happened(); i++)
        {
            window.ReadEvents();
            Thread.Sleep(10);
        }
        Assert.True(happened());
    }

    /// <summary>
    /// Finds the window by its title, so windows open together need different ones. Only the list
    /// is disposed here; the window still belongs to whoever made it.
    /// </summary>
    static SDL_Window* Native(string title)
    {
        using var windows = SDL_GetWindows()!;
        for (int i = 0; i < windows.Count; i++)
            if (SDL_GetWindowTitle(windows[i]) == title) return windows[i];
        throw new InvalidOperationException($"No window {title}");
    }
}
