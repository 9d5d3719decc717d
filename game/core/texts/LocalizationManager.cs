using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Shardwake;

/// <summary>All texts of the current language, by set and key.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    public const int Ach = 1, Crd = 2, UI = 3, Tpp = 4, Names = 5;

    public const string missingTextString = " >> LOCA ERROR: Localized text not found!";

    const string NoBreak = "\u00a0", Wide = "：";

    /// <param name="file">How the names of its files end.</param>
    /// <param name="system">What the system calls it. Of Spanish it may mean either.</param>
    /// <param name="script">For letters that Asian scripts write differently; some systems name it instead of the country.</param>
    /// <param name="thousands">What parts them.</param>
    /// <param name="partsFrom">Smaller numbers stay in one piece.</param>
    /// <param name="label">How the key of its name in the menu ends, if not like its files.</param>
    /// <param name="pace">Letters that are read in a second.</param>
    readonly record struct Language(string file, string system, string? script = null, string thousands = ",", int partsFrom = 1000, string colon = ": ",
        string? label = null, float pace = 17);

    /// <summary>The first three can be heard as well.</summary>
    public const int LanguageCount = 13, SpokenLanguages = 3;

    /// <summary>By the player's choice, from 1 on.</summary>
    static readonly Language[] languages = new Language[LanguageCount]
    {
        new("eng", "en"), new("ger", "de", null, "."), new("jap", "ja", "ja", colon: Wide, pace: 7), new("esp", "es", null, NoBreak, 10_000),
        new("fra", "fr", null, NoBreak, colon: NoBreak + ": ", label: "fr"), new("ita", "it", null, ".", label: "it"), new("bra", "pt", null, "."),
        new("chi", "zh-CN", "zh-Hans", "", colon: Wide, pace: 9), new("kor", "ko", "ko", pace: 12),
        new("rus", "ru", null, NoBreak, 10_000), new("ned", "nl", null, "."), new("pol", "pl", null, NoBreak, 10_000), new("mex", "es"),
    };

    /// <summary>As the files are called, in the order of the player's choice.</summary>
    public static string[] Languages => [.. languages.Select(language => language.file)];

    /// <summary>The keys of their names, in the same order.</summary>
    public static string[] LanguageLabels => [.. languages.Select(language => "label_lang_" + (language.label ?? language.file))];

    Dictionary<string, string>[] sets = [];
    Language language;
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
        language = languages[chosen >= 1 && chosen <= languages.Length ? chosen - 1 : 0];
        Fonts.language = language.script;
        version++;
        string file = language.file;
        sets = [Load("ach", file), Read("loc_crd_eng_android") ?? [], Load("ui", file), Load("tpp", file), Load("names", file)];
    }

    /// <param name="wanted">The favourite first; only that one is followed.</param>
    public void SpeakLike(string[] wanted)
    {
        if (wanted is not [var favourite, ..]) return;
        int language = Array.FindIndex(languages, known => Speaks(known.system) || known.script != null && Speaks(known.script)) + 1;
        if (language == 0) return;
        (game.langText, game.langSpeech) = (language, language <= SpokenLanguages ? language : 1);
        UpdateTextDatabases();

        // "ko" is also in "ko-KR", but not in "kok"
        bool Speaks(string name) => $"{favourite}-".StartsWith($"{name}-", StringComparison.Ordinal);
    }

    /// <summary>A radio line in the language that is heard, which need not be the one that is read.</summary>
    public string SpokenLine(int textId)
    {
        int language = game.langSpeech;
        if (spoken.language != language) spoken = (language, Load("tpp", languages[language - 1].file));
        return spoken.lines.GetValueOrDefault(textId.ToString(), "");
    }

    public string GetLocalizedValue(string key, int dictionaryType = UI)
    {
        if (Set(dictionaryType)?.GetValueOrDefault(key) is { } text) return text;
        Log.Warning($"There is no text \"{key}\" in {language.file}.");
        return missingTextString;
    }

    /// <summary>As in a sentence. Points are written like those on the instruments, the same everywhere.</summary>
    public string Number(int value) => value < language.partsFrom ? value.ToString(CultureInfo.InvariantCulture)
        : value.ToString("#,0", new NumberFormatInfo { NumberGroupSeparator = language.thousands });

    public float SecondsToRead(string text) => text.Length / language.pace;

    /// <summary>"Continues: 3"</summary>
    public string Count(string key, object value) => GetLocalizedValue(key) + language.colon + value;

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
