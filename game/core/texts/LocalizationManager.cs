using System.Reflection;
using System.Text.Json;

namespace Shardwake;

/// <summary>All texts of the current language, by set and key.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    public const int Ach = 1, Crd = 2, UI = 3, Tpp = 4, Names = 5;

    public const string missingTextString = " >> LOCA ERROR: Localized text not found!";

    /// <summary>By the player's choice, from 1 on; the second one is for letters that Asian scripts write differently.</summary>
    static readonly (string file, string? script)[] languages =
    [
        ("eng", null), ("ger", null), ("jap", "ja"), ("esp", null), ("fra", null), ("ita", null), ("bra", null),
        ("chi", "zh-Hans"), ("kor", "ko"), ("rus", null), ("ned", null), ("pol", null), ("mex", null),
    ];

    Dictionary<string, string>[] sets = [];
    (int language, Dictionary<string, string> lines) spoken = (-1, []);

    public bool isReady => sets.Length > 0;

    /// <summary>Another one with every load, so that labels see when to change.</summary>
    public int version { get; private set; }

    protected override void OnCreated()
    {
        owner.persistent = true;
        UpdateTextDatabases();
    }

    /// <summary>Call it when the language has changed.</summary>
    public void UpdateTextDatabases()
    {
        int chosen = GameManager.exists ? game.langText : 1;
        var (language, script) = languages[chosen >= 1 && chosen <= languages.Length ? chosen - 1 : 0];
        Fonts.language = script;
        version++;
        sets = [Load("ach", language), Read("loc_crd_eng_android") ?? [], Load("ui", language), Load("tpp", language), Load("names", language)];
    }

    /// <summary>A radio line in the language that is heard, which need not be the one that is read.</summary>
    public string SpokenLine(int textId)
    {
        int language = game.langSpeech;
        if (spoken.language != language) spoken = (language, Load("tpp", language switch { 2 => "ger", 3 => "jap", _ => "eng" }));
        return spoken.lines.GetValueOrDefault(textId.ToString(), "");
    }

    public string GetLocalizedValue(string key, int dictionaryType = UI) =>
        Set(dictionaryType)?.GetValueOrDefault(key) ?? missingTextString;

    /// <summary>-1 when there is no such set.</summary>
    public int GetDictionaryLength(int type) => Set(type)?.Count ?? -1;

    Dictionary<string, string>? Set(int type) => type >= 1 && type <= sets.Length ? sets[type - 1] : null;

    static Dictionary<string, string> Load(string set, string language) =>
        Read($"loc_{set}_{language}") ?? Read($"loc_{set}_eng") ?? [];

    /// <summary>Nothing when the file is missing or broken.</summary>
    static Dictionary<string, string>? Read(string name)
    {
        try
        {
            using var file = Assembly.GetExecutingAssembly().GetManifestResourceStream($"content/texts/{name}.json")
                ?? throw new FileNotFoundException("there is no such file");
            var texts = new Dictionary<string, string>();
            foreach (var item in JsonDocument.Parse(file).RootElement.GetProperty("items").EnumerateArray())
                texts[item.GetProperty("key").GetString()!] = item.GetProperty("value").GetString()!;
            return texts;
        }
        catch (Exception failure)
        {
            Log.Warning($"Texts {name}: {failure.Message}");
            return null;
        }
    }
}
