namespace Shardwake;

/// <summary>Comes with a flash, and brings its own sky.</summary>
public sealed class Memory : Component
{
    [Needed] public Sky sky = null!;

    protected override void OnStarted()
    {
        World.current.atmosphere.sky = sky;
        // what would stand before it
        foreach (var conduit in World.current.roots.Where(root => root.name == "_08_BGPIPE_MID_MDL").ToArray()) conduit.active = false;
        Pool.Spawn(FlashTemplates.Short, view.linkedEntCenter!.position);
        Audio.Play(Sounds.RockWake, view.linkedEntCenter.position);
    }
}
