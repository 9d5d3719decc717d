/*
 * Compares the text files built into the game with each other, with the names used in its source,
 * and with the room their labels have. Texts reads one file into keys and values, while Code reads
 * the source from disk, so those tests need the source tree as well as the assembly. Tests of
 * shown text build a GameWorld and switch its language with ReadIn. Larger comparisons gather
 * their faults in a list, so that one run names them all.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Shardwake.Tests;

public class TextTests
{
    static readonly string[] languages = LocalizationManager.Languages;

    /// <summary>
    /// Languages are numbered from 1, as ReadIn takes them; the name in a file's name is therefore
    /// at languages[language - 1].
    /// </summary>
    public static TheoryData<int> EveryLanguage => [.. Enumerable.Range(1, languages.Length)];

    /// <summary>
    /// A missing file, broken JSON and a key that occurs twice all end in a message with the file's
    /// name. The double key is caught because ToDictionary throws an ArgumentException for it.
    /// </summary>
    static Dictionary<string, string> Texts(string set, string language)
    {
        string name = $"loc_{set}_{language}.json";
        using var file = typeof(LocalizationManager).Assembly.GetManifestResourceStream("content/texts/" + name)
            ?? throw new FileNotFoundException($"There is no {name}.");
        try
        {
            return JsonDocument.Parse(file).RootElement.GetProperty("items").EnumerateArray()
                .ToDictionary(item => item.GetProperty("key").GetString()!, item => item.GetProperty("value").GetString()!);
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException)
        {
            throw new FormatException($"{name}: {fault.Message}");
        }
    }

    /// <summary>What the game puts in begins with a $.</summary>
    static IEnumerable<string> Gaps(string text) => Regex.Matches(text, @"\$[A-Za-z]+").Select(gap => gap.Value).Order();

    [Theory, MemberData(nameof(EveryLanguage))]
    public void EveryLanguageHasEveryText(int language)
    {
        string name = languages[language - 1];
        var faults = new List<string>();
        foreach (string set in new[] { "ui", "ach", "tpp", "names" })
        {
            Dictionary<string, string> english = Texts(set, "eng"), own = Texts(set, name);
            string file = $"loc_{set}_{name}.json";
            faults.AddRange(english.Keys.Except(own.Keys).Select(key => $"{file} has no {key}"));
            faults.AddRange(own.Keys.Except(english.Keys).Select(key => $"{file} has {key}, English has not"));
            // Gaps are sorted before they are compared, so a translation may put them in another
            // order, but each must occur as often as in English. Keys that English lacks are
            // skipped here, being listed already, which also keeps the lookup in the message from
            // failing.
            faults.AddRange(own.Where(text => english.TryGetValue(text.Key, out string? model) && !Gaps(model).SequenceEqual(Gaps(text.Value)))
                .Select(text => $"{file}, {text.Key} should have {string.Join(' ', Gaps(english[text.Key]))} as English has"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void EveryTextThatTheCodeAsksForExists()
    {
        var known = Texts("ui", "eng").Concat(Texts("ach", "eng")).Concat(Texts("crd", "eng_android")).Select(text => text.Key).ToHashSet();
        // some are put together from a beginning and an end
        var asked = Regex.Matches(Code(), "\"(label_\\w+)").Select(match => match.Groups[1].Value).Concat(LocalizationManager.LanguageLabels)
            .Concat(Enumerable.Range(1, Achievements.Count).SelectMany(id => new[] { $"label_ach_title_{id}", $"label_ach_text_{id}" }));
        // A match in the source ends at the first character that is no word character, so a string
        // such as label_ach_title_{id} yields only label_ach_title_. That is why a key need only
        // start with what was asked for.
        Assert.DoesNotContain(asked, beginning => !known.Any(key => key.StartsWith(beginning)));
    }

    [Fact]
    public void EveryLineOfZirisHasATextAndANameAndIsSaid()
    {
        // The constants of Ziri hold the keys and their names are what the code writes. Two
        // constants with the same value would make ToDictionary throw.
        var named = typeof(Ziri).GetFields().Where(line => line.IsLiteral).ToDictionary(line => line.GetRawConstantValue()!.ToString()!, line => line.Name);
        var written = Texts("tpp", "eng").Keys;
        // A constant's declaration already counts as one occurrence, so below 2 nothing uses it.
        // Code leaves out ZiriMoods.cs for this count: a name mentioned there would pass as said.
        var words = Regex.Matches(Code(), @"\w+").CountBy(word => word.Value).ToDictionary();
        string[] faults =
        [
            .. named.Where(line => !written.Contains(line.Key)).Select(line => $"loc_tpp_eng.json has no {line.Key}, which is Ziri.{line.Value}"),
            .. written.Except(named.Keys).Select(key => $"Ziri.cs has no name for {key}"),
            .. named.Values.Where(name => words[name] < 2).Select(name => $"nobody has Ziri say {name}, and none of her lists has it"),
        ];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    /// <summary>All of the game's, but for the faces that Ziri makes.</summary>
    static string Code() => string.Concat(Directory.EnumerateFiles(Path.Combine(Root(), "game"), "*", SearchOption.AllDirectories)
        .Where(file => Path.GetExtension(file) is ".cs" or ".pavo" && !file.EndsWith("ZiriMoods.cs"))
        .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"))
        .Select(File.ReadAllText));

    /// <summary>
    /// The compiler fills in the path of this source file. The three steps up take off the file
    /// name, core and tests, which leaves the folder that holds game. Moving this file to another
    /// depth breaks it.
    /// </summary>
    static string Root([CallerFilePath] string thisFile = "") => Path.GetFullPath(Path.Combine(thisFile, "../../.."));

    [Theory, MemberData(nameof(EveryLanguage))]
    public void EveryWordOfAFlightHasRoomInEveryLanguage(int language)
    {
        using var play = new GameWorld();
        play.ReadIn(language);
        // Updated by hand, so that the labels hold the new language before they are measured,
        // without waiting for a frame.
        foreach (var text in play.world.roots.SelectMany(root => root.All<LocalizedText>())) text.UpdateText();
        play.CheckRoom(play.world.roots.SelectMany(root => root.All<UIText>()));
        // One label is filled with each of her lines in turn, which measures them all without
        // flying to the places where they are said.
        var line = play.ui.tppManager.line;
        foreach (string text in Texts("tpp", languages[language - 1]).Values)
        {
            line.text = text;
            play.CheckRoom([line]);
        }
    }

    [Fact]
    public void ALabelCanJoinTextsAndFollowsTheLanguage()
    {
        using var play = new GameWorld();
        var label = new UIText { text = "as it was" };
        var text = new LocalizedText();
        play.Add("label", default, label, text);
        play.Step();
        // Without a key the label keeps the text it was given.
        Assert.Equal("as it was", label.text);
        // A space parts the keys; each is looked up by itself and the results are joined with a
        // space again.
        text.key = "label_mm_b_on label_mm_b_off";
        text.UpdateText();
        Assert.Equal("On Off", label.text);
        play.ReadIn(11);
        // UpdateText is not called this time: after a change of language, a frame has to be
        // enough.
        play.Step();
        Assert.Equal("Aan Uit", label.text);
    }

    [Theory, MemberData(nameof(EveryLanguage))]
    public void ProgressIsCountedAsTheTextBesideItDoes(int language)
    {
        using var play = new GameWorld();
        play.ReadIn(language);
        var texts = LocalizationManager.instance;
        // Each target must stand in the text just as Number writes it in that language, so a
        // translation that groups the digits of 10000 in another way fails as much as one with a
        // wrong number.
        foreach (var (id, target) in new[] { (Achievements.SomeKills, 800), (Achievements.ManyKills, 4000), (Achievements.MostKills, 10_000) })
            Assert.Contains(texts.Number(target), texts.GetLocalizedValue($"label_ach_text_{id}", LocalizationManager.Ach));
    }

    [Theory, MemberData(nameof(EveryLanguage))]
    public void NoBossIsCalledLikeThePlayersBlade(int language)
    {
        using var play = new GameWorld();
        play.ReadIn(language);
        // The blade's name may not even be part of a boss's name, in upper or lower case, so that
        // no line can be taken for the other.
        string blade = LocalizationManager.instance.GetLocalizedValue("label_mm_b_ctrl_bulletblade");
        for (int boss = 1; boss <= 6; boss++)
            Assert.DoesNotContain(blade, LocalizationManager.instance.GetLocalizedValue($"label_bossname_0{boss}"), StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// The numbers just below and just above the valid range of 1 to LanguageCount.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(LocalizationManager.LanguageCount + 1)]
    public void AnUnknownLanguageIsEnglish(int language)
    {
        using var play = new GameWorld();
        play.ReadIn(language);
        Assert.Equal("Hard", LocalizationManager.instance.GetLocalizedValue("label_mm_b_difficulty_hard"));
        // An unknown key gives the fixed missing text and does not throw.
        Assert.Equal(LocalizationManager.missingTextString, LocalizationManager.instance.GetLocalizedValue("label_nobody_wrote"));
    }
}
