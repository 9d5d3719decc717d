using System.Globalization;

namespace Shardwake;

/// <summary>A text file with one entry a line. # begins a remark. What is wrong in a line is told with its file and number.</summary>
public static class PlainTable
{
    /// <param name="file">Its path from the folder of the game on: "places/space/Scenery.txt".</param>
    public static T[] Read<T>(string file, Func<string, T> entry)
    {
        using var stream = typeof(PlainTable).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no table {file}.");
        return Parse(file, new StreamReader(stream).ReadToEnd(), entry);
    }

    /// <summary>All tables with a name, wherever they lie.</summary>
    public static IEnumerable<T> ReadAll<T>(string name, Func<string, T> entry) =>
        typeof(PlainTable).Assembly.GetManifestResourceNames().Where(file => file.EndsWith("/" + name)).SelectMany(file => Read(file, entry));

    public static T[] Parse<T>(string file, string text, Func<string, T> entry)
    {
        var entries = new List<T>();
        foreach (var (index, line) in text.Split('\n').Index())
        {
            string written = line.Split('#')[0].Trim();
            if (written == "") continue;
            try
            {
                entries.Add(entry(written));
            }
            catch (Exception fault) when (fault is FormatException or KeyNotFoundException)
            {
                throw new FormatException($"{file}, line {index + 1}: {fault.Message}", fault);
            }
        }
        return [.. entries];
    }

    /// <summary>What a table calls by its name. Who misspells it is told the nearest.</summary>
    public static T Find<T>(IReadOnlyDictionary<string, T> known, string name, string what) =>
        known.TryGetValue(name, out var found) ? found
        : throw new KeyNotFoundException($"No {what} is called \"{name}\". Is it {known.Keys.MinBy(other => Slips(name, other))}?");

    /// <summary>Letters to change, add and leave out on the way from one word to the other.</summary>
    static int Slips(string from, string to)
    {
        int[] row = [.. Enumerable.Range(0, to.Length + 1)];
        foreach (char letter in from)
        {
            int before = row[0]++;
            for (int i = 1; i < row.Length; i++)
                (before, row[i]) = (row[i], Math.Min(before + (letter == to[i - 1] ? 0 : 1), Math.Min(row[i], row[i - 1]) + 1));
        }
        return row[^1];
    }

    /// <summary>Words with any space between them.</summary>
    public static string[] Words(string written) => written.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public static Vector3 Vector(ReadOnlySpan<string> numbers) =>
        numbers.Length == 3 ? new(Number(numbers[0]), Number(numbers[1]), Number(numbers[2]))
        : throw new FormatException($"\"{string.Join(' ', numbers!)}\" should be three numbers.");

    public static float Number(string written) =>
        float.TryParse(written, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) ? number
        : throw new FormatException($"\"{written}\" is not a number.");
}
