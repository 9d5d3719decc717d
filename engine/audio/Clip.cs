namespace Shardwake.Engine;

/// <summary>
/// A sound: mono samples at 48,000 a second. Its length is known from the start; the samples are made when they are
/// first needed, in the background if <see cref="Prepare"/> is called in time.
/// </summary>
public sealed class Clip(string name, float length, Func<float[]> render)
{
    public const int Rate = 48000;

    readonly Lazy<float[]> made = new(render);

    /// <summary>0 not yet, 1 when there is time, 2 at once.</summary>
    int asked;

    public Clip(string name, float[] samples) : this(name, samples.Length / (float)Rate, () => samples) { }

    public string name { get; } = name;

    /// <summary>Seconds.</summary>
    public float length { get; } = length;

    /// <summary>Waits for them if they aren't made yet.</summary>
    public float[] samples => made.Value;

    public bool isReady => made.IsValueCreated;

    /// <summary>The samples if they are there.</summary>
    internal float[]? ready => made.IsValueCreated ? made.Value : null;

    /// <summary>Has the samples made in the background.</summary>
    public void Prepare(bool canWait = false)
    {
        int urgency = canWait ? 1 : 2;
        if (!made.IsValueCreated && Interlocked.Exchange(ref asked, urgency) < urgency) SoundThreads.Do(() => _ = made.Value, canWait);
    }
}
