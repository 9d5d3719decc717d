namespace Shardwake;

/// <summary>Swims along under the snow, a little slower than the ship flies. The worm dies with its head, and that with the last segment.</summary>
public sealed class MovIceWormMain : EnemyBehaviour
{
    /// <summary>The share of the rail's speed that it reaches at most, or it would never leave the screen.</summary>
    const float MostOfRail = 0.75f;

    public float moveSpeedInVadUnits = 16;

    [Needed] public Enm_HP_Manager hpManagerHead = null!;
    [Needed] public Enm_HP_Manager[] hpManagersSegments = null!;

    protected override void OnFrame()
    {
        float step = moveSpeedInVadUnits * Lib.vadDistOverTimeFac * Time.delta;
        // it keeps up where the ground rises
        owner.position += new Vector3(MathF.Min(step, MostOfRail * view.camAbs.X), view.camAbs.Y, 0);
        if (hpManagersSegments.All(segment => segment.enemyHP <= 0)) hpManagerHead.SetHealthToZero();
        if (hpManagerHead.enemyHP <= 0) hpManager.ignoreZeroHp = false;
    }
}
