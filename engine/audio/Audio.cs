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

    /// <summary>The highest sample of what sounds now, before the limiter: 1 is full scale.</summary>
    public static float peak => output?.mixer.peak ?? 0;

    [ThreadStatic] static string? current;
    [ThreadStatic] static float start;
    [ThreadStatic] static Dictionary<AudioBus, float>? volumes;
    [ThreadStatic] internal static SoundOutput? output;

    /// <summary>Gives the world a voice until the result is disposed.</summary>
    public static Speakers Open(IEnumerable<Sound> sounds, Func<string, Score?> playlists) => new(sounds, playlists);

    /// <summary>Records what the world sounds like, frame by frame, until the result is disposed.</summary>
    public static Recorder Record(IEnumerable<Sound> sounds, Func<string, Score?> playlists)
    {
        var mixer = new Mixer();
        sounds.SelectMany(sound => sound.clips).AsParallel().ForAll(clip => _ = clip.samples);
        return new Recorder(mixer, Connect(new SoundOutput(mixer, sounds, playlists)));
    }

    internal static SoundOutput Connect(SoundOutput made)
    {
        output = made;
        foreach (var (bus, volume) in volumes ?? []) made.mixer[bus].volume = volume;
        if (playlist != "") made.StartPlaylist(playlist, start);
        return made;
    }

    /// <summary>One sound of a group, once, at a place. Goes on while the game is paused.</summary>
    public static void Play(string group, Vector3 position, float volume = 1)
    {
        listener?.Invoke(group);
        output?.Play(group, position, null, volume);
    }

    /// <summary>The same, moving along with an object.</summary>
    public static void Play(string group, SceneObject follow, float volume = 1)
    {
        listener?.Invoke(group);
        output?.Play(group, follow.position, follow, volume);
    }

    /// <summary>Ends what is still heard of a group.</summary>
    public static void Stop(string group) => output?.Stop(group);

    /// <summary>Starts a playlist and fades the old one out.</summary>
    /// <param name="second">Where it starts.</param>
    public static void StartPlaylist(string name, float second = 0)
    {
        (current, start) = (name, second);
        output?.StartPlaylist(name, second);
    }

    public static void StopPlaylist() => StartPlaylist("");

    /// <summary>From 0 to 1; counts for a device that is opened later, too.</summary>
    public static void SetVolume(AudioBus bus, float volume)
    {
        (volumes ??= [])[bus] = volume;
        output?.mixer[bus].volume = volume;
    }

    internal static void Reset()
    {
        current = "";
        volumes?.Clear();
    }
}
