namespace Shardwake;

/// <summary>A living core: it boils, changes its colours with the danger, and lights up when it is hit.</summary>
public sealed class CoreMaterialController : Component
{
    [Needed] public Renderer coreRenderer = null!;

    /// <summary>Spikes that grow and shrink out of it.</summary>
    [Needed] public SceneObject spikes = null!;

    public Color colBaseBody, colBaseRim, colDangerBody, colDangerRim;

    readonly PerlinValueRanged noise = new();
    float spikeScale, spikeResolution, hitlight;
    Color rim;

    protected override void OnCreated()
    {
        SetNoise(0);
        SetColor(1);
    }

    /// <summary>0 is calm; it can go past 1.</summary>
    public void SetNoise(float prog)
    {
        spikeScale = Mathfx.Lerp(0.0899f, 0.1f, prog * 0.25f);
        spikeResolution = Mathfx.Lerp(0.57f, 2.2f, prog * 0.25f);
    }

    public void SetHitlight(float value) => hitlight = value;

    /// <summary>1 is calm, 0 is danger.</summary>
    public void SetColor(float lerpFac)
    {
        coreRenderer.color = Mathfx.Lerp(colDangerBody, colBaseBody, lerpFac).WithAlpha(1);
        rim = Mathfx.Lerp(colDangerRim, colBaseRim, lerpFac);
    }

    protected override void OnFrame()
    {
        coreRenderer.emission = rim + Color.White * hitlight;
        float size = 1 + spikeScale * noise.Get(0, spikeResolution * 20, -1, 1);
        spikes.localScale = new Vector3(size);
        spikes.Rotate(new Vector3(20, 30, 10) * (spikeResolution * Time.delta));
    }
}
