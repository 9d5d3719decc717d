using System.Collections;

namespace Shardwake;

/// <summary>The end of every boss: its fire vanishes, the victory is booked, it blows up, and behind the white-out the stage is over.</summary>
public sealed class Enm_BossEndRoutine : Component
{
    /// <summary>Its shakes and its white are in <see cref="FxWhiteFlashBoss"/>.</summary>
    public Template bossExploderPrefab = FlashTemplates.Boss;
    [Needed] public SceneObject bossExplosionPosition = null!;

    public bool thisIsTheFinalBoss;

    /// <summary>The explosion waits until the boss sets <see cref="exploTriggerSet"/>. Its arena asks the boss.</summary>
    public bool waitForExploTrigger;
    public bool exploTriggerSet;

    /// <summary>Seconds from the explosion: the stage ends at the white-out, or before it when time is up.</summary>
    public float finalTimer = 9, whiteScreenTimer = 7.85f;

    public bool routineRunning { get; private set; }
    public bool routineFinished { get; private set; }

    /// <summary>Nobody sees now how the boss is taken away.</summary>
    public bool whiteScreenReached { get; private set; }

    protected override void OnCreated()
    {
        if (finalTimer < whiteScreenTimer) Log.Error($"{owner}: the battle would end before the screen is white");
    }

    public void EndBattle() => StartRoutine(BossKilled());

    IEnumerator BossKilled()
    {
        if (routineRunning || routineFinished)
        {
            Log.Warning("!ERROR: Multiple calls to Enm_BossEndRoutine.BossKilled!");
            yield break;
        }
        routineRunning = true;
        var rail = view.entCenterHandler!;
        rail.playerShip.SetInvulnerableAfterBossBattle();
        rail.p2ForceController?.SetInvulnerableAfterBossBattle();
        // what is left of it has guns, too
        stage.EndFire();
        game.isRunWon = thisIsTheFinalBoss;
        game.storyEnds = game.isRunWon && game.gameMode == Modes.Mission;
        BossRewards.Give(thisIsTheFinalBoss);

        while (waitForExploTrigger && !exploTriggerSet) yield return null;
        Pool.Spawn(bossExploderPrefab, bossExplosionPosition.position);
        while (finalTimer > 0 && whiteScreenTimer > 0)
        {
            finalTimer -= Time.delta;
            whiteScreenTimer -= Time.delta;
            whiteScreenReached = whiteScreenTimer <= 0;
            yield return null;
        }
        rail.CallStageEndExternal();
        (routineRunning, routineFinished) = (false, true);
    }
}
