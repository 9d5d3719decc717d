using SDL;
using static SDL.SDL3;

namespace Shardwake.Engine;

/// <summary>Turns keyboard, mouse and game pads into the players' actions. Any of the others hides the mouse pointer until it moves.</summary>
public sealed class Devices : IDisposable
{
    readonly IReadOnlyList<Binding> bindings;
    readonly Switches keys = new((int)SDL_Scancode.SDL_SCANCODE_COUNT), mouse = new(WheelDown + 1);
    readonly List<Pad> pads = [];
    readonly float[,] written;

    /// <summary>Keys or mouse have been used since a pad was. Before that, whoever plugs one in has it in hand.</summary>
    bool areOthersInUse;

    /// <summary>Where the mouse was last, in its window.</summary>
    (SDL_WindowID window, float x, float y) mousePlace;

    /// <summary>The one that was used last, of several that may lie about.</summary>
    Pad? inHand;

    /// <summary>Behind all buttons that a mouse can have.</summary>
    const int WheelUp = 33, WheelDown = 34;

    /// <summary>A stick or trigger that is pushed further than this is in use.</summary>
    const float InUseFrom = 0.25f;

    public Devices(IReadOnlyList<Binding> bindings)
    {
        this.bindings = bindings;
        written = new float[bindings.Count, Input.players.Count];
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD)) Log.Warning($"Game pads don't work: {SDL_GetError()}");
    }

    /// <summary>Takes an event of the window.</summary>
    public void Take(SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                if (e.key.repeat) break;
                keys.Set((int)e.key.scancode, e.key.down);
                Use(isMouse: false);
                SDL_HideCursor();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                PlaceMouse(e.motion.windowID, e.motion.x, e.motion.y);
                SDL_ShowCursor();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                PlaceMouse(e.button.windowID, e.button.x, e.button.y);
                mouse.Set(e.button.button, e.button.down);
                Use(isMouse: true);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL when e.wheel.integer_y != 0:
                // each notch is a tap; a finger on a trackpad sends many small parts of one
                foreach (bool down in (ReadOnlySpan<bool>)[true, false]) mouse.Set(e.wheel.integer_y > 0 ? WheelUp : WheelDown, down);
                Use(isMouse: true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                keys.ReleaseAll();
                mouse.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED: Connect(e.gdevice.which); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED: Disconnect(e.gdevice.which); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (Find(e.gbutton.which) is not { } pad) break;
                pad.buttons.Set(e.gbutton.button, e.gbutton.down);
                Use(pad);
                SDL_HideCursor();
                break;
        }
    }

    /// <summary>Once before each step of the world. What rests is left to others who write actions.</summary>
    public void Read()
    {
        for (int i = 0; i < bindings.Count; i++)
        {
            for (int player = 0; player < Input.players.Count; player++)
            {
                float value = Value(bindings[i], player), before = written[i, player];
                if (value != before && MathF.Max(MathF.Abs(value), MathF.Abs(before)) > InUseFrom) Input.uses++;
                if (value != 0 || before != 0) Input.players[player].Set(bindings[i].action, written[i, player] = value);
            }
        }
        Input.pointerHeld = mouse[(int)SDLButton.SDL_BUTTON_LEFT];
        if (Input.pointerHeld)
        {
            Input.uses++;
            // the picture may change its shape under a mouse that rests
            FindPointer();
        }
        keys.EndFrame();
        mouse.EndFrame();
        for (int i = 0; i < pads.Count; i++)
        {
            pads[i].buttons.EndFrame();
            pads[i].Rumble(IsSteering(pads[i]) ? Input.players[PlayerOf(i)].rumble : Vector2.Zero);
        }
    }

    public void Dispose()
    {
        foreach (var pad in pads) pad.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    void PlaceMouse(SDL_WindowID window, float x, float y)
    {
        mousePlace = (window, x, y);
        FindPointer();
    }

    unsafe void FindPointer()
    {
        int width, height;
        if (SDL_GetWindowSize(SDL_GetWindowFromID(mousePlace.window), &width, &height))
            Input.pointer = PictureArea.In(width, height).Share(mousePlace.x, mousePlace.y);
    }

    static int PlayerOf(int pad) => Input.isShared && pad > 0 ? 1 : 0;

    /// <summary>The strongest of everything that is bound to it.</summary>
    float Value(Binding binding, int player)
    {
        float value = 0;
        if (player == 0)
            foreach (var key in binding.keys)
                if (keys[(int)key]) return 1;
        if (player == 0 && binding.mouse is { } press && IsDown(press)) return 1;
        for (int i = 0; i < pads.Count; i++)
        {
            if (PlayerOf(i) != player) continue;
            foreach (var button in binding.buttons)
                if (pads[i].buttons[(int)button]) return 1;
            if (pads[i].AxisFor(binding) is not { } axis) continue;
            float pushed = pads[i].Axis(axis, Input.players[player].deadZone);
            if (MathF.Abs(pushed) > InUseFrom) Use(pads[i]);
            if (MathF.Abs(pushed) > MathF.Abs(value)) value = pushed;
        }
        return value;
    }

    bool IsDown(MousePress press)
    {
        bool left = mouse[(int)SDLButton.SDL_BUTTON_LEFT], right = mouse[(int)SDLButton.SDL_BUTTON_RIGHT];
        return press switch
        {
            MousePress.Right => right && !left,
            MousePress.RightWithLeft => right && left,
            MousePress.Wheel => mouse[(int)SDLButton.SDL_BUTTON_MIDDLE],
            MousePress.WheelUp => mouse[WheelUp],
            _ => mouse[WheelDown],
        };
    }

    void Use(bool isMouse) => (Input.isPadInUse, Input.isMouseInUse, areOthersInUse) = (false, isMouse, true);
    void Use(Pad pad) => (Input.isPadInUse, areOthersInUse, inHand) = (true, false, pad);
    bool IsSteering(Pad pad) => Input.isShared || pad == inHand;

    Pad? Find(SDL_JoystickID id)
    {
        foreach (var pad in pads)
            if (pad.id == id) return pad;
        return null;
    }

    void Connect(SDL_JoystickID id)
    {
        if (Find(id) != null) return;
        var pad = new Pad(id);
        if (!pad.isOpen) return;
        pads.Add(pad);
        inHand ??= pad;
        CountPads();
        Input.isPadInUse |= !areOthersInUse;
        Input.padConnected?.Invoke();
    }

    void Disconnect(SDL_JoystickID id)
    {
        if (Find(id) is not { } pad) return;
        pads.Remove(pad);
        pad.Dispose();
        CountPads();
        if (!IsSteering(pad)) return;
        inHand = null;
        Input.padLost?.Invoke();
    }

    void CountPads()
    {
        Input.padCount = pads.Count;
        Input.isPadInUse &= pads.Count > 0;
        Input.padNames = string.Join(", ", pads.CountBy(pad => pad.name).Select(same => same.Value > 1 ? $"{same.Value} × {same.Key}" : same.Key));
    }
}
