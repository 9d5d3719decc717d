using System.Collections;

namespace Shardwake;

// Shots and explosions for their own sake.

/// <summary>Seconds between the shots of a fan and between fans; degrees from shot to shot.</summary>
public sealed record ShootProfile(float damage, float fireRate, float interval, float spread, int amount)
{
    /// <summary>Where a shot of the fan goes, from 0 on, in degrees from its middle.</summary>
    public float Angle(int shot) => spread * amount * (shot / (float)amount) - (spread * amount * 0.5f - spread / amount);
}

/// <summary>Fires fans while the button is held.</summary>
public sealed class AutoShootTest : Component
{
    [Needed] public ShootProfile shootProfile = null!;
    [Needed] public Template bulletPrefabs = null!;

    protected override void OnEnabled() => StartRoutine(Shoot());

    IEnumerator Shoot()
    {
        yield return Wait.Seconds(shootProfile.fireRate);
        while (true)
        {
            for (int i = 0; shootProfile.amount >= 2 && i < shootProfile.amount; i++)
            {
                if (Input.player.Held(Actions.Fire)) Pool.Spawn(bulletPrefabs, owner.position, owner.rotation * Turn.Euler(0, 0, shootProfile.Angle(i)));
                if (shootProfile.fireRate > 0) yield return Wait.Seconds(shootProfile.fireRate);
            }
            yield return Wait.Seconds(shootProfile.interval);
        }
    }
}

public sealed class SpawnBossExploder : Component
{
    protected override void OnFrame()
    {
        if (Input.player.Pressed(Actions.Confirm)) Pool.Spawn(EffectTemplates.BossExplosion, owner.position);
    }
}

/// <summary>Shows how a shot of the ship's strikes: 0 an ordinary one, 1 the laser's.</summary>
public static class EffektMeister
{
    public static void Show(int type, Vector3 place)
    {
        Log.Info($"Heute mach' ich {type}");
        if (type is 0 or 1) Pool.Spawn(type == 0 ? EffectTemplates.ShotImpact : EffectTemplates.HeavyShotImpact, place);
    }
}
