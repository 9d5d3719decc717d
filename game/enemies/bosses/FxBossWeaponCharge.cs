using System.Collections;

namespace Shardwake;

/// <summary>Light gathers before a boss's great weapon, and a tone rises. In the last second before it fires, red turns white.</summary>
public sealed class FxBossWeaponCharge : Component
{
    /// <summary>Seconds of silence before it fires, and of light that lingers when it does.</summary>
    const float Breath = 0.1f, Afterglow = 0.12f;

    static readonly Color warning = Paints.Ember * 1.6f, lastSecond = Color.White * 2.2f;

    [Needed] public Particles pfxSystem = null!;
    [Needed] public AudioSource voice = null!;

    /// <summary>What grows or shrinks, from which size to which, and how bright it is.</summary>
    public (Renderer look, float start, float target, float strength)[] layers = [];

    /// <summary>Progress a tick.</summary>
    public float progSpeed = 0.01f;

    public float prog;

    public bool isCharging => pfxSystem.isPlaying;

    float secondsLeft => (1 - prog) / (progSpeed * Lib.vadTimeFac);

    protected override void OnCreated() => Show(false);

    public void StartEffect()
    {
        StopRoutines();
        prog = 0;
        Show(true);
        pfxSystem.Play();
        voice.Play();
        voice.time = MathF.Max(0, voice.clip!.length + Breath - secondsLeft);
        StartRoutine(Grow());
    }

    public void StopEffect()
    {
        StopRoutines();
        pfxSystem.Stop();
        voice.Stop();
        Show(false);
    }

    IEnumerator Grow()
    {
        while (!Clock.Advance(ref prog, progSpeed))
        {
            ApplyScale();
            yield return null;
        }
        pfxSystem.Stop();
        voice.Stop();
        for (float left = 1; left > 0; left -= Time.delta / Afterglow)
        {
            foreach (var (look, _, _, strength) in layers) look.color = lastSecond * (strength * left * left);
            yield return null;
        }
        Show(false);
    }

    void ApplyScale()
    {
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
