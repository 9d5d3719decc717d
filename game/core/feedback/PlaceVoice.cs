namespace Shardwake;

/// <summary>What a place sounds like by itself: it swells as the rail comes near, and falls silent behind it.</summary>
public sealed class PlaceVoice : Component
{
    [Needed] public AudioSource source = null!;

    /// <summary>Places of the rail between which it is heard in full, and how far around them it fades.</summary>
    public float from, to, fade;

    protected override void OnFrame()
    {
        float x = view.linkedEntCenter!.position.X;
        source.volume = Math.Clamp(1 - MathF.Max(from - x, x - to) / fade, 0, 1);
        if (source.volume > 0 == source.isPlaying) return;
        if (source.isPlaying) source.Stop();
        else source.Play();
    }
}
