namespace Shardwake;

/// <summary>Modes that are still locked can't be chosen, and say what opens them.</summary>
public sealed class CheckButtonLockState : Component
{
    [Needed] public LockedMode arcade = null!, bossRush = null!;

    protected override void OnEnabled()
    {
        arcade.Show(game.arcadeUnlocked.Contains(true));
        bossRush.Show(game.SVG_UnlockBossRush);
    }
}
