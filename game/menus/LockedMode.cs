using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A line of the menu that has to be earned: below its name it has room for how.</summary>
public sealed class LockedMode : Component
{
    const float Raised = 11, Lowered = -17, LetterSize = 19;

    [Needed] public UIButton button = null!;
    [Needed] public UIRect name = null!;
    [Needed] public SceneObject condition = null!;

    /// <param name="key">What opens it.</param>
    public static LockedMode Add(UIButton button, string key)
    {
        var mode = new LockedMode { button = button, name = button.owner.GetInChildren<UIText>()!.owner.Get<UIRect>()! };
        var condition = button.owner.Label(key, Center, 0, Lowered, MenuScreen.LineWidth - 140, LetterSize);
        mode.condition = condition.owner;
        button.owner.Add(mode);
        return mode;
    }

    public void Show(bool isUnlocked)
    {
        button.isInteractable = isUnlocked;
        condition.active = !isUnlocked;
        name.position.Y = isUnlocked ? 0 : Raised;
    }
}
