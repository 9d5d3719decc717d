namespace Shardwake;

/// <summary>Keeps a walker's feet on the ground, and lets it fall where there is none.</summary>
public sealed class Enm_Gravity : Component
{
    const float Pace = 1.5f, Gain = 9, FastestFall = 90 * Lib.vadDistOverTimeFac;

    /// <summary>Ground that sinks by so much in a step is a slope, not an edge.</summary>
    const float Slope = 10 * Lib.vadDistFac;

    /// <summary>From its middle down to its feet.</summary>
    public float gravFootHeight = 1;

    /// <summary>In written units. Above 0 it jumps.</summary>
    public float gravSpeedY;
    public bool gravGroundContact { get; private set; }

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        var feet = owner.position - new Vector3(0, gravFootHeight + (gravGroundContact ? Slope : 0), 0);
        gravGroundContact = false;
        if (gravSpeedY <= 0 && Physics.Line(owner.position, feet, Layers.Ground, out var ground)) Walk(ground.point.Y);
        else Fall();
    }

    void Walk(float groundHeight)
    {
        gravGroundContact = true;
        gravSpeedY = 0;
        owner.position = owner.position with { Y = groundHeight + gravFootHeight } + owner.forward * (Pace * Time.delta);
    }

    void Fall()
    {
        gravSpeedY = MathF.Max(gravSpeedY - Gain * Clock.ticks, -FastestFall);
        owner.position += new Vector3(0, gravSpeedY * Lib.vadDistOverTimeFac * Time.delta, 0);
    }
}
