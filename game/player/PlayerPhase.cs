namespace Shardwake;

/// <summary>Where a player is between flying in and flying off. Others ask the properties of <see cref="PlayerStats"/>.</summary>
public enum PlayerPhase
{
    /// <summary>In the scene, not yet flown in.</summary>
    Waiting,
    /// <summary>Flying in, out of control and out of danger.</summary>
    Spawning,
    /// <summary>Gaining control.</summary>
    Arriving,
    Flying,
    Dead,
    /// <summary>Has left the picture at the goal.</summary>
    Gone,
}
