/*
 * Each click moves toggleValue one step on, writes it to the game's settings or to goToActivate,
 * and shows the matching text. OnStarted reads the value from the same place, so the first click
 * goes on from what held then.
 */
namespace Shardwake;

/// <summary>A button that steps through the states of one thing and says which it is.</summary>
public sealed class ToggleActiveState : Component
{
    public enum OptionType { ShowObject, AutoFire, ControlStyle }

    public OptionType optionType;

    /// <summary>What it shows and hides.</summary>
    public SceneObject? goToActivate;
    public UIText? txtField;
    public string[] txtStateInfoTexts = [];
    public int toggleValue;

    protected override void OnStarted()
    {
        // Styles count from 1 and steps from 0, so style 3 becomes step 2; Math.Max turns style 0
        // into step 0 as well.
        toggleValue = optionType switch
        {
            OptionType.AutoFire => game.autoFireActivated ? 1 : 0,
            OptionType.ControlStyle => Math.Max((int)game.controlStyle - 1, 0),
            _ => goToActivate?.active == true ? 1 : 0,
        };
        ShowText();
    }

    public void OnToggleClick()
    {
        toggleValue = (toggleValue + 1) % (optionType == OptionType.ControlStyle ? 4 : 2);
        switch (optionType)
        {
            case OptionType.AutoFire: game.autoFireActivated = toggleValue == 1; break;
            case OptionType.ControlStyle: game.controlStyle = (GameManager.ControlStyle)(toggleValue + 1); break;
            case OptionType.ShowObject when goToActivate != null: goToActivate.active = toggleValue == 1; break;
        }
        ShowText();
    }

    void ShowText()
    {
        // A step without a text leaves the old one standing.
        if (txtField != null && toggleValue < txtStateInfoTexts.Length) txtField.text = txtStateInfoTexts[toggleValue];
    }
}
