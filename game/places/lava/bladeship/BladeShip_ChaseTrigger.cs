namespace Shardwake;

/// <summary>Tells the Dagger behind the ship what to do next, shortly before the screen reaches this place.</summary>
public sealed class BladeShip_ChaseTrigger : Component
{
    [Needed] public BladeShip_Chase bladeShipChase = null!;

    /// <summary>What it is told. An attack of 0 only moves it.</summary>
    public float targetRoll;
    public int setAttackState;

    /// <summary>Written distance ahead of the screen.</summary>
    public float activationDist = 100;

    protected override void OnFrame()
    {
        if (!bladeShipChase.owner.activeInWorld || view.BorderRight + activationDist * Lib.vadDistFac < owner.position.X) return;
        bladeShipChase.targetHeight = owner.position.Y;
        bladeShipChase.newTargetRoll = targetRoll;
        bladeShipChase.setAttackState = setAttackState;
        bladeShipChase.markerPassed = true;
        owner.active = false;
    }
}
