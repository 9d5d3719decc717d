/*
 * Strike shows the next lower number and restarts the timer, and Count calls it again when the
 * timer has run out. ContinueManager polls isOver and calls Fall, after which only Drop runs.
 */
namespace Shardwake;

/// <summary>Counts from 10 to 0. Each number is struck like a bell; when nobody goes on, the last one falls.</summary>
public sealed class ContinueCounter : Component
{
    const float StepDuration = 20, GlowRate = 0.225f, StruckGlow = 3;
    const float FallRate = 10, FallDistance = 10;
    static readonly Vector3 drift = new(-0.025f, 0.05f, 0);

    /// <summary>By what they show, 0 to 10.</summary>
    [Needed] public MeshRenderer[] num = null!;

    /// <summary>
    /// One above the highest index, so that the first Strike shows 10. It must come before Count,
    /// which would reach past the end of num.
    /// </summary>
    int shown = 11;
    float timer, glow, fall, tilt;
    Vector3 start;

    public bool isOver { get; private set; }

    public void Fall()
    {
        start = owner.localPosition;
        // Never 0, whichever sign it gets: OnFrame takes any other value than 0 as the sign to
        // drop.
        tilt = Rng.Range(25, 39) * (Rng.value < 0.5f ? -1 : 1);
    }

    protected override void OnStarted() => Strike();

    protected override void OnFrame()
    {
        if (tilt != 0) Drop();
        else if (!isOver) Count();
    }

    void Count()
    {
        // nobody loses a run because a pad ran dry
        if (!game.controllerManager.isPilotAway)
        {
            owner.localEulerAngles += drift * Clock.ticks;
            if (Clock.CountDown(ref timer)) Strike();
        }
        Clock.Advance(ref glow, GlowRate);
        num[shown].emission = Paints.Shard * Mathfx.SmootherStep(StruckGlow, 0, glow);
    }

    void Strike()
    {
        // Tested before counting down, so 0 stays for a whole step before the count is over.
        isOver = shown == 0;
        if (isOver) return;
        shown--;
        (timer, glow) = (StepDuration, 0);
        for (int i = 0; i < num.Length; i++) num[i].enabled = i == shown;
        Audio.Play(Sounds.CountBell, owner);
    }

    void Drop()
    {
        Clock.AdvanceInSeconds(ref fall, FallRate);
        owner.localPosition = Mathfx.Coserp(start, start - new Vector3(0, FallDistance, 0), fall);
        owner.localEulerAngles = owner.localEulerAngles with { Z = Mathfx.Coserp(0, tilt, fall) };
    }
}
