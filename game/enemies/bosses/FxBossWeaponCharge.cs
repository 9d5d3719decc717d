using System.Collections;

namespace Shardwake;

/// <summary>Light gathers before a boss's great weapon. In the last second before it fires, red turns white.</summary>
public sealed class FxBossWeaponCharge : Component
{
    static readonly Color warning = Paints.Ember * 1.6f, lastSecond = Color.White * 2.2f;

    [Needed] public Particles pfxSystem = null!;

    /// <summary>What grows or shrinks, from which size to which, and how bright it is.</summary>
    public (Renderer look, float start, float target, float strength)[] layers = [];

    /// <summary>Progress a tick.</summary>
    public float progSpeed = 0.01f;

    public float prog;

    public bool isCharging => pfxSystem.isPlaying;

    protected override void OnCreated() => Show(false);

    public void StartEffect()
    {
        StopRoutines();
        prog = 0;
        Show(true);
        pfxSystem.Play();
        StartRoutine(Grow());
    }

    public void StopEffect()
    {
        StopRoutines();
        pfxSystem.Stop();
        Show(false);
    }

    IEnumerator Grow()
    {
        while (!Clock.Advance(ref prog, progSpeed))
        {
            ApplyScale();
            yield return null;
        }
        StopEffect();
    }

    void ApplyScale()
    {
        float secondsLeft = (1 - prog) / (progSpeed * Lib.vadTimeFac);
        var color = Color.Lerp(lastSecond, warning, Math.Clamp(secondsLeft, 0, 1));
        foreach (var (look, start, target, strength) in layers)
        {
            look.owner.localScale = new Vector3(Mathfx.Hermite(start, target, prog));
            look.color = color * strength;
        }
    }

    void Show(bool isSeen)
    {
        foreach (var layer in layers) layer.look.enabled = isSeen;
    }
}
