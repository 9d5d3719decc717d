namespace Shardwake.Engine;

/// <summary>The one far light of a scene; it shines along its object's z axis.</summary>
public sealed class Sun : Component
{
    public Color color = Color.White;
    public float intensity = 1;

    /// <summary>How much of its light is missing in a shadow: 1 all, 0 none.</summary>
    public float shadowStrength = 1;

    protected internal override void OnEnabled() => World.current.visuals.suns.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.suns.Remove(this);
}
