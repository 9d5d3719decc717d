namespace Shardwake;

/// <summary>The ship that waits while the player chooses, and leaves with him.</summary>
public sealed class MenuShip : Component
{
    const float Flare = 5, Thrust = 60;

    [Needed] public SceneObject flame = null!;

    bool leaves;
    float speed, swing, length = 1;

    /// <summary>The engine flares, and off it goes.</summary>
    public void Leave() => leaves = true;

    protected override void OnFrame()
    {
        float bob = Clock.Swing(ref swing, 6) * 0.05f;
        length = Clock.Toward(length, leaves ? Flare : 1 + Rng.Range(-0.12f, 0.12f), 0.3f);
        flame.localScale = new(length, 1 + (length - 1) * 0.2f, 1 + (length - 1) * 0.2f);
        if (leaves) speed += Thrust * Time.delta;
        owner.localPosition = new(owner.localPosition.X + speed * Time.delta, bob, 0);
    }
}
