/*
 * Turns the lift almost half round while a lamp and four light rays fade in. Add fastens the
 * component, the lamp and the rays to the lift; OnFrame then moves three separate progress values,
 * for the turn, the lamp and the rays.
 */
namespace Shardwake;

/// <summary>The deck brings the ship round, and light finds her: she is waiting.</summary>
public sealed class OpnLift : Component
{
    const float TurnSeconds = 7, LightAfter = 0.15f, LightPerTick = 0.04f, RaysPerTick = 0.017f;

    static readonly Mesh ray = HazeModels.Floodlight("Ray", Paints.Lamp, length: 8, width: 1.2f);

    readonly MeshRenderer[] rays = [.. Enumerable.Range(0, 4).Select(_ => new MeshRenderer(ray) { surface = Surface.Light })];
    readonly PointLight lamp = new() { color = Paints.Lamp, range = 14 };
    readonly PerlinValueRanged noise = new();

    float prog, light, shine;

    public static void Add(SceneObject lift)
    {
        var made = new OpnLift();
        lift.Add(made).Child("Flood", at: new(0, 4, 0), build: o => o.Add(made.lamp));
        for (int i = 0; i < made.rays.Length; i++)
        {
            // One rotation, at 45, 135, 225 and 315 degrees, serves both the place and the ray's
            // own turn, so each ray keeps the same angle to the centre.
            var way = Engine.Turn.Euler(0, 45 + 90 * i, 0);
            lift.Child("Ray", at: Vector3.Transform(new(-9, 1.6f, 0), way), build: o =>
            {
                o.localRotation = way;
                o.Add(made.rays[i]);
            });
        }
    }

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref prog, 1 / TurnSeconds);
        owner.localEulerAngles = new(0, Mathfx.SmootherStep(0, -179, prog), 0);
        if (prog > LightAfter) Clock.Advance(ref light, LightPerTick);
        lamp.intensity = Mathfx.SmootherStep(0, 3, light);
        Clock.Advance(ref shine, RaysPerTick);
        // The flicker's range grows with shine, so unlit rays do not tremble.
        float alpha = Mathfx.SmootherStep(0, 0.42f, shine) + noise.Get(80, 3, 0, 0.08f * shine);
        foreach (var one in rays) one.color = Color.White * alpha;
    }
}
