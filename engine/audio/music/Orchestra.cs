/*
 * Turns one section of a score into the stereo samples of a passage. Play renders each part into
 * its own buffers, pans and ducks it, and sums it into the passage while feeding two mono sends,
 * which become echo and hall once all parts are in. The scratch buffers are shared by all calls on
 * one instance, so only one Play may run on it at a time; Song takes an orchestra out of its bag
 * for that.
 */
namespace Shardwake.Engine;

/// <summary>Plays the sections of a score into samples, in stereo, with a hall and an echo in time.</summary>
sealed class Orchestra
{
    const float HallVolume = 0.4f;

    /// <summary>
    /// Left and right notes need separate buffers, because the left one must outlive the rendering
    /// of the right.
    /// </summary>
    readonly Scratch hallInput = new(), echoInput = new(), partLeft = new(), partRight = new(), noteLeft = new(), noteRight = new(), beats = new();

    public void Play(Score score, ScoreSection section, Passage passage)
    {
        // Has to be set first: whole is this length plus the tail.
        passage.length = (int)MathF.Round(score.SecondsOf(section) * Clip.Rate);
        float beat = 60 / score.tempo;
        int whole = passage.whole;
        Span<float> left = passage.left.Take(whole), right = passage.right.Take(whole), hall = hallInput.Take(whole), echo = echoInput.Take(whole);
        var lead = beats.Take(whole);
        AddLead(section, beat, lead);
        foreach (var (instrument, notes) in section.parts)
        {
            // Without a soloist the instrument is compared with itself, so every part passes. The
            // lead curve is already built, so a soloist still yields to a drum that is not heard.
            if (instrument != (score.soloist ?? instrument)) continue;
            Span<float> l = partLeft.Take(whole), r = partRight.Take(whole);
            AddNotes(instrument, notes, beat, l, r);
            float volume = Loudness.FromDecibels(instrument.volume + score.volume);
            // A side of 0.5 gives 0.5 left and 1 right; the centre is full on both.
            float toLeft = volume * MathF.Min(1, 1 - instrument.side), toRight = volume * MathF.Min(1, 1 + instrument.side);
            for (int i = 0; i < whole; i++)
            {
                float heard = 1 - instrument.yields * lead[i], onLeft = l[i] * toLeft * heard, onRight = r[i] * toRight * heard;
                left[i] += onLeft;
                right[i] += onRight;
                hall[i] += (onLeft + onRight) * instrument.room * HallVolume;
                echo[i] += (onLeft + onRight) * instrument.echo;
            }
        }
        AddEcho(echo, (int)(beat * 0.75f * Clip.Rate), left, right);
        new Room(2.2f).AddTo(hall, left, right);
        // This half second lies inside the tail of 2.5 seconds, so the section proper is
        // untouched.
        int fade = Clip.Rate / 2;
        for (int i = 0; i < fade; i++)
        {
            left[whole - 1 - i] *= i / (float)fade;
            right[whole - 1 - i] *= i / (float)fade;
        }
    }

    /// <summary>Equal notes are made only once.</summary>
    void AddNotes(Instrument instrument, List<Note> notes, float beat, Span<float> left, Span<float> right)
    {
        float apart = instrument.width / 2;
        // Loudness is left out of the key, as it is applied when adding. Lengths count in 48ths of
        // a beat, so half a beat is 24.
        foreach (var equal in notes.GroupBy(note => (note.pitch, length: instrument.isDrum ? 0 : (int)(note.length * 48))))
        {
            float seconds = equal.First().length * beat;
            var onLeft = instrument.Play(equal.Key.pitch, seconds, -apart, 1, noteLeft);
            var onRight = apart == 0 ? onLeft : instrument.Play(equal.Key.pitch, seconds, apart, 5, noteRight);
            foreach (var note in equal)
            {
                int start = (int)(note.start * beat * Clip.Rate);
                Add(onLeft, left[start..], note.loudness);
                Add(onRight, right[start..], note.loudness);
            }
        }
    }

    static void Add(ReadOnlySpan<float> samples, Span<float> target, float volume)
    {
        for (int i = 0; i < samples.Length && i < target.Length; i++) target[i] += samples[i] * volume;
    }

    /// <summary>1 on each beat of the drum that leads, falling off until the next.</summary>
    static void AddLead(ScoreSection section, float beat, Span<float> lead)
    {
        int rise = Clip.Rate / 200, fall = Clip.Rate / 5;
        foreach (var part in section.parts.Where(part => part.instrument.leads))
        {
            foreach (var note in part.notes)
            {
                int start = (int)(note.start * beat * Clip.Rate);
                // The maximum keeps a new beat from cutting off one still falling.
                for (int i = 0; i < fall && start + i < lead.Length; i++)
                    lead[start + i] = MathF.Max(lead[start + i], MathF.Min(i / (float)rise, 1 - i / (float)fall));
            }
        }
    }

    /// <summary>Three sixteenths apart, from side to side.</summary>
    static void AddEcho(ReadOnlySpan<float> input, int step, Span<float> left, Span<float> right)
    {
        int late = step;
        bool isLeft = true;
        // Four repeats: 0.5, 0.225, 0.101 and 0.046; the next, 0.02, is under the limit.
        for (float volume = 0.5f; volume > 0.03f; volume *= 0.45f, late += step, isLeft = !isLeft)
        {
            var side = isLeft ? left : right;
            for (int i = late; i < input.Length; i++) side[i] += input[i - late] * volume;
        }
    }
}
