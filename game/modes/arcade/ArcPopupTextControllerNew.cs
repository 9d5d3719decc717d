using System.Globalization;

namespace Shardwake;

/// <summary>Points rise from where they were made. All that is needed for it is there before the first shot.</summary>
public sealed class ArcPopupTextControllerNew : Singleton<ArcPopupTextControllerNew>
{
    const int PoolAmount = 50;

    readonly ArcPopupNew[] arcPopup = new ArcPopupNew[PoolAmount];

    /// <summary>Each amount is written once.</summary>
    readonly Dictionary<int, string> written = [];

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
        if (Array.Find(arcPopup, popup => !popup.owner.active) is not { } free) return;
        if (!written.TryGetValue(points, out string? text)) written[points] = text = points.ToString("n0", CultureInfo.InvariantCulture);
        free.damageText.text = text;
        free.owner.position = place;
        free.owner.active = true;
    }
}
