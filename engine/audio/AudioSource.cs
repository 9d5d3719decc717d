/*
 * Keeps the time of one clip and, while there is a sound output, gives it a voice of the mixer.
 * OnFrame moves the clock and wraps or ends the clip, with or without output; OnLateFrame then
 * starts a voice or steers the one it has. Play, Stop and setting the time let go of the voice.
 */
namespace Shardwake.Engine;

/// <summary>A sound under control: a voice, an engine, a siren. While the game is paused a voice speaks on, all else waits in silence.</summary>
public sealed class AudioSource : Component
{
    public Clip? clip;
    public float volume = 1, pitch = 1;
    public bool loops;
    public AudioBus bus = AudioBus.Sounds;

    /// <summary>Heard the same everywhere.</summary>
    public bool isFlat;

    MixVoice? voice;
    /// <summary>
    /// The voice's life when it was started here; another number means that the voice is no longer
    /// this source's to steer or end.
    /// </summary>
    int voiceLife;
    float seconds, startAt;

    public bool isPlaying { get; private set; }

    bool isWaiting => Time.scale == 0 && bus != AudioBus.Speech;

    /// <summary>Seconds into the clip.</summary>
    public float time
    {
        get => seconds;
        set
        {
            seconds = startAt = value;
            Release();
        }
    }

    /// <summary>Of what is heard right now, 0 to 1.</summary>
    public float loudness
    {
        get
        {
            if (!isPlaying || clip?.ready is not { } samples) return 0;
            int from = Math.Clamp((int)(seconds * Clip.Rate), 0, samples.Length);
            float loudest = 0;
            // The next 800 samples, a sixtieth of a second, or fewer at the clip's end.
            foreach (float sample in samples.AsSpan(from, Math.Min(Clip.Rate / 60, samples.Length - from)))
                loudest = MathF.Max(loudest, MathF.Abs(sample));
            return loudest;
        }
    }

    public void Play()
    {
        isPlaying = clip != null;
        // The setter also releases the old voice, so playing again starts over.
        time = 0;
        if (Audio.output != null) clip?.Prepare();
    }

    public void Stop()
    {
        isPlaying = false;
        Release();
    }

    protected internal override void OnFrame()
    {
        if (!isPlaying || isWaiting) return;
        seconds += Time.Step * pitch;
        if (seconds < clip!.length) return;
        // Keeps the overshoot: 2.1 seconds into a clip of 2 becomes 0.1.
        if (loops) seconds %= clip.length;
        else isPlaying = false;
    }

    protected internal override void OnLateFrame()
    {
        if (!isPlaying || Audio.output is not { } output) return;
        float heard = isWaiting ? 0 : volume;
        var volumes = isFlat ? SoundOutput.Balance(0, heard) : SoundOutput.Heard(owner.position, heard);
        if (voice == null)
        {
            voice = output.mixer.FreeVoice();
            // Without a free voice the next late frame asks again.
            if (voice != null) voiceLife = voice.Start(clip!, output.mixer[bus], volumes, pitch, loops, startAt);
        }
        else if (voice.life == voiceLife)
        {
            voice.Aim(volumes);
            voice.pitch = isWaiting ? 0 : pitch;
        }
    }

    protected internal override void OnDisabled() => Stop();

    void Release()
    {
        if (voice != null && voice.life == voiceLife) voice.End();
        voice = null;
    }
}
