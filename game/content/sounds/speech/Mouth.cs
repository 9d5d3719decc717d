/*
 * Turns the signs written by Spelling into the sounds of a synthetic voice. Make looks a sign up
 * in a table and gives one sound, or two for consonants that first close the mouth; Pause gives
 * silence of a chosen length. The table is filled by four helpers, for vowels, hums, breaths and
 * bursts, and single entries adjust their result.
 */
namespace Shardwake;

/// <summary>The sounds that Ziri's mouth can make, by the signs that the spellings use.</summary>
static class Mouth
{
    /// <summary>
    /// Repeats the vowel keys of the table below by hand, so a new vowel has to be added in both
    /// places. Case matters: "a" and "A" are different sounds.
    /// </summary>
    public const string Vowels = "aAeEiIoOuUY^@3";

    /// <summary>A short silence, as before a "t".</summary>
    static readonly SpeechSound closed = new(300, 1500, 2700, 0, 0, 2000, 0.035f);

    /// <summary>
    /// Has to stay below "closed", because static fields are set in the order of the text and the
    /// entry for '-' copies it.
    /// </summary>
    static readonly Dictionary<char, SpeechSound> sounds = new()
    {
        ['a'] = Vowel(850, 1250, 2800), // father
        ['A'] = Vowel(840, 1950, 2850), // cat
        ['e'] = Vowel(610, 2250, 2950), // bed
        ['E'] = Vowel(430, 2500, 3000), // day
        ['i'] = Vowel(430, 2400, 3050), // sit
        ['I'] = Vowel(320, 2750, 3300), // see
        ['o'] = Vowel(570, 930, 2700), // dog
        ['O'] = Vowel(440, 1750, 2500), // German "schön"
        ['u'] = Vowel(460, 1150, 2650), // put
        ['U'] = Vowel(370, 960, 2650), // soon
        ['Y'] = Vowel(330, 2000, 2600), // German "über"
        ['^'] = Vowel(750, 1400, 2780), // cup
        ['@'] = Vowel(540, 1650, 2750) with { seconds = 0.055f }, // the a of "about"
        ['3'] = Vowel(500, 1600, 2000), // her
        ['m'] = Hum(280, 1000),
        ['n'] = Hum(290, 1700),
        ['N'] = Hum(300, 2200), // sing
        ['l'] = Hum(370, 1300) with { voice = 0.6f },
        ['r'] = new(430, 1250, 1700, 0.6f, 0, 2000, 0.06f),
        ['w'] = Hum(330, 750) with { voice = 0.5f },
        ['j'] = Hum(300, 2600) with { voice = 0.5f },
        ['s'] = Breath(0.5f, 3200),
        ['S'] = Breath(0.6f, 2500), // she
        ['f'] = Breath(0.25f, 2800),
        ['T'] = Breath(0.2f, 3000), // thin
        ['x'] = Breath(0.35f, 1900), // German "ich"
        ['h'] = Breath(0.2f, 1500) with { seconds = 0.045f },
        ['z'] = Breath(0.3f, 3200) with { voice = 0.3f },
        ['v'] = Breath(0.12f, 2600) with { voice = 0.4f },
        ['p'] = Burst(900),
        ['t'] = Burst(3000),
        ['k'] = Burst(1900),
        ['b'] = Burst(700) with { voice = 0.35f, breath = 0.2f },
        ['d'] = Burst(2600) with { voice = 0.35f, breath = 0.2f },
        ['g'] = Burst(1700) with { voice = 0.35f, breath = 0.2f },
        ['-'] = closed with { seconds = 0.07f }, // a held breath
    };

    /// <summary>
    /// Runs only as the result is enumerated, so an unknown sign throws there and not at the call.
    /// </summary>
    public static IEnumerable<SpeechSound> Make(char sign)
    {
        // The mouth shuts before it bursts open. A "b" is 0.035 of faint voice and then a burst of
        // 0.018, together 0.053; a "p" is silent in the first part.
        if ("ptkbdg".Contains(sign)) yield return closed with { voice = "bdg".Contains(sign) ? 0.12f : 0 };
        yield return sounds[sign];
    }

    public static SpeechSound Pause(float seconds) => closed with { seconds = seconds };

    /// <summary>
    /// The three pitches are the resonances that tell one vowel from another; full voice, no
    /// breath.
    /// </summary>
    static SpeechSound Vowel(float first, float second, float third) => new(first, second, third, 1, 0, 2000, 0.088f);
    static SpeechSound Hum(float first, float second) => new(first, second, 2700, 0.4f, 0, 2000, 0.055f);
    /// <summary>
    /// No voice, only noise around the given pitch; "z" and "v" add voice to it afterwards.
    /// </summary>
    static SpeechSound Breath(float loudness, float pitch) => new(350, 1700, 2700, 0, loudness, pitch, 0.075f);
    static SpeechSound Burst(float pitch) => new(350, 1600, 2700, 0, 0.7f, pitch, 0.018f);
}
