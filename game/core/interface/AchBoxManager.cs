/*
 * Grants achievements, either when TriggerAchievement is called or by a check every 120 frames,
 * and queues a notice for each new one. Ids count from 1, while the status array, the pictures and
 * the service count from 0, hence the id - 1.
 */
namespace Shardwake;

/// <summary>Grants <see cref="Achievements"/> and shows them in a box.</summary>
public sealed class AchBoxManager : NoticeBox<int>
{
    const int FramesBetweenChecks = 120;

    [Needed] public UIImage achBoxIcon = null!;
    [Needed] public Picture[] achImageList = null!;

    public bool achBoxActive => isOpen;

    protected override float displayDuration => 20;

    public void TriggerAchievement(int id)
    {
        if (game.DEV_FootageRecordMode) return;
        var service = AndroidManager.instance.gameServices;
        if (!game.GetAchievementStatus(id))
        {
            game.achievementStatus[id - 1] = true;
            if (!service.tellsItself) Enqueue(id);
        }
        // Also reached when the achievement was granted before: a repeated trigger reports and
        // saves again but queues no notice.
        service.ReportAchievement(id - 1);
        game.saveDataIO.SavePlayerProgress();
    }

    /// <summary>All others are there.</summary>
    public bool CheckForFinalAchievement()
    {
        var status = game.achievementStatus;
        return status.Count(granted => granted) >= status.Length - 1;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Time.frame % FramesBetweenChecks == 0 && GameManager.exists) GrantCounted();
    }

    /// <summary>Those that no single event grants.</summary>
    void GrantCounted()
    {
        foreach (int id in AchievementProgress.counted)
            if (!game.GetAchievementStatus(id) && AchievementProgress.Of(id) is var (now, target) && now >= target) TriggerAchievement(id);
        if (game.gameMode == Modes.Mission && !game.GetAchievementStatus(Achievements.MissionScore) && game.playerScore >= game.SVG_Ach36_target)
            TriggerAchievement(Achievements.MissionScore);
        // Comes last, so that a grant made above in the same pass already counts. The final one is
        // known to be missing here, so length - 1 granted means all the others.
        if (!game.GetAchievementStatus(Achievements.AllOthers) && CheckForFinalAchievement()) TriggerAchievement(Achievements.AllOthers);
    }

    protected override void Opened()
    {
        // The box fades in before Write sets a picture, so the icon stays hidden until then.
        achBoxIcon.enabled = false;
        base.Opened();
    }

    protected override void Write(int id)
    {
        achBoxIcon.enabled = true;
        achBoxIcon.picture = achImageList[id - 1];
        heading.text = LocalizationManager.instance.GetLocalizedValue("label_msg_ach_unl_title");
        line.text = LocalizationManager.instance.GetLocalizedValue("label_ach_title_" + id, LocalizationManager.Ach);
    }
}
