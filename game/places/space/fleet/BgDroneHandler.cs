namespace Shardwake;

/// <summary>
/// A lane of drones far behind the play: full from the beginning, and a new one enters it every few seconds, while nobody
/// sees where.
/// </summary>
public sealed class BgDroneHandler : Component
{
    const int AtFirst = 15;
    const float Pause = 80, Gap = 720 * Lib.vadDistFac;

    [Needed] public Template bgDrone = null!;
    public bool spawnRightToLeftVariant;

    float timer = Pause;

    protected override void OnStarted()
    {
        for (int i = 0; i < AtFirst; i++) Spawn(i * Gap);
    }

    protected override void OnFrame()
    {
        if (Time.delta == 0 || !Clock.CountDown(ref timer)) return;
        if (!IsSeen(owner)) Spawn(0);
        timer = Pause;
    }

    /// <summary>In the picture, or just beside it.</summary>
    public static bool IsSeen(SceneObject item) => Camera.main!.WorldToScreen(item.position).X is > -0.02f and < 1.02f;

    void Spawn(float ahead)
    {
        int direction = spawnRightToLeftVariant ? -1 : 1;
        Pool.Spawn(bgDrone, owner.position + new Vector3(ahead * direction, 0, 0), Turn.Euler(0, 90 * direction, 0));
    }
}
