namespace Shardwake;

/// <summary>Something that is asked for in each frame rather than told.</summary>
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
