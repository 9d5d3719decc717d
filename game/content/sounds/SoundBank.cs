namespace Shardwake;

/// <summary>Every sound of the game by the name of its group.</summary>
public static class SoundBank
{
    public static readonly IReadOnlyDictionary<string, Sound> All = new[]
    {
        ShipSounds.All, WeaponSounds.All, ItemSounds.All, MenuSounds.All, EnemySounds.All, CreatureSounds.All,
        ExplosionSounds.All, MachineSounds.All, NatureSounds.All, LanternSounds.All, PlaceSounds.All, WheelSounds.All,
        HiveSounds.All, CoreSounds.All,
    }.SelectMany(sounds => sounds).ToDictionary(sound => sound.name);

    /// <summary>For an <see cref="AudioSource"/>, which plays a clip of its own.</summary>
    public static Clip Clip(string name) => All[name].clips[0];
}
