namespace Shardwake;

/// <summary>Two claws over a giant's back: they fire as long as it lets them.</summary>
public sealed class MovOhmuClaws : EnemyBehaviour
{
    const float Swing = 18, SwingRate = 9;

    [Needed] public SceneObject[] claws = null!;
    [Needed] public SceneObject gun = null!;

    /// <summary>Written by the giant.</summary>
    public bool enableShooting;

    /// <summary>Ticks from volley to volley: the wider, the slower.</summary>
    static float shotIdle => Difficulty.Pick(5, 8, 10);

    float timer, swing;

    protected override void OnFrame()
    {
        float angle = Swing * Clock.Swing(ref swing, enableShooting ? SwingRate * 2 : SwingRate);
        for (int i = 0; i < claws.Length; i++) claws[i].localEulerAngles = new Vector3(i % 2 == 0 ? angle : -angle, claws[i].localEulerAngles.Y, 0);
        if (!enableShooting || !Clock.CountDown(ref timer) || target is not { } ship) return;
        gun.LookAt(ship.position);
        Fire(Difficulty.Pick(0, 1, 2));
        timer = shotIdle;
    }
}
