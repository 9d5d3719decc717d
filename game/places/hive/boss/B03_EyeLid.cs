/*
 * Swings the two halves of a lid and times the shots of an empty socket. Open, Close and
 * FireBursts only set what is wanted; OnFrame moves prog towards it, poses the halves and counts
 * down to the next shot. isOpen flips at once, before the halves have moved, and both the shell
 * here and the eye's own collider follow it.
 */
namespace Shardwake;

/// <summary>Two halves over a socket. Shut they stop every shot. When its eye has left, the socket itself can fire.</summary>
[Order(Acts.BossParts)]
public sealed class B03_EyeLid : EnemyBehaviour
{
    const int Bursts = 10;
    const float BetweenBursts = 2, AfterBursts = 50, Wide = 68, FastSpeed = 2;

    [Needed] public SceneObject upper = null!, lower = null!;

    /// <summary>Over the shut socket.</summary>
    public Collider? collEyeInvulnerable;

    /// <summary>Progress a tick.</summary>
    public float openRate = 0.067f;
    public bool isOpen;

    float prog, speed = 1, timer;
    int burstsLeft;

    public void Open() => isOpen = true;

    public void Close(bool fast = false)
    {
        isOpen = false;
        burstsLeft = 0;
        if (fast) speed = FastSpeed;
    }

    public void FireBursts() => (isOpen, burstsLeft, timer) = (true, Bursts, BetweenBursts);

    protected override void OnFrame()
    {
        speed = Clock.Toward(speed, 1, 0.2f);
        Clock.Advance(ref prog, isOpen ? openRate * speed : -openRate * speed);
        float angle = Mathfx.Hermite(0, Wide, prog);
        upper.localEulerAngles = new Vector3(-angle, 0, 0);
        lower.localEulerAngles = new Vector3(angle, 0, 180);
        collEyeInvulnerable?.enabled = !isOpen;
        // A timer of 0 means that no salvo runs. Without this test an idle lid would shut itself
        // again every frame.
        if (timer == 0 || !Clock.CountDown(ref timer)) return;
        if (burstsLeft == 0)
        {
            Close();
            return;
        }
        Fire();
        // Ten shots come 2 ticks apart. After the tenth the timer runs for 50 more, finds
        // burstsLeft at 0, and the lid shuts.
        timer = --burstsLeft > 0 ? BetweenBursts : AfterBursts;
    }
}
