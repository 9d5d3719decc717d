/*
 * Keeps volumes and brightness, and tells all controllers when one is set. Volumes live in the
 * game's own fields, reached by reference through Volume; brightness is held here and read from
 * persistentData at construction. Saving is left to FollowHomeMenu, when a player leaves the page
 * in question.
 */
namespace Shardwake;

/// <summary>What players set in the menu of their controllers. The volumes are the game's own options.</summary>
public sealed class Levels(Controllers console)
{
    const string BrightnessKey = "KorvoLedBrightness", Languages = "en:English,fr:French,es:Spanish";
    const int VolumeCount = 4;

    public const string languageCode = "en-us";

    public event Action<VolumeKind, float>? OnAudioVolumeChanged;

    /// <summary>How bright the lights on the console are, 0 to 1.</summary>
    public float brightnessLevel { get; private set; } = console.persistentData.GetFloat(BrightnessKey, 1);

    public float AudioVolume(VolumeKind kind) => Volume(kind);

    public void SetAudioVolume(VolumeKind kind, float level)
    {
        // An unchanged level ends here, with no message and no event. Kinds from 4 up are refused,
        // as Volume would take them for the master.
        if ((int)kind >= VolumeCount || Volume(kind) == level) return;
        Volume(kind) = level;
        game.ApplyVolumeValues();
        console.players.To(Players.PlayerAll, player => player.networkEventXfer.Send_ChangeAudioVolume(kind, AsByte(level)));
        OnAudioVolumeChanged?.Invoke(kind, level);
    }

    public void SetBrightnessLevel(float level)
    {
        brightnessLevel = level;
        console.players.To(Players.PlayerAll, player => player.networkEventXfer.Send_ChangeBrightness(AsByte(level)));
    }

    /// <summary>Whoever opens a page sees how things stand; leaving it keeps them.</summary>
    public void FollowHomeMenu(KorvoPlayer player)
    {
        if (player.homeMenuAction == HomeMenuAction.AudioVolume)
            player.networkEventXfer.Send_ChangeAllAudioVolumes([.. Enumerable.Range(0, VolumeCount).Select(kind => AsByte(Volume((VolumeKind)kind)))]);
        else if (player.oldHomeMenuAction == HomeMenuAction.AudioVolume)
            game.saveDataIO.OptionsWriteAll();
        else if (player.homeMenuAction == HomeMenuAction.BrightnessLevel)
            player.networkEventXfer.Send_ChangeBrightness(AsByte(brightnessLevel));
        else if (player.oldHomeMenuAction == HomeMenuAction.BrightnessLevel)
            console.persistentData.SetFloat(BrightnessKey, brightnessLevel);
    }

    public void TellLanguages(KorvoPlayer player) => player.networkEventXfer.Send_LanguageInfo(Languages);

    /// <summary>
    /// Returns the field itself, so that an assignment to the call changes the game's option.
    /// </summary>
    static ref float Volume(VolumeKind kind)
    {
        switch (kind)
        {
            case VolumeKind.Music: return ref game.volMusic;
            case VolumeKind.Sfx: return ref game.volSound;
            case VolumeKind.Voice: return ref game.volSpeech;
            default: return ref game.volMaster;
        }
    }

    /// <summary>
    /// Expects 0 to 1 and rounds down, so 0.5 becomes 127 and only a full 1 becomes 255.
    /// </summary>
    static byte AsByte(float level) => (byte)MathF.Floor(level * 255);
}
