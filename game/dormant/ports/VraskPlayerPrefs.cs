/*
 * Passes typed reads and writes on to the preferences in the game's save data, and keeps a second
 * store in memory beside them. The two don't mix: a key set with SetTemp isn't found by HasKey,
 * and Save leaves the scratch values out. The byte conversions at the end use neither store.
 */
using System.Text;

namespace Shardwake;

/// <summary>The way in which other consoles reach saved values, with a scratch store that is never saved.</summary>
public static class VraskPlayerPrefs
{
    /// <summary>Another one in every run.</summary>
    public static readonly Guid GameSessionId = Guid.NewGuid();

    /// <summary>
    /// One dictionary per thread: a value set on one thread isn't found on another. An initializer
    /// here would run for a single thread, so temp makes the dictionary on first use.
    /// </summary>
    [ThreadStatic] static Dictionary<(string key, Type type), object>? scratch;
    static Dictionary<(string key, Type type), object> temp => scratch ??= [];

    /// <summary>
    /// Looked up anew at each call, so game.saveDataIO has to be there before a key is touched.
    /// </summary>
    static Preferences store => game.saveDataIO.preferences;

    /// <summary>There is nothing to wait for.</summary>
    public static bool fullyLoaded => true;

    public static void Init() { }

    public static bool HasKey(string key) => store.Has(key);
    public static void DeleteKey(string key) => store.Delete(key);
    public static void SetInt(string key, int value) => store.Set(key, value);
    public static void SetFloat(string key, float value) => store.Set(key, value);
    public static void SetString(string key, string value) => store.Set(key, value);
    public static int GetInt(string key, int otherwise = 0) => store.Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => store.Get(key, otherwise);
    public static string GetString(string key, string otherwise = "") => store.Get(key, otherwise);
    public static void Save() => store.Save();

    /// <summary>A key holds one value of each type.</summary>
    public static void SetTemp<T>(string key, T value) where T : notnull => temp[(key, typeof(T))] = value;
    /// <summary>
    /// The type asked for is part of the key: after SetTemp("a", 1), GetTemp("a", 0f) gives 0,
    /// though HasKeyTemp("a") is true.
    /// </summary>
    public static T GetTemp<T>(string key, T otherwise) where T : notnull => temp.TryGetValue((key, typeof(T)), out object? value) ? (T)value : otherwise;
    public static bool HasKeyTemp(string key) => temp.Keys.Any(held => held.key == key);

    public static void DeleteKeyTemp(string key)
    {
        // The matches are copied first, so the dictionary doesn't change while it is being
        // searched.
        foreach (var held in temp.Keys.Where(held => held.key == key).ToArray()) temp.Remove(held);
    }

    /// <summary>Low byte first; what can't be written is empty.</summary>
    public static byte[] Serialize(object data) => data switch
    {
        int number => BitConverter.GetBytes(number),
        float number => BitConverter.GetBytes(number),
        string text => Encoding.Unicode.GetBytes(text),
        _ => [],
    };

    /// <summary>
    /// Needs at least four bytes and throws on fewer, so the empty array that Serialize gives for
    /// other types can't be read back.
    /// </summary>
    public static int DeserializeInt(byte[] data) => BitConverter.ToInt32(data);
    public static float DeserializeFloat(byte[] data) => BitConverter.ToSingle(data);
    /// <summary>
    /// An odd last byte is dropped, as a UTF-16 unit takes two: of 5 bytes 4 are read.
    /// </summary>
    public static string DeserializeString(byte[] data) => Encoding.Unicode.GetString(data, 0, data.Length & ~1);
}
