namespace Shardwake.Engine;

/// <summary>A lamp, a muzzle, an explosion. The nearest few light an object.</summary>
public sealed class PointLight : Component
{
    public Color color = Color.White;
    public float range = 5, intensity = 1;

    protected internal override void OnEnabled() => World.current.visuals.lamps.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.lamps.Remove(this);
}
