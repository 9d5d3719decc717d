namespace Shardwake;

/// <summary>
/// Two arms that turn apart and fire as they go. It rides on the core, plays its pattern once, and ends early when the
/// boss changes its form.
/// </summary>
public sealed class B06_CoreWeapon : Component
{
    /// <param name="from">The arms' first angle, in degrees from straight away from the ship: one opens upwards, one down.</param>
    /// <param name="to">Their last; 180 points at the ship.</param>
    /// <param name="rate">Progress a tick.</param>
    /// <param name="pause">Ticks between two volleys.</param>
    /// <param name="bigBullets">So many heavy ones fly down the middle.</param>
    public sealed record Pattern(float from, float to, float rate, float pause, int bigBullets = 0);

    [Needed] public Pattern pattern = null!;
    [Needed] public SceneObject[] arms = null!;
    [Needed] public Template bigBullet = null!;

    public B06_Controller? bossController;

    float timer = 0.8f, prog;
    int laid, form;

    protected override void OnStarted() => form = bossController!.phase;

    protected override void OnFrame()
    {
        bool isOver = Clock.Advance(ref prog, pattern.rate);
        float angle = Mathfx.Lerp(pattern.from, pattern.to, prog);
        foreach (var (i, arm) in arms.Index()) arm.eulerAngles = new Vector3(i == 0 ? -angle : angle, 90, 0);
        if (isOver || bossController!.phase != form || bossController.state < 0)
        {
            Pool.Despawn(owner);
            return;
        }
        if (laid < pattern.bigBullets * prog) Pool.Spawn(bigBullet, owner.position).Get<B06_BigBullet>()!.arc = 1 - laid++ / (float)pattern.bigBullets;
        if (!Clock.CountDown(ref timer)) return;
        timer = pattern.pause;
        Audio.Play(Sounds.CoreShot, owner.position, 0.6f);
        foreach (var arm in arms) arm.Find("Gun")!.Get<Enm_Weapon>()!.setActive = true;
    }
}
