/*
 * Takes one shot through growing, running and fizzling, with progScale setting both its size and
 * when its collider is on. It watches the wheel's state just while it grows: if the attack ends
 * before it is full, it shrinks instead of starting. Once it runs it holds its course even if its
 * segment breaks, though killBullets still makes it shrink. OnFrame settles the state first, then
 * derives size and collider from it.
 */
namespace Shardwake;

/// <summary>Grows before the muzzle, then runs down the middle. Whoever breaks its segment in time sees it shrink away.</summary>
public sealed class B04_EnergyBall : Component
{
    enum State { Growing, Running, Fizzling }

    public const float GrowRate = 0.035f;
    const float Tiny = 0.001f, FizzleRate = 0.045f, RunRate = 0.078f, Past = 300 * Lib.vadDistFac;

    [Needed] public SceneObject ball = null!;
    [Needed] public Collider coll = null!;
    [Needed] public FxBossWeaponCharge charge = null!;

    /// <summary>Written by the wheel.</summary>
    public B04_Controller bossController = null!;

    public float targetScale = 1;

    readonly PerlinValueRanged perlinValueRanged = new();
    State state;
    Vector3 startPos;
    float prog, progScale;

    public bool isRunning => state == State.Running;

    protected override void OnSpawned() => ball.localScale = new Vector3(Tiny);

    protected override void OnStarted()
    {
        startPos = owner.position;
        charge.StartEffect();
    }

    protected override void OnFrame()
    {
        switch (state)
        {
            case State.Growing:
                bool isGrown = Clock.Advance(ref progScale, GrowRate);
                // Asked before isGrown, so a ball that is full in the very frame the attack ends
                // still fizzles.
                if (bossController.state != B04_Controller.Attacking) Fizzle();
                else if (isGrown) Run();
                break;
            case State.Running:
                bool isPast = Clock.Advance(ref prog, RunRate);
                owner.position = Mathfx.Coserp(startPos, view.linkedEntCenter!.position with { X = view.BorderLeft - Past }, prog);
                if (isPast) Pool.Despawn(owner);
                break;
            case State.Fizzling:
                // Shrinks from the size reached so far, so a half-grown ball is gone in half the
                // time.
                Clock.Advance(ref progScale, -FizzleRate);
                if (progScale == 0) Pool.Despawn(owner);
                break;
        }
        if (stage.killBullets) Fizzle();
        float size = Mathfx.Lerp(Tiny, targetScale, progScale), wobble = 0.05f * progScale;
        ball.localScale = new Vector3(size + perlinValueRanged.Get(123, 10, -wobble, wobble), size + perlinValueRanged.Get(23, 9, -wobble, wobble), size);
        // Harmless while it is still tiny, and from the first frame of fizzling, however large it
        // looks then.
        coll.enabled = state != State.Fizzling && progScale > 0.15f;
    }

    void Fizzle()
    {
        state = State.Fizzling;
        charge.StopEffect();
    }

    void Run()
    {
        state = State.Running;
        Audio.Play(Sounds.BossBeam, owner.position);
    }
}
