namespace Shardwake;

/// <summary>The engine's hum: it rises with the stick, howls in a boost, and is silent while there is no ship.</summary>
public sealed class EngineVoice : Component
{
    const float FollowRate = 0.3f, Loudness = 0.07f;

    [Needed] public PlayerShip playerShip = null!;
    [Needed] public AudioSource source = null!;

    protected override void OnEnabled()
    {
        source.volume = 0;
        source.Play();
    }

    protected override void OnFrame()
    {
        bool isHeard = playerShip.playerStats is { isDead: false, isDespawned: false };
        float boost = view.entCenterHandler!.camBoostFactor;
        source.volume = Clock.Toward(source.volume, isHeard ? Loudness : 0, FollowRate);
        source.pitch = Clock.Toward(source.pitch, 1 + 0.25f * playerShip.inpForce.X + 0.1f * playerShip.inpForce.Y + boost, FollowRate);
    }
}
