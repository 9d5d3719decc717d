namespace Shardwake;

/// <summary>The light that a shot throws on what is around the nose.</summary>
public sealed class PointLightShotFlash : Component
{
    [Needed] public PointLight lightComponent = null!;

    /// <summary>The share of it that goes out in a tick. Some is left when the next shot leaves: it burns and doesn't flicker.</summary>
    public float flashSpeed = 0.25f;

    float flashRange, flashIntensity, prog;

    public void Fire() => prog = 1;

    protected override void OnCreated()
    {
        (flashRange, flashIntensity) = (lightComponent.range, lightComponent.intensity);
        lightComponent.enabled = false;
    }

    protected override void OnFrame()
    {
        lightComponent.enabled = prog > 0;
        lightComponent.range = flashRange * prog;
        lightComponent.intensity = flashIntensity * prog;
        prog = Math.Max(0, prog - flashSpeed * Clock.ticks);
    }
}
