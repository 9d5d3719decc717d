namespace Shardwake.Link;

/// <summary>What a controller has reported last, and what of it is new in this frame. Its readers fill it, report by report.</summary>
public sealed class ControllerInput(bool isHardwareController)
{
    public const int MaxTouches = 2, ButtonCount = 7, MaxSamples = 30;
    const float DefaultDeadzone = 0.1f, SinDpadThreshold = 0.5f;

    readonly Queue<MotionSample> motion = [];
    float radiusDiscDeadzone = DefaultDeadzone;

    public readonly bool isHardwareController = isHardwareController;

    /// <summary>The form of its reports, which it tells once.</summary>
    public byte version;
    public Orientation uiOrientation;
    public long countPacketsReceived;

    /// <summary>The home button, then the action buttons, and where a finger rests on each.</summary>
    public readonly ButtonState[] buttonStates = new ButtonState[ButtonCount];
    public readonly Vector2[] buttonTouchOffsets = new Vector2[ButtonCount];
    public bool useDiscTouchLocator, useButtonTouchLocator;

    public ButtonState bsDiscUp, bsDiscDn, bsDiscLt, bsDiscRt, bsDiscAny, bsTouchscreen;

    /// <summary>The finger on the disc, and the direction in which it points from the middle.</summary>
    public Vector2 discLocus { get; private set; }
    public Vector2 discVector { get; private set; }
    public float discPressure { get; private set; }
    public bool hasDiscInput { get; private set; }
    public bool isDiscActivated { get; private set; }

    public int numTouches { get; private set; }
    public readonly Vector2[] touches = new Vector2[MaxTouches], touchesClamped = new Vector2[MaxTouches];
    public readonly float[] touchPressures = new float[MaxTouches];
    public readonly byte[] fingerIDs = new byte[MaxTouches];

    /// <summary>The first touch of each report, smoothed.</summary>
    public readonly TouchSmoother smoothTouch = new();

    public Vector3 accelerometer { get; private set; }
    public Quaternion gyroQuat { get; private set; }

    /// <summary>What came since the last frame, oldest first; only what was asked for.</summary>
    public readonly List<Vector3> accelSamples = [];
    public readonly List<Quaternion> gyroSamples = [];
    public readonly List<ushort> inputTimestamps = [];

    public ButtonState homeButtonState => buttonStates[0];
    public ButtonState GetActionButtonState(int i) => buttonStates[i + 1];
    public Vector2 GetButtonLocus(int i) => buttonTouchOffsets[i + 1];

    public void SetDiscDeadzoneRadius(float radius) => radiusDiscDeadzone = radius > 0 ? radius : DefaultDeadzone;

    /// <summary>Once a frame, before anyone looks.</summary>
    public void UpdateInput(OptionalInputs wanted)
    {
        foreach (ref var button in buttonStates.AsSpan()) button.UpdateFrameState();
        bsDiscUp.UpdateFrameState();
        bsDiscDn.UpdateFrameState();
        bsDiscLt.UpdateFrameState();
        bsDiscRt.UpdateFrameState();
        bsDiscAny.UpdateFrameState();
        bsTouchscreen.UpdateFrameState();

        accelSamples.Clear();
        gyroSamples.Clear();
        inputTimestamps.Clear();
        while (motion.TryDequeue(out var sample))
        {
            if (wanted.HasFlag(OptionalInputs.Accelerometer)) accelSamples.Add(sample.acceleration ?? default);
            if (wanted.HasFlag(OptionalInputs.Gyroscope)) gyroSamples.Add(sample.rotation ?? default);
            inputTimestamps.Add(sample.time);
        }
    }

    internal void SetButton(int i, bool isDown) => buttonStates[i].downVolatile = isDown;

    /// <summary>A phone tells where the finger is, a controller made for the game which way it points; neither, and the disc is let go.</summary>
    internal void SetDisc(Vector2? report, float pressure)
    {
        hasDiscInput = report.HasValue;
        discLocus = report ?? default;
        isDiscActivated = isHardwareController ? discLocus != default : discLocus.Length() > radiusDiscDeadzone;
        discVector = !isDiscActivated ? default : isHardwareController ? discLocus : Vector2.Normalize(discLocus);
        discPressure = hasDiscInput ? pressure : 0;

        Press(ref bsDiscUp, discVector.Y >= SinDpadThreshold);
        Press(ref bsDiscDn, discVector.Y <= -SinDpadThreshold);
        Press(ref bsDiscRt, discVector.X >= SinDpadThreshold);
        Press(ref bsDiscLt, discVector.X <= -SinDpadThreshold);
        bsDiscAny.downVolatile = isDiscActivated;
    }

    internal void SetTouchCount(int count)
    {
        numTouches = count;
        bsTouchscreen.downVolatile = count > 0;
    }

    internal void AddMotion(MotionSample sample)
    {
        if (motion.Count == MaxSamples) motion.Dequeue();
        motion.Enqueue(sample);
        accelerometer = sample.acceleration ?? accelerometer;
        gyroQuat = sample.rotation ?? gyroQuat;
    }

    /// <summary>Each report counts as a release of what was down before, also while it stays down.</summary>
    static void Press(ref ButtonState direction, bool isDown)
    {
        direction.downVolatile = false;
        direction.downVolatile = isDown;
    }
}
