namespace Shardwake;

/// <summary>Lets the second player's sphere be heard where it is seen to fly in.</summary>
public sealed class P2PlaySpawnSound : Component
{
    [Needed] public P2ForceController p2ForceController = null!;

    public void PlaySpawnSoundExternal() => Audio.Play(p2ForceController.playerSpawnSound, owner.position);
}
