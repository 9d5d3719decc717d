namespace Shardwake.Engine;

/// <summary>A picture, or a plain rectangle when it has none.</summary>
public sealed class UIImage : Component
{
    public Picture? picture;
    public Color color = Color.White;

    /// <summary>Share that is shown; a bar from the left, or a pie when round.</summary>
    public float fillAmount = 1;
    public bool fillsRound;

    /// <summary>What a button that uses it adds to <see cref="color"/>.</summary>
    internal Color tint = Color.White;
}
