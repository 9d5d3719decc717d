/*
 * Adapts the shared craft to the second player: it reads the second input, stays out of the
 * tutorial and trails light while it can be targeted.
 */
namespace Shardwake;

/// <summary>The sphere that the second player steers. Hits throw it about but cost nothing.</summary>
public sealed class P2ForceController : Craft
{
    public TrailRenderer? p2TrailRenderer;
    [Needed] public P2PlaySpawnSound spawnVoice = null!;

    public P2ForceController() => spawnOffset = new Vector3(-12, 3.75f, 0);

    protected override InputPlayer input => Input.players[1];

    public override void SpawnPlayer()
    {
        if (inTutorial || game.currentStage == StageTable.Tutorial) owner.active = false;
        else base.SpawnPlayer();
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        p2TrailRenderer?.isEmitting = playerStats.canBeTargeted;
    }

    protected override void PlaySpawnSound() => spawnVoice.PlaySpawnSoundExternal();

    /// <summary>
    /// Zero still goes through TakeDamage for its shake, rumble, sound and flash, which end once
    /// the sphere is dead or the goal is reached.
    /// </summary>
    public override void ApplyPlayerDamage() => playerStats.TakeDamage(0);
}
