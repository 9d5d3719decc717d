namespace Shardwake;

/// <summary>Leaves an extra ship in its place shortly before the screen reaches it.</summary>
public sealed class OneUpSpawner : Component
{
    const float Ahead = 2;

    [Needed] public Template oneUpItemTemplate = null!;

    protected override void OnFrame()
    {
        if (view.BorderRight < owner.position.X - Ahead) return;
        Pool.Spawn(oneUpItemTemplate, owner.position);
        owner.active = false;
    }
}
