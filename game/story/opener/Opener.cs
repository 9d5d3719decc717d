/*
 * Builds the opening sequence: it takes the sets from the story, fills them with lamps, sounds and
 * moving parts, and then lists the director's shots. The director is held back until the logos are
 * over, and leaving the story loads the main menu. The shots share the objects made before them:
 * the screen ends the first shot, and the beacons, lid, flame and dust are driven by later ones.
 * Shots that name no sets play on in those of the shot before, so their order matters.
 */
namespace Shardwake;

/// <summary>An alarm that nobody reads, a run, a lift, a cockpit, and out. It leads to the title.</summary>
public static class Opener
{
    /// <summary>
    /// Speed and tile length go in pairs to Endless, one pair for the tube and one for the shaft.
    /// The sets move and the camera stays near the runner and the lift.
    /// </summary>
    const float RunSpeed = 15, ShaftSpeed = 9, CorridorTile = 33.29f, ShaftTile = 12.42f;

    public static void Build(Scene scene)
    {
        var story = new StoryScene(scene, "story/opener/Sets.txt", StoryMoods.Dark, Skies.Space,
            leave: () => game.sceneLoaderAsync.LoadScene(StageTable.MainMenu));
        // Without this the shots would run behind the logos. The callback switches the director on
        // again, and by then the list of shots at the end of this method is in place.
        story.director.enabled = false;
        LogoVideoPlayerManager.Add(scene, done: () => story.director.enabled = true);
        SceneObject terminal = story["terminal"], pilot = story["pilot"], tube = story["tube"], lift = story["lift"], shaft = story["shaft"],
            cockpit = story["cockpit"], arm = story["arm"], corridor = story["corridor"], launch = story["launch"], deck = story["deck"],
            flight = story["flight"], space = story["space"];

        // Kept because the first shot sends it the alarm and then waits for its state to become 3.
        var screen = OpnTerminalMainScreen.Add(terminal.Find("OP_SCR_BG_MDL")!);
        OpnTerminal.Add(terminal.Find("OP_TERMINAL_SCR_MDL")!);
        foreach (float x in (ReadOnlySpan<float>)[-26, -15.5f, -5, 5, 15.5f, 26]) Lamp(terminal, new(x, 6.5f, -7), Paints.Lamp, 13, 0.7f);
        Lamp(terminal, new(3, -1, -17), Paints.Lamp, 11, 1.1f);
        // Dark at first; the shot with the alarm makes them beat.
        PointLight[] beacons = [Lamp(terminal, new(-19, 4, -12), Paints.Ember, 26, 0), Lamp(terminal, new(19, 4, -12), Paints.Ember, 26, 0)];

        // Only added here. The first shot's cue at 0 starts it, so it is not heard during the
        // logos.
        var hum = new AudioSource { clip = SoundBank.Clip(Sounds.NightWatch), loops = true, isFlat = true };
        terminal.Add(hum);

        OpnPilotRun.Add(pilot.children[0], 4.3f);
        tube.Add(new Endless(new(RunSpeed, 0, 0), CorridorTile));
        // Nine lamps, 11 apart, from x = -33 to 55.
        for (int i = -3; i < 6; i++) Lamp(pilot, new(i * 11, 9, 0), Color.Hex(0xff3828), 17, 2.2f);
        Lamp(pilot, new(-5, 2, -4), Color.Hex(0xffd8c0), 12, 2.2f);
        Lamp(pilot, new(6, 3, 2), Color.Hex(0xff5040), 9, 2);

        // the hangar's light ahead of him, the alarm's behind him
        foreach (var (x, color) in new[] { (-92, Color.Hex(0xffe6c4) * 1.3f), (100, Color.Hex(0xff3020)) })
            pilot.Child("Far light", at: new(x, 4.4f, 1), build: o => o.Add(new SpriteRenderer { size = new(30), color = color, surface = HazeModels.Far }));

        shaft.Add(new Endless(new(0, ShaftSpeed, 0), ShaftTile));
        OpnLift.Add(lift);
        foreach (float y in (ReadOnlySpan<float>)[16, 28]) Lamp(lift, new(0, y, 0), Paints.Lamp, 22, 1.4f);

        OpnCockpit.Add(cockpit, new(4.4f, 0.75f, 0));
        foreach (float x in (ReadOnlySpan<float>)[-10, 8, 26]) Lamp(corridor, new(x - 24, 8, 0), Paints.Lamp, 22, 1.6f);
        Lamp(corridor, new(20, 4, 0), Color.Hex(0xff9c70), 60, 1.4f);

        // the hangar from which the corridor comes
        corridor.Child("Hangar light", at: new(-90, 2, 0), build: o => o.Add(new SpriteRenderer { size = new(44), color = Color.Hex(0xffc890) * 0.7f, surface = HazeModels.Far }));

        // Kept, since two later shots set its length: it grows during the rise and jumps to 3 when
        // the ship leaves.
        var start = ShipFire.Add(launch.children[0]);
        // A child of the ship, so it flies along. Its shot turns it from 34 degrees to 0 in 2.2 of
        // 2.4 seconds, which leaves a moment to see it shut.
        var lid = Canopy.Add(launch.children[0]);
        // Waits for its cue, 1.1 seconds into the take-off.
        var dust = new Particles(Dust) { playsAtOnce = false };
        deck.Child("Dust", at: new(0, 1, 0), build: o => o.Add(dust));
        // This flame keeps its length. In the last shot the ship goes 0.8 a second along a
        // direction of length 1, so it covers 6 in 7.5 seconds.
        ShipFire.Add(flight.children[0], 1.2f);

        // Each shot starts with its number and its length in seconds. The functions under each get
        // the time within their own shot, so their figures must be changed together with that
        // length.
        story.director.shots =
        [
            new(3, 4.5f)
            {
                from = new(new(34, -7.4f, -136), new(46, -5.2f, -123), 40),
                to = new(new(45.4f, -4.9f, -137), new(45.4f, -4.9f, -122), 40),
                shows = [terminal],
                light = StoryMoods.Watch,
                cues = [new(0, hum.Play), new(0.24f, screen.Receive)],
                until = () => screen.state == 3,
                hold = 0.4f,
            },
            new(5, 2.4f)
            {
                from = new(new(49, -7.2f, -142), new(44.4f, -7.4f, -122), 50),
                to = new(new(36, -3, -160), new(45, -5, -122), 48),
                cues = [new(0, () => Audio.Play(Sounds.Alarm, terminal))],
                each = t =>
                {
                    // Starts from 0, as the cosine is 1 at first, then swings up to 4.8 and back
                    // about every 1.26 seconds. Both beacons beat together.
                    foreach (var beacon in beacons) beacon.intensity = 2.4f - 2.4f * MathF.Cos(t * 5);
                },
            },
            new(6, 5.1f)
            {
                from = new(new(-4.6f, -3.4f, -179.2f), new(3.6f, -0.9f, -183.5f), 58),
                to = new(new(15, -1.6f, -178.4f), new(-4, -0.6f, -183.5f), 58),
                wait = 1.2f,
                hold = 0.6f,
                shows = [pilot, tube],
                light = StoryMoods.Dark,
                music = Playlists.Opener,
            },
            new(10, 4)
            {
                from = new(new(-66.2f, 34, 0), new(-66.2f, 0, 1.8f), 44),
                to = new(new(-61.5f, 9, -2), new(-66.2f, 2, 1.8f), 48),
                hold = 1.2f,
                shows = [lift, shaft],
                light = StoryMoods.Deck,
            },
            new(15, 2)
            {
                from = new(new(-61.6f, 2, -1.6f), new(-66.4f, 2.4f, 1.9f), 50),
                to = new(new(-61.8f, 0.9f, -1.4f), new(-66.6f, 3.9f, 2.2f), 64),
                cues = [new(0, () => Audio.Play(Sounds.Whoosh, lift))],
            },
            new(20, 6.5f)
            {
                from = new(new(4.2f, 2.1f, -45.3f), new(30, 0.2f, -45.3f), 60),
                to = new(new(6, 1.9f, -45.3f), new(30, 1.4f, -45.3f), 46),
                shows = [cockpit, arm, corridor],
                light = StoryMoods.Launch,
                each = t => Point(arm, t),
            },
            new(30, 2.4f)
            {
                from = new(new(9, -1.4f, -51), new(0.6f, 0.1f, -45.3f), 40),
                to = new(new(6.5f, 1.2f, -50), new(0.8f, 0.5f, -45.3f), 36),
                shows = [launch, deck, corridor],
                cues = [new(0.3f, () => Audio.Play(Sounds.LidClose, launch))],
                each = t => lid.localEulerAngles = new(0, 0, Mathfx.Hermite(34, 0, Shot.Part(t, 2.2f))),
            },
            new(35, 4.5f)
            {
                from = new(new(-13, -1.8f, -48.8f), new(30, 3.4f, -45.3f), 44),
                to = new(new(-15, 0.4f, -45.3f), new(30, 0.6f, -45.3f), 36),
                cues = [new(0, () => Audio.Play(Sounds.TakeOff, launch)), new(1.1f, dust.Play)],
                each = t =>
                {
                    // The flame reaches its 0.9 at 4.4 s, just before the cut at 4.5.
                    start.length = Mathfx.Coserp(0.1f, 0.9f, Shot.Part(t, 4.4f));
                    // The ship stands still for 0.8 seconds, then rises to 1.2. The sine adds a
                    // sway of 0.05 either way.
                    launch.localPosition = new(0, Mathfx.Hermite(0, 1.2f, Shot.Part(t, 3, after: 0.8f)) + 0.05f * MathF.Sin(t * 3), -45.25f);
                },
            },
            new(38, 2)
            {
                from = new(new(16, -1, -46.2f), new(0, 0.2f, -45.3f), 30),
                to = new(new(5, -1.5f, -46.2f), new(-3, 0.6f, -45.2f), 74),
                shake = CameraShakes.Medium,
                cues = [new(0, () => Audio.Play(Sounds.ShipLeave, launch))],
                each = t =>
                {
                    // Set outright, because the shot before left it at 0.9.
                    start.length = 3;
                    // The fourth power holds the ship back and then throws it out: x is 1.5 after
                    // one second and 24 after two. The height goes on from the 1.2 of the shot
                    // before, so the cut shows no real jump.
                    launch.localPosition = new(24 * MathF.Pow(t / 2, 4), 1.2f + t, -45.25f);
                },
            },
            new(50, 7.5f)
            {
                from = new(new(5.8f, -3, -70), new(150, 50, 600), 52),
                to = new(new(-17.3f, 3, -147), new(130, 30, 600), 30),
                ease = Mathfx.Sinerp,
                shows = [flight, space],
                light = StoryMoods.Space,
                cues = [new(1, () => Audio.Play(Sounds.PassBy, flight))],
                each = t => flight.localPosition = new Vector3(0, 0, -89.4f) + new Vector3(0.29f, 0.05f, 0.956f) * (0.8f * t),
            },
        ];
    }

    /// <summary>
    /// Gives the light back so that a caller can change it later, as is done with the beacons.
    /// </summary>
    static PointLight Lamp(SceneObject set, Vector3 at, Color color, float range, float strength)
    {
        var lamp = new PointLight { color = color, range = range, intensity = strength };
        set.Child("Lamp", at, o => o.Add(lamp));
        return lamp;
    }

    /// <summary>The hand comes up, touches the panel, and goes.</summary>
    static void Point(SceneObject arm, float time)
    {
        // Half a sine wave over 3 seconds: 0 at the start, 1 at 1.5 s, 0 at the end. At its peak
        // the hand is at x = 7.2 and y = 0.9; at rest it is at 6.6 and -0.6, low in the picture.
        float reach = MathF.Sin(Shot.Part(time, 3) * MathF.PI);
        arm.localPosition = new(6.6f + 0.6f * reach, -0.6f + 1.5f * reach, -45.9f);
    }

    /// <summary>
    /// Started at 1.1 s, a duration of 3.2 is over at 4.3 s, before the take-off shot ends at 4.5.
    /// </summary>
    static readonly ParticleStyle Dust = new()
    {
        rate = 90,
        duration = 3.2f,
        radius = 6,
        speed = (-5, -2),
        life = (0.6f, 1),
        size = (0.05f, 0.12f),
        streak = 0.12f,
        color = Color.Hex(0xffe0c0, 0.5f),
    };
}
