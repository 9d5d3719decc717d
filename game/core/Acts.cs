namespace Shardwake;

/// <summary>Who acts before whom in a frame, for <see cref="OrderAttribute"/>. What isn't named here is at 0.</summary>
public static class Acts
{
    public const int Session = -100;
    public const int Rail = -90;
    public const int Camera = -80;
    public const int ScreenTest = -70;

    /// <summary>A battle's rules may refill health before the health component finds it at 0.</summary>
    public const int BossRules = -60, BossParts = -50;

    /// <summary>Back leaves a screen before its panels see the press.</summary>
    public const int Navigation = -45;

    public const int Health = -40;
    public const int Death = -30;
    public const int Behaviour = 10;

    /// <summary>When all others have been created.</summary>
    public const int Last = 100;
}
