/*
 * Checks voices, buses, output devices and climbing sounds, first without a device, then through
 * SDL's dummy and disk drivers, and last with a recorder. Tone makes the test signal, a sine whose
 * peak is known, so volumes can be compared as numbers. Hear steps the world until the mixer's
 * peak reaches the expected level. The SDL hints must be set before Audio.Open, since the driver
 * is chosen when audio starts.
 */
using SDL;
using static SDL.SDL3;

namespace Shardwake.Tests;

/// <summary>
/// Tests of one collection don't run side by side, which matters here as Audio and the SDL hints
/// are shared by the whole process.
/// </summary>
[Collection("screen")]
public class AudioTests
{
    static Clip Tone(float seconds, float loudness = 0.4f) => new("tone",
        [.. Enumerable.Range(0, (int)(seconds * Clip.Rate)).Select(i => loudness * MathF.Sin(i * MathF.Tau * 480 / Clip.Rate))]);

    /// <summary>
    /// Half a second is 30 frames, or 15 at double pitch. Rows with int.MaxValue never end, either
    /// because they loop or because their bus waits while the time scale is 0, and stop at the
    /// limit of 100.
    /// </summary>
    [Theory]
    [InlineData(AudioBus.Speech, 1, false, 30)]
    [InlineData(AudioBus.Speech, 2, false, 15)]
    [InlineData(AudioBus.Speech, 1, true, int.MaxValue)]
    [InlineData(AudioBus.Sounds, 1, false, int.MaxValue)]
    public void WithoutADeviceAVoiceKeepsItsTimeAndInAPauseTheOthersWait(AudioBus bus, float pitch, bool loops, int frames)
    {
        using var test = new TestWorld();
        var source = new AudioSource { clip = Tone(0.5f), bus = bus, pitch = pitch, loops = loops };
        test.Add("radio", source);
        source.Play();
        Time.scale = 0;
        int heard = 0;
        while (source.isPlaying && heard < 100)
        {
            test.Step();
            heard++;
        }
        Assert.Equal(Math.Min(frames, 100), heard);
        Assert.InRange(source.time, 0, 0.51f);
    }

    [Fact]
    public void SilenceFollowsAnObjectThatIsGone()
    {
        using var test = new TestWorld();
        var source = new AudioSource { clip = Tone(1), loops = true };
        var siren = test.Add("siren", source);
        source.Play();
        test.Step();
        siren.Destroy();
        // No step in between: the voice must end with Destroy itself.
        Assert.False(source.isPlaying);
    }

    [Fact]
    public void TheMixerFollowsTheBuses()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        using var test = new TestWorld();
        using var speakers = Audio.Open([], _ => null);
        // Unknown names must be borne in silence.
        Audio.Play("no such sound", default(Vector3));
        Audio.StartPlaylist("no such music");
        test.Step();
        Assert.Equal(0, Audio.peak);

        var source = new AudioSource { clip = Tone(0.5f), loops = true, isFlat = true, bus = AudioBus.Speech };
        test.Add("radio", source);
        source.Play();
        // A sound in the middle goes to both sides at 0.7071, the root of one half.
        const float full = 0.4f * 0.7071f;
        Hear(test, full);
        Audio.SetVolume(AudioBus.Speech, 0.5f);
        // Speech must not follow the volume of another bus.
        Audio.SetVolume(AudioBus.Sounds, 0);
        Hear(test, full / 2);
        Audio.SetVolume(AudioBus.Master, 0.5f);
        Hear(test, full / 4);
        source.Stop();
        Hear(test, 0);
    }

    /// <summary>Or those that another program has let go.</summary>
    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED)]
    [InlineData(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED)]
    public void SpeakersThatComeLaterAreHeard(SDL_EventType change)
    {
        string file = Path.GetTempFileName();
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk");
        // The path runs through a plain file as if it were a folder, so the device can't be opened
        // at first.
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, Path.Combine(file, "is no folder"));
        using var test = new TestWorld();
        using (var speakers = Audio.Open([], _ => null))
        {
            var source = new AudioSource { clip = Tone(0.5f), loops = true, isFlat = true };
            test.Add("siren", source);
            source.Play();
            test.Step();
            Thread.Sleep(100);
            Assert.Equal(0, Audio.peak);

            SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
            // Now that the path is good, the event alone must make the speakers try again.
            speakers.Take(new SDL_Event { adevice = new() { type = change, which = SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK } });
            Hear(test, 0.4f * 0.7071f);
        }
        // they don't click when the game ends
        Assert.All(File.ReadAllBytes(file)[^64..], part => Assert.Equal(0, part));
        File.Delete(file);
    }

    /// <summary>
    /// Semitones are counted from 600 Hz, close to a D. F# is 4 above it, A 7 and B 9, and the
    /// series starts at the home note named first. In the last row it drops back from 22 to 10
    /// instead of climbing on.
    /// </summary>
    [Theory]
    [InlineData("", new[] { 0, 3, 5, 7, 10, 12 })]
    [InlineData("home F# A B C# E", new[] { 4, 7, 9, 11, 14, 16 })]
    [InlineData("home C D G", new[] { -2, 0, 5, 10, 12, 17, 22, 10 })]
    public void ASeriesClimbsWhereTheMusicIsAtHome(string home, int[] semitones)
    {
        using var test = new TestWorld();
        var score = Score.Parse($"tempo 120\n{home}\nplay Rest\n[Rest 9]", new Dictionary<string, Instrument>());
        var orb = new Sound("orb", 0.3f, spread: 0, climbs: true) { new(Wave.Sine, 600) { sustain = 1 } };
        using var recorder = Audio.Record([orb], _ => score);
        Audio.StartPlaylist("any");
        foreach (int expected in semitones)
        {
            int from = recorder.sounds.left.Count;
            Audio.Play("orb", default(Vector3));
            test.Step(25);
            // Skips the first 480 samples, where the sound sets in, and takes 2400, which is 0.05
            // seconds.
            var heard = recorder.sounds.left.Skip(from + 480).Take(2400).ToList();
            // A rise through zero happens once per wave: 600 Hz gives 30. One wave more or less is
            // about 0.57 semitones, which the tolerance of 0.7 allows for.
            int waves = heard.Zip(heard.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0);
            Assert.Equal(expected, 12 * MathF.Log2(waves / 0.05f / 600), 0.7f);
        }
    }

    /// <summary>The device takes samples in real time, so the change may need a moment.</summary>
    static void Hear(TestWorld test, float expected)
    {
        // Waits up to 250 * 20 ms = 5 seconds, but leaves as soon as the level fits.
        for (int i = 0; i < 250 && MathF.Abs(Audio.peak - expected) > 0.005f; i++)
        {
            test.Step();
            Thread.Sleep(20);
        }
        Assert.Equal(expected, Audio.peak, 0.005f);
    }
}
