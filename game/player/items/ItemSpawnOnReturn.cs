/*
 * Spawns a row of items once if the stage starts after a continue; otherwise the object is
 * switched off. The routine waits for each condition in turn and does not look back at earlier
 * ones.
 */
using System.Collections;

namespace Shardwake;

/// <summary>Items for a player who comes back from the continue screen with nothing.</summary>
public sealed class ItemSpawnOnReturn : Component
{
    const int FramesToSettle = 2;

    /// <summary>One effect and one place for each item.</summary>
    public CreateObject[] createSpawnEffects = [];
    public Template[] transItemsToSpawn = [];
    public SceneObject[] transSpawnPositions = [];
    public float idleBeforeSpawn = 10;

    protected override void OnStarted()
    {
        if (game.returningFromContinueScreen) StartRoutine(SpawnItems());
        else owner.active = false;
    }

    IEnumerator SpawnItems()
    {
        yield return Wait.Frames(FramesToSettle);
        yield return Wait.Until(() => !view.cutsceneActive);
        var bounds = owner.Get<ScreenBoundsCheck>()!;
        yield return Wait.Until(() => bounds.enmInside);
        yield return Wait.Seconds(idleBeforeSpawn / Lib.vadTimeFac);
        // The three arrays run in parallel: effects and positions must be at least as long as the
        // items, or the index fails.
        for (int i = 0; i < transItemsToSpawn.Length; i++)
        {
            createSpawnEffects[i].Create();
            Pool.Spawn(transItemsToSpawn[i], transSpawnPositions[i].position);
        }
    }
}
