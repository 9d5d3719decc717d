/*
 * Flies towards lower X while it grows; each frame runs either Fly or Fade. A contact or
 * killBullets calls BeginFading, which switches over and turns the collider off, and the end of
 * the fade or leaving the screen despawns it. Whoever spawns it sets lane, as B06_TurretHead does
 * right after the spawn.
 */
namespace Shardwake;

/// <summary>A wall of light that grows as it comes, faster and faster, into a lane of its own. It can't be cut, only left.</summary>
public sealed class B06_WaveShot : Component
{
    const float ProgressPerTick = 0.008f, StartSpeed = 2, TargetSpeed = 34, FadePerTick = 0.5f, Swelling = 0.1f;
    static readonly Vector3 startScale = new(0.35f, 0.2f, 0.2f), targetScale = new(0.35f, 2.2f, 1.2f);

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public Collider coll = null!;

    /// <summary>The height that it makes for.</summary>
    public float lane;

    float prog, startY;
    bool isFading;

    protected override void OnSpawned() => (owner.eulerAngles, owner.localScale) = (new Vector3(0, 270, 0), startScale);

    protected override void OnStarted()
    {
        startY = owner.position.Y;
        Audio.Play(Sounds.WaveShot, owner.position);
    }

    protected override void OnFrame()
    {
        if (isFading) Fade();
        else Fly();
        if (screenBoundsCheck.enmLeaving) Pool.Despawn(owner);
        else if (stage.killBullets) BeginFading();
    }

    void Fly()
    {
        Clock.Advance(ref prog, ProgressPerTick);
        owner.localScale = Mathfx.Sinerp(startScale, targetScale, prog);
        float x = owner.position.X - Mathfx.Sinerp(StartSpeed, TargetSpeed, prog) * Lib.vadDistOverTimeFac * Time.delta;
        // Height settles four times sooner than size and speed: at prog 0.25, after about 32 of
        // 125 ticks.
        owner.position = owner.position with { X = x, Y = Mathfx.Sinerp(startY, lane, MathF.Min(1, prog * 4)) };
    }

    protected override void OnContactEntered(Contact contact)
    {
        game.rumblePresets.RumbleWpnDeepshot();
        BeginFading();
    }

    void BeginFading() => (isFading, coll.enabled) = (true, false);

    void Fade()
    {
        owner.localScale *= 1 + Swelling * Time.delta / Time.Step;
        // prog runs on from where the flight left it, so the fade takes two ticks at most, and one
        // from 0.5 on.
        if (Clock.Advance(ref prog, FadePerTick)) Pool.Despawn(owner);
    }
}
