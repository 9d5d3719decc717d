namespace Shardwake;

/// <summary>Short straight strokes over the screen of a controller. Each counts for the frame in which the finger is lifted.</summary>
public sealed class KorvoSwipeDetector
{
    // seconds, and shares of the screen
    const float MaxSwipeTime = 0.5f, MinSwipeDistance = 0.2f, ComfortZone = 0.1f;

    double startTime;
    Vector2 startPos, endPos;

    public bool swipeLeft { get; private set; }
    public bool swipeRight { get; private set; }
    public bool swipeUp { get; private set; }
    public bool swipeDown { get; private set; }

    /// <summary>Once a frame.</summary>
    public void Update(KorvoPlayer? player)
    {
        swipeLeft = swipeRight = swipeUp = swipeDown = false;
        if (player == null) return;
        var finger = player.GetButton(PlayerButton.TouchScreen);
        if (finger.depressed) (startTime, startPos) = (Time.now, player.touchScreenPos);
        if (finger.down) endPos = player.touchScreenPos;
        var way = endPos - startPos;
        if (!finger.released || Time.now - startTime > MaxSwipeTime || way.Length() < MinSwipeDistance) return;
        if (MathF.Abs(way.X) < ComfortZone) (swipeUp, swipeDown) = (way.Y > 0, way.Y < 0);
        if (MathF.Abs(way.Y) < ComfortZone) (swipeRight, swipeLeft) = (way.X > 0, way.X < 0);
    }
}
