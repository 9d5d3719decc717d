using System.Collections;

namespace Shardwake;

/// <summary>The cover that closes over one scene and opens over the next.</summary>
public sealed class TransitionScreenManager : Component
{
    const float Seconds = 0.45f;

    /// <summary>What is asked for; the cover takes a moment to follow.</summary>
    public bool closeTransitionScreen;

    /// <summary>Both are false while the cover moves.</summary>
    public bool isClosed, isOpen;

    /// <summary>Its halves meet in the middle of the screen.</summary>
    [Needed] public UIRect upperHalf = null!, lowerHalf = null!;
    [Needed] public SceneObject cover = null!;

    /// <summary>Instead of them after the last boss: the story goes on out of the white.</summary>
    [Needed] public UIImage white = null!;

    /// <summary>The game starts behind a closed cover.</summary>
    float closed = 1;

    public void CloseTransition() => closeTransitionScreen = true;
    public void OpenTransition() => closeTransitionScreen = false;

    /// <summary>Closes after so many ticks, unless somebody closes it before.</summary>
    public void CloseTransitionWithDelay(float delay) => StartRoutine(CloseLater(delay));

    IEnumerator CloseLater(float delay)
    {
        for (; delay > 0; delay -= Clock.ticks)
        {
            if (closeTransitionScreen) yield break;
            yield return null;
        }
        closeTransitionScreen = true;
    }

    /// <summary>It also moves while the game is paused: the way out of a pause leads through it.</summary>
    protected override void OnFrame()
    {
        closed = Math.Clamp(closed + (closeTransitionScreen ? Time.Step : -Time.Step) / Seconds, 0, 1);
        isClosed = closeTransitionScreen && closed == 1;
        isOpen = !closeTransitionScreen && closed == 0;
        cover.active = !isOpen;
        float gap = game.storyEnds ? 1 : Mathfx.Hermite(1, 0, closed);
        white.color = Color.White.WithAlpha(game.storyEnds ? closed : 0);
        upperHalf.position = new(0, upperHalf.size.Y * gap);
        lowerHalf.position = new(0, -lowerHalf.size.Y * gap);
    }
}
