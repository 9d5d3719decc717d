namespace Shardwake;

/// <summary>Points that pop up where they were made. Only arcade stages have it. Nothing is drawn yet.</summary>
public sealed class ArcPopupTextControllerNew : Singleton<ArcPopupTextControllerNew>
{
    /// <summary>Only these amounts pop up.</summary>
    public static readonly IReadOnlyList<int> Amounts = [5, 100, 200, 300, 500, 800, 1000, 2000, 3000, 4000, 5000, 10000];

    public void Show(int amount, int multiplierLevel, Vector3 location) { }
}
