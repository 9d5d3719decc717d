/*
 * Spins a satellite down into a fixed pose, then fades out the pulse on its screen. Add hangs the
 * component on a place whose first child is the model; from then on OnFrame drives everything by
 * elapsed time, and Rest jumps to the end values so that the next frame shows the final state.
 */
namespace Shardwake;

/// <summary>Tumbles, slower and slower. When it stands still the pulse on its screen has found somebody, and rests.</summary>
public sealed class OutSatellite : Component
{
    const float ExtraTurns = 600, FadePerTick = 0.04f;
    static readonly Vector3 from = new(-48.2f, -41.7f, -16.9f), rest = new(-4, -13, 3);

    static readonly Mesh line = new MeshBuilder("Pulse").Paint(Color.Hex(0x9fe8ff), 1.5f)
        .Tube(4, 0.04f, new(-1.2f, 0, 0), new(-0.5f, 0, 0), new(-0.3f, 0.35f, 0), new(-0.05f, -0.75f, 0), new(0.2f, 0.8f, 0), new(0.4f, 0, 0),
            new(1.2f, 0, 0))
        .Build();

    readonly MeshRenderer pulse = new(line) { surface = Surface.Light };

    /// <summary>Seconds until it stands still.</summary>
    public float seconds = 8;
    float time, fade;

    public bool isAtRest => fade == 1;

    public static OutSatellite Add(SceneObject place)
    {
        var made = new OutSatellite();
        place.children[0].localRotation = Quaternion.Identity;
        place.Add(made).Child("Screen", at: new(0, 0, -2.7f), build: o => o.Add(made.pulse));
        return made;
    }

    public void Rest() => (time, fade) = (seconds, 1);

    protected override void OnFrame()
    {
        time += Time.delta;
        float way = Shot.Part(time, seconds);
        // The tilt goes from one pose to the other while an extra spin of 600 degrees, one and two
        // thirds of a turn, runs out to zero. Both end together at way 1.
        owner.rotation = Turn.Euler(Mathfx.Sinerp(from, rest, way)) * Turn.Euler(0, Mathfx.Sinerp(ExtraTurns, 0, way), 0);
        if (way == 1) Clock.Advance(ref fade, FadePerTick);
        pulse.color = Color.White * ((1 - fade) * (0.6f + 0.4f * MathF.Sin(time * 6)));
    }
}
