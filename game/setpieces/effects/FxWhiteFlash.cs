namespace Shardwake;

/// <summary>The short flash of something large that explodes.</summary>
public sealed class FxWhiteFlash : FxBigFlash
{
    public FxWhiteFlash() => (maxAlpha, timeFactorOut) = (1, 0.45f);
}
