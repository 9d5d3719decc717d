/*
 * Builds the shots of the opening film, with their camera moves, light, scenery, timed cues and
 * functions of shot time that move ship and hall. Shots() adds the scenery and returns the whole
 * film, LastShot() just its ending; both close with Arrival(), which brings the camera to play.
 * SayAll starts Ziri's lines in the second shot, and from the third on the shots wait through
 * HasCome for a certain line, so her voice sets the pace.
 */
namespace Shardwake;

/// <summary>
/// The first half minute of the game. Out of lines of light comes space, then one place after the other, until all of it is
/// lines again; then the Lantern's reactor, and the tunnel in which pilots learn. The pictures follow what Ziri says.
/// </summary>
/// <param name="play">How the lessons are seen.</param>
public sealed class TutorialFilm(Scene scene, IntroShip ship, TutHall hall, CameraPose play)
{
    /// <summary>However long she speaks.</summary>
    const float AsksWithin = 29.8f;

    /// <summary>
    /// Cruise times seconds is the way handed to ship.Pass. Haste is both the hall's speed in the
    /// tunnel shot and the value from which Arrival slows down, so the speed doesn't jump at the
    /// cut.
    /// </summary>
    const float Cruise = 20, Haste = 3.4f;

    /// <summary>
    /// The tunnel shot ends at this view and LastShot starts from it, so the way to play begins at
    /// the same place with or without the rest of the film.
    /// </summary>
    CameraPose farBehind => ship.See(new(-8, 1.2f, -2.2f), new(10, -0.2f, -1.4f), 54);

    /// <summary>For whoever has seen the rest.</summary>
    public Shot[] LastShot() =>
    [
        Arrival() with
        {
            from = farBehind,
            shows = [ship.owner],
            light = StoryMoods.Lesson,
            sky = Skies.Space,
            cues = [new(0, hall.Enter), new(0, () => ui.tppManager.Say(Ziri.OfferLessons))],
        },
    ];

    /// <summary>
    /// The lines the shots wait for must rise in number from shot to shot: HasCome compares with
    /// &gt;=, so a shot waiting for an earlier line would be over at once. It is also true while
    /// nothing is being said, which is why no shot before SayAll waits for a line.
    /// </summary>
    public Shot[] Shots()
    {
        var logos = IntroLogos.Add(scene);
        // Drawn twice, in the first shot with the planet at 74 and after the reactor with it at
        // 10.
        var lines = LineWorld.Add(scene, ship.middle);
        var imagination = new Imagination(scene, ship);
        // The next two shots share space: the second of them doesn't list it again but goes on
        // moving it.
        SceneObject rocks = RockStream.Add(scene, ship.middle), reactor = TutReactor.Add(scene, ship.middle),
            space = imagination.View("space", new(-555, 8.829f, 0), right: 260);
        return
        [
            new(1, 1.1f)
            {
                from = ship.See(new(-4, -1.2f, -1.4f), new(20, 1.6f, 0.6f), 62),
                to = ship.See(new(-1, -1.6f, -1.6f), new(20, 1, 0.8f), 74),
                shows = [ship.owner, lines.owner],
                light = StoryMoods.Lines,
                sky = Skies.Space,
                cues = [new(0, () => lines.Draw(planetAt: 74)), new(0.35f, () => Audio.Play(Sounds.PassBy, ship.owner))],
                each = t => ship.Fly(new(Mathfx.Coserp(-14, 50, Shot.Part(t, 1.5f)), 0.6f, 0.2f), roll: 50 * t - 20, fire: 4),
            },
            new(1, 3)
            {
                from = ship.See(new(-9, 1.6f, -5), new(8, 0.2f, 6), 56),
                to = ship.See(new(-7, 0.4f, -6.5f), new(6, 0.4f, 5), 52),
                shows = [ship.owner, space, rocks],
                light = Moods.Space,
                sweep = () => Imagination.Front(0.9f, sketch: 0.9f),
                cues = [new(0.3f, logos.ShowMark), new(0.4f, SayAll)],
                each = t =>
                {
                    // Counted from the start of the shot: after its 3 seconds the ship has passed
                    // 20 * 3 = 60.
                    ship.Pass(space, Cruise * t);
                    ship.Fly(roll: -30 * MathF.Sin(t * 1.2f));
                },
            },
            new(2, 2.8f)
            {
                to = ship.See(new(0.6f, -0.4f, -9), new(0.6f, 1.2f, 0), 44),
                cues = [new(0, logos.ShowName)],
                each = t =>
                {
                    // The 3 is the length of the shot before, so this one goes on at 60 instead of
                    // jumping back to 0. Change both together.
                    ship.Pass(space, Cruise * (3 + t));
                    // A sine has no end, so the sway fits however long she takes to reach her
                    // line.
                    ship.Fly(roll: 12 * MathF.Sin(t));
                },
                until = () => HasCome(Ziri.NoneOfThisIsReal),
            },
            .. imagination.Places(begin: logos.HideName, until: () => HasCome(Ziri.ThisIsTheReactor)),
            new(3, 3)
            {
                from = ship.See(new(-5, -2.4f, -8), new(0, 0.6f, 2), 60),
                to = ship.See(new(4, 1, -11), new(0, 0.4f, 4), 56),
                shows = [ship.owner, reactor],
                light = StoryMoods.Reactor,
                sweep = Imagination.Collapse,
                cues = [new(0.3f, () => Audio.Play(Sounds.CockpitStart, ship.owner))],
                each = t => ship.Fly(roll: 10 * MathF.Sin(t)),
                until = () => HasCome(Ziri.ThereGoesTheReactor),
            },
            new(4, 3.4f)
            {
                from = ship.See(new(5, -1.5f, -8), new(-1, 0.3f, 0), 50),
                to = ship.See(new(-5, -2.2f, -8), new(-1, 0.9f, 0), 58),
                shows = [ship.owner, lines.owner],
                light = StoryMoods.Lines,
                sweep = Imagination.Collapse,
                cues = [new(0, () => lines.Draw(planetAt: 10))],
                each = t => ship.Fly(roll: 540 * t * Mathfx.Hermite(0, 1, Shot.Part(t, 0.8f)), fire: 3, drawsRibbons: true),
                until = () => HasCome(Ziri.ThisIsTheTunnel),
            },
            new(5, 4)
            {
                from = ship.See(new(-4.6f, -0.9f, -1.8f), new(6, 0.6f, -0.4f), 60),
                to = farBehind,
                shows = [ship.owner],
                light = StoryMoods.Lesson,
                sky = Skies.Space,
                sweep = () => Imagination.Front(0.7f),
                cues = [new(0, hall.Enter)],
                each = t =>
                {
                    hall.haste = Haste;
                    ship.Fly(roll: 14 * MathF.Sin(t * 1.4f));
                },
                until = () => HasCome(Ziri.OfferLessons),
            },
            Arrival(),
        ];
    }

    /// <summary>The tunnel slows down to what a beginner can look at.</summary>
    Shot Arrival() => new(6, 3.2f)
    {
        to = play,
        each = t =>
        {
            // Runs from 3.4 at the start to 1 after 3.2 seconds, the length given to this shot;
            // keep the two numbers equal.
            hall.haste = Mathfx.Hermite(Haste, 1, Shot.Part(t, 3.2f));
            ship.Fly();
        },
        until = () => HasCome(Ziri.AskForAnAnswer) || Time.sinceSceneLoad > AsksWithin,
    };

    /// <summary>She says this line, or is through with all.</summary>
    static bool HasCome(int line) => ui.tppManager.saying == 0 || ui.tppManager.saying >= line;

    /// <summary>Without a pause.</summary>
    static void SayAll()
    {
        // Counts through the line numbers, so those from Hello to OfferLessons must follow each
        // other without gaps, in the order in which she speaks.
        for (int line = Ziri.Hello; line <= Ziri.OfferLessons; line++) ui.tppManager.Say(line);
    }
}
