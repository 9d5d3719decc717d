namespace Shardwake;

/// <summary>All lamps of the den: dim and amber, two of them circling, until it turns red.</summary>
public sealed class B02_BgLights : Component
{
    /// <summary>What reaches further than this would wash out the den, and stays dark.</summary>
    const float Wide = 20, Strength = 1.6f, SpinPerTick = -18, RedRate = 0.125f;
    static readonly Color colTarget = new(173 / 255f, 37 / 255f, 37 / 255f);

    public bool recolorLightsRed;

    Color color = Paints.Amber;

    protected override void OnFrame()
    {
        owner.Rotate(new Vector3(0, SpinPerTick * Clock.ticks, 0));
        if (recolorLightsRed) color = Color.Lerp(color, colTarget, Math.Min(1, RedRate * Clock.ticks));
        foreach (var root in World.current.roots)
            if (root.Get<LampReach>() != null) Tint(root.Get<PointLight>()!);
        foreach (var lamp in owner.All<PointLight>()) Tint(lamp);
    }

    void Tint(PointLight lamp) => (lamp.color, lamp.intensity, lamp.enabled) = (color, Strength, lamp.range < Wide);
}
