namespace Shardwake;

/// <summary>
/// Grows from a wall and spits where its node lies, for as long as it is on the screen. It cannot turn. It has one gun for
/// each difficulty.
/// </summary>
public sealed class MovHiveTurret : EnemyBehaviour
{
    const float BetweenChecks = 10, Height = 2.7f, RisePerTick = 0.2f;

    /// <summary>What points to its node; the rest stands on the wall.</summary>
    [Needed] public SceneObject neck = null!;

    float timer, risen;
    Vector3 place;

    /// <summary>Ticks from volley to volley.</summary>
    static float shotIdle => Difficulty.Pick(20f, 16, 12);

    protected override void OnStarted()
    {
        place = owner.position;
        // where the way leads up or down, it would else stand in the picture at once
        risen = place.Y > view.BorderBottom && place.Y < view.BorderTop ? 1 : 0;
        if (Node(0, isOptional: true) is not { } node) return;
        owner.eulerAngles = new Vector3(0, 270, node.Y > owner.position.Y ? 0 : 180);
        neck.LookAt(node);
    }

    protected override void OnFrame()
    {
        if (risen < 1)
        {
            Clock.Advance(ref risen, RisePerTick);
            owner.position = place - owner.up * (Height * (1 - risen));
            return;
        }
        if (!Clock.CountDown(ref timer)) return;
        timer = isInside ? shotIdle : BetweenChecks;
        if (isInside) Fire(Difficulty.Pick(0, 1, 2));
    }
}
