using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Shardwake.Engine;

/// <summary>Small values that outlive the program, by key, in one readable file. Without a file they last as long as this.</summary>
public sealed class Preferences
{
    readonly SafeFile? file;
    readonly string? always;
    readonly Dictionary<string, object> values = [];
    Dictionary<string, object> lastWritten = [];
    Task<bool> writing = Task.FromResult(true);

    /// <summary>Of all that wait for the disk only the newest are written.</summary>
    Dictionary<string, object>? waiting;

    /// <summary>
    /// Another program may have written the file since. What only one of them has changed is settled; this decides all
    /// else, given the result so far, the own values and the other's.
    /// </summary>
    public Action<Dictionary<string, object>, IReadOnlyDictionary<string, object>, IReadOnlyDictionary<string, object>>? merge;

    /// <param name="always">A key that is in every file of this kind. One without it comes from elsewhere, and counts as damaged.</param>
    public Preferences(string file, string? always = null)
    {
        this.always = always;
        if (file.Length == 0) return;
        this.file = new SafeFile(file);
        values = this.file.Read(Parse) ?? values;
        lastWritten = new(values);
    }

    /// <summary>Where the user's own files of a program belong on this system.</summary>
    public static string UserFile(string program, string name) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program, name);

    public int Get(string key, int otherwise) => values.TryGetValue(key, out var v) && v is int i ? i : otherwise;
    public float Get(string key, float otherwise) => values.TryGetValue(key, out var v) && v is float f ? f : otherwise;
    public string Get(string key, string otherwise) => values.TryGetValue(key, out var v) && v is string s ? s : otherwise;

    public void Set(string key, int value) => values[key] = value;
    public void Set(string key, float value) => values[key] = value;
    public void Set(string key, string value) => values[key] = value;

    public bool Has(string key) => values.ContainsKey(key);
    public void Delete(string key) => values.Remove(key);

    /// <summary>Writes the values of this moment in the background: a disk may take longer than a frame.</summary>
    public void Save()
    {
        if (file == null) return;
        if (Interlocked.Exchange(ref waiting, new(values)) == null)
            writing = writing.ContinueWith(_ => Write(Interlocked.Exchange(ref waiting, null)!), TaskScheduler.Default);
    }

    /// <summary>The last write that has ended did not work; the old file is still there.</summary>
    public bool hasFailed { get; private set; }

    /// <summary>Waits until all is written. False, and a line in the log, when the last could not be.</summary>
    public bool Finish() => writing.Result;

    bool Write(Dictionary<string, object> own)
    {
        bool isWritten = file!.Write(old => Text(Join(own, old)));
        if (isWritten) lastWritten = own;
        hasFailed = !isWritten;
        return isWritten;
    }

    /// <summary>Whatever hasn't changed here since the last time is taken as it stands in the file.</summary>
    Dictionary<string, object> Join(Dictionary<string, object> own, byte[]? old)
    {
        if (old == null || Others(old) is not { } others) return own;
        var joined = new Dictionary<string, object>(own);
        foreach (var (key, value) in others)
        {
            bool isUnchanged = Equals(own.GetValueOrDefault(key), lastWritten.GetValueOrDefault(key));
            if (isUnchanged) joined[key] = value;
        }
        merge?.Invoke(joined, own, others);
        return joined;
    }

    Dictionary<string, object>? Others(byte[] text)
    {
        try
        {
            return Parse(text);
        }
        catch (Exception damage) when (damage is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    static byte[] Text(Dictionary<string, object> values)
    {
        var stream = new MemoryStream();
        using var writer = new Utf8JsonWriter(stream, new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        writer.WriteStartObject();
        foreach (var (key, value) in values.OrderBy(pair => pair.Key, StringComparer.Ordinal))
        {
            writer.WritePropertyName(key);
            switch (value)
            {
                case int number: writer.WriteNumberValue(number); break;
                case float number when float.IsFinite(number): writer.WriteRawValue(Text(number)); break;
                default: writer.WriteStringValue(value.ToString()); break;
            }
        }
        writer.WriteEndObject();
        writer.Flush();
        return stream.ToArray();
    }

    /// <summary>Always with a point or an exponent, which tells it from a whole number.</summary>
    static string Text(float number)
    {
        string text = number.ToString("R", CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }

    Dictionary<string, object> Parse(byte[] text)
    {
        var values = new Dictionary<string, object>();
        using var document = JsonDocument.Parse(text);
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            if (entry.Value.ValueKind == JsonValueKind.String) values[entry.Name] = entry.Value.GetString()!;
            else if (entry.Value.ValueKind != JsonValueKind.Number) continue;
            else if (entry.Value.TryGetInt32(out int whole)) values[entry.Name] = whole;
            else values[entry.Name] = entry.Value.GetSingle();
        }
        if (always != null && !values.ContainsKey(always)) throw new JsonException($"There is no {always} in it.");
        return values;
    }
}
