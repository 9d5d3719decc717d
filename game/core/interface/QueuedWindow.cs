namespace Shardwake;

/// <summary>A window for what comes in a row: it fades in before the first entry and out after the last.</summary>
public abstract class QueuedWindow<T> : Component
{
    const int Length = 10;
    const float FadeSpeed = 0.35f;

    enum Phase { Closed, Waiting, FadingIn, Next, Showing, FadingOut, Closing }

    [Needed] public SceneObject window = null!;
    [Needed] public CanvasGroup elements = null!;

    readonly List<T> queue = [];
    Phase phase;

    protected bool isOpen => phase is not (Phase.Closed or Phase.Waiting);

    /// <summary>What is shown or comes next.</summary>
    protected T? current => queue.FirstOrDefault();

    /// <summary>What is queued before waits.</summary>
    protected virtual bool mayOpen => true;

    /// <summary>How far the window's clock moves in this frame.</summary>
    protected virtual float ticks => Clock.ticks;

    protected abstract void Opened();
    protected abstract void Show(T entry);

    /// <summary>Asked each frame while an entry is shown.</summary>
    protected abstract bool IsThrough(float ticks);

    protected override void OnCreated() => window.active = false;

    /// <summary>Lost when ten are waiting.</summary>
    protected void Enqueue(T entry)
    {
        if (queue.Count == Length) return;
        queue.Add(entry);
        if (phase != Phase.Closed) return;
        if (mayOpen) Open();
        else phase = Phase.Waiting;
    }

    void Open()
    {
        phase = Phase.FadingIn;
        elements.alpha = 0;
        window.active = true;
        Opened();
    }

    protected override void OnFrame()
    {
        float now = ticks;
        switch (phase)
        {
            case Phase.Waiting when mayOpen:
                Open();
                break;

            case Phase.FadingIn:
                Fade(now);
                if (elements.alpha == 1) goto case Phase.Next;
                break;

            case Phase.Next:
                phase = Phase.Showing;
                Show(queue[0]);
                break;

            case Phase.Showing:
                if (!IsThrough(now)) break;
                queue.RemoveAt(0);
                phase = Phase.Next;
                if (queue.Count == 0) goto case Phase.FadingOut;
                break;

            case Phase.FadingOut:
                Fade(-now);
                phase = queue.Count > 0 ? Phase.FadingIn : elements.alpha == 0 ? Phase.Closing : Phase.FadingOut;
                break;

            // what came since the last frame waits for the next one to be shown
            case Phase.Closing:
                Close();
                break;
        }
    }

    /// <summary>Ends the current entry and closes at once; the others wait for the next one to be queued.</summary>
    protected void Cancel()
    {
        if (phase == Phase.Closed) return;
        if (queue.Count > 0) queue.RemoveAt(0);
        Close();
    }

    protected void Forget() => queue.Clear();

    /// <summary>The current entry stays; none follows.</summary>
    public void ForgetOthers()
    {
        if (queue.Count > 1) queue.RemoveRange(1, queue.Count - 1);
    }

    void Fade(float by) => elements.alpha = Math.Clamp(elements.alpha + by * FadeSpeed, 0, 1);

    void Close()
    {
        phase = Phase.Closed;
        window.active = false;
    }
}
