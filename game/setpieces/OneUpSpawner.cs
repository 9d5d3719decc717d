namespace Shardwake;

/// <summary>Has a further ship ready at its place on the way.</summary>
public sealed class OneUpSpawner : Component
{
    const float Ahead = 2;

    [Needed] public Template oneUpItemTemplate = null!;

    protected override void OnFrame()
    {
        if (CameraManager.instance.BorderRight < owner.position.X - Ahead) return;
        Pool.Spawn(oneUpItemTemplate, owner.position);
        owner.active = false;
    }
}
