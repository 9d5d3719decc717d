namespace Shardwake;

/// <summary>Comes with a flash, and brings its own sky.</summary>
public sealed class Memory : Component
{
    [Needed] public Sky sky = null!;

    protected override void OnStarted()
    {
        World.current.atmosphere.sky = sky;
        Pool.Spawn(FlashTemplates.Short, view.linkedEntCenter!.position);
        Audio.Play(Sounds.RockWake, view.linkedEntCenter.position);
    }
}
