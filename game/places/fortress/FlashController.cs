namespace Shardwake;

/// <summary>Says whose turn it is among barriers that strike one after the other.</summary>
public sealed class FlashController : Component
{
    /// <summary>Ticks for each turn.</summary>
    public float flashDuration = 12;
    public int flashIdMax = 4;

    /// <summary>From 1 on.</summary>
    public int flashIdActive { get; private set; }
    public int next => flashIdActive % flashIdMax + 1;

    float timer;

    protected override void OnFrame()
    {
        if (Clock.CountDown(ref timer)) (timer, flashIdActive) = (flashDuration, next);
    }
}
