namespace Shardwake;

/// <summary>A piece of the tube that races past and begins anew. It rolls with the ship, and each segment lost makes it faster, higher and warmer.</summary>
public sealed class B04_BgTube : Component
{
    const float Slowing = 7, Tone = 1.06f, RollRate = 0.15f, MostRoll = 0.8f;

    [Needed] public B04_Controller controller = null!;
    [Needed] public Renderer lamps = null!;

    /// <summary>One of them hums for all.</summary>
    public AudioSource? hum;

    /// <summary>After so many units it looks the same.</summary>
    public float myLength = TubeModels.Length;

    /// <summary>Written distance a tick, and what it turns by itself.</summary>
    public float bgSpeed = 200, rollSteady = 0.15f;

    float currentSpeed, dist, roll, originX, warmth;

    protected override void OnStarted()
    {
        originX = owner.position.X;
        currentSpeed = bgSpeed;
        hum?.Play();
    }

    protected override void OnFrame()
    {
        currentSpeed = bgSpeed > 0 ? Clock.Toward(currentSpeed, bgSpeed, 0.5f) : MathF.Max(0, currentSpeed - Slowing * Clock.ticks);
        dist = (dist + currentSpeed * Lib.vadDistFac * Clock.ticks) % myLength;
        owner.position = owner.position with { X = originX - dist };
        Roll();
        warmth = Clock.Toward(warmth, controller.lostSegments / 5f, 0.1f);
        lamps.color = Color.Lerp(Paints.ColdLamp * 0.4f, Paints.Hazard * 0.7f, Math.Clamp(warmth, 0, 1));
        hum?.pitch = MathF.Pow(Tone, 2 * warmth * 5) * MathF.Min(1, currentSpeed / 200);
    }

    /// <summary>The faster, the further the ship is from the middle.</summary>
    void Roll()
    {
        bool isSteady = view.cutsceneActive || view.playerStats is not { currentHealth: > 0 };
        float height = isSteady ? 0 : view.linkedEntCenter!.position.Y - view.linkedPlayerShip!.position.Y;
        roll += (rollSteady - Math.Clamp(height * RollRate, -MostRoll, MostRoll)) * Clock.ticks;
        owner.eulerAngles = new Vector3(roll, 0, 0);
    }
}
