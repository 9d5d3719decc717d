namespace Shardwake.Engine;

/// <summary>A sky painted once into a picture, by direction. <see cref="SkyPainter"/> makes most of them.</summary>
public sealed class Sky(string name, Func<Vector3, Color> paint)
{
    /// <summary>Of each side of the cube that its picture covers.</summary>
    internal const int Size = 256;

    public readonly string name = name;
    public readonly Func<Vector3, Color> paint = paint;

    readonly Lock brush = new();
    Half[][]? painted;

    /// <summary>Sharp points of light, which fade where the picture is bright.</summary>
    public int stars { get; init; }

    /// <summary>In the background, one after the other.</summary>
    internal static void PaintAhead(Sky[] skies)
    {
        void Paint()
        {
            foreach (var sky in skies)
                lock (sky.brush) sky.painted ??= sky.Paint(workers: 1);
        }
        new Thread(Paint) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Six sides of red, green and blue, then each time half as large. They aren't kept: who shows them has a copy.</summary>
    internal Half[][] Take()
    {
        lock (brush)
        {
            var sizes = painted ?? Paint(workers: -1);
            painted = null;
            return sizes;
        }
    }

    Half[][] Paint(int workers)
    {
        var pixels = new Half[6 * Size * Size * 3];
        Parallel.For(0, 6 * Size, new() { MaxDegreeOfParallelism = workers }, row =>
        {
            int side = row / Size, at = row * Size * 3;
            float y = (row % Size * 2 + 1f) / Size - 1;
            for (int column = 0; column < Size; column++)
            {
                float x = (column * 2 + 1f) / Size - 1;
                var color = paint(Vector3.Normalize(Way(side, x, y)));
                pixels[at++] = (Half)color.r;
                pixels[at++] = (Half)color.g;
                pixels[at++] = (Half)color.b;
            }
        });
        return [.. Sizes(pixels)];
    }

    static IEnumerable<Half[]> Sizes(Half[] pixels)
    {
        yield return pixels;
        for (int size = Size / 2; size > 0; size /= 2)
        {
            var half = new Half[6 * size * size * 3];
            int below = 6 * size;
            for (int i = 0; i < half.Length; i++)
            {
                int from = i / (3 * size) * 2 * below + i % (3 * size) / 3 * 6 + i % 3;
                half[i] = (Half)(((float)pixels[from] + (float)pixels[from + 3] + (float)pixels[from + below] + (float)pixels[from + below + 3]) / 4);
            }
            yield return pixels = half;
        }
    }

    static Vector3 Way(int side, float x, float y) => side switch
    {
        0 => new(1, -y, -x),
        1 => new(-1, -y, x),
        2 => new(x, 1, y),
        3 => new(x, -1, -y),
        4 => new(x, -y, 1),
        _ => new(-x, -y, -1),
    };
}
