namespace Shardwake;

/// <summary>Counts steps as time goes by, forwards or back.</summary>
public sealed class LedOffsetter
{
    float deltaPerSec, offsetAccumulator;

    public int offset { get; private set; }
    public bool isPaused;
    public bool isActive => deltaPerSec != 0 && !isPaused;

    /// <summary>Steps a second, from 0 on.</summary>
    public void Start(float speed)
    {
        (deltaPerSec, isPaused) = (speed, false);
        Reset(0);
    }

    public void Stop() => deltaPerSec = 0;
    public void Reset(int value) => offsetAccumulator = offset = value;

    /// <summary>Once a frame; true if it has come to another step.</summary>
    public bool Update()
    {
        if (!isActive) return false;
        int before = offset;
        offsetAccumulator += deltaPerSec * Time.delta;
        offset = (int)MathF.Floor(offsetAccumulator);
        return offset != before;
    }
}
