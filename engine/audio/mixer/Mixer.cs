namespace Shardwake.Engine;

/// <summary>
/// Sums up everything that sounds, a block at a time, on the sound device's thread. It makes no garbage and waits for
/// nobody.
/// </summary>
sealed class Mixer
{
    /// <summary>Samples on each side.</summary>
    public const int Block = 256;

    /// <summary>What music at its loudest and sounds keep while somebody speaks.</summary>
    const float MusicUnderSpeech = 0.3f, SoundsUnderSpeech = 0.25f;

    /// <summary>The power of music that needn't step back for speech, and how quickly its loudness is followed.</summary>
    const float SoftMusic = 0.0003f, Following = Block / (0.4f * Clip.Rate);

    /// <summary>They make room at once and come back slowly, or they would pump between the words.</summary>
    const float StepBack = Block / (0.04f * Clip.Rate), ComeBack = Block / (0.9f * Clip.Rate), Audible = 1e-6f;

    public readonly MixVoice[] voices = [.. Enumerable.Range(0, 48).Select(_ => new MixVoice())];
    public readonly MusicDeck[] decks = [.. Enumerable.Range(0, 4).Select(_ => new MusicDeck())];
    readonly Bus master = new(), output = new();
    readonly Bus music = new(), sounds = new(), speech = new();
    float speaking, musicPower;

    /// <summary>The piece that takes over at the next beat.</summary>
    MusicDeck? next;

    /// <summary>The newest piece, while pieces that came just before it still have all decks.</summary>
    (Score, float)? wanted;

    public readonly Limiter limiter = new();

    public float peak => limiter.peak;

    public Bus this[AudioBus bus] => bus switch
    {
        AudioBus.Master => master,
        AudioBus.Music => music,
        AudioBus.Speech => speech,
        _ => sounds,
    };

    /// <summary>None when too much sounds already.</summary>
    public MixVoice? FreeVoice()
    {
        foreach (var voice in voices)
            if (!voice.isBusy) return voice;
        return null;
    }

    /// <summary>What plays gives way to the new piece on a beat, or fades out if there is none.</summary>
    public void Play(Score? score, float second)
    {
        Interlocked.Exchange(ref next, null)?.End(0.1f);
        wanted = score == null ? null : (score, second);
        if (score == null)
            foreach (var deck in decks) deck.End(1.2f);
        Prepare();
    }

    /// <summary>To be called every frame, or the music stops after a section.</summary>
    public void Prepare()
    {
        if (wanted is var (score, second) && decks.FirstOrDefault(deck => deck.isFree) is { } free)
        {
            free.Start(score, second);
            (next, wanted) = (free, null);
        }
        foreach (var deck in decks) deck.Prepare();
    }

    void ChangeMusic()
    {
        if (next is not { canEnter: true } coming) return;
        foreach (var deck in decks)
            if (deck.isBetweenBeats) return;
        if (Interlocked.CompareExchange(ref next, null, coming) != coming) return;
        foreach (var deck in decks) deck.Leave();
        coming.Enter();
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
        ChangeMusic();
        foreach (var deck in decks) deck.Mix(music);
        speech.AddTo(master);
        speaking = speech.power > Audible ? MathF.Min(1, speaking + StepBack) : MathF.Max(0, speaking - ComeBack);
        sounds.room = 1 + (SoundsUnderSpeech - 1) * speaking;
        musicPower += (music.power / (music.room * music.room) - musicPower) * Following;
        music.room = 1 + (Math.Clamp(MathF.Sqrt(SoftMusic / (musicPower + Audible)), MusicUnderSpeech, 1) - 1) * speaking;
        sounds.AddTo(master);
        music.AddTo(master);
        master.AddTo(output);
        limiter.Run(output, samples);
    }
}
