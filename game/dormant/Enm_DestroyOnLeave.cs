namespace Shardwake;

/// <summary>Goes back to the pool once it has left the screen: no effects, no statistics.</summary>
public sealed class Enm_DestroyOnLeave : Component
{
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) Pool.Despawn(owner);
    }
}
