namespace Shardwake;

/// <summary>What nearly everything in the game speaks to, by a short name. All files of the game know these.</summary>
public static class Shortcuts
{
    public static GameManager game => GameManager.instance;
    public static UIManager ui => UIGroup.instance.uiManager;
    public static CameraManager view => CameraManager.instance;
    public static StageManager stage => StageManager.instance;
}
