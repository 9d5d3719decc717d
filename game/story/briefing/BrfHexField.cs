namespace Shardwake;

/// <summary>A ring of the field under the ship: it pulses once, the later the further out it lies, and stays faint.</summary>
public sealed class BrfHexField(int ring) : Component
{
    const float First = 7, Later = 3, DegreesPerTick = 9, Rest = 0.3f;

    float wait = First + ring * Later, phase;

    protected override void OnFrame()
    {
        if (Clock.CountDown(ref wait)) phase = Math.Min(180, phase + DegreesPerTick * Clock.ticks);
        float light = MathF.Sin(phase * MathF.PI / 180) + (phase > 90 ? Rest : Rest * phase / 90);
        foreach (var cell in owner.children) cell.Get<Renderer>()!.color = Color.White * light;
    }
}
