namespace Shardwake.Engine;

/// <summary>Fades everything below it, and decides whether it can be clicked.</summary>
public sealed class CanvasGroup : Component
{
    public float alpha = 1;
    public bool isInteractable = true;
}
