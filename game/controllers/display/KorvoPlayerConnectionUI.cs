using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A badge for each slot. It slides in when something about its controller changes, or its player gets the ship.</summary>
public sealed class KorvoPlayerConnectionUI : Component
{
    const float Width = 412, Height = 56, Apart = 4, SecondsToNextState = 3;

    public enum State { undefined, disconnected, left, connected, ready, readyFinal, flying, unavailable }

    static readonly Dictionary<State, (string key, Color color, Picture icon)> looks = new()
    {
        [State.disconnected] = ("label_korvo_constate_disconnected", UIColors.Danger, PlayerIcons.Disconnected),
        [State.left] = ("label_korvo_constate_left", UIColors.Label, PlayerIcons.Withdraw),
        [State.connected] = ("label_korvo_constate_connected", UIColors.Label, PlayerIcons.Reconnected),
        [State.ready] = ("label_korvo_constate_ready", UIColors.Text, PlayerIcons.Ready),
        [State.readyFinal] = ("label_gen_blank", UIColors.Text, PlayerIcons.Ready),
        [State.flying] = ("label_korvo_constate_flying", UIColors.Accent, MenuIcons.Mission),
        [State.unavailable] = ("label_korvo_constate_unavailable", UIColors.Label, PlayerIcons.Stopped),
    };

    [Needed] public Controllers console = null!;
    [Needed] public SlidingNote note = null!;
    [Needed] public UIText txtStatus = null!;
    [Needed] public UIImage animIcon = null!;
    public int number;

    State state = State.unavailable;

    /// <summary>What its player is called, or the one who was here last.</summary>
    string name = "";

    /// <summary>How long the controller has been lost, or ready. In a pause nobody gives up.</summary>
    float timer;

    public static void Add(SceneObject root, Controllers console)
    {
        for (int number = 0; number < Players.MAX_PLAYERS; number++)
        {
            var canvas = root.Canvas($"Badge {number + 1}", UILayers.Notices);
            var box = canvas.PanelBox("Badge", TopLeft, -Width, -292 - number * (Height + Apart), Width, Height);
            // the ship begins behind them
            var glass = new CanvasGroup();
            box.Add(glass).Add(new SeeThrough { panel = box.Get<UIRect>()!, group = glass, isRead = true });
            var note = new SlidingNote { panel = box.Get<UIRect>()!, group = canvas.Get<CanvasGroup>()!, compactX = -Width, detailedX = 36 };
            canvas.Add(note).Add(new KorvoPlayerConnectionUI
            {
                console = console,
                number = number,
                note = note,
                animIcon = box.Image("Icon", null, Left, 16, 0, 34, 34),
                txtStatus = box.Text("Status", Left, 60, 0, Width - 74, 23, UIColors.Text),
            });
        }
    }

    protected override void OnFrame()
    {
        // in menus everyone can be seen anyway, and what changes in a film is told after it
        note.panel.owner.active = ControllerScreen.isFlight && !ControllerScreen.isFilm;
        if (ControllerScreen.isFilm) return;
        var player = console.players.GetPlayer(number);
        timer += Time.delta;
        var now = Find(player);
        if (now is State.disconnected or State.left) note.Show();
        string oldName = name;
        if (player != null) name = player.isSignedIn ? player.playerName : "";
        if (now == state && name == oldName) return;
        // the second state of each pair is what the first one becomes
        if (now is not (State.readyFinal or State.unavailable)) timer = 0;
        state = now;
        var (key, color, icon) = looks[now];
        string shown = now == State.unavailable ? "" : name;
        txtStatus.text = string.Join(' ', new[] { $"[P{number + 1}]", shown, LocalizationManager.instance.GetLocalizedValue(key) }.Where(part => part != ""));
        txtStatus.color = color;
        animIcon.picture = icon;
        note.Show();
    }

    State Find(KorvoPlayer? player)
    {
        // the pilot is waited for
        bool isLate = timer >= SecondsToNextState, isGone = isLate && player != console.players.pilot;
        if (player == null) return State.unavailable;
        if (!player.isConnected)
        {
            var away = player.hasLeft ? State.left : State.disconnected;
            return state == State.unavailable || state == away && isGone ? State.unavailable : away;
        }
        if (!player.isReady) return State.connected;
        if (player == console.players.pilot) return State.flying;
        return state == State.readyFinal || state == State.ready && isLate ? State.readyFinal : State.ready;
    }
}
