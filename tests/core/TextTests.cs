using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Shardwake.Tests;

public class TextTests
{
    static readonly string[] languages = ["eng", "ger", "jap", "esp", "fra", "ita", "bra", "chi", "kor", "rus", "ned", "pol", "mex"];

    public static TheoryData<int> EveryLanguage => [.. Enumerable.Range(1, languages.Length)];

    static HashSet<string> Keys(string set, string language)
    {
        using var file = typeof(LocalizationManager).Assembly.GetManifestResourceStream($"content/texts/loc_{set}_{language}.json")!;
        using var reader = new StreamReader(file);
        return [.. Regex.Matches(reader.ReadToEnd(), "\"key\": \"([^\"]*)\"").Select(match => match.Groups[1].Value)];
    }

    [Theory, MemberData(nameof(EveryLanguage))]
    public void EveryLanguageHasEveryText(int language)
    {
        foreach (string set in new[] { "ui", "ach", "tpp", "names" })
            Assert.Equal(Keys(set, "eng").Order(), Keys(set, languages[language - 1]).Order());
    }

    [Fact]
    public void EveryTextThatTheCodeAsksForExists()
    {
        var known = Keys("ui", "eng").Concat(Keys("ach", "eng")).Concat(Keys("crd", "eng_android")).ToHashSet();
        var files = Directory.EnumerateFiles(Path.Combine(Root(), "game"), "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".cs" or ".pavo")
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"));
        // some are put together from a beginning and an end
        var asked = files.SelectMany(file => Regex.Matches(File.ReadAllText(file), "\"(label_\\w+)")).Select(match => match.Groups[1].Value);
        Assert.DoesNotContain(asked, beginning => !known.Any(key => key.StartsWith(beginning)));
    }

    static string Root([CallerFilePath] string thisFile = "") => Path.GetFullPath(Path.Combine(thisFile, "../../.."));

    [Theory, MemberData(nameof(EveryLanguage))]
    public void EveryRadioLineFitsItsWindow(int language)
    {
        using var play = new GameWorld();
        play.game.langText = language;
        LocalizationManager.instance.UpdateTextDatabases();
        var line = play.ui.tppManager.line;
        float room = line.owner.Get<UIRect>()!.size.Y;
        for (int id = 1; id <= 122; id++)
        {
            line.text = LocalizationManager.instance.GetLocalizedValue(id.ToString(), LocalizationManager.Tpp);
            Assert.True(line.measured.Y <= room + 1, $"{languages[language - 1]} {id} is too long: {line.text}");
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
        Assert.Equal("as it was", label.text);
        text.key = "label_mm_b_on label_mm_b_off";
        text.UpdateText();
        Assert.Equal("On Off", label.text);
        play.game.langText = 11;
        LocalizationManager.instance.UpdateTextDatabases();
        play.Step();
        Assert.Equal("Aan Uit", label.text);
    }

    [Theory, MemberData(nameof(EveryLanguage))]
    public void ProgressIsCountedAsTheTextBesideItDoes(int language)
    {
        using var play = new GameWorld();
        play.game.langText = language;
        var texts = LocalizationManager.instance;
        texts.UpdateTextDatabases();
        foreach (var (id, target) in new[] { (Achievements.SomeKills, 800), (Achievements.ManyKills, 4000), (Achievements.MostKills, 10_000) })
            Assert.Contains(texts.Number(target), texts.GetLocalizedValue($"label_ach_text_{id}", LocalizationManager.Ach));
    }

    [Theory, MemberData(nameof(EveryLanguage))]
    public void NoBossIsCalledLikeThePlayersBlade(int language)
    {
        using var play = new GameWorld();
        play.game.langText = language;
        LocalizationManager.instance.UpdateTextDatabases();
        string blade = LocalizationManager.instance.GetLocalizedValue("label_mm_b_ctrl_bulletblade");
        for (int boss = 1; boss <= 6; boss++)
            Assert.DoesNotContain(blade, LocalizationManager.instance.GetLocalizedValue($"label_bossname_0{boss}"), StringComparison.OrdinalIgnoreCase);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    public void AnUnknownLanguageIsEnglish(int language)
    {
        using var play = new GameWorld();
        play.game.langText = language;
        LocalizationManager.instance.UpdateTextDatabases();
        Assert.Equal("Hard", LocalizationManager.instance.GetLocalizedValue("label_mm_b_difficulty_hard"));
        Assert.Equal(LocalizationManager.missingTextString, LocalizationManager.instance.GetLocalizedValue("label_nobody_wrote"));
    }
}
