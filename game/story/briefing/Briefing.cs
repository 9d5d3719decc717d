/*
 * Builds the briefing scene and hands its director one of three tables of shots, chosen by the
 * game's briefing type. The shots do their work through cues, small calls on the map and the veil
 * that come at a time or when a condition holds. A shot without a starting pose goes on from where
 * the camera stands, so the order of the shots matters and a changed end pose also moves the start
 * of the next. Each talk ends by closing the veil, and its last shot waits until the picture is
 * covered.
 */
namespace Shardwake;

/// <summary>
/// Three talks around one map: what is known, where it sits, where it ends. Each is one hand that points; the camera
/// hardly ever cuts. What follows is the next stage.
/// </summary>
public static class Briefing
{
    /// <summary>From the ship past the silent outpost to the station, over the three spots, and off the map.</summary>
    static readonly (Vector3 from, Vector3 to, Vector3 swing)[] ways =
    [
        (new(4.745f, 4.898f, -761.955f), new(-155.827f, -5.599f, -222.708f), new(85.724f, 37.464f, 147.363f)),
        (new(-155.827f, -5.599f, -222.708f), new(50.9f, 95, -172), new(-53.77f, 27.032f, -41.727f)),
        (new(50.9f, 95, -172), new(107, 150, -87.5f), new(18.852f, 39.945f, -23.936f)),
        (new(107, 150, -87.5f), new(170, 106.5f, -39.3f), new(26.493f, 26.679f, 14.368f)),
        (new(170, 106.5f, -39.3f), new(366.292f, 242.938f, 165.51f), new(73.482f, 117.407f, 105.676f)),
    ];

    /// <summary>
    /// The order is fixed: the map needs the story scene, and the shots need both the map and the
    /// veil, which their cues keep and use long after this method has returned.
    /// </summary>
    public static void Build(Scene scene)
    {
        // The playlist has to be named, since the story scene falls back to silence without it.
        // Leaving goes to the next map in the loader's order, so no talk names its stage.
        var story = new StoryScene(scene, "story/briefing/Sets.txt", StoryMoods.Map, StoryMoods.Table,
            leave: () => game.sceneLoaderAsync.LoadNextMap(), Playlists.Briefing);
        // Each way starts at the point where the one before it ends; whoever moves a spot has to
        // change both entries.
        var map = new BriefingMap(scene, story, ways);
        // Every type other than 1 and 2 gets the third talk, 0 included.
        story.director.shots = game.briefingType switch
        {
            1 => First(map, story.veil),
            2 => Second(map, story.veil),
            _ => Third(map, story.veil),
        };
    }

    /// <summary>
    /// Cards outlive the shot that opens them, so a later shot closes them: card 2 opens in shot
    /// 125 and closes at the start of 150. In the last shot the veil starts at 4.6 and takes 1.2
    /// seconds, so it is shut at about 5.8, after the camera has arrived at 5.6; without the
    /// condition the cut could come before the picture is dark.
    /// </summary>
    static Shot[] First(BriefingMap map, Veil veil) =>
    [
        new(50, 5)
        {
            // The first shot needs its own start, as no earlier one has placed the camera.
            from = new(new(-1.5f, 0.9f, -15), new(0.1f, 0.35f, -13.1f), 40),
            to = new(new(1.5f, 2, -14.6f), new(0.1f, 0.5f, -7.9f), 36),
            line = Ziri.TheOutpostIsSilent,
            lineAfter = 1.2f,
            cues = [new(0, map.ShowField), new(4, () => map.Mark(1))],
        },
        new(100, 4)
        {
            to = new(new(-5, 1.6f, -8.6f), new(-2.2f, -0.1f, -4), 40),
            line = Ziri.TheFleetIsLost,
            cues = [new(0, () => map.Draw(1)), new(3.4f, () => map.Mark(3))],
            hold = 0.4f,
        },
        new(125, 3)
        {
            to = new(new(-4.2f, 0.9f, -7.2f), new(-2.8f, -0.1f, -3.6f), 44),
            line = Ziri.ItsLastWord,
            cues = [new(0.3f, () => map.Open(2))],
            hold = 1,
        },
        new(150, 3.4f)
        {
            from = new(new(0.6f, 0.8f, -16.4f), new(-0.7f, -0.05f, -9), 44),
            to = new(new(0.45f, 0.75f, -15.8f), new(-0.7f, -0.1f, -9), 44),
            line = Ziri.WeSendSomethingSmall,
            cues = [new(0, () => map.Close(2)), new(0.6f, () => map.Open(1)), new(2.4f, () => map.Mark(2))],
            hold = 0.6f,
        },
        new(200, 5.6f)
        {
            to = new(new(-0.15f, 0.5f, -13.95f), new(0.05f, 0.32f, -12), 60),
            line = Ziri.NobodyLaunchedTheShards,
            cues = [new(0, () => map.Close(1)), new(0.6f, map.ShowShards), new(4.6f, () => { map.Unmark(); veil.Close(1.2f); })],
            until = () => veil.isClosed,
        },
    ];

    /// <summary>
    /// The three visits must stay in the order of their cards, because each closes the card
    /// numbered one below its own; shot 300 closes the last, 5, and sets the three rings together
    /// again. A visit's ring waits for its line to be drawn, and the shot cannot end before that.
    /// In shot 100 the last spot comes at 3.8, after the camera stops at 3.5, so with the hold it
    /// lasts at least 4.2 seconds.
    /// </summary>
    static Shot[] Second(BriefingMap map, Veil veil) =>
    [
        new(50, 4.6f)
        {
            // The second point starts at the origin, which is what default means for a vector, and
            // rises to 0.2.
            from = new(new(-7, -2.6f, -9), default, 50),
            to = new(new(-4.5f, -1.6f, -8.4f), new(0, 0.2f, 0), 44),
            line = Ziri.RootsNotRuins,
            lineAfter = 1.2f,
            cues = [new(0, () => map.Draw(1, isSolved: true))],
        },
        new(75, 5) { to = new(new(-1.2f, 1.4f, -10.9f), new(-0.3f, 0.7f, 0), 42), line = Ziri.WhatTheWeaveIs },
        new(100, 3.5f)
        {
            to = new(new(4.5f, 3.2f, -9.5f), new(1.6f, 1.8f, -1), 36),
            line = Ziri.SomethingAnswers,
            cues = [new(2.8f, () => map.Spot(1)), new(3.3f, () => map.Spot(2)), new(3.8f, () => map.Spot(3))],
            hold = 0.4f,
        },
        Visit(150, new(new(2.2f, 2.1f, -7), new(1.5f, 1.5f, -3), 36), Ziri.FirstTheHive, map, way: 2, marker: 4, card: 3),
        Visit(200, new(new(2.6f, 5, -5.6f), new(2.4f, 2.7f, -1.4f), 38), Ziri.ThenTheIce, map, way: 3, marker: 5, card: 4),
        Visit(250, new(new(6.4f, 2.5f, -4.6f), new(3.4f, 1.9f, -0.4f), 38), Ziri.ThenTheForge, map, way: 4, marker: 6, card: 5),
        new(300, 4)
        {
            to = new(new(7.5f, 5, -9.5f), new(1.6f, 1.6f, -1), 36),
            line = Ziri.CutAllThree,
            cues = [new(0, () => { map.Close(5); map.Mark(4); map.Mark(5); map.Mark(6); })],
        },
        new(350, 5.3f)
        {
            to = new(new(1, 1.75f, -4.1f), new(0.9f, 1.6f, -2.9f), 60),
            ease = Mathfx.Coserp,
            line = Ziri.ItMissesWhatYouCarry,
            cues = [new(0, map.Unmark), new(4.5f, () => veil.Close(0.8f))],
            until = () => veil.isClosed,
        },
    ];

    /// <summary>To the next spot: the line gets there first, then its ring and its card.</summary>
    static Shot Visit(int id, CameraPose to, int line, BriefingMap map, int way, int marker, int card) => new(id, 3.4f)
    {
        to = to,
        line = line,
        cues =
        [
            new(0, () => { map.Close(card - 1); map.Unmark(); map.Draw(way); }),
            new(0.6f, () => map.Open(card)),
            new(() => map.IsDrawn(way), () => map.Mark(marker)),
        ],
        hold = 0.6f,
    };

    /// <summary>
    /// Ring 7 and card 6 share one cue that waits for way 5, so they appear together however long
    /// the drawing takes. In the last shot the camera stands for 5 seconds and moves for 2.6; the
    /// veil starts at 6.8 and takes 0.8, so both finish at about 7.6. Change one of these times and
    /// the others have to follow.
    /// </summary>
    static Shot[] Third(BriefingMap map, Veil veil) =>
    [
        new(100, 5)
        {
            from = new(new(2.5f, 2.4f, -9), new(1.8f, 1.9f, -1), 44),
            to = new(new(-2.5f, 4.4f, -11.5f), new(2.2f, 1.8f, -0.5f), 44),
            line = Ziri.ThreeForThree,
            lineAfter = 1.2f,
            cues = [new(0, map.ShowSolved)],
        },
        new(150, 4)
        {
            to = new(new(2.8f, 3.4f, -6.5f), new(5.4f, 3.4f, 1.6f), 48),
            light = StoryMoods.MapRed,
            line = Ziri.ThePlaceBehindTheRing,
            cues = [new(0, () => { map.Draw(5); map.ShowAnomaly(); }), new(() => map.IsDrawn(5), () => { map.Mark(7); map.Open(6); })],
            hold = 0.6f,
        },
        new(200, 2.6f)
        {
            to = new(new(6.1f, 4.2f, 1.6f), new(6.32f, 4.19f, 2.85f), 70),
            wait = 5,
            ease = Mathfx.Coserp,
            line = Ziri.ComeBack,
            cues = [new(0, () => { map.Close(6); map.Unmark(); }), new(6.8f, () => veil.Close(0.8f))],
            each = BriefingMap.PulseRed,
            until = () => veil.isClosed,
        },
    ];
}
