namespace Shardwake.Tests;

public class PortraitTests
{
    /// <summary>Silence for a second, in which the line is typed, then a second of voice.</summary>
    [Fact]
    public void TheMouthMovesOnlyWhileTheVoiceIsHeard()
    {
        using var play = new GameWorld(cutscenes: false);
        play.FlyIn();
        var radio = play.ui.tppManager;
        radio.AbortAllTppMessages();
        var clip = new Clip("line", [.. Enumerable.Range(0, 2 * Clip.Rate).Select(i => i < Clip.Rate ? 0 : 0.5f * MathF.Sin(i * 0.06f))]);
        Assert.NotEmpty(clip.samples); // makes it ready
        string said = "";
        radio.speak = (line, _) =>
        {
            said = line;
            return clip;
        };
        play.game.langSpeech = 2;
        radio.Say(Ziri.ComeBack);
        play.StepUntil(() => radio.audioSource.isPlaying);
        // read in English, heard in German
        Assert.NotEqual(radio.line.text, said);

        bool IsOpen() => radio.portrait.mouthFrames.Contains(radio.portrait.mouth.picture);
        play.Step(10);
        for (int i = 0; i < 8; i++, play.Step(5)) Assert.False(IsOpen());
        play.Step(30);
        for (int i = 0; i < 8; i++, play.Step(5)) Assert.True(IsOpen());
    }
}
