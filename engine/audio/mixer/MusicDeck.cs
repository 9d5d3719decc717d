namespace Shardwake.Engine;

/// <summary>A piece of music being played, section after section; what rings on after a section sounds into the next.</summary>
sealed class MusicDeck
{
    volatile bool busy;

    /// <summary>How much it fades in each block; 0 while it plays on.</summary>
    volatile float fade;
    Song? song;
    Passage? last;
    int part, place;
    float gain;

    public bool isBusy => busy;
    public bool isReady => !busy || part < 0 || song!.Ready(part) != null;

    public void Start(Song newSong)
    {
        (song, last, part, place, gain) = (newSong, null, 0, 0, 1);
        fade = 0;
        busy = true;
    }

    public void End(float seconds) => fade = Mixer.Block / (seconds * Clip.Rate);

    // ---- the mixer's side ----

    public void Mix(Bus bus)
    {
        if (!busy) return;
        float goal = MathF.Max(0, gain - fade), rise = (goal - gain) / Mixer.Block;
        bool over = !Add(bus, rise) || goal == 0;
        gain = goal;
        if (!over) return;
        (song, last) = (null, null);
        busy = false;
    }

    /// <summary>False when the piece is over.</summary>
    bool Add(Bus bus, float rise)
    {
        if (part < 0 && last!.length + place >= last.left.Length) return false;
        var now = part < 0 ? null : song!.Ready(part);
        if (now == null && last == null) return true;
        float volume = gain;
        for (int i = 0; i < Mixer.Block; i++, place++)
        {
            if (now != null && place >= now.length)
            {
                last = now;
                part = song!.After(part);
                place = 0;
                now = part < 0 ? null : song.Ready(part);
            }
            volume += rise;
            if (now != null) now.AddTo(bus, i, place, volume);
            last?.AddTo(bus, i, last.length + place, volume);
        }
        return true;
    }
}
