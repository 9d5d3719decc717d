namespace Shardwake;

/// <summary>Which radio lines Ziri doesn't say with her usual dry face.</summary>
public static class ZiriMoods
{
    static readonly int[]
        angry = [40, 49, 53, 54, 56, 57, 58, 60, 61, 63, 66, 71, 84, 98],
        friendly = [8, 12, 18, 22, 37, 42, 43, 45, 46, 47, 65, 67, 82, 92, 95, 102, 105, 106, 113, 114, 115, 117, 119, 120];

    public static readonly IReadOnlyDictionary<int, int> ByLine =
        angry.Select(line => (line, mood: TppMessage.TPP_MOOD_ANGRY))
            .Concat(friendly.Select(line => (line, mood: TppMessage.TPP_MOOD_FRIENDLY)))
            .ToDictionary(entry => entry.line, entry => entry.mood);
}
