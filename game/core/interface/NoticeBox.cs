namespace Shardwake;

/// <summary>A heading and a line that stay for a while, with a sound for each notice.</summary>
public abstract class NoticeBox<T> : QueuedWindow<T>
{
    /// <summary>Ticks before the display time begins to count.</summary>
    const float Arrival = 15;

    [Needed] public UIText heading = null!, line = null!;
    public string sndNotification = "";

    float timer;
    bool isAnnounced;

    protected abstract float displayDuration { get; }
    protected abstract void Write(T notice);

    protected override bool mayOpen => !game.storyEnds;

    protected override void Opened()
    {
        heading.text = line.text = "";
        Announce();
    }

    protected override void Show(T notice)
    {
        if (!isAnnounced) Announce();
        isAnnounced = false;
        timer = Arrival + displayDuration;
        Write(notice);
    }

    protected override bool IsThrough(float ticks) => (timer -= ticks) <= 0;

    void Announce()
    {
        isAnnounced = true;
        Audio.Play(sndNotification, Camera.main?.owner ?? owner);
    }
}
