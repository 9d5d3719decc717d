namespace Shardwake;

/// <summary>
/// The factor on all points in arcade mode. Energy orbs fill a gauge, and each full one doubles the factor; without new
/// orbs it drains, the faster the higher it is.
/// </summary>
public sealed class ArcMultiplier : Component
{
    const float IdleTime = 10, OrbValue = 5, MostFill = 210;
    const int TopLevel = 7;

    /// <summary>By level: how much fills it, and how much drains in a tick.</summary>
    static readonly (float full, float drain)[] levels = [(200, 1), (200, 1), (200, 2), (200, 3), (200, 5), (200, 8), (200, 13), (210, 21)];

    [Needed] public Template transWavePlusEffect = null!;

    public float arcGaugeFillrate;

    /// <summary>0 to 7.</summary>
    public int arcMultiplierLevel;

    /// <summary>Until it runs out nothing drains.</summary>
    float timer;
    float fillBefore;
    bool hasGranted;

    public int arcMultiplier => 1 << arcMultiplierLevel;

    float full => levels[arcMultiplierLevel].full;

    public void IncreaseGauge() => arcGaugeFillrate += OrbValue;

    /// <summary>A whole group is down.</summary>
    public void SpawnWavePlusEffect(Vector3 position) =>
        Pool.Spawn(transWavePlusEffect, position).GetInChildren<TextRenderer>()!.text = $"+{game.arcAccBonusWaveDestroyed}";

    protected override void OnFrame()
    {
        if (arcGaugeFillrate > fillBefore) Grow();
        else if (Clock.CountDown(ref timer)) Drain();
        arcGaugeFillrate = fillBefore = Math.Clamp(arcGaugeFillrate, 0, MostFill);

        game.arcCountMultiMax = Math.Max(game.arcCountMultiMax, arcMultiplier);
        if (arcMultiplierLevel == TopLevel && !hasGranted) Grant();
        Show();
    }

    /// <summary>New orbs hold the gauge, but not the one that fills it: a level has to be earned again.</summary>
    void Grow()
    {
        if (arcGaugeFillrate < full || arcMultiplierLevel == TopLevel)
        {
            timer = IdleTime;
            return;
        }
        arcGaugeFillrate -= full;
        arcMultiplierLevel++;
    }

    /// <summary>An empty gauge costs a level, and that of the one below begins full.</summary>
    void Drain()
    {
        arcGaugeFillrate -= levels[arcMultiplierLevel].drain * Clock.ticks;
        if (arcGaugeFillrate > 0 || arcMultiplierLevel == 0) return;
        arcMultiplierLevel--;
        arcGaugeFillrate += full;
    }

    void Grant()
    {
        hasGranted = true;
        if (!game.GetAchievementStatus(Achievements.HighMultiplier)) ui.achBoxManager.TriggerAchievement(Achievements.HighMultiplier);
    }

    void Show()
    {
        ui.arcUiFx.arcMultiplierLevel = arcMultiplierLevel;
        ui.sliderArcGauge.value = arcGaugeFillrate / full;
    }
}
