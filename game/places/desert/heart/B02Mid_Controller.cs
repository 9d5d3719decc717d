using System.Collections;

namespace Shardwake;

/// <summary>
/// The fight for the heart of the storm. It sleeps until the rail stands; the core under it wakes with it. When that has
/// fled, the chase begins.
/// </summary>
public sealed class B02Mid_Controller : Component
{
    const float StormRate = 0.025f, ChaseSpeed = 4, ChaseEasing = 0.025f;

    /// <summary>The weaker the heart, the darker its storm.</summary>
    static readonly Color night = new(0.46f, 0.6f, 1.15f);

    [Needed] public TreadmillBg bg = null!;
    [Needed] public Enm_HP_Manager coreHPmanager = null!;

    /// <summary>The core has come: from now on the time counts.</summary>
    public bool startBattleDurationTimer;

    /// <summary>Milliseconds.</summary>
    public float battleDuration;

    float bgSpeedOld, bgSpeedTarget = 1, bgSpeedProg;
    bool isBeaten;

    protected override void OnStarted()
    {
        game.StartPlaylist(Playlists.Haste);
        ui.tppManager.TellStory(TppMessage.TPP_MSG_COREPLASMOID_ENTER);
        StartRoutine(ShowBar());
    }

    /// <summary>The core takes its health from the difficulty first.</summary>
    IEnumerator ShowBar()
    {
        yield return Wait.Frames(2);
        ui.bossUI.active = true;
        ui.bossName.text = LocalizationManager.instance.GetLocalizedValue("label_bossname_core_plasmoid");
        ui.bossHpSlider.max = coreHPmanager.enemyHP;
    }

    protected override void OnFrame()
    {
        Clock.Advance(ref bgSpeedProg, StormRate);
        bg.bgScrollSpeed = Mathfx.Hermite(bgSpeedOld, bgSpeedTarget, bgSpeedProg);
        ui.bossHpSlider.value = MathF.Max(0, coreHPmanager.enemyHP);
        if (ui.bossUI.active) bg.tint = Color.Lerp(night, Color.White, ui.bossHpSlider.value / ui.bossHpSlider.max);
        if (isBeaten) return;
        if (startBattleDurationTimer) battleDuration += Time.delta * 1000;
        if (coreHPmanager.enemyHP > 0) return;
        isBeaten = true;
        ui.bossUI.active = false;
        if (battleDuration <= game.SVG_Ach10_target) ui.achBoxManager.TriggerAchievement(Achievements.FastHeart);
    }

    /// <summary>The storm loses its breath, and the rail races after the core.</summary>
    public void BeginChase()
    {
        view.entCenterHandler!.SetNewSpeedFactor(ChaseSpeed, ChaseEasing);
        game.StartPlaylist(Playlists.Pursuit);
        (bgSpeedOld, bgSpeedTarget, bgSpeedProg) = (bg.bgScrollSpeed, 0, 0);
    }
}
