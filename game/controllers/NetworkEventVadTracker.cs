/*
 * Players.To adds each asked player with the number of what was sent, then calls CheckDone once,
 * which runs done immediately if nobody is awaited. Otherwise the last acknowledgement or
 * disconnection does.
 */
namespace Shardwake;

/// <summary>Waits until every controller that was told something has acknowledged it, or is gone.</summary>
sealed class NetworkEventVadTracker(Players players, Action done)
{
    readonly Dictionary<KorvoPlayer, int> awaited = [];

    /// <summary>
    /// A negative number, or delivery that is guaranteed anyway, needs no waiting.
    /// </summary>
    public void AddController(KorvoPlayer player, int number)
    {
        bool wasRefused = number < 0;
        if (wasRefused || player.networkEventXfer.isDeliveryGuaranteed) return;
        // Only the first entry subscribes, so this must precede the insertion.
        if (awaited.Count == 0) players.OnPlayerConnectionChanged += OnConnectionChanged;
        awaited[player] = number;
        player.OnPlayerNetworkEventVad += OnPlayerNetworkEventVad;
    }

    public void CheckDone()
    {
        if (awaited.Count > 0) return;
        players.OnPlayerConnectionChanged -= OnConnectionChanged;
        done();
    }

    void OnPlayerNetworkEventVad(KorvoPlayer player, int packet, int number, EventCode code)
    {
        if (awaited.GetValueOrDefault(player, -1) == number) Forget(player);
    }

    void OnConnectionChanged(bool isConnected, int slot)
    {
        if (isConnected) return;
        // The copy lets Forget remove entries during the loop.
        foreach (var player in awaited.Keys.Where(player => player.controllerIndex == slot).ToArray()) Forget(player);
    }

    void Forget(KorvoPlayer player)
    {
        player.OnPlayerNetworkEventVad -= OnPlayerNetworkEventVad;
        awaited.Remove(player);
        CheckDone();
    }
}
