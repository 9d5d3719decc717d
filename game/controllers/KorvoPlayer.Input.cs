namespace Shardwake;

// what its controller feels: the same all through a frame
public sealed partial class KorvoPlayer
{
    ButtonState blue, red, any;

    public ControllerInput controllerInputReceiver => controller.input;
    public bool isHardwareController => input.isHardwareController;
    public bool isSoftwareController => !isHardwareController;
    public long numControllerPacketsReceived => input.countPacketsReceived;

    ControllerInput input => controller.input;

    // ---- buttons ----

    public ButtonState GetButton(PlayerButton button) => button switch
    {
        PlayerButton.TouchScreen => input.bsTouchscreen,
        PlayerButton.BlueButton => blue,
        PlayerButton.RedButton => red,
        PlayerButton.AnyButton => any,
        PlayerButton.HomeButton => input.homeButtonState,
        PlayerButton.DpadUp => input.bsDiscUp,
        PlayerButton.DpadDown => input.bsDiscDn,
        PlayerButton.DpadLeft => input.bsDiscLt,
        PlayerButton.DpadRight => input.bsDiscRt,
        _ => input.bsDiscAny,
    };

    /// <summary>0 to 5.</summary>
    public ButtonState GetActionButton(int i) => input.GetActionButtonState(i);

    /// <summary>
    /// The same by their lights, of which the first two change places when the controller is held the other way round.
    /// 1, 2 and 5 are blue, the others red.
    /// </summary>
    public ButtonState GetLitButton(int i) => GetActionButton(isTurned && i < 2 ? 1 - i : i);

    /// <summary>How far from the middle of the button the finger is.</summary>
    public Vector2 GetActionButtonLocus(int i) => input.GetButtonLocus(i);

    /// <summary>Its player plays with it in this frame.</summary>
    public bool isInUse => isReady && !isOnControllerMenu && (any.down || isDiscInput || touchScreenIsTouching);

    public readonly ButtonEvents<KorvoPlayer> buttonEvents;

    // ---- disc ----

    /// <summary>The finger is far enough from the middle to point somewhere; or it is just there.</summary>
    public bool isDiscInput => input.isDiscActivated;
    public bool isDiscTouched => input.hasDiscInput;
    public Vector2 discVector => input.discVector;
    public Vector2 discLocus => input.discLocus;
    public float discPressure => input.discPressure;

    /// <summary>The disc as a wheel: from the right towards up in radians, and how far it was turned in this frame.</summary>
    public float discWheelAngle { get; private set; }
    public float discWheelDelta { get; private set; }

    // ---- motion ----

    public Quaternion gyroQuat => input.gyroQuat;
    public Vector3 accelerometer => input.accelerometer;
    public IReadOnlyList<Quaternion> gyroSamples => input.gyroSamples;
    public IReadOnlyList<Vector3> accelSamples => input.accelSamples;
    public IReadOnlyList<ushort> inputTimestamps => input.inputTimestamps;

    // ---- screen ----

    public bool touchScreenIsTouching => input.numTouches > 0;
    public float touchPressure => input.touchPressures[0];

    /// <summary>The first finger, (0, 0) to (1, 1) as the screen is held; freely, it may be beyond.</summary>
    public Vector2 touchScreenPos { get; private set; }
    public Vector2 touchScreenRelPos { get; private set; }
    public Vector2 touchScreenSmoothPos { get; private set; }

    /// <summary>Of the controller, of what its screen shows, and the one that its player has fixed.</summary>
    public Orientation orientation => controller.orientation;
    public Orientation touchscreenOrientation => controller.screenOrientation;
    public Orientation lockedTouchScreenOrientation => controller.lockedOrientation;

    /// <summary>It is held the other way round.</summary>
    public bool isTurned => orientation == Orientation.LandscapeRight;
    public bool isTouchScreenOrientationLocked => lockedTouchScreenOrientation != Orientation.None;

    public event Action<Orientation>? OnDeviceOrientationChanged, OnTouchscreenOrientationChanged, OnLockDeviceOrientationChanged;

    void UpdateInput(long now)
    {
        input.UpdateInput(optControllerInputs);
        touchScreenPos = Turn(input.touchesClamped[0]);
        touchScreenRelPos = Turn(input.touches[0]);
        touchScreenSmoothPos = Turn(input.smoothTouch.GetNextPosition(now));

        blue.downVolatile = IsHeld(1) || IsHeld(2) || IsHeld(5);
        red.downVolatile = IsHeld(0) || IsHeld(3) || IsHeld(4);
        any.downVolatile = blue.downVolatile || red.downVolatile;
        blue.UpdateFrameState();
        red.UpdateFrameState();
        any.UpdateFrameState();
        if (optControllerInputs.HasFlag(OptionalInputs.DiscWheel)) TurnWheel();
    }

    bool IsHeld(int button) => GetLitButton(button).downVolatile;

    /// <summary>A new touch turns nothing; past the right, the shorter way counts.</summary>
    void TurnWheel()
    {
        discWheelDelta = 0;
        if (!isDiscInput) return;
        float before = discWheelAngle;
        discWheelAngle = Measures.RadiansAngleOfUnitVector(discVector);
        if (!input.bsDiscAny.depressed) discWheelDelta = MathF.IEEERemainder(discWheelAngle - before, MathF.Tau);
    }

    /// <summary>Old controllers tell places as if they were always held the same way.</summary>
    Vector2 Turn(Vector2 place) => input.version >= 2 ? place : touchscreenOrientation switch
    {
        Orientation.LandscapeRight => Vector2.One - place,
        Orientation.PortraitUpsideDown => new(1 - place.Y, place.X),
        Orientation.Portrait => new(place.Y, 1 - place.X),
        _ => place,
    };

    /// <summary>It also tells with its input how its screen is turned.</summary>
    void FollowScreen()
    {
        if (input.uiOrientation != Orientation.None) TurnScreen(input.uiOrientation);
    }

    void TurnScreen(Orientation way)
    {
        if (touchscreenOrientation == way) return;
        controller.screenOrientation = way;
        OnTouchscreenOrientationChanged?.Invoke(way);
    }
}
