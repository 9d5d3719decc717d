namespace Shardwake.Engine;

/// <summary>A lamp, a muzzle, an explosion. The nearest few light an object.</summary>
public sealed class PointLight : Component
{
    public Color color = Color.White;
    public float range = 5, intensity = 1;

    protected internal override void OnEnabled() => World.current.visuals.lamps.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.lamps.Remove(this);
}

/// <summary>The one far light of a scene; it shines along its object's z axis.</summary>
public sealed class Sun : Component
{
    public Color color = Color.White;
    public float intensity = 1;

    protected internal override void OnEnabled() => World.current.visuals.suns.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.suns.Remove(this);
}

/// <summary>What fills a scene beside its lamps. The picture is drawn with it; play may change it in every frame.</summary>
public sealed class Atmosphere
{
    public Color skyLight = Color.Hex(0x8090b0), sideLight = Color.Hex(0x505060), groundLight = Color.Hex(0x302830);
    public Color fog = Color.Hex(0x101828);
    public float fogStart = 30, fogEnd = 400;
    /// <summary>Multiplies the sky's picture.</summary>
    public Color skyTint = Color.White;
    public Sky? sky;
    public float bloomThreshold = 1, bloomIntensity = 1, bloomSize = 1;
}

/// <summary>A sky painted once into a picture, by direction.</summary>
public sealed class Sky(string name, Func<Vector3, Color> paint)
{
    public readonly string name = name;
    public readonly Func<Vector3, Color> paint = paint;
}
