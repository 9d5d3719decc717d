namespace Shardwake;

/// <summary>Gives its object back to the pool when the show is over.</summary>
public sealed class Effect(float seconds) : Component
{
    public float seconds = seconds;

    protected override void OnFrame()
    {
        seconds -= Time.delta;
        if (seconds <= 0) Pool.Despawn(owner);
    }
}
