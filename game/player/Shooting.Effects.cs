/*
 * Shows the ship's guns at work. FlashMain and FlashShard throw out sparks for single shots,
 * PlayChargeEffects and StopChargeEffects switch the gathering light on and off, and FollowWeapon
 * tints the flashes after weapon. An effect that is null or beyond an array's end is passed over.
 */
namespace Shardwake;

public sealed partial class Shooting
{
    /// <summary>Muzzle light by main weapon.</summary>
    static readonly Color[] muzzleColors = [Color.Hex(0x9ff4ff), Color.Hex(0x58b8ff), Color.Hex(0x8cffd8), Color.Hex(0xd0e8ff)];

    public Particles? pfxBulletShells, pfxMuzzleFlash;

    /// <summary>Gather light at the nose and at each shard.</summary>
    public Particles? pfxChargeShipFront;
    public Particles[] pfxChargeShipForceShard = [], pfxMuzzleFlashForceShard = [];
    public PointLightShotFlash? shotFlashFront;

    void FlashMain(bool isFront)
    {
        pfxBulletShells?.Emit(2);
        shotFlashFront?.Fire();
        // A shot from the front borrows the flash of shard 0.
        if (!isFront) pfxMuzzleFlash?.Emit(2);
        else if (pfxMuzzleFlashForceShard.Length > 0) pfxMuzzleFlashForceShard[0].Emit(2);
    }

    void FlashShard(int shard)
    {
        if (pfxMuzzleFlashForceShard.Length > shard) pfxMuzzleFlashForceShard[shard].Emit(2);
    }

    void PlayChargeEffects()
    {
        // Null and already playing both end here, so repeated calls restart neither the light nor
        // the sound.
        if (pfxChargeShipFront is not { isPlaying: false }) return;
        pfxChargeShipFront.Play();
        Audio.Play(Sounds.Charge, owner);
        for (int i = 0; i < Math.Min(localForceLevel, pfxChargeShipForceShard.Length); i++) pfxChargeShipForceShard[i].Play();
    }

    void StopChargeEffects()
    {
        if (pfxChargeShipFront is not { isPlaying: true }) return;
        pfxChargeShipFront.Stop();
        foreach (var effect in pfxChargeShipForceShard) effect.Stop();
    }

    void FollowWeapon()
    {
        var color = muzzleColors[Math.Clamp(weapon, 0, 3)];
        // The ship's own flash stands for all: while it is null or has the colour, the shards'
        // flashes are left alone.
        if (pfxMuzzleFlash == null || pfxMuzzleFlash.color == color) return;
        pfxMuzzleFlash.color = color;
        foreach (var flash in pfxMuzzleFlashForceShard) flash.color = color;
    }
}
