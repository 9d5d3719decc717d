using System.Globalization;

namespace Shardwake;

/// <summary>The page that controllers show in flight: what the pilot wants to know without looking up.</summary>
public sealed class FlightPage(Controllers console)
{
    /// <summary>What lies there is part of the program, and controllers may fetch it.</summary>
    public const string Folder = "content/controllers/";
    const string Name = "flight.pavo";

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

    /// <summary>By slot: whose page is open, and what it shows.</summary>
    readonly (KorvoPlayer? player, int[] values)[] shown = new (KorvoPlayer?, int[])[Players.MAX_PLAYERS];

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        bool isWanted = console.system.isGameInPlay || console.system.isGamePaused;
        foreach (var player in console.players)
        {
            ref var page = ref shown[player.controllerIndex];
            bool isThere = player is { isConnected: true, isReady: true };
            if (isThere && isWanted)
            {
                Show(player, ref page);
                continue;
            }
            if (isThere && page.player == player) player.PavoClose();
            page = default;
        }
    }

    static void Show(KorvoPlayer player, ref (KorvoPlayer? player, int[] values) page)
    {
        if (page.player != player)
        {
            player.PavoOpen(Name);
            foreach (var hint in KeyHint.All) player.PavoSetText(hint.label, LocalizationManager.instance.GetLocalizedValue(hint.label));
            page = (player, [.. texts.Select(_ => -1)]);
        }
        if (Time.frame % FramesToRefresh != 0) return;
        for (int i = 0; i < texts.Length; i++)
        {
            int value = texts[i].value();
            if (value == page.values[i]) continue;
            page.values[i] = value;
            player.PavoSetText(texts[i].element, value.ToString(CultureInfo.InvariantCulture));
        }
    }
}
