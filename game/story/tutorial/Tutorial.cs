using System.Collections;

namespace Shardwake;

/// <summary>Ziri's simulator: an opening in nothing, a question, and lessons in a hall of light.</summary>
public static class Tutorial
{
    /// <summary>The second of the film's music that waits for an answer.</summary>
    const float MusicAtQuestion = 28;

    /// <summary>How far the film's ship falls back, and which share of that in a second.</summary>
    const float Behind = 24, FallRate = 1.4f;

    static readonly Vector3 middle = new(-398.13f, 8.829f, 0);
    static readonly CameraPose play = new(new(-398.13f, 8.829f, -20), middle);

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Tutorial, StoryMoods.Lesson, Skies.Space);
        stage.anchor.localPosition = middle;
        stage.rail.entCenterStatus = 0;
        var hall = TutHall.Add(scene, middle);

        var logic = new TutLogic { hint = TutHint.Add(scene), question = TutQuestion.Add(scene) };
        logic.lessons = new LessonPlan(scene, stage, logic).lessons;
        stage.stage.tutLogic = logic;
        TutSights.Add(hall, logic);
        AddFilm(scene, stage, logic.question, hall);
        scene.Add("Lessons", o => o.Add(logic));
    }

    static void AddFilm(Scene scene, StageScene stage, TutQuestion question, TutHall hall)
    {
        var ship = IntroShip.Add(scene, middle);
        var film = new TutorialFilm(scene, ship, hall, play);
        bool isNew = !game.tutReturnToMenuWithoutOpener;
        stage.director.shots = isNew ? film.Shots() : film.LastShot();
        stage.director.enableForCutscene = [ship.owner];
        stage.director.farewell = () => Ask(stage.director, question, ship, hall);
        if (!stage.director.isWanted) hall.Enter();
        else if (isNew) (stage.stage.sky, stage.stage.startPlaylist) = (Skies.Space, Playlists.Imagination);
        Music.Find(stage.stage.startPlaylist);
    }

    /// <summary>Nobody learns against their will: also who has skipped is asked.</summary>
    static IEnumerator Ask(CutSceneGeneric director, TutQuestion question, IntroShip ship, TutHall hall)
    {
        if (director.seqSkipped) GoToTunnel(director, ship, hall);
        else ui.tppManager.Say(Ziri.AskForAnAnswer);
        ui.inGameUI.active = false;
        // from here on there is nothing to skip
        ui.cinemascopeManager.seqSkipBlocked = true;
        question.Ask();
        yield return Wait.Until(() => question.answer != null);
        bool learns = question.answer == true;
        ui.tppManager.AbortAllTppMessages();
        ui.tppManager.Say(learns ? Ziri.LessonsAccepted : Ziri.LessonsDeclined);
        yield return Wait.Until(() => !ui.tppManager.messageWindowActive);
        if (!learns)
        {
            director.leave = Leave;
            yield break;
        }
        if (stage.startPlaylist != Playlists.Tutorial) game.StartPlaylist(stage.startPlaylist = Playlists.Tutorial);
        yield return FallBack(ship);
    }

    /// <summary>Out of the picture, into which the player's own comes a moment later.</summary>
    static IEnumerator FallBack(IntroShip ship)
    {
        for (float progress = 0; !Clock.AdvanceInSeconds(ref progress, FallRate);)
        {
            ship.Fly(new(Mathfx.Coserp(0, -Behind, progress), 0, 0));
            yield return null;
        }
    }

    /// <summary>From wherever the film was.</summary>
    static void GoToTunnel(CutSceneGeneric director, IntroShip ship, TutHall hall)
    {
        if (!hall.owner.active) World.current.atmosphere.sweep = Imagination.Front();
        if (Audio.playlist == Playlists.Imagination) game.StartPlaylist(Playlists.Imagination, MusicAtQuestion);
        hall.Enter();
        hall.haste = 1;
        foreach (var prop in director.shots.SelectMany(shot => shot.shows ?? [])) prop.active = prop == ship.owner;
        game.ambientFader.currentAmbientProfile = StoryMoods.Lesson;
        World.current.atmosphere.sky = Skies.Space;
        CameraPose.Place(Camera.main!, play, play, 0);
        ship.Fly();
    }

    static void Leave() => game.sceneLoaderAsync.LoadScene(game.tutReturnToMenuWithoutOpener ? StageTable.MainMenu : StageTable.Opener);
}
