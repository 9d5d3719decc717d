namespace Shardwake;

/// <summary>Short notices with a title, one after the other. They go on while the game is paused.</summary>
public sealed class MsgBoxManager : Component
{
    public bool msgBoxActive { get; private set; }

    /// <summary>Keys of the interface texts; the delay is in ticks.</summary>
    public void TriggerMsgBox(string titleKey, string textKey, float delay) { }
}
