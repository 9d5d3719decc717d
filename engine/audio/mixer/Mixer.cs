namespace Shardwake.Engine;

/// <summary>
/// Sums up everything that sounds, a block at a time, on the sound device's thread. It makes no garbage and waits for
/// nobody.
/// </summary>
sealed class Mixer
{
    /// <summary>Samples on each side.</summary>
    public const int Block = 256;

    readonly MixVoice[] voices = [.. Enumerable.Range(0, 48).Select(_ => new MixVoice())];
    readonly MusicDeck[] decks = [.. Enumerable.Range(0, 4).Select(_ => new MusicDeck())];
    readonly Bus master = new(), output = new();
    readonly Bus music = new(), sounds = new(), speech = new();
    readonly Limiter limiter = new();

    public float peak => limiter.peak;

    public Bus Named(string name) => name switch
    {
        "Master" => master,
        "Music" => music,
        "Voice" => speech,
        _ => sounds,
    };

    /// <summary>Nothing when too much sounds already.</summary>
    public MixVoice? FreeVoice()
    {
        foreach (var voice in voices)
            if (!voice.isBusy) return voice;
        return null;
    }

    /// <summary>Fades out what plays, and starts the new piece if there is one.</summary>
    public void Play(Song? song)
    {
        foreach (var deck in decks) deck.End();
        if (song != null) decks.FirstOrDefault(deck => !deck.isBusy)?.Start(song);
    }

    /// <summary>The next block, left and right in turn.</summary>
    public void Mix(Span<float> samples)
    {
        sounds.Clear();
        speech.Clear();
        music.Clear();
        master.Clear();
        output.Clear();
        foreach (var voice in voices) voice.Mix();
        foreach (var deck in decks) deck.Mix(music);
        sounds.AddTo(master);
        speech.AddTo(master);
        music.AddTo(master);
        master.AddTo(output);
        limiter.Run(output, samples);
    }
}
