using SDL;
using static SDL.SDL3;

namespace Shardwake.Engine;

/// <summary>Gives the world a voice. Without a sound device the game runs on in silence until one comes.</summary>
public sealed unsafe class Speakers : IDisposable
{
    /// <summary>Frames that the system has to make a device that has just come its usual one, and between two looks for a sound server that has ended.</summary>
    const int Patience = 30, Pause = 120;

    /// <summary>Milliseconds until the device has taken silence.</summary>
    const int Ending = 60;

    readonly World world = World.current;
    readonly IEnumerable<Sound> sounds;
    readonly Func<string, Score?> playlists;
    readonly Mixer mixer = new();
    IDisposable? device;
    SoundOutput? output;
    readonly bool hasServer;
    bool isHeard;

    /// <summary>Asked in the background: a server that has just come back may take half a minute to answer, or to give none.</summary>
    Task<bool?>? hasOutput;

    SDL_AudioDeviceID newcomer;
    int patience;

    internal Speakers(IEnumerable<Sound> sounds, Func<string, Score?> playlists)
    {
        (this.sounds, this.playlists) = (sounds, playlists);
        world.afterFrame += Welcome;
        Start();
        hasServer = SDL_GetCurrentAudioDriver() == "pulseaudio";
        Connect(SoundDevice.Open(mixer, SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK));
        if (!isHeard) Log.Warning($"There is no sound device ({SDL_GetError()}): the game is silent.");
    }

    /// <summary>What the player has set for other games may not work here.</summary>
    static void Start()
    {
        using var quiet = new QuietLibraries();
        if (SDL_GetHint(SDL_HINT_AUDIO_DRIVER) != null && SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, PulseServer.HasOutput() == false ? "alsa" : default, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
    }

    /// <summary>Takes an event of the window.</summary>
    public void Take(SDL_Event e)
    {
        // SDL (seen in 3.5.0-f0e99e7) still lists some devices of a PulseAudio server that has ended
        if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED && !e.adevice.recording && (hasServer || !IsAnyLeft())) isHeard = false;
        if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && !e.adevice.recording && !isHeard)
            (newcomer, patience) = (e.adevice.which, Patience);
        // another program may have had the only one for itself, and is gone when the player comes back from it
        if (e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED && !isHeard && IsAnyLeft())
            (newcomer, patience) = (SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, Patience);
    }

    static bool IsAnyLeft()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count > 0;
    }

    /// <summary>Opened as the usual device, it gives way when the player chooses another one.</summary>
    void Welcome()
    {
        if (hasServer && !isHeard && Time.frame % Pause == 0) hasOutput ??= Task.Run(PulseServer.HasOutput);
        if (hasOutput is { IsCompleted: true })
        {
            bool isBack = hasOutput.Result == true;
            hasOutput = null;
            if (isBack && !isHeard) BeginAnew();
        }
        if (patience == 0) return;
        SDL_AudioSpec format;
        if (SDL_GetAudioDeviceFormat(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null)) newcomer = SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK;
        else if (--patience > 0) return;
        patience = 0;
        device?.Dispose();
        Connect(SoundDevice.Open(mixer, newcomer));
    }

    /// <summary>SDL (seen in 3.5.0-f0e99e7) stays with the PulseAudio server that has ended: devices would open, but nobody would hear them.</summary>
    void BeginAnew()
    {
        device?.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Start();
        Connect(SoundDevice.Open(mixer, SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK));
    }

    void Connect(IDisposable? opened)
    {
        device = opened;
        isHeard = device != null;
        if (isHeard) output ??= Audio.Connect(new SoundOutput(mixer, sounds, playlists));
    }

    public void Dispose()
    {
        world.afterFrame -= Welcome;
        // cut off in the middle of a wave, it would click
        mixer[AudioBus.Master].volume = 0;
        if (isHeard) Thread.Sleep(Ending);
        output?.Dispose();
        device?.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
