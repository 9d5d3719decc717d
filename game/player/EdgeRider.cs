/*
 * Adds up the time spent close to the right border, and starts again from zero at the first step
 * that does not count.
 */
namespace Shardwake;

/// <summary>For the achievement of staying close to the right border, unharmed, for long enough.</summary>
public sealed class EdgeRider : Component
{
    const float Close = 150 * Lib.vadDistFac;

    [Needed] public Craft ship = null!;

    /// <summary>Milliseconds so far.</summary>
    float borderTimer;

    protected override void OnPhysicsStep()
    {
        if (game.GetAchievementStatus(Achievements.RightEdge)) return;
        // The exact 1 and 0 can be met because Craft clamps both values. A stage missing from the
        // table counts too, as null differs from MissionBoss.
        bool counts = game.gameMode is Modes.Mission or Modes.Arcade && StageTable.Find(game.currentStage)?.kind != StageKind.MissionBoss
            && ship is { controlAbility: 1, invulTimer: 0, despawnInitiated: false, playerStats.isDead: false }
            && owner.position.X > view.BorderRight - Close;
        borderTimer = counts ? borderTimer + Time.Step * 1000 : 0;
        if (borderTimer >= game.SVG_Ach30_target) ui.achBoxManager.TriggerAchievement(Achievements.RightEdge);
    }
}
