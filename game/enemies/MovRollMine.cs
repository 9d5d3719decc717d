namespace Shardwake;

/// <summary>Rolls along whatever its probe finds under it, and glows in a slow pulse. On hard each full glow is a volley.</summary>
public sealed class MovRollMine : EnemyBehaviour
{
    const float Speed = 10, SpinPerTick = -15;

    [Needed] public SceneObject rollMineObj = null!;
    [Needed] public Renderer glowObj = null!;

    /// <summary>How much its glow changes in a tick; 255 is full.</summary>
    public float glowIncreaseSpeed = 6.5574f, glowIncreaseSpeedHard = 8.7432f, glowDecreaseSpeed = 91;

    bool glowCooldownPhase;
    float glow;

    protected override void OnFrame()
    {
        Move(owner.right, Speed);
        rollMineObj.Rotate(new Vector3(0, 0, SpinPerTick * Clock.ticks));
        if (isInside) Glow();
        Lib.SetAlpha(glowObj, glow);
    }

    void Glow()
    {
        float rise = Difficulty.Pick(glowIncreaseSpeed, glowIncreaseSpeed, glowIncreaseSpeedHard);
        glow = Math.Clamp(glow + (glowCooldownPhase ? -glowDecreaseSpeed : rise) / 255 * Clock.ticks, 0, 1);
        if (glow == 1 && !glowCooldownPhase && Difficulty.isHard) Fire();
        if (glow is 0 or 1) glowCooldownPhase = glow == 1;
    }
}
