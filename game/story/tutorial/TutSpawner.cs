namespace Shardwake;

/// <summary>Lets waves in, above and below the middle in turn, for as long as it is switched on.</summary>
public sealed class TutSpawner : Component
{
    const float FromSide = 17.24f, FromMiddle = 8.62f, Apart = 0.12f;

    [Needed] public Template enemy = null!;
    public int amount = 3;

    /// <summary>Seconds from one wave to the next.</summary>
    public float interval = 1.5f;
    public bool comesFromBehind, anyHeight;

    float timer;
    int side = 1;

    protected override void OnFrame()
    {
        timer -= Time.delta;
        if (timer > 0) return;
        timer = interval;
        float height = anyHeight ? Rng.Range(0.9f, 5f) : FromMiddle;
        var from = view.linkedEntCenter!.position + new Vector3(comesFromBehind ? -FromSide : FromSide, height * side, 0);
        for (int i = 0; i < amount; i++) Pool.Spawn(enemy, from).Get<MovTutAppearer>()!.delay = i * Apart;
        side = -side;
    }
}
