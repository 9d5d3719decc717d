/*
 * Checks the text tables that say which enemies come in which flight. Some tests hand short texts
 * to Squadron.Parse and look at the fault or the result; the others search the real tables,
 * embedded in the assembly and shared through one static list, for what the flights must bring as
 * a whole.
 */
namespace Shardwake.Tests;

public class SquadronTests
{
    /// <summary>
    /// Filled when the class is first used, so a table that throws while it is read fails the tests
    /// that need this list, not those that only parse a text.
    /// </summary>
    static readonly Squadron[] all =
        [.. typeof(Squadron).Assembly.GetManifestResourceNames().Where(file => file.EndsWith("/Squadrons.txt")).SelectMany(Squadron.Read)];

    [Theory]
    [InlineData("Gradship 1 2\nGradshap 1 2", "line 2", "Is it Gradship?")]
    [InlineData("Gradship 1", "line 1", "place")]
    [InlineData("soon Gradship 1 2", "line 1", "soon")]
    [InlineData("Gradship 1 2, 0", "line 1", "how many")]
    [InlineData("Gradship 1 2, 3 4 0, 5", "line 1", "two numbers")]
    public void AWrongSquadronIsToldWithFileAndLine(string text, string line, string trouble)
    {
        // Stands outside the lambda because Parse takes it by reference: what one line writes
        // there is still there for the next.
        Vector2 from = default;
        var fault = Assert.Throws<FormatException>(() => PlainTable.Parse("stages/Moon.txt", text, line => Squadron.Parse(line, ref from)));
        Assert.Contains($"stages/Moon.txt, {line}:", fault.Message);
        Assert.Contains(trouble, fault.Message);
    }

    [Theory]
    [InlineData("", 1, 2, 3)]
    [InlineData("easy", 1)]
    [InlineData("medium", 2, 3)]
    [InlineData("hard", 3)]
    [InlineData("easy medium", 1, 2)]
    public void AGroupComesOnTheDifficultiesBeforeItsName(string written, params int[] difficulties)
    {
        Vector2 from = default;
        Assert.Equal(difficulties, Squadron.Parse(written + " Gradship 1 2", ref from)!.comesOn);
    }

    [Fact]
    public void EveryWeaponIsBroughtInSomeFlight()
    {
        // A weapon counts as brought when an enemy is named "Container" plus its item's name.
        // OfType leaves out weapons whose item is null.
        var brought = all.Select(squadron => squadron.enemy.name).ToHashSet();
        var items = MainWeapons.All.Select(weapon => weapon.item).OfType<Template>().Concat(Missiles.All.Select(missile => missile.item));
        Assert.All(items, item => Assert.Contains("Container" + item.name, brought));
    }

    /// <summary>Who wants all of a kind must meet some.</summary>
    [Theory]
    [InlineData("transport")]
    [InlineData("bat")]
    [InlineData("crasher")]
    [InlineData("mech")]
    public void AKindThatCountsComesOnEveryDifficulty(string kind)
    {
        for (int difficulty = 1; difficulty <= 3; difficulty++)
            Assert.Contains(all, squadron => squadron.counts == kind && squadron.comesOn.Contains(difficulty));
    }
}
