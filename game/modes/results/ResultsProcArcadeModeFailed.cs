using System.Collections;

namespace Shardwake;

/// <summary>An arcade stage that took all ships: its points count as they are.</summary>
public sealed class ResultsProcArcadeModeFailed : ArcadeResult
{
    /// <summary>It lies over another scene than that stage.</summary>
    protected override int stageNumber => StageTable.ArcadeNumber(game.returnStage) ?? 1;

    protected override IEnumerator Reveal(Booking run) => Total(run);
}
