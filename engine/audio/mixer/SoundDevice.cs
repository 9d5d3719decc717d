/*
 * Opens an SDL playback stream and feeds it from the mixer. SDL calls Fill whenever the stream
 * wants more, and Fill finds its object through a GCHandle passed as user data. Open returns a
 * device already playing, which the caller must dispose.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Shardwake.Engine;

/// <summary>The machine's sound output, which asks the mixer for samples on a thread of its own.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    readonly Mixer mixer;
    readonly float[] block = new float[Mixer.Block * 2];
    GCHandle self;
    SDL_AudioStream* stream;

    SoundDevice(Mixer mixer) => this.mixer = mixer;

    /// <summary>Nothing if it can't be used.</summary>
    public static SoundDevice? Open(Mixer mixer, SDL_AudioDeviceID which)
    {
        using var quiet = new QuietLibraries();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512");
        var device = new SoundDevice(mixer);
        // Native code can't hold a reference; the handle gives it a number and keeps the object
        // from being collected.
        device.self = GCHandle.Alloc(device);
        var format = new SDL_AudioSpec { format = SDL3.SDL_AUDIO_F32, channels = 2, freq = Clip.Rate };
        device.stream = SDL3.SDL_OpenAudioDeviceStream(which, &format, &Fill, GCHandle.ToIntPtr(device.self));
        if (device.stream != null && SDL3.SDL_ResumeAudioStreamDevice(device.stream)) return device;
        device.Dispose();
        return null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint self, SDL_AudioStream* stream, int bytes, int total)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(self).Target!;
        int size = device.block.Length * sizeof(float);
        fixed (float* data = device.block)
        {
            // Only whole blocks of 2048 bytes are mixed: a request for 3000 gets 4096, and the
            // stream keeps the rest.
            for (; bytes > 0; bytes -= size)
            {
                device.mixer.Mix(device.block);
                SDL3.SDL_PutAudioStreamData(stream, (nint)data, size);
            }
        }
    }

    public void Dispose()
    {
        // The stream goes first, since Fill needs the handle for as long as it can be called.
        if (stream != null) SDL3.SDL_DestroyAudioStream(stream);
        stream = null;
        if (self.IsAllocated) self.Free();
    }
}
