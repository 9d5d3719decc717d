namespace Shardwake;

/// <summary>Blinks before something dangerous comes: each time it is switched on it shrinks into place, then goes off.</summary>
public sealed class WarningIcon : Component
{
    const float Shown = 30, Blink = 3;

    [Needed] public Renderer rendWarning = null!;
    public string sndGrpWarning = Sounds.Warning;
    public float startSize = 1, targetSize = 0.5f;

    float timerBlink, timerOverall;

    protected override void OnEnabled()
    {
        Audio.Play(sndGrpWarning, owner.position);
        rendWarning.enabled = true;
        owner.localScale = new Vector3(startSize);
        (timerBlink, timerOverall) = (Blink, Shown);
    }

    protected override void OnFrame()
    {
        if (Time.scale == 0) return;
        if (Clock.CountDown(ref timerBlink))
        {
            rendWarning.enabled = !rendWarning.enabled;
            timerBlink = Blink;
        }
        owner.localScale = new Vector3(Clock.Toward(owner.localScale.X, targetSize, 0.25f));
        Follow();
        if (Clock.CountDown(ref timerOverall)) owner.active = false;
    }

    /// <summary>It stays on the screen, and drifts to where the ship is.</summary>
    void Follow()
    {
        var at = owner.position + view.camAbs;
        if (view.linkedPlayerShip is { } ship) at.X = Clock.Toward(at.X, ship.position.X, 0.05f);
        owner.position = at;
    }
}
