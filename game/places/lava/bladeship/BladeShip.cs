namespace Shardwake;

/// <summary>One of the Dagger's visits. It hangs on the rail's anchor, so its place is one on the screen.</summary>
public abstract class BladeShip : EnemyBehaviour
{
    [Needed] public BladeShip_Body body = null!;

    readonly HashSet<int> said = [];

    /// <summary>Seen from the middle of the screen.</summary>
    protected Vector3 place { get => owner.localPosition; set => owner.localPosition = value; }

    /// <summary>Where the ship is on the screen; its middle while there is none.</summary>
    protected static Vector3 prey => target is { } ship ? ship.position - entCenter.position : default;

    /// <summary>By written distances.</summary>
    protected static Vector3 At(float x, float y = 0, float z = 0) => new Vector3(x, y, z) * Lib.vadDistFac;

    /// <summary>Moves at a written speed.</summary>
    protected void Drift(Vector3 way, float speed) => place += way * (speed * Lib.vadDistOverTimeFac * Time.delta);

    protected void SayOnce(int message)
    {
        if (said.Add(message)) ui.tppManager.TellStory(message);
    }
}
