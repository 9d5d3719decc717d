using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Shardwake.Engine;

/// <summary>Small values that outlive the program, by key, in one readable file. Without a file they last as long as this.</summary>
public sealed class Preferences
{
    readonly string file;
    readonly Dictionary<string, object> values = [];
    Task<bool> writing = Task.FromResult(true);

    public Preferences(string file)
    {
        this.file = file;
        Load();
    }

    /// <summary>Where the user's own files of a program belong on this system.</summary>
    public static string UserFile(string program, string name) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), program, name);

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
        if (file.Length == 0) return;
        byte[] text = Text();
        writing = writing.ContinueWith(_ => Write(text), TaskScheduler.Default);
    }

    /// <summary>Waits until all is written. False, and a line in the log, when the last could not be; the old file then stays.</summary>
    public bool Finish() => writing.Result;

    bool Write(byte[] text)
    {
        try
        {
            if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
            string fresh = file + ".new";
            using (var stream = File.Create(fresh))
            {
                stream.Write(text);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Preferences can't be written to {file}: {failure.Message}");
            return false;
        }
    }

    byte[] Text()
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

    void Load()
    {
        if (!File.Exists(file)) return;
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(file));
            foreach (var entry in document.RootElement.EnumerateObject())
            {
                if (entry.Value.ValueKind == JsonValueKind.String) values[entry.Name] = entry.Value.GetString()!;
                else if (entry.Value.ValueKind != JsonValueKind.Number) continue;
                else if (entry.Value.TryGetInt32(out int whole)) values[entry.Name] = whole;
                else values[entry.Name] = entry.Value.GetSingle();
            }
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            values.Clear();
            SetAside(failure.Message);
        }
    }

    void SetAside(string reason)
    {
        string aside = file + ".damaged";
        for (int i = 2; File.Exists(aside); i++) aside = $"{file}.damaged{i}";
        try
        {
            File.Move(file, aside);
            Log.Warning($"Preferences were damaged and start afresh; the old ones are in {aside}: {reason}");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Preferences can't be read from {file}: {reason}; {failure.Message}");
        }
    }
}
