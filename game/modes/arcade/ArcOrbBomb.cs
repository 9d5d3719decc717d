namespace Shardwake;

/// <summary>A barrel that bobs in the way of enemies. Shot down it is counted, and takes with it who is near.</summary>
public sealed class ArcOrbBomb : Component
{
    const float BobRate = 12, RollRate = 5, Tilt = 10, Bob = 10 * Lib.vadDistFac;

    Enm_HP_Manager hpManager = null!;
    float phase = Rng.Range(0f, 360f), roll, height;

    protected override void OnStarted()
    {
        owner.active = game.gameMode == Modes.Arcade;
        if (!owner.active) return;
        hpManager = owner.Get<Enm_HP_Manager>()!;
        height = owner.position.Y;
        game.arcCountBombsTotal++;
        game.arcCountBombsTotalDisplay++;
    }

    protected override void OnFrame()
    {
        if (!hpManager.ignoreZeroHp) return;
        float wave = Clock.Swing(ref phase, BobRate);
        roll += RollRate * Clock.ticks;
        owner.position = owner.position with { Y = height + Bob * wave };
        owner.localEulerAngles = new(roll, 0, Tilt * wave);
        if (hpManager.enemyHP <= 0) Burst();
    }

    /// <summary>Once: from here on it dies as enemies do.</summary>
    void Burst()
    {
        game.arcCountBombs++;
        game.arcCountBombsTotal--;
        if (game.arcCountBombsTotal == 0) ui.achBoxManager.TriggerAchievement(Achievements.AllBombs);
        hpManager.ignoreZeroHp = false;
        hpManager.CheckHealth();
    }
}
