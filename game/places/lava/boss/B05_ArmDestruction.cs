using System.Collections;

namespace Shardwake;

/// <summary>A piece of an arm that bursts when the Dagger is beaten: the outermost first.</summary>
public sealed class B05_ArmDestruction : Component
{
    [Needed] public Template explosionPrefab = null!;
    public int serialNumber;

    public void StartDestruction() => StartRoutine(CoDestruction());

    IEnumerator CoDestruction()
    {
        float timer = 40 - 1.75f * serialNumber;
        while (!Clock.CountDown(ref timer)) yield return null;
        game.rumblePresets.RumbleExploSmall();
        Pool.Spawn(explosionPrefab, owner.position);
        owner.active = false;
    }
}
