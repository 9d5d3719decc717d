namespace Shardwake;

/// <summary>A sound that is an object: it plays once where it was spawned and goes back to the pool.</summary>
public sealed class PlaySound : Component
{
    [Needed] public AudioSource audioSource = null!;
    public Clip[] sndArray = [];
    public float pitchRange, volumeMin, volumeMax;
}
