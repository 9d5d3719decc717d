using System.Collections;

namespace Shardwake;

/// <summary>From the menu into play: the shards fall in beside the ship, its engine flares, and the cover closes over both.</summary>
public sealed class Departure : Singleton<Departure>
{
    const float Seconds = 0.5f;

    [Needed] public MenuShip ship = null!;
    [Needed] public MenuShards shards = null!;

    /// <summary>Nothing else can be chosen from here on.</summary>
    public static void Begin(Action load) => instance.StartRoutine(instance.Leave(load));

    IEnumerator Leave(Action load)
    {
        Focus.isBlocked = true;
        Audio.Play(Sounds.ShipLeave, ship.owner);
        shards.FallIn();
        ship.Leave();
        var screen = Focus.current?.owner.GetInParents<CanvasGroup>();
        for (float left = Seconds; left > 0; left -= Time.Step)
        {
            screen?.alpha = left / Seconds;
            yield return null;
        }
        load();
    }
}
