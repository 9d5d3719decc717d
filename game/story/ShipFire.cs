namespace Shardwake;

/// <summary>The fire behind the ship where the story flies it. How long it burns may change in any frame.</summary>
public sealed class ShipFire : Component
{
    const float Width = 0.9f;
    static readonly Vector3[] nozzles = [new(-0.92f, -0.05f, 0.2f), new(-0.92f, -0.05f, -0.2f)];

    readonly SceneObject[] flames = new SceneObject[nozzles.Length];
    readonly PerlinValueRanged flicker = new();
    readonly PointLight lamp = new() { color = Paints.Thrust, range = 11 };

    /// <summary>1 is a calm flight; 0 is out.</summary>
    public float length;

    /// <summary>On a ship whose nose points along +x.</summary>
    public static ShipFire Add(SceneObject ship, float length = 0)
    {
        var fire = new ShipFire { length = length };
        for (int i = 0; i < nozzles.Length; i++)
        {
            fire.flames[i] = new SceneObject("Flame") { localPosition = nozzles[i], localEulerAngles = new(0, 180, 0) }
                .Add(new MeshRenderer(ShipModels.Flame) { surface = Surface.Light })
                .Add(new SpriteRenderer { size = new(0.34f), color = Paints.Thrust });
            ship.Child(fire.flames[i]);
        }
        ship.Child("Fire", at: new(-1.2f, 0, 0), build: o => o.Add(fire).Add(fire.lamp));
        return fire;
    }

    protected override void OnFrame()
    {
        float now = length * flicker.Get(3, 40, 0.8f, 1.1f);
        foreach (var flame in flames)
        {
            flame.active = now > 0;
            flame.localScale = new(now, Width * MathF.Min(1, 0.4f + now), Width * MathF.Min(1, 0.4f + now));
        }
        lamp.intensity = MathF.Min(3, now * 2);
    }
}
