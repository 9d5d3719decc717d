namespace Shardwake;

/// <summary>Modes that are still locked can't be chosen, and don't tell what they are.</summary>
public sealed class CheckButtonLockState : Component
{
    [Needed] public UIButton buttonArcadeMode = null!, buttonBossRush = null!;

    protected override void OnEnabled()
    {
        Show(buttonArcadeMode, game.arcadeUnlocked.Contains(true), "label_mm_b_arcademode");
        Show(buttonBossRush, game.SVG_UnlockBossRush, "label_mm_b_bossrush");
    }

    static void Show(UIButton button, bool isUnlocked, string key)
    {
        button.isInteractable = isUnlocked;
        button.owner.GetInChildren<LocalizedText>()!.Show(isUnlocked ? key : "label_mm_b_locked");
    }
}
