namespace Shardwake;

/// <summary>Flesh that breathes. Without the eye it twitches ever faster.</summary>
public sealed class B02_Body : Component
{
    const float Fastest = 3, Gain = 0.08f;

    /// <summary>Degrees a tick, and how much it swells.</summary>
    public float rate = 7, depth = 0.012f;

    /// <summary>None while it sleeps.</summary>
    public Enm_HP_Manager? eyeHpManager;

    /// <summary>How fast it breathes; 1 is awake and calm.</summary>
    public float animSpeedFactor = 1;

    float breath;

    protected override void OnFrame()
    {
        if (eyeHpManager is { enemyHP: <= 0 }) animSpeedFactor = MathF.Min(Fastest, animSpeedFactor + Gain * Clock.ticks);
        owner.localScale = new Vector3(1 + depth * Clock.Swing(ref breath, rate * animSpeedFactor));
    }
}
