namespace Shardwake;

/// <summary>Something that a player does. Each frame looks whether it has happened, and tells who in the game wants to know.</summary>
public sealed class ClassEvent<T>(Func<bool> isEventTriggered)
{
    public event Action<T>? OnEvent;
    public event Action? OnEventNoSender;

    public void Check(T owner)
    {
        if (OnEvent == null && OnEventNoSender == null || !isEventTriggered()) return;
        OnEvent?.Invoke(owner);
        OnEventNoSender?.Invoke();
    }
}
