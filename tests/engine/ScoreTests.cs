/*
 * Parses short scores, renders them to samples and listens to the result: pitch is found by
 * counting waves, silence by the loudest sample. Write puts the line under test below a fixed
 * head. At tempo 120 a beat lasts half a second, so the two bars give eight beats to check.
 */
namespace Shardwake.Tests;

public class ScoreTests
{
    /// <summary>
    /// A plain sine rises through zero once a wave, which HertzAt relies on. The short release
    /// keeps a note out of the next beat.
    /// </summary>
    static readonly Dictionary<string, Instrument> players = new()
    {
        ["pipe"] = new("c4", gate: 1) { new Layer(Wave.Sine) { sustain = 1, release = 0.01f } },
    };

    /// <summary>Two bars of two seconds.</summary>
    static Score Write(string line, string loop = "") =>
        Score.Parse($"tempo 120\nplay One\n{loop}\n[One 2]\nchords Dm | F G7\n{line}", players);

    /// <summary>Counts the waves in a quarter of a second; 0 is silence.</summary>
    static int HertzAt(float[] samples, float second)
    {
        // In a quarter of a second 440 Hz makes 110 waves, times 4. One wave lost at an edge is 4
        // Hz, within the 6 allowed.
        var piece = samples.AsSpan((int)(second * Clip.Rate), Clip.Rate / 4);
        int waves = 0;
        for (int i = 1; i < piece.Length; i++)
            if (piece[i - 1] < 0 && piece[i] >= 0) waves++;
        return piece.ToArray().Max(MathF.Abs) < 0.001f ? 0 : waves * 4;
    }

    [Theory]
    [InlineData("pipe a4 . - a5", "440 0 0 880 440 0 0 880")] // a bar repeats
    [InlineData("pipe a4 - . e | . . . .", "440 440 0 330 0 0 0 0")] // the octave stays
    [InlineData("pipe 1 3 5 8", "294 349 440 587 349 440 588 784")] // above the root of each chord
    [InlineData("pipe 5, . . 5' | 7 . 7 .", "220 0 0 880 659 0 698 0")]
    [InlineData("pipe bb4 . . . | - - - .\n| . ", "466 0 0 0 0 0 0 0")]
    [InlineData("pipe . . . a4 | - - . .", "0 0 0 440 440 440 0 0")] // held over the bar line
    [InlineData("pipe a4 . . . | %", "440 0 0 0 440 0 0 0")]
    public void NotesSoundWhenAndAsWritten(string line, string hertz)
    {
        // Degrees follow the chord of the moment: "1 3 5 8" gives D F A D over Dm, then F A from
        // the F chord and D G from G7.
        var (left, _) = Recording.Of(Write(line), 4);
        var heard = Enumerable.Range(0, 8).Select(beat => HertzAt(left, beat * 0.5f + 0.15f));
        Assert.All(heard.Zip(hertz.Split(' ').Select(int.Parse)), pair => Assert.InRange(pair.First, pair.Second - 6, pair.Second + 6));
    }

    [Fact]
    public void ALoopHasNoSeam()
    {
        var (left, _) = Recording.Of(Write("pipe a4 - - - | - - - -", "loop One"), 12);
        int seam = 4 * Clip.Rate;
        // Compares the second and third rounds of the four-second loop sample by sample.
        Assert.Equal(left.AsSpan(seam, seam).ToArray(), left.AsSpan(2 * seam, left.Length - 2 * seam)[..seam].ToArray());
        float steepest = 0;
        for (int i = seam - 2000; i < seam + 2000; i++) steepest = MathF.Max(steepest, MathF.Abs(left[i] - left[i - 1]));
        // A sine changes by at most tau * 440 / Rate of its height per sample. A click at the seam
        // would be steeper, and silence would miss the lower bound.
        Assert.InRange(steepest, 0.0001f, MathF.Tau * 440 / Clip.Rate * left.Max() * 1.2f);
    }

    [Fact]
    public void AFaultNamesItsLine()
    {
        var fault = Assert.Throws<FormatException>(() => Write("tuba a4"));
        // The empty loop line counts too, which makes the instrument's line the sixth.
        Assert.Contains("line 6: there is no instrument tuba", fault.Message);
    }
}
