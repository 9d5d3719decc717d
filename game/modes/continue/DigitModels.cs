namespace Shardwake;

/// <summary>Numbers put together from long crystals: the stone of the shards.</summary>
public static class DigitModels
{
    const float Height = 4, Width = 2.1f, Thickness = 0.3f, Gap = 0.12f, Apart = 2.5f;

    /// <summary>From bottom left to top right: which corners a crystal joins, and the digits that have it.</summary>
    static readonly (int x1, int y1, int x2, int y2, string digits)[] crystals =
    [
        (0, 2, 1, 2, "02356789"), (0, 1, 1, 1, "2345689"), (0, 0, 1, 0, "0235689"),
        (0, 1, 0, 2, "045689"), (1, 1, 1, 2, "0234789"), (0, 0, 0, 1, "0268"), (1, 0, 1, 1, "03456789"),
    ];

    /// <summary>The only one that stands in the middle of its place.</summary>
    const char One = '1';

    /// <summary>0 to 10, each around its middle.</summary>
    public static readonly Mesh[] Numbers = [.. Enumerable.Range(0, 11).Select(number => Number(number.ToString()))];

    static Mesh Number(string digits)
    {
        var number = new MeshBuilder("Number " + digits).Paint(Paints.Shard, 0.7f);
        for (int i = 0; i < digits.Length; i++)
        {
            char digit = digits[i];
            number.At(new((i - (digits.Length - 1) / 2f) * Apart, 0, 0), m =>
            {
                if (digit == One) m.Row(2, new(0, Height / 2, 0), half => Crystal(half, new(0, -Height / 2, 0), default));
                foreach (var (x1, y1, x2, y2, users) in crystals)
                    if (users.Contains(digit)) Crystal(m, Corner(x1, y1), Corner(x2, y2));
            });
        }
        return number.Build();
    }

    static Vector3 Corner(int x, int y) => new((x - 0.5f) * Width, (y - 1) * Height / 2, 0);

    /// <summary>Six-sided, pointed at both ends, and a little thicker at one.</summary>
    static void Crystal(MeshBuilder m, Vector3 from, Vector3 to)
    {
        float half = Vector3.Distance(from, to) / 2 - Gap;
        m.At((from + to) / 2, stone => stone.Lathe(6, new(-half, 0), new(-half * 0.7f, Thickness), new(half * 0.55f, Thickness * 0.8f), new(half, 0)),
            turn: from.Y == to.Y ? new(0, 90, 0) : new(-90, 0, 0));
    }
}
