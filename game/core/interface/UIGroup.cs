namespace Shardwake;

/// <summary>The root of everything drawn over the game. It is built once and outlives every scene.</summary>
public sealed class UIGroup : Singleton<UIGroup>
{
    [Needed] public UIManager uiManager = null!;

    /// <summary>Turns while a scene loads.</summary>
    [Needed] public SceneObject throbberCanvas = null!;

    [Needed] public SavingMsg savingMsg = null!;
}
