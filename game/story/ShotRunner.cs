/*
 * Steps through the shots with one call of Play per frame, and answers false when none is left.
 * The first call announces what is to come and cuts at once; later ones add the frame's time, let
 * Act move the camera, run cues and speak, then ask IsOver whether to cut. Cut resets the clock,
 * the cues and the spoken flag that Act and IsOver share. Rest goes straight to the end instead.
 */
namespace Shardwake;

/// <summary>Plays shots one after the other with the camera.</summary>
public sealed class ShotRunner(Shot[] shots)
{
    readonly List<Cue> cues = [];

    int next;
    Shot? shot;
    CameraPose from;
    float time, rest;
    bool hasSpoken;

    /// <summary>The shot that runs; 0 before the first.</summary>
    public int scene => shot?.id ?? 0;

    static TppMessage radio => ui.tppManager;
    static Camera camera => Camera.main!;

    /// <summary>One frame. False once the last shot is over.</summary>
    public bool Play()
    {
        if (shot == null) Announce();
        else
        {
            time += Time.delta;
            Act(shot);
            if (!IsOver(shot)) return true;
        }
        return Cut();
    }

    /// <summary>What later shots show is made ready meanwhile, or their first pictures would be late.</summary>
    void Announce()
    {
        World.current.visuals.coming = [.. shots.SelectMany(later => later.shows ?? [])];
        World.current.atmosphere.later = [.. shots.Skip(1).Select(later => later.sky).OfType<Sky>().Distinct()];
    }

    /// <summary>To the picture with which the last shot ends.</summary>
    public void Rest()
    {
        if (next < shots.Length)
        {
            next = shots.Length - 1;
            Cut();
        }
        CameraPose.Place(camera, from, shot!.to ?? from, 1);
    }

    bool Cut()
    {
        while (next < shots.Length && shots[next].difficulty > game.difficulty) next++;
        if (next == shots.Length) return false;
        shot = shots[next++];
        from = shot.from ?? CameraPose.Of(camera);
        time = rest = 0;
        hasSpoken = shot.line == 0;
        cues.Clear();
        cues.AddRange(shot.cues);

        if (shot.shows != null) Show(shot.shows);
        if (shot.light != null) game.ambientFader.currentAmbientProfile = shot.light;
        if (shot.sky != null) World.current.atmosphere.sky = shot.sky;
        if (shot.sweep != null) World.current.atmosphere.sweep = shot.sweep();
        if (shot.music != null && shot.music != Audio.playlist) game.StartPlaylist(shot.music);
        game.perlinHandler.PerlinShake(shot.shake);
        Act(shot);
        return true;
    }

    void Show(SceneObject[] shown)
    {
        // Only what some shot lists is switched; all else in the scene keeps its state.
        foreach (var prop in shots.SelectMany(shot => shot.shows ?? [])) prop.active = shown.Contains(prop);
    }

    void Act(Shot shot)
    {
        CameraPose.Place(camera, from, shot.to ?? from, shot.ease(0, 1, Progress(shot)));
        camera.shake = game.perlinHandler.cameraShakeOffset;
        shot.each?.Invoke(time);
        for (int i = 0; i < cues.Count; i++)
        {
            if (!cues[i].isDue(time)) continue;
            var due = cues[i];
            // Taken out before it acts, so it comes once; the index steps back because the next
            // cue slides into the gap.
            cues.RemoveAt(i--);
            due.act();
        }
        if (hasSpoken || time < shot.lineAfter) return;
        hasSpoken = true;
        radio.Say(shot.line);
    }

    /// <summary>
    /// With wait 5 and seconds 2.6 it is 0 until 5, a half at 6.3 and 1 from 7.6.
    /// </summary>
    float Progress(Shot shot) => Math.Clamp((time - shot.wait) / shot.seconds, 0, 1);

    bool IsOver(Shot shot)
    {
        bool isHeard = hasSpoken && (shot.line == 0 || !radio.messageWindowActive);
        if (Progress(shot) < 1 || cues.Count > 0 || !isHeard || shot.until?.Invoke() == false) return false;
        // Grows only in frames where all else is done, so the hold begins after the slowest of
        // them.
        rest += Time.delta;
        return rest > shot.hold;
    }
}
