namespace Shardwake;

/// <summary>Swims along under the snow, a little slower than the ship flies. The worm dies with its head, and that with the last segment.</summary>
public sealed class MovIceWormMain : EnemyBehaviour
{
    public float moveSpeedInVadUnits = 16;

    [Needed] public Enm_HP_Manager hpManagerHead = null!;
    [Needed] public Enm_HP_Manager[] hpManagersSegments = null!;

    protected override void OnFrame()
    {
        Move(Vector3.UnitX, moveSpeedInVadUnits);
        // it keeps up where the ground rises
        owner.position += new Vector3(0, view.camAbs.Y, 0);
        if (hpManagersSegments.All(segment => segment.enemyHP <= 0)) hpManagerHead.SetHealthToZero();
        if (hpManagerHead.enemyHP <= 0) hpManager.ignoreZeroHp = false;
    }
}
