using System.Collections;

namespace Shardwake;

/// <summary>The clock and panels of the modes, music and volumes.</summary>
public sealed partial class GameManager
{
    /// <summary>Puts the clock at 0.</summary>
    public void BossRush_Init()
    {
        bossRushTimer.enabled = true;
        ShowBossRushPanel(true);
        bossRushTimer.BrushTimerInit();
        bossRushTimer.brushTimerActive = true;
    }

    public void BossRush_DeInit()
    {
        bossRushTimer.brushTimerActive = false;
        ShowBossRushPanel(false);
        bossRushTimer.enabled = false;
    }

    public void BossRush_PauseTimer() => bossRushTimer.brushTimerState = BRush_Timer.State.Stopped;

    /// <summary>When the ship is in control; once in each scene.</summary>
    public void BossRush_StartTimer()
    {
        if (bossRushTimer.brushTimerState == BRush_Timer.State.Waiting) bossRushTimer.brushTimerState = BRush_Timer.State.Running;
    }

    public void ArcadeMode_DeInit()
    {
        if (uiManager is { } ui) ui.arcadeModeUI.active = false;
    }

    void ShowBossRushPanel(bool show)
    {
        if (uiManager is { } ui) ui.bossRushUI.active = show;
    }

    /// <param name="second">Where it starts.</param>
    public void StartPlaylist(string playlist, float second = 0) => StartRoutine(ChangePlaylist(playlist, second));

    IEnumerator ChangePlaylist(string playlist, float second)
    {
        Audio.SetVolume(AudioBus.Music, volMusic);
        yield return Wait.Frames(4);
        // the stage goes on behind its defeat, but its music doesn't
        if (Audio.playlist == Playlists.DefeatJingle && CameraManager.exists && view.playerStats is { isDead: true }) yield break;
        Audio.StartPlaylist(playlist, second);
    }

    public void ApplyVolumeValues()
    {
        Audio.SetVolume(AudioBus.Master, volMaster);
        Audio.SetVolume(AudioBus.Sounds, volSound);
        Audio.SetVolume(AudioBus.Music, volMusic);
        Audio.SetVolume(AudioBus.Speech, volSpeech);
    }
}
