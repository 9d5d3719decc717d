namespace Shardwake;

/// <summary>
/// Everything far away hangs on it. It turns once while the boss circles, lets the fight begin, and then turns round it,
/// slowly; when the boss is beaten it comes to rest.
/// </summary>
[Order(Acts.Camera + 1)]
public sealed class B01_Sky : Component
{
    const float IntroSpeed = 0.28f, SpinUp = 0.008f, IntroRoll = 4;

    static readonly Vector3 rotationStart = new(6, 14, -24);

    /// <summary>Degrees a second.</summary>
    static readonly Vector3 skySpeedMax = new(-1.2f, -2.4f, -6.5f);

    [Needed] public B01_Main bossMain = null!;

    float prog;
    bool hasBegun;

    protected override void OnCreated() => owner.eulerAngles = rotationStart;

    protected override void OnFrame()
    {
        if (!hasBegun)
        {
            if (bossMain.state == B01_Main.Circling) TurnIntoPlace();
        }
        else if (!bossMain.stopBackground)
        {
            Clock.Advance(ref prog, bossMain.state == BossBattle.Beaten ? -SpinUp : SpinUp);
            owner.Rotate(Mathfx.Coserp(Vector3.Zero, skySpeedMax, prog) * Time.delta);
        }
        World.current.atmosphere.skyRotation = owner.rotation;
    }

    /// <summary>The camera leans into the turn.</summary>
    void TurnIntoPlace()
    {
        hasBegun = Clock.AdvanceInSeconds(ref prog, IntroSpeed);
        owner.eulerAngles = Mathfx.Hermite(rotationStart, Vector3.Zero, prog);
        var camera = Camera.main!.owner;
        camera.eulerAngles = camera.eulerAngles with { Z = IntroRoll * MathF.Sin(prog * MathF.PI) };
        if (!hasBegun) return;
        bossMain.startBattle = true;
        prog = 0;
    }
}
