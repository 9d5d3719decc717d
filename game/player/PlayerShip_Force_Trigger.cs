/*
 * Clears enemy shots that touch a shard and pays the player energy for them; a ship that is not in
 * control still clears them but gains nothing.
 */
namespace Shardwake;

/// <summary>A shard swallows enemy shots and turns them into energy.</summary>
public sealed class PlayerShip_Force_Trigger : Component
{
    const float EnergyOfShot = 1.5f;

    [Needed] public PlayerStats playerStats = null!;
    public string orbAbsorbSound = Sounds.ForceAbsorb;

    protected override void OnTriggerStays(Contact contact)
    {
        if (contact.tag != Tags.EnemyShot || contact.obj.GetInParents<Enm_ProjectileMove>() is not { destroyed: false } shot) return;
        Audio.Play(orbAbsorbSound, owner.position);
        Pool.Spawn(EffectTemplates.AbsorbFlash, contact.point);
        // Once marked, the shot fails the test above, so a longer touch or a second shard doesn't
        // pay again.
        shot.destroyed = true;
        contact.other.enabled = false;
        playerStats.AddEnergy(EnergyOfShot);
    }
}
