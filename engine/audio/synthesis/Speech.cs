namespace Shardwake.Engine;

/// <summary>One sound of a mouth: three resonances, how much voice and how much breath there is, and for how long.</summary>
public readonly record struct SpeechSound(
    float first, float second, float third, float voice, float breath, float breathPitch, float seconds, float pitch = 0);

/// <summary>A small artificial mouth: a buzz and a breath through resonances that glide from sound to sound.</summary>
public static class Speech
{
    const int Block = 32;

    /// <summary>As heard over a radio: little bass, little treble, a touch of noise while the line is open.</summary>
    public static float[] OverRadio(IReadOnlyList<SpeechSound> sounds)
    {
        float[] samples = Speak(sounds);
        Loudness.Set(samples, 0.25f);
        var noise = new Oscillator(Wave.Hiss, 9);
        Filter noBass = new(), steeper = new(), noTreble = new();
        noBass.Tune(380, 0.35f);
        steeper.Tune(220, 0.35f);
        noTreble.Tune(3300, 0.35f);
        int edge = Clip.Rate / 14;
        for (int i = 0; i < samples.Length; i++)
        {
            // the line opens and closes with a short rush
            bool isEdge = i < edge || i > samples.Length - edge;
            float x = MathF.Tanh(samples[i] * 2.2f) + noise.Next(0, 0) * (isEdge ? 0.09f : 0.012f);
            float fade = MathF.Min(1, MathF.Min(i, samples.Length - 1 - i) / 240f);
            samples[i] = noTreble.Low(steeper.High(noBass.High(x))) * fade;
        }
        Loudness.Set(samples, 0.16f);
        return samples;
    }

    static float[] Speak(IReadOnlyList<SpeechSound> sounds)
    {
        var samples = new float[(int)(sounds.Sum(sound => sound.seconds) * Clip.Rate)];
        var (buzz, hiss) = (new Oscillator(Wave.Saw, 1), new Oscillator(Wave.Hiss, 2));
        Filter first = new(), second = new(), third = new(), top = new(), breath = new();
        var now = sounds[0] with { voice = 0, breath = 0 };
        float pitch = sounds.First(sound => sound.pitch > 0).pitch, end = 0;
        int at = -1;
        for (int from = 0; from < samples.Length; from += Block)
        {
            while (from >= end * Clip.Rate && at + 1 < sounds.Count) end += sounds[++at].seconds;
            var goal = sounds[at];
            now = Toward(now, goal);
            if (goal.pitch > 0) pitch += (goal.pitch - pitch) * 0.03f;
            Tune(ref first, now.first, 90);
            Tune(ref second, now.second, 120);
            Tune(ref third, now.third, 180);
            Tune(ref top, 3900, 300);
            Tune(ref breath, now.breathPitch, 1400);
            float trembling = 1 + 0.012f * Oscillator.Sine(from * 5.3f / Clip.Rate), step = pitch * trembling / Clip.Rate;
            for (int i = from; i < Math.Min(from + Block, samples.Length); i++)
            {
                float air = hiss.Next(0, 0), x = (buzz.Next(step, 0) + air * 0.08f) * now.voice;
                samples[i] = first.Band(x) + second.Band(x) * 0.7f + third.Band(x) * 0.45f + top.Band(x) * 0.2f
                    + breath.Band(air) * now.breath;
            }
        }
        return samples;
    }

    /// <summary>Lips and tongue take their time, the voice less so.</summary>
    static SpeechSound Toward(in SpeechSound now, in SpeechSound goal) => now with
    {
        first = now.first + (goal.first - now.first) * 0.045f,
        second = now.second + (goal.second - now.second) * 0.045f,
        third = now.third + (goal.third - now.third) * 0.045f,
        voice = now.voice + (goal.voice - now.voice) * 0.12f,
        breath = now.breath + (goal.breath - now.breath) * 0.15f,
        breathPitch = goal.breath > 0 ? goal.breathPitch : now.breathPitch,
    };

    static void Tune(ref Filter filter, float frequency, float width) =>
        filter.Tune(frequency, (2 - width / frequency) / 1.95f);
}
