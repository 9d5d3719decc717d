using System.Collections;

namespace Shardwake;

/// <summary>Ziri's simulator: an opening in nothing, a question, and twelve lessons in a hall of light.</summary>
public static class Tutorial
{
    const float Tile = 30.902f, LinesTile = 32.866f;
    static readonly Vector3 middle = new(-398.13f, 8.829f, 0);
    static readonly CameraPose play = new(new(-398.13f, 8.829f, -20), middle);

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Tutorial, StoryMoods.Lesson, StoryMoods.Hall);
        stage.anchor.localPosition = middle;
        stage.rail.entCenterStatus = 0;
        var sets = StorySets.Read(scene, "story/tutorial/Sets.txt");
        foreach (var (name, set) in sets)
        {
            set.active = false;
            if (name == "reactor") set.Add(new TutReactor());
            else set.Add(new TutBgTube(name == "lines" ? LinesTile : Tile));
        }
        void RaiseHall()
        {
            foreach (var (name, set) in sets) set.active = name != "reactor";
        }

        var logic = new TutLogic { hint = TutHint.Add(scene), question = TutQuestion.Add(scene) };
        logic.lessons = new LessonPlan(scene, stage, logic).lessons;
        stage.stage.tutLogic = logic;
        AddIntro(scene, stage.director, logic.question, sets["reactor"], RaiseHall);
        scene.Add("Lessons", o => o.Add(logic));
        if (!stage.director.isWanted) RaiseHall();
    }

    static void AddIntro(Scene scene, CutSceneGeneric director, TutQuestion question, SceneObject reactor, Action raiseHall)
    {
        var logos = IntroLogos.Add(scene);
        var ship = scene.Add(PlayerTemplates.Passing(middle - new Vector3(16, 0, 0), default));
        ship.Add(new MainMenuRotator { rollForce = 40, rollProgFactor = 8 });
        director.enableForCutscene = [ship];
        director.farewell = () => Ask(director, question, ship, raiseHall);
        director.shots =
        [
            new(1, 14.4f)
            {
                from = new(new(-392, 7, -9), new(-398, 8.8f, 0), 30),
                each = t => ship.position = middle - new Vector3(Mathfx.Sinerp(16, 0, Shot.Part(t, 8.6f)), 0, 0),
                cues = [new(7.2f, () => logos.Show(0))],
            },
            new(2, 8)
            {
                to = new(new(-393.5f, 7.6f, -4.5f), new(-398.4f, 9, 0), 40),
                cues = [new(0, () => logos.Show(1)), new(0.6f, () => Say(Ziri.Hello))],
                line = Ziri.NoneOfThisIsReal,
                lineAfter = 4.8f,
            },
            new(3, 5)
            {
                to = new(new(-404, 6, -8), new(-398.5f, 9.5f, 10), 56),
                cues = [new(1.4f, () => reactor.active = true), new(1.8f, () => Audio.Play(Sounds.CockpitStart, reactor))],
                line = Ziri.ThisIsTheReactor,
                lineAfter = 2.4f,
            },
            new(4, 4.5f)
            {
                to = new(new(-405, 10.5f, -7), new(-397, 8.6f, 0), 40),
                cues = [new(0, () => reactor.Get<TutReactor>()!.isWanted = false)],
                line = Ziri.ThereGoesTheReactor,
                lineAfter = 1.2f,
            },
            new(5, 5)
            {
                from = new(new(-403.5f, 9.8f, -5.6f), new(-393, 8.2f, 2), 54),
                to = new(new(-412, 10.5f, -9), new(-388, 8.4f, 3), 58),
                cues = [new(0, raiseHall), new(0, () => Audio.Play(Sounds.WhooshLarge, ship))],
                line = Ziri.ThisIsTheTunnel,
                lineAfter = 1.2f,
            },
            new(6, 4) { to = play, cues = [new(0.3f, () => Say(Ziri.OfferLessons))], line = Ziri.AskForAnAnswer, lineAfter = 3.5f },
        ];
    }

    /// <summary>Nobody learns against their will: also who has skipped is asked.</summary>
    static IEnumerator Ask(CutSceneGeneric director, TutQuestion question, SceneObject ship, Action raiseHall)
    {
        raiseHall();
        CameraPose.Place(Camera.main!, play, play, 0);
        ship.position = middle;
        ui.inGameUI.active = false;
        question.Ask();
        yield return Wait.Until(() => question.answer != null);
        bool learns = question.answer == true;
        Say(learns ? Ziri.LessonsAccepted : Ziri.LessonsDeclined);
        yield return Wait.Until(() => !ui.tppManager.messageWindowActive);
        if (!learns) director.leave = Leave;
    }

    static void Leave() => game.sceneLoaderAsync.LoadScene(game.tutReturnToMenuWithoutOpener ? StageTable.MainMenu : StageTable.Opener);

    static void Say(int line) => ui.tppManager.TriggerMessage(TppMessage.TPP_CHAR_ZIRI, line, TppMessage.TPP_MOOD_NEUTRAL);
}
