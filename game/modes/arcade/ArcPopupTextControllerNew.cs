namespace Shardwake;

/// <summary>Points rise from where they were made. All that is needed for it is there before the first shot.</summary>
public sealed class ArcPopupTextControllerNew : Singleton<ArcPopupTextControllerNew>
{
    const int PoolAmount = 50;

    readonly ArcPopupNew[] arcPopup = new ArcPopupNew[PoolAmount];

    protected override void OnCreated()
    {
        for (int i = 0; i < PoolAmount; i++)
        {
            var text = new TextRenderer { size = 0.8f };
            arcPopup[i] = new ArcPopupNew { damageText = text };
            owner.Child(new SceneObject("Points") { active = false }.Add(text).Add(arcPopup[i]));
        }
    }

    /// <summary>Nothing is seen of the 51st at the same time.</summary>
    public void Show(int points, Vector3 place)
    {
        foreach (var popup in arcPopup)
        {
            if (!popup.Joins(place)) continue;
            popup.Add(points);
            return;
        }
        Array.Find(arcPopup, popup => !popup.owner.active)?.Show(points, place);
    }
}
