using System.Collections;

namespace Shardwake;

/// <summary>Leads through the lessons, and locks what has not been taught yet.</summary>
public sealed class TutLogic : Component
{
    const float Idle = 0.6f, AskAgainAfter = 14.4f;

    /// <summary>By the numbers of <see cref="TutorialGates"/>.</summary>
    public readonly bool[] tutEnable = new bool[7];

    public int tutBulletsCancelled;
    public bool tutRemoveMainWeaponItems, tutRemoveSubWeaponItems;
    public int tutMainWeaponCollected, tutSubWeaponCollected;

    public Lesson[] lessons = [];
    [Needed] public TutHint hint = null!;

    /// <summary>Whoever plays may answer it, on whatever they hold.</summary>
    [Needed] public TutQuestion question = null!;

    /// <summary>The one that is being taught; none when all are over.</summary>
    public Lesson? lesson => lessons.ElementAtOrDefault(step);

    int step;
    float untilAsked;

    /// <summary>What she said last is a request.</summary>
    bool hasAsked;

    protected override void OnStarted()
    {
        // the next scene lets it run again
        game.pausePlaytimeTimer = true;
        StartRoutine(Teach());
    }

    IEnumerator Teach()
    {
        yield return Wait.Frames(2);
        yield return Wait.Until(() => !view.cutsceneActive);
        for (; step < lessons.Length; step++)
        {
            yield return Silence();
            if (!lesson!.isOptional || !lesson.isDone()) yield return Give(lesson);
        }
        yield return Silence();
        ui.tppManager.Say(Ziri.LessonsOver);
        // the jingle and the ship's way out wait for her last word
        yield return Wait.Until(() => !ui.tppManager.messageWindowActive);
        view.entCenterHandler!.CallStageEndExternal();
        ui.achBoxManager.TriggerAchievement(Achievements.TrainingDone);
    }

    static IEnumerator Silence()
    {
        yield return Wait.Seconds(Idle);
        yield return Wait.Until(() => !ui.tppManager.messageWindowActive);
    }

    IEnumerator Give(Lesson lesson)
    {
        Ask(lesson);
        if (lesson.opens is { } gate) tutEnable[gate] = true;
        lesson.begin?.Invoke();
        lesson.wave?.owner.active = true;
        hint.Show(lesson.hint);
        yield return Wait.Seconds(Idle);

        while (!lesson.isDone())
        {
            lesson.during?.Invoke();
            untilAsked -= Time.delta;
            if (untilAsked <= 0)
            {
                Ask(lesson);
                lesson.help?.Invoke();
            }
            yield return null;
        }
        Answer(lesson.praise);
        Audio.Play(Sounds.TerminalConfirm, Camera.main!.owner.position);
        hint.Show(null);
        if (lesson.wave != null && !lesson.keepsWave) lesson.wave.owner.active = false;
    }

    /// <summary>After a weapon is taken its like go back in the cupboard, and she has a word on it.</summary>
    public void TakeWeapons()
    {
        if (tutMainWeaponCollected != 0 && !tutRemoveMainWeaponItems)
        {
            tutRemoveMainWeaponItems = true;
            Answer(MainWeapons.All[tutMainWeaponCollected].comment);
        }
        if (tutSubWeaponCollected == 0 || tutRemoveSubWeaponItems) return;
        tutRemoveSubWeaponItems = true;
        Answer(Missiles.All[tutSubWeaponCollected - 1].comment);
    }

    void Ask(Lesson lesson)
    {
        ui.tppManager.Say(lesson.line);
        (hasAsked, untilAsked) = (true, AskAgainAfter);
    }

    /// <summary>Nobody is asked for what they have done: it drops the request, however much of it was said.</summary>
    void Answer(int line)
    {
        if (hasAsked) ui.tppManager.AbortAllTppMessages();
        ui.tppManager.Say(line);
        (hasAsked, untilAsked) = (false, AskAgainAfter);
    }
}
