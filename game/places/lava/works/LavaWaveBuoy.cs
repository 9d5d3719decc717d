namespace Shardwake;

/// <summary>Floats on the rolling melt: up with it at once, and slowly down again.</summary>
public sealed class LavaWaveBuoy : Component
{
    const float ProbeLength = 30, MostLift = 120 * Lib.vadDistFac, SinkRate = 0.08f;

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    /// <summary>Written distance above it from where it looks for the surface.</summary>
    public float probeHeight = 700;

    /// <summary>How high it sits on the surface, known from when it is first seen.</summary>
    float? offset;

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        if (!screenBoundsCheck.enmInside) return;
        offset ??= World.current.Find<LavaWave>() is { } wave ? owner.position.Y - wave.owner.position.Y : null;
        var from = owner.position + new Vector3(0, probeHeight * Lib.vadDistFac, 0);
        if (offset is not { } height || !Physics.Ray(from, -Vector3.UnitY, ProbeLength, 1 << Layers.Shields, out var surface)) return;
        float goal = surface.point.Y + height, now = owner.position.Y;
        if (goal - now < MostLift) owner.position = owner.position with { Y = MathF.Max(goal, Clock.Toward(now, goal, SinkRate)) };
    }
}
