namespace Shardwake.Engine;

/// <summary>Plays the sections of a score into samples, in stereo, with a hall and an echo in time.</summary>
sealed class Orchestra(Score score)
{
    const float Tail = 2.5f;

    /// <summary>The same note is played only once.</summary>
    readonly Dictionary<(Instrument, int pitch, int length), (float[] left, float[] right)> notes = [];

    /// <summary>Used again for each section: so much fresh memory would hold up the game.</summary>
    readonly float[][] scratch = [[], [], [], [], []];

    readonly float beat = 60 / score.tempo;

    public Passage Play(ScoreSection section)
    {
        int length = (int)MathF.Round(score.SecondsOf(section) * Clip.Rate), whole = length + (int)(Tail * Clip.Rate);
        float[] left = new float[whole], right = new float[whole];
        Span<float> hall = Scratch(0, whole), echo = Scratch(1, whole), partLeft = Scratch(2, whole), partRight = Scratch(3, whole);
        var lead = Scratch(4, whole);
        AddLead(section, lead);
        foreach (var (instrument, played) in section.parts)
        {
            partLeft.Clear();
            partRight.Clear();
            foreach (var note in played)
            {
                var (noteLeft, noteRight) = Make(instrument, note);
                int start = (int)(note.start * beat * Clip.Rate);
                Add(noteLeft, partLeft[start..], note.loudness);
                Add(noteRight, partRight[start..], note.loudness);
            }
            float volume = Loudness.FromDecibels(instrument.volume + score.volume);
            float toLeft = volume * MathF.Min(1, 1 - instrument.side), toRight = volume * MathF.Min(1, 1 + instrument.side);
            for (int i = 0; i < whole; i++)
            {
                float heard = 1 - instrument.yields * lead[i], l = partLeft[i] * toLeft * heard, r = partRight[i] * toRight * heard;
                left[i] += l;
                right[i] += r;
                hall[i] += (l + r) * instrument.room;
                echo[i] += (l + r) * instrument.echo;
            }
        }
        AddEcho(echo, left, right);
        new Room(2.2f).AddTo(hall, left, right);
        int fade = Clip.Rate / 2;
        for (int i = 0; i < fade; i++)
        {
            left[whole - 1 - i] *= i / (float)fade;
            right[whole - 1 - i] *= i / (float)fade;
        }
        return new Passage(length, left, right);
    }

    (float[] left, float[] right) Make(Instrument instrument, Note note)
    {
        var key = (instrument, note.pitch, (int)(note.length * 48));
        if (notes.TryGetValue(key, out var made)) return made;
        float seconds = note.length * beat, apart = instrument.width / 2;
        float[] left = instrument.Play(note.pitch, seconds, -apart, 1);
        return notes[key] = (left, apart == 0 ? left : instrument.Play(note.pitch, seconds, apart, 5));
    }

    Span<float> Scratch(int index, int length)
    {
        ref float[] buffer = ref scratch[index];
        if (buffer.Length < length) buffer = new float[length];
        else Array.Clear(buffer);
        return buffer.AsSpan(0, length);
    }

    static void Add(float[] samples, Span<float> target, float volume)
    {
        for (int i = 0; i < samples.Length && i < target.Length; i++) target[i] += samples[i] * volume;
    }

    /// <summary>1 on each beat of the drum that leads, falling off until the next.</summary>
    void AddLead(ScoreSection section, Span<float> lead)
    {
        int rise = Clip.Rate / 200, fall = Clip.Rate / 5;
        foreach (var part in section.parts.Where(part => part.instrument.leads))
        {
            foreach (var note in part.notes)
            {
                int start = (int)(note.start * beat * Clip.Rate);
                for (int i = 0; i < fall && start + i < lead.Length; i++)
                    lead[start + i] = MathF.Max(lead[start + i], MathF.Min(i / (float)rise, 1 - i / (float)fall));
            }
        }
    }

    /// <summary>Three sixteenths apart, from side to side.</summary>
    void AddEcho(ReadOnlySpan<float> input, float[] left, float[] right)
    {
        int step = (int)(beat * 0.75f * Clip.Rate);
        var (near, far) = (left, right);
        for (float volume = 0.5f; volume > 0.03f; volume *= 0.45f)
        {
            for (int i = step; i < input.Length; i++) near[i] += input[i - step] * volume;
            step += (int)(beat * 0.75f * Clip.Rate);
            (near, far) = (far, near);
        }
    }
}
