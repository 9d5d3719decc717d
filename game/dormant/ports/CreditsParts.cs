namespace Shardwake;

// Credits of other versions: a roll without an end, and a picture whose height differs.

public sealed class CreditsRoll : Component
{
    const float FadeSpeed = 0.5f, ScrollSpeed = 2, StartY = -1530;

    [Needed] public UIRect rectTransCreditsRoll = null!;
    [Needed] public CanvasGroup canvGrpCreditsRoll = null!;

    protected override void OnEnabled() => (canvGrpCreditsRoll.alpha, rectTransCreditsRoll.position) = (0, new(0, StartY));

    protected override void OnFrame()
    {
        if (Clock.Advance(ref canvGrpCreditsRoll.alpha, FadeSpeed)) rectTransCreditsRoll.position.Y -= ScrollSpeed * Clock.ticks;
    }
}

public sealed class CreditsImageAdjuster : Component
{
    [Needed] public UIRect rectTransform = null!;

    /// <summary>0 leaves it where it is.</summary>
    public float yPosAndroid;

    protected override void OnStarted()
    {
        if (yPosAndroid != 0) rectTransform.position.Y = yPosAndroid;
    }
}
