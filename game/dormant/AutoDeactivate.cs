namespace Shardwake;

/// <summary>Switches its object off so many seconds after each time it is switched on.</summary>
public sealed class AutoDeactivate(float deactivateAfter = 1) : Component
{
    public float deactivateAfter = deactivateAfter;

    float timer;

    protected override void OnEnabled() => timer = deactivateAfter;

    protected override void OnFrame()
    {
        timer -= Time.delta;
        if (timer <= 0) owner.active = false;
    }
}
