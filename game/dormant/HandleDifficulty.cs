using System.Globalization;

namespace Shardwake;

/// <summary>The second layout of the start screens: the difficulty is chosen from a list.</summary>
public abstract class HandleDifficulty : Component
{
    [Needed] public Dropdown dropdownDifficulty = null!;

    public void UpdateUI()
    {
        dropdownDifficulty.options = Texts(MenuTexts.Difficulties);
        dropdownDifficulty.value = game.difficulty - 1;
    }

    public void SelectValue(Dropdown changed)
    {
        game.difficulty = changed.value + 1;
        Refresh();
    }

    /// <summary>Shows what belongs to the difficulty.</summary>
    protected abstract void Refresh();

    protected static string[] Texts(IEnumerable<string> keys) => [.. keys.Select(key => LocalizationManager.instance.GetLocalizedValue(key))];

    protected static string Score(int points) => points.ToString("0,000,000,000", CultureInfo.InvariantCulture);

    protected override void OnCreated() => dropdownDifficulty.changed = SelectValue;

    protected override void OnEnabled()
    {
        UpdateUI();
        Refresh();
    }
}
