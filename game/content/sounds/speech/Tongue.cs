namespace Shardwake;

/// <summary>How a language sounds: its spelling, its height, its pace and its melody.</summary>
/// <param name="accent">Semitones that a stressed syllable stands out.</param>
/// <param name="fall">Semitones from the first to the last syllable of a phrase.</param>
/// <param name="isLevel">Starts low, stays high, drops once, instead of a stress on each word.</param>
sealed class Tongue(Spelling spelling, float pitch, float pace, float accent, float fall, bool isLevel = false)
{
    static readonly Tongue
        English = new(Spelling.English, pitch: 208, pace: 0.9f, accent: 3.5f, fall: 5),
        German = new(Spelling.German, pitch: 192, pace: 0.9f, accent: 2.5f, fall: 6),
        Japanese = new(Spelling.Japanese, pitch: 226, pace: 0.88f, accent: 4, fall: 2, isLevel: true);

    public static Tongue Of(int language) => language switch
    {
        2 => German,
        3 => Japanese,
        _ => English,
    };

    public List<SpeechSound> Read(string text)
    {
        var sounds = new List<SpeechSound> { Mouth.Pause(0.12f) };
        int start = 0;
        for (int i = 0; i <= text.Length; i++)
        {
            char sign = i < text.Length ? text[i] : '.';
            if (!".,;:!?…—。、！？".Contains(sign)) continue;
            if (i > start) AddPhrase(sounds, text[start..i], sign);
            start = i + 1;
        }
        sounds.Add(Mouth.Pause(0.1f));
        // not a word was said: the line opens and closes
        if (sounds.All(sound => sound.pitch == 0)) sounds.Add(Mouth.Pause(0.3f) with { pitch = pitch });
        return sounds;
    }

    void AddPhrase(List<SpeechSound> sounds, string phrase, char end)
    {
        string[] words = [.. phrase.Split([' ', '-', '"', '\'', '’'], StringSplitOptions.RemoveEmptyEntries).Select(spelling.Read)];
        int syllables = words.Sum(word => word.Count(IsVowel)), syllable = 0;
        if (syllables == 0) return;
        float liveliness = end is '!' or '！' ? 1.5f : 1, lift = end is '?' or '？' ? 6 : 0;
        foreach (string word in words)
        {
            bool isStressed = word.Length > 2;
            foreach (char sign in word)
            {
                float tone = 0, length = pace;
                if (IsVowel(sign))
                {
                    bool isLast = ++syllable == syllables;
                    float height = Melody((syllable - 0.5f) / syllables, syllable == 1, isStressed) * liveliness + (isLast ? lift : 0);
                    tone = pitch * MathF.Pow(2, height / 12);
                    length *= isLast ? 1.6f : isStressed ? 1.15f : 0.95f;
                    isStressed = false;
                }
                foreach (var sound in Mouth.Make(sign)) sounds.Add(sound with { pitch = tone, seconds = sound.seconds * length });
            }
        }
        sounds.Add(Mouth.Pause(end is ',' or '、' ? 0.16f : 0.28f));
    }

    /// <summary>Semitones above the voice's own height.</summary>
    float Melody(float way, bool isFirst, bool isStressed)
    {
        float line = fall * (0.5f - way);
        if (isLevel) return line + (!isFirst && way < 0.7f ? accent : 0);
        return line + (isStressed ? accent : 0);
    }

    static bool IsVowel(char sign) => Mouth.Vowels.Contains(sign);
}
