/*
 * Asks for the text anew in each late frame, so a used continue shows without any notice.
 */
namespace Shardwake;

/// <summary>Tells how many continues are left.</summary>
public sealed class ContinueStringBuilder : Component
{
    [Needed] public UIText txtCreditsLabel = null!;

    protected override void OnLateFrame() =>
        txtCreditsLabel.text = LocalizationManager.instance.Count("label_ingame_credits", game.playerContinues);
}
