using SDL;
using static SDL.SDL3;

namespace Shardwake.Engine;

/// <summary>Gives the world a voice. Without a sound device the game runs on in silence until one comes.</summary>
public sealed class Speakers : IDisposable
{
    readonly IEnumerable<Sound> sounds;
    readonly Func<string, Score?> playlists;
    SoundOutput? output;

    internal Speakers(IEnumerable<Sound> sounds, Func<string, Score?> playlists)
    {
        (this.sounds, this.playlists) = (sounds, playlists);
        using (new QuietLibraries()) SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Connect(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK);
        if (output == null) Log.Warning($"There is no sound device ({SDL_GetError()}): the game is silent.");
    }

    /// <summary>Takes an event of the window.</summary>
    public void Take(SDL_Event e)
    {
        if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && !e.adevice.recording && output == null) Connect(e.adevice.which);
    }

    /// <param name="which">One that has just come isn't the usual one yet.</param>
    void Connect(SDL_AudioDeviceID which)
    {
        var mixer = new Mixer();
        if (SoundDevice.Open(mixer, which) is { } device) output = Audio.Connect(new SoundOutput(mixer, device, sounds, playlists));
    }

    public void Dispose()
    {
        output?.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
