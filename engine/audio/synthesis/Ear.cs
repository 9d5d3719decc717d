namespace Shardwake.Engine;

/// <summary>Weighs samples roughly as an ear does: little bass, a bit more brightness.</summary>
struct Ear
{
    Filter noBass, bright;

    public Ear() : this(160) { }

    /// <param name="lowest">Hertz from which it hears well.</param>
    public Ear(float lowest)
    {
        noBass.Tune(lowest);
        bright.Tune(1500);
    }

    public float Hear(float sample)
    {
        float heard = noBass.High(sample);
        return heard + 0.5f * bright.High(heard);
    }
}
