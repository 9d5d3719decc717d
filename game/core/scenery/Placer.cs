namespace Shardwake;

/// <summary>Brings something into its scene, once, in the first frame in which it is asked to.</summary>
public abstract class Placer : Component
{
    public bool execute = true;

    /// <summary>It has had its turn, whether or not all went well.</summary>
    public bool executeFailsafe;

    /// <summary>Where the written place 0 is in the world.</summary>
    public Vector3 offsetUni;

    protected override void OnFrame()
    {
        if (executeFailsafe || !execute) return;
        executeFailsafe = true;
        Log.Info($"{owner.name}: PlaceObjects executed...");
        PlaceObjects();
    }

    protected abstract void PlaceObjects();
}
