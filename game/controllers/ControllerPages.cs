using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Shardwake;

/// <summary>
/// The pages that controllers show: in flight what the pilot wants to know without looking up, elsewhere what the buttons
/// do, and always who flies. A question takes their place until it is answered, wherever that was.
/// </summary>
public sealed class ControllerPages(Controllers console)
{
    /// <summary>What lies there is part of the program, and controllers may fetch it.</summary>
    public const string Folder = "content/controllers/";

    /// <summary>Shown outside of a flight.</summary>
    public const string Menu = "menu.pavo";

    /// <summary>A fight scores in every frame, and a controller has better things to hear.</summary>
    const int FramesToRefresh = 30;

    /// <summary>All that controllers may fetch.</summary>
    public static Dictionary<string, byte[]> Files
    {
        get
        {
            var assembly = typeof(ControllerPages).Assembly;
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

    /// <summary>Elements that tell how things are, by their names. Those called like a text show that in the player's language.</summary>
    static readonly Dictionary<string, Func<Controllers, string>> values = new()
    {
        ["Pilot"] = console => console.players.pilot?.shownName ?? "",
        ["Notice"] = PauseOverlay.Notice,
        ["Score"] = _ => Number(game.playerScore),
        ["Ships"] = _ => Number(game.playerLives),
        ["Shards"] = _ => Number(game.playerForceLevel),
    };

    sealed record Page(string name)
    {
        public readonly string[] elements =
            [.. Regex.Matches(Encoding.UTF8.GetString(Files[name]), "id=\"(\\w+)\"").Select(match => match.Groups[1].Value)];
    }

    static readonly Page flight = new("flight.pavo"), menu = new(Menu);

    /// <summary>Whose page is open, in which version of the texts, and what it tells.</summary>
    sealed record Shown(KorvoPlayer player, Page page, int language, string[] texts);

    /// <summary>By slot.</summary>
    readonly Shown?[] shown = new Shown?[Players.MAX_PLAYERS];

    /// <summary>Once a frame.</summary>
    public void Update(bool isAsking)
    {
        var page = console.system.isGameInPlay || console.system.isGamePaused ? flight : menu;
        foreach (var player in console.players)
        {
            ref var open = ref shown[player.controllerIndex];
            if (player is { isConnected: true, isReady: true } && !isAsking) Show(player, page, ref open);
            else
            {
                if (player is { isConnected: true, isReady: false } && open?.player == player) player.PavoClose();
                open = null;
            }
        }
    }

    void Show(KorvoPlayer player, Page page, ref Shown? open)
    {
        int language = LocalizationManager.instance.version;
        if (open == null || (open.player, open.page, open.language) != (player, page, language))
        {
            player.PavoOpen(page.name);
            open = new(player, page, language, new string[page.elements.Length]);
        }
        else if (Time.frame % FramesToRefresh != 0) return;
        for (int i = 0; i < page.elements.Length; i++)
        {
            string element = page.elements[i];
            string text = values.TryGetValue(element, out var value) ? value(console) : LocalizationManager.instance.GetLocalizedValue(element);
            if (text == open.texts[i]) continue;
            open.texts[i] = text;
            player.PavoSetText(element, text);
        }
    }

    static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
