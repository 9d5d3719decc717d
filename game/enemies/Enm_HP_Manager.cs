namespace Shardwake;

/// <summary>The health of an enemy or of a part that can be destroyed.</summary>
[Order(Acts.Health)]
public sealed class Enm_HP_Manager : Component
{
    /// <summary>The group it came with, and its place there from 1. Written by the spawner, readable a frame later.</summary>
    public SceneObject? parentSpawner;
    public int serialNumber, spawnAmountMax;
    public bool spawnedOnEnter;
}
