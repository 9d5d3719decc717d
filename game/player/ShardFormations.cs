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

    public static ShardPose Get(int state, int weapon, int shard) => state switch
    {
        PlayerShip_Force.Back => back,
        PlayerShip_Force.MiddleBack => Mirror(MainWeapons.All[weapon].formation[shard]),
        PlayerShip_Force.MiddleFront => MainWeapons.All[weapon].formation[shard],
        _ => front,
    };

    static ShardPose Mirror(ShardPose shard) => shard with { offset = shard.offset with { X = -shard.offset.X }, pan = 270 };
}
