namespace Shardwake;

/// <summary>For a button that closes the counts of a stage and keeps what was reached.</summary>
public static class StageLoader
{
    /// <summary>Loads nothing itself, whatever the index.</summary>
    public static void LoadByIndex(int sceneIndex)
    {
        game.ResetStageStats();
        game.saveDataIO.SavePlayerProgress();
    }
}
