/*
 * Shows one player in the pause: name, connection state and what he does in his home menu.
 * PauseOverlay makes the lines once with Add and calls Show for each visible one while the pause
 * lasts, so a line keeps no player of its own and can serve another one the next time. While a
 * volume is being changed, ShowVolume puts its kind, a bar and a figure where the activity's text
 * stands otherwise.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A player's line on the panel of the pause.</summary>
public sealed class PausePlayerInfo : Component
{
    public const float Height = 66;
    const float IconSize = 44, NameAt = 70, ActivityAt = 360;

    static readonly Dictionary<PlayerState, Picture> statusSprites = new()
    {
        [PlayerState.Connected] = PlayerIcons.Stopped,
        [PlayerState.Ready] = PlayerIcons.Paused,
        [PlayerState.Disconnected] = PlayerIcons.Disconnected,
        [PlayerState.Reconnecting] = PlayerIcons.Reconnected,
    };

    /// <summary>
    /// The volume has a blank text because the kind of volume is written in the same place, 62 to
    /// the right of the icon's left edge.
    /// </summary>
    static readonly Dictionary<HomeMenuAction, (Picture icon, string text)> activities = new()
    {
        [HomeMenuAction.Withdraw] = (PlayerIcons.Withdraw, "label_korvo_withdraw"),
        [HomeMenuAction.EndPlay] = (PlayerIcons.EndPlay, "label_korvo_endplay"),
        [HomeMenuAction.KorvoHome] = (PlayerIcons.Eject, "label_korvo_home"),
        [HomeMenuAction.AudioVolume] = (PlayerIcons.Audio, "label_gen_blank"),
    };

    /// <summary>What the options call them, by <see cref="VolumeKind"/>.</summary>
    static readonly string[] volumes = ["label_opt_master", "label_opt_music", "label_opt_sounds", "label_opt_speech"];

    static readonly (Picture icon, string text) removed = (PlayerIcons.Eject, "label_korvo_removed");

    [Needed] public UIText textPlayerName = null!, textActivity = null!;
    [Needed] public UIImage imageStatus = null!, imageActivity = null!;

    /// <summary>Which volume the player changes, and how far up it is.</summary>
    [Needed] public UIText textAudioKind = null!, textVolume = null!;
    [Needed] public UISlider volume = null!;

    public static PausePlayerInfo Add(SceneObject panel, float width)
    {
        var row = panel.Box("Player", Top, 0, 0, width, Height);
        row.Image("Rule", null, Top, 0, 0, width, 1).color = UIColors.Faint;
        var info = new PausePlayerInfo
        {
            imageStatus = row.Image("Status", null, Left, 8, 0, IconSize, IconSize),
            textPlayerName = row.Text("Name", Left, NameAt, 0, ActivityAt - NameAt - 24, 30, UIColors.Text),
            imageActivity = row.Image("Activity", null, Left, ActivityAt, 0, IconSize, IconSize),
            textActivity = row.Text("Doing", Left, ActivityAt + 62, 0, width - ActivityAt - 62, 25, UIColors.Text),
        };
        info.textPlayerName.isBold = true;
        info.volume = row.Bar("Volume", Left, ActivityAt + 206, 0, 224, 14, FlightPanels.EnergyFill);
        // Kind, bar and figure follow each other from 422, 566 and 808, so the figure ends at 888
        // of the 900 that PauseOverlay gives.
        info.textVolume = row.Text("Percent", Left, ActivityAt + 448, 0, 80, 25, UIColors.Text);
        info.textAudioKind = row.Text("Kind", Left, ActivityAt + 62, 0, 130, 25, UIColors.Text);
        row.Add(info);
        return info;
    }

    public void Show(KorvoPlayer player, Controllers console, float below)
    {
        // Heights count upwards, so the distance below the panel's top is negated: the first line
        // lies at -236, the second at -302.
        owner.Get<UIRect>()!.position.Y = -below;
        textPlayerName.text = player.shownName;
        textPlayerName.color = player.playerColor == Color.Black ? Color.White : player.playerColor;
        // A state without an entry gives null, and Set then hides the image.
        Set(imageStatus, statusSprites.GetValueOrDefault(player.playerState));
        // A disengaged player counts as removed only while somebody pauses; otherwise his action
        // decides. An action without an entry gives null for both icon and text, and the text
        // falls back to the blank label.
        var (icon, text) = player.isDisengaged && console.system.numPlayersPaused > 0
            ? removed : activities.GetValueOrDefault(player.homeMenuAction);
        Set(imageActivity, icon);
        textActivity.text = LocalizationManager.instance.GetLocalizedValue(text ?? "label_gen_blank");
        ShowVolume(player, console.levels);
    }

    void ShowVolume(KorvoPlayer player, Levels levels)
    {
        bool isChanging = player.homeMenuAction == HomeMenuAction.AudioVolume;
        volume.owner.active = textAudioKind.owner.active = textVolume.owner.active = isChanging;
        // Leaves before the lookups, which matter only while a volume is being changed.
        if (!isChanging) return;
        textAudioKind.text = LocalizationManager.instance.GetLocalizedValue(volumes[(int)player.volumeKind]);
        volume.value = levels.AudioVolume(player.volumeKind);
        // Rounded down, so 100 appears only at full volume: 0.578 reads 57.
        textVolume.text = $"{MathF.Floor(volume.value * 100)}";
    }

    static void Set(UIImage image, Picture? picture)
    {
        image.picture = picture;
        // An image without a picture is a plain area, as the rule above each line is, so it has to
        // be switched off when there is nothing to show.
        image.enabled = picture != null;
    }
}
