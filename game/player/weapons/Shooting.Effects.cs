namespace Shardwake;

public sealed partial class Shooting
{
    public Particles? pfxBulletShells, pfxMuzzleFlash;

    /// <summary>Gather light at the nose and at each shard.</summary>
    public Particles? pfxChargeShipFront;
    public Particles[] pfxChargeShipForceShard = [], pfxMuzzleFlashForceShard = [];
    public PointLightShotFlash? shotFlashFront;

    /// <summary>Where a gauge shot leaves: at the nose, and at the shard in front of it.</summary>
    public Particles? pfxDischargeNose, pfxDischargeFront;

    bool isGathering;

    void FlashMain(bool isFront)
    {
        pfxBulletShells?.Emit(2);
        shotFlashFront?.Fire();
        if (playerGaugeModeActive) (isFront ? pfxDischargeFront : pfxDischargeNose)?.Emit(2);
        if (isFront) FlashShard(0);
        else pfxMuzzleFlash?.Emit(2);
    }

    void FlashShard(int shard)
    {
        if (pfxMuzzleFlashForceShard.Length > shard) pfxMuzzleFlashForceShard[shard].Emit(2);
    }

    /// <summary>Light gathers where the volley will leave from; gathered shards share one point.</summary>
    void PlayChargeEffects()
    {
        if (isGathering) return;
        isGathering = true;
        Audio.Play(Sounds.Charge, owner);
        if (!isForceInFront) pfxChargeShipFront?.Play();
        int places = pForce.isGathered ? Math.Min(1, localForceLevel) : localForceLevel;
        foreach (var effect in pfxChargeShipForceShard.Take(places)) effect.Play();
    }

    void StopChargeEffects()
    {
        if (!isGathering) return;
        isGathering = false;
        // a full charge rings out
        if (wpnBuildup < 1) Audio.Stop(Sounds.Charge);
        pfxChargeShipFront?.Stop();
        foreach (var effect in pfxChargeShipForceShard) effect.Stop();
    }

    void FollowWeapon()
    {
        var color = MainWeapons.current.muzzleLight;
        if (pfxMuzzleFlash == null || pfxMuzzleFlash.color == color) return;
        pfxMuzzleFlash.color = color;
        foreach (var flash in pfxMuzzleFlashForceShard) flash.color = color;
    }
}
