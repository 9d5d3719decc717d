namespace Shardwake;

/// <summary>The ship as the simulator flies it: it stays where it is put, and the world moves.</summary>
public sealed class IntroShip : Component
{
    readonly PerlinValueRanged noise = new();
    readonly TrailRenderer[] ribbons = [Ribbon(), Ribbon()];
    SceneObject flame = null!;
    Vector3 at;
    float roll, fire = 2;

    /// <summary>Where it flies on the spot.</summary>
    public Vector3 middle { get; private init; }

    public static IntroShip Add(Scene scene, Vector3 middle)
    {
        var ship = scene.Add(PlayerTemplates.Passing(middle, default));
        var made = new IntroShip { flame = ship.Find("Flame")!, middle = middle };
        ship.Add(made).Child("Light", at: new(1, 3, -4), build: l => l.Add(new PointLight { color = Color.Hex(0xfff0e0), range = 9, intensity = 1.6f }));
        for (int side = 0; side < 2; side++) ship.Child("Ribbon", at: new(-1.2f, 0, 1.25f * (side * 2 - 1)), build: r => r.Add(made.ribbons[side]));
        return made;
    }

    /// <summary>What a rolling wing draws into the air.</summary>
    static TrailRenderer Ribbon() => new() { width = 0.22f, seconds = 1.4f, drift = new(-15, 0, 0), color = Paints.PlayerFire * 0.9f, enabled = false };

    /// <param name="roll">Degrees to its side.</param>
    public void Fly(Vector3 at = default, float roll = 0, float fire = 2, bool drawsRibbons = false)
    {
        (this.at, this.roll, this.fire) = (at, roll, fire);
        foreach (var ribbon in ribbons) ribbon.enabled = drawsRibbons;
    }

    /// <summary>It never hangs quite still.</summary>
    protected override void OnLateFrame()
    {
        float time = (float)Time.now;
        owner.position = middle + at + new Vector3(0.12f * MathF.Sin(time * 1.3f), 0.16f * MathF.Sin(time * 1.9f), 0);
        owner.eulerAngles = new(roll + 7 * MathF.Sin(time * 1.1f), 0, 1.5f * MathF.Cos(time * 1.9f));
        flame.localScale = new(fire * noise.Get(3, 40, 0.85f, 1.1f), 1, 1);
    }

    /// <summary>Puts something so far behind it as it has flown by now.</summary>
    public void Pass(SceneObject place, float way) => place.position = middle - new Vector3(way, 0, 0);

    /// <summary>A view from beside it.</summary>
    public CameraPose See(Vector3 at, Vector3 to, float fov) => new(middle + at, middle + to, fov);
}
