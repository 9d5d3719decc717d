namespace Shardwake;

/// <summary>Bars the way, and lifts when the rail comes near: the faster the rail, the faster the gate.</summary>
public sealed class MovGate : Component
{
    const float Lift = 720 * Lib.vadDistFac, Sight = 900 * Lib.vadDistFac, NearlyOpen = 0.82f;

    [Needed] public Renderer lightsObject = null!;
    [Needed] public PerlinObjectShake pObjShake = null!;
    public bool isFastGate;
    public string sndGrpGateStart = Sounds.Open, sndGrpGateEnd = Sounds.Thud;

    /// <summary>Progress a tick.</summary>
    float openSpeed = 0.0116f;
    float startY, prog;
    bool isOpening, hasSounded;

    protected override void OnStarted()
    {
        startY = owner.position.Y;
        if (isFastGate) openSpeed *= 2;
        Lib.SetAlpha(lightsObject, 0);
    }

    protected override void OnFrame()
    {
        if (!isOpening && view.entCenterHandler is { } rail && rail.owner.position.X >= owner.position.X - Sight) Open(rail);
        if (!isOpening) return;
        bool isOpen = Clock.Advance(ref prog, openSpeed);
        owner.position = owner.position with { Y = Mathfx.Hermite(startY, startY + Lift, prog) };
        Lib.SetAlpha(lightsObject, Math.Min(1, lightsObject.color.a + 0.1f * Clock.ticks));
        if (prog > NearlyOpen && !hasSounded)
        {
            hasSounded = true;
            Audio.Play(sndGrpGateEnd, owner.position);
        }
        if (isOpen) enabled = false;
    }

    void Open(EntCenter_Handler rail)
    {
        isOpening = true;
        // a rail that crawls or rests here will go on, and then the way must be free
        openSpeed *= MathF.Max(1, rail.camSpeedFactor);
        pObjShake.ObjectShakePreset(owner, ObjectShakes.Hum);
        Audio.Play(sndGrpGateStart, owner.position);
    }
}
