/*
 * Checks the sound tables against each other and against what is built from them: names, scores
 * and spoken clips.
 */
namespace Shardwake.Tests;

public class SoundContentTests
{
    [Fact]
    public void EveryNamedSoundExists()
    {
        var names = typeof(Sounds).GetFields().Select(field => (string)field.GetValue(null)!);
        Assert.Equal(names.Order(), SoundBank.All.Keys.Order());
    }

    [Fact]
    public void MusicLoopsAndJinglesEnd()
    {
        foreach (string name in Playlists.All.Where(name => name != Playlists.Silence))
        {
            var score = Music.Find(name);
            Assert.True(score != null, name);
            // Exactly one of the two must hold: a name ending in "Jingle" has a score that ends,
            // and any other name has one that loops.
            Assert.True(score.isEndless != name.EndsWith("Jingle"), name);
        }
    }

    [Theory]
    [InlineData(1, "Pilot, the outpost has gone silent. Look alive!")]
    [InlineData(2, "Pilot, der Außenposten schweigt. Augen auf!")]
    [InlineData(3, "パイロット、前哨基地から応答がない。気をつけて！")]
    [InlineData(1, "…")]
    public void ZiriSpeaksAsLongAsOneReads(int language, string text)
    {
        var clip = Voice.Speak(text, language);
        // The upper limit grows with the text: the single "…" in language 1 may last 0.5 + 1 *
        // 0.09 = 0.59 s.
        Assert.InRange(clip.length, 0.3f, 0.5f + text.Length * (language == 3 ? 0.22f : 0.09f));
        Assert.Same(clip, Voice.Speak(text, language));
        Assert.Equal(clip.length, clip.samples.Length / (float)Clip.Rate, 0.01f);
        Assert.InRange(clip.samples.Max(MathF.Abs), 0.01f, 1);
    }
}
