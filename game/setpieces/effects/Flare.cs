namespace Shardwake;

/// <summary>One visible part of an effect: within its time it grows, drifts, turns and goes out.</summary>
public sealed class Flare : Component
{
    public float delay, seconds = 0.3f;
    public float size = 1, endSize = 1;
    /// <summary>In units and degrees a second.</summary>
    public Vector3 speed, spin;
    /// <summary>Light goes out; solid pieces shrink instead.</summary>
    public bool fades = true;

    float age;
    Renderer? look;
    Color color;
    PointLight? light;
    float intensity;

    protected override void OnCreated()
    {
        look = owner.Get<Renderer>();
        color = look?.color ?? default;
        light = owner.Get<PointLight>();
        intensity = light?.intensity ?? 0;
        Show();
    }

    protected override void OnFrame()
    {
        age += Time.delta;
        owner.localPosition += speed * Time.delta;
        owner.Rotate(spin * Time.delta);
        Show();
    }

    void Show()
    {
        float progress = Math.Clamp((age - delay) / seconds, 0, 1);
        bool isSeen = age >= delay && progress < 1;
        // a blast is fastest at its start
        float grown = 1 - (1 - progress) * (1 - progress) * (1 - progress), left = fades ? (1 - progress) * (1 - progress) : 1;
        owner.localScale = new Vector3(size + (endSize - size) * grown);
        if (look != null)
        {
            look.enabled = isSeen;
            look.color = color * left;
        }
        if (light == null) return;
        light.enabled = isSeen;
        light.intensity = intensity * left;
    }
}
