namespace Shardwake;

/// <summary>Hurled out of the mouth: it slows down, and sags.</summary>
public sealed class B03_Maggot : EnemyBehaviour
{
    const float Slowest = -20, Weight = 5, BlownSpeed = 60, BlownAside = 24;

    /// <summary>The wind carries it: it flies on as fast as it came, and straight.</summary>
    public bool isBlown;

    float forceX = -Rng.Range(20, 70), forceY = Rng.Range(-50, 50);

    protected override void OnSpawned() => Face();

    protected override void OnStarted()
    {
        if (isBlown) (forceX, forceY) = (-BlownSpeed, Rng.Range(-BlownAside, BlownAside));
    }

    protected override void OnFrame()
    {
        Move(new Vector3(forceX, forceY, 0), 1);
        Face();
        if (isBlown) return;
        forceX = Clock.Toward(forceX, Slowest, 0.08f);
        forceY -= Weight * Clock.ticks;
    }

    void Face() => owner.LookAt(owner.position + new Vector3(forceX, forceY, 0));
}
