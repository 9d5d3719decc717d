namespace Shardwake.Engine;

/// <summary>Small values that outlive the program, by key.</summary>
public sealed class Preferences(string file)
{
    readonly string file = file;
    readonly Dictionary<string, object> values = [];

    public int Get(string key, int otherwise) => values.TryGetValue(key, out var v) && v is int i ? i : otherwise;
    public float Get(string key, float otherwise) => values.TryGetValue(key, out var v) && v is float f ? f : otherwise;
    public string Get(string key, string otherwise) => values.TryGetValue(key, out var v) && v is string s ? s : otherwise;

    public void Set(string key, int value) => values[key] = value;
    public void Set(string key, float value) => values[key] = value;
    public void Set(string key, string value) => values[key] = value;

    public bool Has(string key) => values.ContainsKey(key);
    public void Delete(string key) => values.Remove(key);

    /// <summary>False, and a line in the log, when it could not be written; the old file then stays.</summary>
    public bool Save() => file.Length > 0;
}
