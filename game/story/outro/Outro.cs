/*
 * Sets up the closing film as one list of shots and hands it to the story's director. Build makes
 * the scene, the cast and the credits, then joins the shots of the escape, the way home, the
 * arrival and the credits; the difficulty decides which views are built. The shots hold callbacks
 * that move the shared cast by the shot's own time, and the veil closed at the end of one part is
 * opened by the first cue of the next. ClearView brings the last picture into its final state.
 */
using System.Collections;

namespace Shardwake;

/// <summary>
/// The last core breaks. On easy a new star is the end; from medium on the ship comes home; on hard it takes the long way,
/// past every place it has saved.
/// </summary>
public static class Outro
{
    /// <summary>
    /// Units a second by which a place slides past. Ten seconds make 86, which stays below the 110
    /// units of way that PlaceView keeps; a faster or longer pass could run past the end of the
    /// scenery.
    /// </summary>
    const float Drift = 8.6f;

    /// <summary>The second of the music at which the long way ends.</summary>
    const float MusicAtHome = 69;

    public static void Build(Scene scene)
    {
        // This comes first because the cast looks up its fleet and satellite in the story by name,
        // and the shots below need both.
        var story = new StoryScene(scene, "story/outro/Sets.txt", StoryMoods.Space, Skies.Space, static () => game.sceneLoaderAsync.LoadNextMap(), playlist: "");
        var cast = new OutroCast(scene, story);
        var credits = CreditsScroller.Add(scene.Add("Credits"), UILayers.Letterbox);
        // The list is put together once, here, so the difficulty is read now; only the callbacks
        // inside run later. The views of the way home are loaded on hard alone.
        story.director.shots = [.. End(cast, story), .. Difficulty.isHard ? WayHome(scene, cast, story.veil) : [], .. Home(cast, story), Credits(scene, credits, cast, story)];
        story.director.endsInView = true;
        story.director.farewell = () => ClearView(credits, cast, story.veil);
    }

    /// <summary>
    /// Times in here depend on each other. In shot 100 the core starts to break at 0.9, the flight
    /// waits until 1.2 and takes 3.4 seconds, so it ends at 4.6, just when the cue hides the ship.
    /// Shift one and the others have to follow.
    /// </summary>
    static Shot[] End(OutroCast cast, StoryScene story) =>
    [
        new(90, 6.2f)
        {
            from = new(new(-3, 0.4f, -5), new(-8, -0.6f, 0), 34),
            to = new(new(-18, -0.9f, -5), new(1, 0, 0), 40),
            shows = [cast.ship, cast.core],
            music = Playlists.OutroFinale,
            light = StoryMoods.Core,
            shake = CameraShakes.Rattle,
            line = Ziri.FinishIt,
            lineAfter = 1.8f,
            each = t => cast.Fight(new(-9, -1, 0)),
            cues = [new(0, () => cast.guns.Play()), new(3.9f, () => cast.guns.Stop())],
        },
        new(100, 5.2f)
        {
            from = new(new(-25, -2, -4), new(2, 0, 0), 40),
            to = new(new(-24, -2.2f, -4.5f), new(2, 0, 0), 54),
            music = Playlists.OutroEscape,
            shake = CameraShakes.Rattle,
            line = Ziri.FlyAndDontLookBack,
            lineAfter = 0,
            cues =
            [
                new(0.9f, () => cast.heart.isBreaking = true),
                new(1.6f, () => Audio.Play(Sounds.ShipLeave, cast.ship)),
                // it is behind the camera, its fire isn't
                new(4.6f, () => cast.ship.active = false),
            ],
            each = t => cast.Flee(Shot.Part(t, 3.4f, after: 1.2f)),
        },
        new(110, 4)
        {
            from = new(new(52, -3, 2.4f), new(24, 0, 0), 52),
            shows = [cast.ship, cast.fire, story["tunnel"]],
            light = StoryMoods.Tunnel,
            shake = CameraShakes.Upheaval,
            cues = [new(0, () => Audio.Play(Sounds.PassBy, cast.ship)), new(0, () => game.rumblePresets.RumbleEarthquakeLong())],
            each = t =>
            {
                // Ship and fire both take the full four seconds, but the fire covers 104 units
                // against 58. So it starts 66 behind the ship and has closed up to 20 at the cut.
                cast.Place(new(Mathfx.Lerp(6, 64, t / 4), 0.4f * MathF.Sin(t * 5), 0), new(20 * MathF.Sin(t * 3), 0, 0), fire: 2);
                cast.fire.position = new(Mathfx.Coserp(-60, 44, Shot.Part(t, 4)), 0, 0);
            },
        },
        new(115, 7)
        {
            from = new(new(28, 0.6f, -8.5f), new(29, 0.3f, 2), 52),
            to = new(new(17, -1, -7.5f), new(25, 0.2f, 2), 62),
            line = Ziri.FindTheExit,
            shake = CameraShakes.Rattle,
            cues = [new(0, cast.fire.Get<Particles>()!.Clear), new(6, () => story.veil.Close(1, Color.White))],
            until = () => story.veil.isClosed,
            each = t =>
            {
                // From here on the ship only trembles around one spot and the tunnel moves
                // instead, so the camera can stay close to it.
                cast.Place(new Vector3(28, 0.2f, 2) + 0.3f * Wobble(t), new(40 * MathF.Sin(t * 1.75f), 0, 0), fire: 2.4f);
                // Multiplication and remainder bind equally and run from the left, so this is (60
                // * t) % 17.74: after one second the tunnel has slid back by 6.78. It jumps
                // forward every 17.74 units, which goes unseen only while that length fits the
                // spacing of its rings.
                story["tunnel"].position = new(115 - 60 * t % 17.74f, 0, 0);
                cast.fire.position = new(Mathfx.Coserp(-30, 16, Shot.Part(t, 7)), 0, 2);
            },
        },
        new(120, Difficulty.isEasy ? 12 : 17)
        {
            from = new(new(-6, 2, -26), new(-2, 2, 20), 52),
            to = new(new(6, 3, -34), new(-8, 4, 20), 44),
            shows = [cast.star, story["star"]],
            music = Playlists.Silence,
            light = StoryMoods.Space,
            // on easy the credits follow in the same view
            cues = Difficulty.isEasy ? [new(0.2f, () => story.veil.Open(2))]
                : [new(0.2f, () => story.veil.Open(2)), new(15, () => story.veil.Close(2, Color.Black))],
            until = () => Difficulty.isEasy || story.veil.isClosed,
        },
    ];

    /// <summary>
    /// Each axis stays between -1 and 1, and the caller scales it. The different speeds keep the
    /// path from being a plain swing; as a whole it repeats after about 6.3 seconds.
    /// </summary>
    static Vector3 Wobble(float time) => new(MathF.Sin(time * 7), MathF.Sin(time * 9 + 1), MathF.Sin(time * 5 + 2));

    /// <summary>Five places drift by behind the ship. Between them the world goes dark, the ship doesn't.</summary>
    static Shot[] WayHome(Scene scene, OutroCast cast, Veil veil)
    {
        // Each vector is the point of the stage that comes to lie at the origin, where the ship
        // flies. Another point shows another stretch of the same place.
        SceneObject lava = View("lava", new(-275, 9, 0)), ice = View("ice", new(-170, 12, 0)),
            hive = View("hive", new(330, -32, 0)), desert = View("desert", new(270, 0, 0));
        // The station starts 95 to the left and drifts 86 in ten seconds, so it comes up behind
        // the ship just as the pass ends.
        var fleet = scene.Add("Fleet", o => o
            .Child("Station", at: new(-95, 9, 80), build: s => s.Add(new MeshRenderer(FleetModels.Station) { surface = Surfaces.Hull })));

        // ahead of the wall, where they are seen while Ziri speaks of them
        for (int i = 0; i < 3; i++) desert.Child(new OutWaver { shift = i * 2 }.Build(new(-47 - i * 1.8f, -6.2f, 20 + i % 2 * 1.5f), size: 0.7f));

        // the way back leads to the left
        SceneObject View(string place, Vector3 from) => PlaceView.Add(scene, place, from, (left: 210, right: 100), behind: 5);

        // One place, ten seconds: the curtain opens before it, the extra cues play, then the
        // curtain is drawn. The shot waits for it to be closed, so that one place is never swapped
        // for the next in plain view.
        Shot Pass(int id, SceneObject place, CameraPose to, AmbientSetupClass light, Sky sky, params Cue[] cues) => new(id, 10)
        {
            to = to,
            shows = [cast.ship, cast.curtain.owner, place],
            light = light,
            sky = sky,
            cues = [new(0, () => cast.curtain.OpenBefore(place)), .. cues, new(10, () => cast.curtain.isDrawn = true)],
            until = () => cast.curtain.isClosed,
            each = t =>
            {
                cast.FlyHome(t, arrives: id == 130);
                // The place moves to the right while the ship stays near the origin with its nose
                // to the left, which looks like flight.
                place.position = new(Drift * t, 0, 0);
            },
        };

        // The last pass is timed to the ship's farewell: the shards gather at 7 for 1.8 seconds,
        // the burst follows at 9, and the veil starts to close at 9.4, while FlyHome still carries
        // the ship away.
        return
        [
            Pass(130, lava, new(new(1.6f, 1, -5), new(-0.8f, 0, 0), 50), LavaMoods.Lake, LavaMoods.Sky,
                new(0, () => veil.Open(2.4f)), new(2.4f, () => ui.tppManager.Say(Ziri.BlinkALight, Ziri.ThereYouAre, Ziri.ItIsSoQuiet))) with
                {
                    from = new(new(3, 1.6f, -7), new(-0.5f, 0, 0), 50),
                },
            Pass(140, ice, new(new(1.2f, 1, -5.5f), new(-1, 0.1f, 0), 52), IceMoods.Sea, IceMoods.Sky),
            Pass(150, hive, new(new(2.6f, 0, -4), new(-1, 0, 0), 56), HiveMoods.Walls, HiveMoods.Sky),
            Pass(160, desert, new(new(-1.5f, 0.8f, -6), new(-0.6f, 0.6f, 0), 50), DesertMoods.Day, DesertMoods.Sky,
                new Cue(3, () => ui.tppManager.Say(Ziri.WaveBack))),
            Pass(170, fleet, new(new(3, 0.8f, -4.5f), new(-0.8f, 0.2f, 0), 50), StoryMoods.Space, Skies.Space,
                new(2, () => ui.tppManager.Say(Ziri.TheShardsAreAtHome)), new(7, cast.Gather), new(9, cast.Burst), new(9.4f, () => veil.Close(1.6f))),
        ];
    }

    /// <summary>The seven notes for the seven ships come with them, however short the way was.</summary>
    static void SkipMusicOfTheWay()
    {
        // On hard the music is left to run on, as the way home has been shown. Otherwise that way
        // was left out, and the playlist starts at the second where it would have ended.
        if (!Difficulty.isHard) game.StartPlaylist(Playlists.Outro, MusicAtHome);
    }

    /// <summary>
    /// The seven fleet ships jump in the order of cast.fleet, 0.45 seconds apart from 4.5 on, so
    /// the last one goes at 7.2, well inside its nine seconds. The shot after that waits until the
    /// satellite is at rest.
    /// </summary>
    static Shot[] Home(OutroCast cast, StoryScene story) =>
    [
        new(180, 6)
        {
            difficulty = 2,
            from = new(new(470, -250, 190), new(115, -178, -30), 40),
            to = new(new(392, -128, 318), new(112, -178, -10), 38),
            shows = [story["home"], story["gate"]],
            light = StoryMoods.Lantern,
            sky = Skies.Space,
            cues = [new(0, () => story.veil.Open(2.4f)), new(0, SkipMusicOfTheWay)],
        },
        new(185, 10)
        {
            difficulty = 2,
            from = new(new(137, -167, 276), new(116, -181, 170), 44),
            to = new(new(136, -190, 248), new(114, -183, 170), 42),
            shows = [story["home"], story["gate"], cast.ship],
            line = Ziri.WelcomeHome,
            lineAfter = 4,
            cues = [new(2, () => Audio.Play(Sounds.Open, story["gate"])), new(9, () => story.veil.Close(1.6f))],
            until = () => story.veil.isClosed,
            each = t =>
            {
                // The approach ends at 10.6, the same moment at which the veil, closing from 9 for
                // 1.6 seconds, is shut. The ship is therefore never seen standing still.
                float way = Shot.Part(t, 10, after: 0.6f);
                var at = Mathfx.Sinerp(new Vector3(128, -172, 262), new Vector3(115, -188, 150), way);
                cast.Place(at, new(0, 96, 0), Mathfx.Sinerp(2, 0.2f, way), size: 0.75f);
                // The gate rises by 24 from second 2, together with its sound, until second 8. It
                // stands at z 165, which the ship crosses on its way from 262 to 150, so a later
                // or slower gate would be flown through.
                story["gate"].position = new(115.3f, Mathfx.Hermite(-182, -158, Shot.Part(t, 6, after: 2)), 165);
            },
        },
        new(190, 9)
        {
            difficulty = 2,
            from = new(new(443, 6, -26), new(446, 16, 20), 46),
            to = new(new(430, 2, -30), new(450, 18, 20), 50),
            shows = [story["final"], .. cast.fleet.Select(ship => ship.owner)],
            light = StoryMoods.Space,
            cues = [new(0, () => story.veil.Open(2)), .. cast.fleet.Select((ship, i) => new Cue(4.5f + i * 0.45f, () => ship.jumps = true))],
            hold = 0.6f,
        },
        new(200, 9)
        {
            difficulty = 2,
            from = new(new(378, -4, -26), new(366, 1, 4), 50),
            to = new(new(366.4f, 0.4f, -11.5f), new(363, 2.3f, 4), 46),
            shows = [story["final"], story["satellite"]],
            until = () => cast.satellite.isAtRest,
        },
    ];

    /// <summary>Over the new star, or the satellite that has found somebody. The result of the mission lies there, too.</summary>
    static Shot Credits(Scene scene, CreditsScroller credits, OutroCast cast, StoryScene story)
    {
        bool besideStar = Difficulty.isEasy;
        // where they have room beside and below
        CameraPose view = besideStar ? new(new(6, 3, -34), new(21, -2, 20), 44) : new(new(370, 0.4f, -18), new(348, -2.4f, 4), 46);
        // The visitors are placed and turned by this very view, so it has to be chosen first, and
        // moving the camera moves their paths along.
        var visitors = OutVisitors.Add(scene, view);
        return new(999, 9)
        {
            to = view,
            shows = besideStar ? [cast.star, story["star"], visitors] : [story["final"], story["satellite"], visitors],
            light = besideStar ? StoryMoods.NewStar : StoryMoods.Space,
            sky = Skies.Space,
            music = Playlists.Tutorial,
            ease = Mathfx.Sinerp,
            cues = [new(0, () => story.veil.Open(4)), new(3, () => credits.owner.active = true)],
            until = () => !credits.creditsActive,
        };
    }

    static IEnumerator ClearView(CreditsScroller credits, OutroCast cast, Veil veil)
    {
        // Being an iterator, this runs only when it is stepped, and then all at once. It has to
        // work from any moment of the film: the star and satellite may be unfinished, and the veil
        // may still be shut.
        cast.Rest();
        credits.owner.active = false;
        veil.Open(0.6f);
        yield break;
    }
}
