namespace Shardwake;

/// <summary>On or off. It holds its value and is drawn nowhere.</summary>
public sealed class Toggle : Component
{
    public bool isOn, isInteractable = true;
}
