/*
 * Drives the range and intensity of the light on its object from noise each frame, with a seed
 * drawn once so that several lamps needn't crackle alike.
 */
namespace Shardwake;

/// <summary>Makes the lamp on its object crackle.</summary>
public sealed class LightFxElectro : Component
{
    const float FlickerSpeed = 50;

    readonly PerlinValueRanged noise = new();
    int randomSeed;
    PointLight lt = null!;

    protected override void OnStarted()
    {
        lt = owner.Get<PointLight>()!;
        randomSeed = Rng.Range(0, 2048);
    }

    protected override void OnFrame()
    {
        lt.range = noise.Get(randomSeed, FlickerSpeed, 3, 10);
        lt.intensity = noise.Get(randomSeed, FlickerSpeed, 6, 8);
    }
}
