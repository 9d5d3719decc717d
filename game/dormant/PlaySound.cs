namespace Shardwake;

/// <summary>A sound that is an object: it plays once where it was spawned and goes back to the pool.</summary>
public sealed class PlaySound : Component
{
    [Needed] public AudioSource audioSource = null!;

    /// <summary>One of these is drawn each time.</summary>
    public Clip[] sndArray = [];
    public float pitchRange;

    /// <summary>Both 0 leave the volume of the source.</summary>
    public float volumeMin, volumeMax;

    protected override void OnSpawned()
    {
        if (volumeMin != 0 || volumeMax != 0) audioSource.volume = Rng.Range(volumeMin, volumeMax);
        audioSource.pitch = 1 + Rng.Range(-pitchRange, pitchRange);
        audioSource.clip = Rng.Pick(sndArray);
        audioSource.Play();
    }

    protected override void OnFrame()
    {
        if (!audioSource.isPlaying) Pool.Despawn(owner);
    }
}
