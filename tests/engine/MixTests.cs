/*
 * Plays sounds and music in a TestWorld and measures what Audio mixes, read from the recorder that
 * Audio.Record returns: samples, levels per block and how many of a sound ran at once. The
 * recorder is made before anything is played, and test.Step moves time on by a sixtieth of a
 * second, so counts of steps below are times.
 */
namespace Shardwake.Tests;

public class MixTests
{
    static readonly string[] fight =
        [Sounds.ShipDeath, Sounds.ExplosionHuge, Sounds.ExplosionLarge, Sounds.ExplosionMetal, Sounds.LaserFire, Sounds.ShotDefault];

    [Fact]
    public void AFightNeverClipsNorPilesUpEqualSounds()
    {
        using var test = new TestWorld();
        var sounds = fight.Select(name => SoundBank.All[name]).ToArray();
        using var recorder = Audio.Record(sounds, _ => null);
        for (int frame = 0; frame < 180; frame++)
        {
            // Thirty requests in each step for three seconds; the lower bound on the peak below
            // keeps a silent mix from passing.
            foreach (string name in fight)
                for (int i = 0; i < 5; i++) Audio.Play(name, default(Vector3));
            test.Step();
        }
        Assert.InRange(recorder.left.Max(MathF.Abs), 0.5f, 0.99f);
        // two more may still be fading out
        foreach (var sound in sounds) Assert.InRange(recorder.tallies[sound.name].most, 1, sound.limit + 2);
    }

    [Fact]
    public void EverythingMakesRoomForTheRadio()
    {
        using var test = new TestWorld();
        using var recorder = Audio.Record([], _ => null);
        test.Add("engine", Source(AudioBus.Sounds, 5)).Get<AudioSource>()!.Play();
        var radio = test.Add("radio", Source(AudioBus.Speech, 0.5f)).Get<AudioSource>()!;
        test.Step(30);
        float alone = recorder.moments[^1].sounds;
        radio.Play();
        // The radio's tone lasts 0.5 seconds or 30 steps, so after 25 it still speaks and the
        // engine must be down to between 15 and 40 percent. The 90 steps after that leave time for
        // it to come back.
        test.Step(25);
        Assert.InRange(recorder.moments[^1].sounds, 0.15f * alone, 0.4f * alone);
        test.Step(90);
        Assert.Equal(alone, recorder.moments[^1].sounds, 0.02f * alone);
    }

    [Fact]
    public void APieceTakesOverOnABeat()
    {
        using var test = new TestWorld();
        var (silent, loud) = (Piece("."), Piece("x"));
        using var recorder = Audio.Record([], name => name == "silent" ? silent : loud);
        Audio.StartPlaylist("silent");
        test.Step(84);
        Audio.StartPlaylist("loud");
        test.Step(60);
        // At tempo 60 a beat lasts a second. The change is asked for after 84 steps, or 1.4
        // seconds, so the loud piece must come in on the next beat, at 2.
        Assert.Equal(2, recorder.moments.FindIndex(moment => moment.music > 0) * Recorder.BlockSeconds, 0.02f);
    }

    /// <summary>As after an intro that is skipped. Held back until a beat of what plays, it still begins in the middle of a note.</summary>
    [Fact]
    public void APieceThatBeginsInItsMiddleComesInSoftly()
    {
        using var test = new TestWorld();
        var (silent, held) = (Piece("."), Score.Parse("tempo 60\nplay Bar\n[Bar 1]\nbass f d3 - - -", Instruments.All));
        using var recorder = Audio.Record([], name => name == "silent" ? silent : held);
        Audio.StartPlaylist("silent");
        test.Step(30);
        Audio.StartPlaylist("held", second: 0.502f);
        test.Step(60);
        // Takes a tenth of a second from the first sample that isn't silent; that sample may have
        // at most a hundredth of the loudest, or the entry would click.
        var heard = recorder.music.left.SkipWhile(sample => sample == 0).Take(Clip.Rate / 10).ToList();
        Assert.InRange(MathF.Abs(heard[0]), 0, 0.01f * heard.Max());
    }

    /// <summary>As after a while in which no device took any sound: what was never heard still has all decks.</summary>
    [Fact]
    public void OfManyPiecesAtOnceTheNewestIsHeard()
    {
        using var test = new TestWorld();
        var (silent, loud) = (Piece("."), Piece("x"));
        using var recorder = Audio.Record([], name => name == "silent" ? silent : loud);
        for (int i = 0; i < 6; i++) Audio.StartPlaylist("silent");
        Audio.StartPlaylist("loud");
        // Ends at the first music heard; the bound of 1000 steps makes silence fail rather than
        // hang.
        for (int i = 0; i < 1000 && recorder.moments.All(moment => moment.music == 0); i++)
        {
            test.Step();
            Thread.Sleep(1);
        }
        Assert.Contains(recorder.moments, moment => moment.music > 0);
    }

    static Score Piece(string sign) => Score.Parse($"tempo 60\nplay Bar\nloop Bar\n[Bar 1]\nkick {sign}", Instruments.All);

    static AudioSource Source(AudioBus bus, float seconds) => new()
    {
        clip = new Clip("tone", [.. Enumerable.Range(0, (int)(seconds * Clip.Rate)).Select(i => 0.3f * MathF.Sin(i * MathF.Tau / 100))]),
        bus = bus,
        isFlat = true,
    };
}
