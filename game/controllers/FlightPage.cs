using System.Globalization;

namespace Shardwake;

/// <summary>The page that controllers show in flight: what the pilot wants to know without looking up.</summary>
public sealed class FlightPage(Controllers console)
{
    const string Folder = "content/controllers/", Name = "flight.pavo";

    /// <summary>A fight scores in every frame, and a controller has better things to hear.</summary>
    const int FramesToRefresh = 30;

    /// <summary>All that controllers may fetch.</summary>
    public static Dictionary<string, byte[]> Files
    {
        get
        {
            var assembly = typeof(FlightPage).Assembly;
            return assembly.GetManifestResourceNames().Where(file => file.StartsWith(Folder, StringComparison.Ordinal))
                .ToDictionary(file => file[Folder.Length..], file =>
                {
                    using var stream = assembly.GetManifestResourceStream(file)!;
                    byte[] content = new byte[stream.Length];
                    stream.ReadExactly(content);
                    return content;
                });
        }
    }

    /// <summary>What it tells, by the names of its elements.</summary>
    static readonly (string element, Func<int> value)[] texts =
        [("Score", () => game.playerScore), ("Ships", () => game.playerLives), ("Shards", () => game.playerForceLevel)];

    readonly Dictionary<KorvoPlayer, int[]> shown = [];

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        bool isWanted = console.system.isGameInPlay || console.system.isGamePaused;
        foreach (var player in console.players)
        {
            if (player is not { isConnected: true, isReady: true }) shown.Remove(player);
            else if (isWanted) Show(player);
            else if (shown.Remove(player)) player.PavoClose();
        }
    }

    void Show(KorvoPlayer player)
    {
        if (!shown.TryGetValue(player, out int[]? known))
        {
            player.PavoOpen(Name);
            shown[player] = known = [.. texts.Select(_ => -1)];
        }
        if (Time.frame % FramesToRefresh != 0) return;
        for (int i = 0; i < texts.Length; i++)
        {
            int value = texts[i].value();
            if (value == known[i]) continue;
            known[i] = value;
            player.PavoSetText(texts[i].element, value.ToString(CultureInfo.InvariantCulture));
        }
    }
}
