namespace Shardwake;

/// <summary>An earlier flight that comes back for a moment, with its own sky.</summary>
public sealed class Memory : Component
{
    [Needed] public Sky sky = null!;

    protected override void OnStarted()
    {
        World.current.atmosphere.sky = sky;
        Audio.Play(Sounds.RockWake, view.linkedEntCenter!.position);
    }
}
