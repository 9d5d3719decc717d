namespace Shardwake.Link;

/// <summary>
/// Steadies a finger: the average of its last few places, the newest counting most. A fast finger and one that has been
/// down for a while are averaged over more of them.
/// </summary>
public sealed class TouchSmoother
{
    const int MaxPoints = 32, MinWindow = 5, MaxWindow = 8;
    const float SlowSpeed = 0.09f, FastSpeed = 4.1f;
    const long TouchStart = TimeSpan.TicksPerMillisecond * 100;

    readonly record struct Point(Vector2 place, long time);

    readonly List<Point> points = new(MaxPoints);
    bool touchHeld;
    long touchInitiatedTime;

    /// <summary>What a report says of the first finger.</summary>
    public void OnTouchInput(Vector2? place, long now)
    {
        if (place is { } point)
        {
            if (!touchHeld) touchInitiatedTime = now;
            Add(new(point, now));
        }
        touchHeld = place.HasValue;
    }

    /// <summary>Once a frame. A finger that was lifted stays where it was.</summary>
    public Vector2 GetNextPosition(long now)
    {
        if (points.Count == 0) return default;
        if (!touchHeld) Add(Latest(0) with { time = now });

        int window = Math.Min(points.Count, Window(now));
        var average = Latest(Math.Max(window - 1, 0)).place;
        for (int i = window - 2; i >= 0; i--) average = (average + Latest(i).place) / 2;
        return average;
    }

    int Window(long now)
    {
        float ramp = Between(now - touchInitiatedTime, 0, TouchStart, 0.5f, 1);
        return (int)MathF.Round(ramp * MathF.Round(Between(Speed(), SlowSpeed, FastSpeed, MinWindow, MaxWindow)));
    }

    /// <summary>From the middle of the last two places and that of the two before the third.</summary>
    float Speed()
    {
        if (points.Count < 5) return 0;
        Point a = Latest(0), b = Latest(1), c = Latest(3), d = Latest(4);
        float seconds = (a.time + b.time - c.time - d.time) / 2 / (float)TimeSpan.TicksPerSecond;
        return ((a.place + b.place - c.place - d.place) / 2 / seconds).Length();
    }

    static float Between(float value, float from, float to, float low, float high) =>
        low + (high - low) * Math.Clamp((value - from) / (to - from), 0, 1);

    Point Latest(int back) => points[^(back + 1)];

    void Add(Point point)
    {
        if (points.Count == MaxPoints) points.RemoveAt(0);
        points.Add(point);
    }
}
