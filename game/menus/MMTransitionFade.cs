using System.Collections;

namespace Shardwake;

/// <summary>Covers the picture, lets something change behind it, and clears again.</summary>
public sealed class MMTransitionFade : Component
{
    [Needed] public Fader fader = null!;

    public bool isActive { get; private set; }

    /// <summary>Does nothing while a fade is under way.</summary>
    public void DoTransitionFade(Action change)
    {
        if (!isActive) StartRoutine(Fade(change));
    }

    IEnumerator Fade(Action change)
    {
        isActive = true;
        fader.curve = Mathfx.Coserp;
        fader.FadeTo(1);
        while (!fader.isThere) yield return null;
        change();
        fader.curve = Mathfx.Sinerp;
        fader.FadeTo(0);
        while (!fader.isThere) yield return null;
        isActive = false;
    }
}
