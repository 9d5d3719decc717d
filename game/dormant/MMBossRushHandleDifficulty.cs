/*
 * Shows the boss rush's record time whenever the base class calls for a refresh.
 */
namespace Shardwake;

public sealed class MMBossRushHandleDifficulty : HandleDifficulty
{
    [Needed] public UIText recordTimeText = null!;

    protected override void Refresh() => recordTimeText.text = RecordTable.Time(RecordTable.BossRush(game.difficulty));
}
