namespace Shardwake;

/// <summary>What stands in the way is pale in the sun, and the same behind it is dusk: one sees what to fly around.</summary>
public sealed class ObstacleShade : Component
{
    public static readonly Color Behind = new(0.68f, 0.68f, 0.8f);
    static readonly Color inTheWay = new(1.35f, 1.32f, 1.22f);

    protected override void OnStarted()
    {
        var picture = owner.Get<MeshRenderer>()!;
        var box = picture.bounds;
        picture.color = box.min.Z < 0 && box.max.Z > 0 ? inTheWay : Behind;
    }
}
