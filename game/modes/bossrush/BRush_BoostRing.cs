namespace Shardwake;

/// <summary>Who flies through it is far ahead a moment later, and past whatever was on the way. Once.</summary>
public sealed class BRush_BoostRing : Component
{
    const float TriggerDistance = 100 * Lib.vadDistFac;

    bool once;

    protected override void OnFrame()
    {
        if (once || view.playerStats is not { canBeTargeted: true } ship || Vector3.Distance(ship.owner.position, owner.position) >= TriggerDistance) return;
        once = true;
        Pool.Spawn(EffectTemplates.Respawn, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        Audio.Play(Sounds.RingPassage, owner.position);
        view.entCenterHandler!.camBoostFactor = 1;
    }
}
