using System.Collections;

namespace Shardwake;

/// <summary>Short notices with a title, one after the other. They go on while the game is paused.</summary>
public sealed class MsgBoxManager : NoticeBox<(string title, string text)>
{
    /// <summary>This box counts frames, not game time.</summary>
    const float TicksPerFrame = Lib.vadTimeFac * 0.016f;

    /// <summary>Below a boss's health, and over the right column of a menu. Elsewhere badges have the right corner.</summary>
    static readonly Vector2 inFlight = new(0, -128), inMenu = new(484, -78);

    public bool msgBoxActive => isOpen;

    protected override float displayDuration => 60;
    protected override float ticks => TicksPerFrame;

    /// <summary>Keys of the interface texts; the delay is in ticks.</summary>
    public void TriggerMsgBox(string titleKey, string textKey, float delay)
    {
        if (!game.DEV_FootageRecordMode) StartRoutine(Trigger(titleKey, textKey, delay));
    }

    IEnumerator Trigger(string titleKey, string textKey, float delay)
    {
        for (; delay > 0; delay -= TicksPerFrame) yield return null;
        Enqueue((titleKey, textKey));
    }

    protected override void Opened()
    {
        window.Get<UIRect>()!.position = MMManager.exists ? inMenu : inFlight;
        base.Opened();
    }

    protected override void Write((string title, string text) notice)
    {
        heading.text = LocalizationManager.instance.GetLocalizedValue(notice.title);
        line.text = LocalizationManager.instance.GetLocalizedValue(notice.text);
    }
}
