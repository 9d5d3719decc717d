namespace Shardwake.Engine;

/// <summary>
/// Sound by name. Everything keeps its time without a sound device too, since play waits for voices to end.
/// Unknown and empty names are silent.
/// </summary>
public static class Audio
{
    /// <summary>Hears the name of every group that is played; tests listen through it.</summary>
    [ThreadStatic] public static Action<string>? listener;

    /// <summary>The playlist started last; empty after a stop.</summary>
    public static string playlist => current ?? "";

    [ThreadStatic] static string? current;

    /// <summary>One sound of a group, once, at a place. Goes on while the game is paused.</summary>
    public static void Play(string group, Vector3 position, float volume = 1) => listener?.Invoke(group);

    /// <summary>The same, moving along with an object.</summary>
    public static void Play(string group, SceneObject follow, float volume = 1) => listener?.Invoke(group);

    /// <summary>Starts a playlist from its first piece and fades the old one out.</summary>
    public static void StartPlaylist(string name) => current = name;
    public static void StopPlaylist() => current = "";

    /// <summary>0 to 1 for "Master", "SoundFX", "Music" and "Voice".</summary>
    public static void SetVolume(string bus, float volume) { }
    public static float GetVolume(string bus) => 1;
}

/// <summary>A sound rendered once: mono samples at 48,000 a second.</summary>
public sealed record Clip(string name, float[] samples)
{
    public const int Rate = 48000;
    public float length => samples.Length / (float)Rate;
}

/// <summary>A sound under control: a voice, an engine, a siren.</summary>
public sealed class AudioSource : Component
{
    public Clip? clip;
    public float volume = 1, pitch = 1;
    public bool loops;
    public string bus = "SoundFX";

    /// <summary>Heard the same everywhere.</summary>
    public bool isFlat;

    public bool isPlaying { get; private set; }

    /// <summary>Seconds into the clip.</summary>
    public float time { get; set; }

    public void Play() => isPlaying = clip != null;
    public void Stop() => isPlaying = false;
}
