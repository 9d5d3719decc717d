namespace Shardwake;

/// <summary>While the names rise, one ship of the fleet after the other passes far behind them.</summary>
public sealed class OutVisitors : Component
{
    const float First = 9, Every = 13, Crossing = 50, Side = 125, Distance = 110;

    /// <summary>How high each flies, and its size. Every second one comes from the right.</summary>
    static readonly (Mesh look, float height, float size)[] ships =
    [
        (FleetModels.Cruiser, 17, 0.8f), (FleetModels.Carrier, -14, 0.8f), (FleetModels.Cruiser, -8, 0.5f),
        (FleetModels.Cruiser, 21, 0.9f), (FleetModels.Carrier, 11, 0.6f),
    ];

    float time;

    /// <param name="seen">From where they are watched.</param>
    public static SceneObject Add(Scene scene, CameraPose seen) => scene.Add("Visitors", o =>
    {
        o.localRotation = Turn.Look(seen.target - seen.position, Vector3.UnitY);
        foreach (var (look, _, size) in ships)
        {
            o.Child("Visitor", build: ship =>
            {
                ship.Add(new MeshRenderer(look) { surface = Surfaces.Hull });
                (ship.localScale, ship.active) = (new(size), false);
            });
        }
        o.Add(new OutVisitors());
    }, seen.position);

    protected override void OnFrame()
    {
        time += Time.delta;
        for (int i = 0; i < ships.Length; i++)
        {
            float side = i % 2 == 0 ? 1 : -1, way = Shot.Part(time, Crossing, after: First + Every * i);
            owner.children[i].active = way is > 0 and < 1;
            owner.children[i].localPosition = new(side * Mathfx.Lerp(-Side, Side, way), ships[i].height, Distance);
            owner.children[i].localRotation = Turn.Euler(0, side > 0 ? 12 : 168, 0);
        }
    }
}
