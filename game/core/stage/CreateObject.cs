namespace Shardwake;

/// <summary>Spawns something here on demand: explosions, flashes, drops.</summary>
public sealed class CreateObject : Component
{
    [Needed] public Template objectToCreate = null!;

    /// <summary>Without it they appear where this object is, on the plane of play.</summary>
    public SceneObject? altSpawnPosition;
    public int createAmount = 1;

    /// <summary>They travel with the camera.</summary>
    public bool parentToEntCenter;

    public void Create()
    {
        var position = altSpawnPosition?.position ?? owner.position with { Z = 0 };
        var parent = parentToEntCenter ? view.linkedEntCenter : null;
        for (int i = 0; i < createAmount; i++) Pool.Spawn(objectToCreate, position, Quaternion.Identity, parent);
    }
}
