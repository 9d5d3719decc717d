namespace Shardwake;

/// <summary>An eye that follows the ship, or what else is in the middle, and can't hold still.</summary>
public sealed class B03_MicroEye : Component
{
    const float TurnRate = 0.4f;

    Vector3 rnd;
    float timer;

    protected override void OnFrame()
    {
        if (Clock.CountDown(ref timer))
        {
            rnd = new Vector3(Rng.Range(-20, 20), Rng.Range(-20, 20), Rng.Range(-20, 20)) * Lib.vadDistFac;
            timer = Rng.Range(5, 15);
        }
        var target = view.playerStats is { isActive: true } ? view.linkedPlayerShip! : view.linkedEntCenter!;
        var wanted = Turn.Look(target.position + rnd - owner.position, Vector3.UnitY);
        owner.rotation = Quaternion.Slerp(owner.rotation, wanted, Math.Clamp(TurnRate * Clock.ticks, 0, 1));
    }
}
