namespace Shardwake;

/// <summary>A ball of slime, lobbed in an arc towards the middle of the screen. It swells on its way and bursts soon after it has landed.</summary>
public sealed class MovTojuWaspMissile : EnemyBehaviour
{
    const float TicksInFlight = 33;
    static readonly Vector3 tumble = new(-7, 5, -10);

    /// <summary>How much of the way across it flies, how high its arc is, and how many ticks it lies there. The first is thrown alone.</summary>
    static readonly (float across, float arc, float fuse)[] throws =
        [(0.8f, 250, 6), (0.8f, 100, 12), (1, 200, 14), (1, -200, 18), (0.8f, -100, 16)];

    [Needed] public SceneObject goBall = null!;
    [Needed] public CreateObject spawnOnSelfdestruct = null!;

    /// <summary>1 to 4 in the volley of a boss, written by whoever throws it.</summary>
    public int boss2SpawnOrderNumber;
    public float scaleStart = 0.02f, scaleTarget = 1;
    public string sndGrpLanded = Sounds.Squelch;

    Vector3 startPos, targetPos;
    float prog, timer;

    protected override void OnSpawned() => owner.localScale = new Vector3(scaleStart);

    protected override void OnStarted()
    {
        var middle = entCenter.position;
        owner.SetParent(entCenter);
        startPos = owner.position;
        targetPos = new Vector3(
            Mathfx.Lerp(startPos.X, middle.X, throws[boss2SpawnOrderNumber].across), Mathfx.Lerp(startPos.Y, middle.Y, 0.2f), startPos.Z);
        Fly();
    }

    protected override void OnFrame()
    {
        goBall.Rotate(tumble * Clock.ticks);
        if (prog < 1) Fly();
        else if (Clock.CountDown(ref timer)) Burst();
    }

    void Fly()
    {
        var (_, arc, fuse) = throws[boss2SpawnOrderNumber];
        bool hasLanded = Clock.Advance(ref prog, 1 / TicksInFlight);
        float height = arc * Lib.vadDistFac * (1 - prog) * MathF.Sin(prog * MathF.PI * 1.5f);
        owner.position = Mathfx.Sinerp(startPos, targetPos, prog) + new Vector3(0, height, 0);
        owner.localScale = new Vector3(Mathfx.Berp(scaleStart, scaleTarget, prog));
        if (!hasLanded) return;
        timer = fuse;
        Sound(sndGrpLanded);
    }

    void Burst()
    {
        spawnOnSelfdestruct.Create();
        hpManager.Crashed();
    }
}
