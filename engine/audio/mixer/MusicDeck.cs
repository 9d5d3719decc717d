namespace Shardwake.Engine;

/// <summary>A piece of music being played, section after section; what rings on after a section sounds into the next.</summary>
sealed class MusicDeck
{
    readonly Passage[] passages = [new(), new(), new()];
    Song? song;
    Passage? last;
    int part, place, beat;
    float gain;
    volatile bool busy;

    /// <summary>False while it waits for its turn.</summary>
    volatile bool sounds;

    /// <summary>How much it fades in each block; 0 while it plays on.</summary>
    volatile float fade;

    public bool isFree => !busy && song is not { isBeingMade: true };

    /// <summary>False while this part or the next is still being made; who plays faster than time must wait.</summary>
    public bool isReady => !busy || fade > 0 || song!.IsReady(part) && song.IsReady(part + 1);

    /// <summary>Makes everything ready; it sounds from <see cref="Enter"/> on.</summary>
    public void Start(Score score, float second = 0)
    {
        (part, second) = score.At(second);
        place = (int)(second * Clip.Rate);
        song = new Song(score, passages, part);
        // in the middle of a note it comes in softly
        (last, gain) = (null, place > 0 ? 0 : 1);
        beat = (int)(60 / score.tempo * Clip.Rate);
        fade = 0;
        sounds = false;
        busy = true;
        Prepare();
    }

    public void Prepare()
    {
        if (busy && fade == 0) song!.Prepare();
    }

    public void End(float seconds) => fade = Mixer.Block / (seconds * Clip.Rate);

    // ---- the mixer's side ----

    public bool canEnter => busy && song!.Ready(part) != null;

    /// <summary>It plays on, and its next beat is still to come.</summary>
    public bool isBetweenBeats => busy && sounds && fade == 0 && place % beat >= Mixer.Block;

    public void Enter() => sounds = true;

    /// <summary>Makes room for the next piece.</summary>
    public void Leave()
    {
        if (busy && sounds) End(0.35f);
    }

    public void Mix(Bus bus)
    {
        if (!busy) return;
        if (!sounds)
        {
            if (fade > 0) busy = false;
            return;
        }
        float goal = fade > 0 ? MathF.Max(0, gain - fade) : 1, rise = (goal - gain) / Mixer.Block;
        bool over = !Add(bus, rise) || goal == 0;
        gain = goal;
        if (over) busy = false;
    }

    /// <summary>False when the piece is over and has rung out.</summary>
    bool Add(Bus bus, float rise)
    {
        var now = song!.Ready(part);
        float volume = gain;
        for (int i = 0; i < Mixer.Block; i++, place++)
        {
            if (now != null && place >= now.length)
            {
                last = now;
                now = song.Ready(++part);
                place = 0;
                song.heard = part;
            }
            volume += rise;
            now?.AddTo(bus, i, place, volume);
            last?.AddTo(bus, i, last.length + place, volume);
        }
        return now != null || !song.IsOver(part) || last!.length + place < last.whole;
    }
}
