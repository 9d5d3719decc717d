namespace Shardwake;

/// <summary>Where a shard stands, seen from the ship, and where it faces: a pan of 90 is ahead, 270 back; a negative tilt is up.</summary>
public readonly record struct ShardPose(Vector3 offset, float tilt, float pan)
{
    public ShardPose(float x, float y, float tilt, float pan) : this(new Vector3(x, y, 0), tilt, pan) { }

    public static ShardPose Blend(ShardPose from, ShardPose to, float t) =>
        new(Mathfx.Hermite(from.offset, to.offset, t), Mathfx.Hermite(from.tilt, to.tilt, t), Mathfx.Hermite(from.pan, to.pan, t));
}

/// <summary>The places of the four shards: one point ahead and one behind, and a formation of its own for each weapon between.</summary>
public static class ShardFormations
{
    static readonly ShardPose front = new(2.5f, 0, 0, 90), back = new(-2.5f, 0, 0, 270);

    /// <summary>By weapon: default, laser, spread, rebound.</summary>
    static readonly ShardPose[][] middleFront =
    [
        [new(1, 1.5f, 0, 90), new(1, -1.5f, 0, 90), new(-0.4f, 2.4f, 0, 90), new(-0.4f, -2.4f, 0, 90)],
        [new(1.3f, 1.1f, 0, 90), new(1.3f, -1.1f, 0, 90), new(0.2f, 2, 0, 90), new(0.2f, -2, 0, 90)],
        [new(1.2f, 1.3f, 6, 90), new(1.2f, -1.3f, -6, 90), new(0, 2.1f, 9, 90), new(0, -2.1f, -9, 90)],
        [new(1.2f, 1.3f, -45, 90), new(1.2f, -1.3f, 45, 90), new(-0.5f, 2, -45, 90), new(-0.5f, -2, 45, 90)],
    ];

    static readonly ShardPose[][] middleBack =
        [.. middleFront.Select(shards => shards.Select(s => s with { offset = s.offset with { X = -s.offset.X }, pan = 270 }).ToArray())];

    public static ShardPose Get(int state, int weapon, int shard) => state switch
    {
        PlayerShip_Force.Back => back,
        PlayerShip_Force.MiddleBack => middleBack[weapon][shard],
        PlayerShip_Force.MiddleFront => middleFront[weapon][shard],
        _ => front,
    };
}
