/*
 * Build puts together all that the continue screen needs and hands it to ContinueManager, which
 * runs it. Count, question and way on are built at once but start inactive; the manager switches
 * them on when their turn comes. The wreck is there from the start and makes room for the way on
 * when somebody accepts.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A red fog with what is left of the ship, and in it a number that gets smaller.</summary>
public static class ContinueScene
{
    /// <summary>
    /// The light for going on is a copy of this one with other colours and a longer fog, so a
    /// change of sunAngle, sunIntensity or fogStart shows in both. It has to stand above that copy,
    /// because static fields are set from top to bottom.
    /// </summary>
    static readonly AmbientSetupClass fog = Moods.Basis with
    {
        sunAngle = new(30, -30, 0),
        sunColor = Color.Hex(0xffb0a0),
        sunIntensity = 1.4f,
        gradientSky = Color.Hex(0xa04048),
        gradientEquator = Color.Hex(0x702030),
        gradientGround = Color.Hex(0x401020),
        fogColor = Color.Hex(0x4c0a10),
        fogStart = 4,
        fogEnd = 46,
    };

    /// <summary>
    /// Neither may be fogged. The dawn, for one, is about 88 units from where the camera starts,
    /// beyond the fogEnd of 70, and would take on the plain colour of the fog.
    /// </summary>
    static readonly Surface glow = EffectPictures.Fire with { isFogged = false }, dawn = Surface.Light with { isFogged = false };

    /// <summary>Where the fog is lit from within.</summary>
    static readonly (float x, float y, float z, float size)[] glows =
        [(0, 1, 9, 30), (-9, -3, 14, 34), (11, 4, 17, 38), (3, -7, 12, 24), (-13, 7, 20, 30)];

    /// <summary>The same place once somebody goes on.</summary>
    static readonly AmbientSetupClass hope = fog with
    {
        sunColor = Color.Hex(0xffe8d0),
        gradientSky = Color.Hex(0x90b0e0),
        gradientEquator = Color.Hex(0x4868a0),
        gradientGround = Color.Hex(0x203868),
        fogColor = Color.Hex(0x0c2450),
        fogEnd = 70,
    };

    public static void Build(Scene scene)
    {
        var sun = new Sun();
        scene.Add("Sun", o => o.Add(sun));
        scene.Add("Camera", o => o.Add(new Camera { fieldOfView = 60 }), at: new(0, -1.2f, -11));
        scene.Add("StageManager", o => o.Add(new StageManagerNonPlayable { startPlaylist = Playlists.Silence, startAmbient = fog, sun = sun }));
        AddDebris(scene);

        // The order of DigitModels.Numbers is kept, so the index of a renderer is the number it
        // shows. All are off until the counter strikes.
        var counter = new ContinueCounter { num = [.. DigitModels.Numbers.Select(number => new MeshRenderer(number) { enabled = false })] };
        // Waits for ContinueManager.Break, which plays it when the count has ended without a yes.
        var blast = new Particles(Splinters) { playsAtOnce = false };
        // The panel is still missing here: its buttons call the manager, so the manager has to
        // exist first. It is set further down, before the manager is added to the scene.
        var manager = new ContinueManager
        {
            continueCounter = counter,
            pfxLocalContinueExplosion = blast,
            ship = new ContinueShip(),
            wreck = scene.Add("Wreck", AddWreck),
            wayOn = scene.Add("Way on"),
            lightOfWayOn = hope,
        };
        manager.wayOn.Child(PlayerTemplates.Passing(default, default).Add(manager.ship))
            .Child("Dawn", at: new(60, 13, 52), build: o => o.Add(new SpriteRenderer { size = new(70), color = Paints.Lamp * 0.8f, surface = dawn }));
        // Stays off until GoOn, as the ship in it takes over the camera with its first frame.
        manager.wayOn.active = false;
        // Starting the counter strikes the first bell, so it is off until Ask has waited for the
        // music.
        scene.Add("Count", o =>
        {
            o.Add(counter);
            foreach (var number in counter.num) o.Child("Number", build: n => n.Add(number));
        }).active = false;
        scene.Add("Blast", o => o.Add(blast));
        scene.Add("Continue", o =>
        {
            manager.panel = AddQuestion(o, manager);
            o.Add(manager);
        });
    }

    static Fader AddQuestion(SceneObject parent, ContinueManager manager)
    {
        var canvas = parent.Canvas("Question", UILayers.Scene);
        // Ask switches it on. If no question is asked it stays off, and EndRun sees from this that
        // there is no fade to wait for.
        canvas.active = false;
        var title = canvas.Label("label_cont_question", Bottom, 0, 290, 900, 54);
        title.color = UIColors.Text;
        var answers = canvas.Box("Answers", Bottom, 0, 200, 720, 68);
        // Two buttons of 350 in a box of 720, one at each end, leave a gap of 20.
        var yes = answers.Button("label_gen_yes", Left, 0, 0, 350, () => Confirm(manager.ExecAnswerYes), 68);
        answers.Button("label_gen_no", Right, 0, 0, 350, () => Confirm(manager.ExecAnswerNo), 68);
        var choice = new UnaskedChoice { group = new CanvasGroup(), first = yes };
        answers.Add(choice.group).Add(choice);
        var left = canvas.Text("Credits", Bottom, 0, 142, 700, 26, UIColors.Label);
        (left.isBold, left.spacing) = (true, 0.05f);
        // Fades the group of the whole canvas, the same one that the manager locks after the
        // answer; the group of the answers is another.
        var fader = new Fader { group = canvas.Get<CanvasGroup>()!, speed = 4, start = 0 };
        canvas.Add(new ContinueStringBuilder { txtCreditsLabel = left }).Add(fader);
        return fader;
    }

    /// <summary>It drifts behind the number, dark, and its cables still spark.</summary>
    static void AddWreck(SceneObject wreck)
    {
        foreach (var (x, y, z, size) in glows)
            wreck.Child("Glow", at: new(x, y, z), build: g =>
                g.Add(new SpriteRenderer { size = new(size, size * 0.7f), surface = glow, color = Paints.Ember * 0.3f }));
        wreck.Child("Hull", at: new(-7.4f, 2.2f, 4), turn: new(-50, 120, 30), build: hull =>
        {
            hull.localScale = new(2.6f);
            hull.Add(new MeshRenderer(ShipModels.Player) { color = new(0.4f, 0.34f, 0.36f) }).Add(new RotateConstantly(0.08f, 0.12f, 0.05f))
                .Child(AmbienceTemplates.TornCable.Build());
        });
    }

    static void AddDebris(Scene scene)
    {
        // The fixed seed gives the same debris each time. Position, rotation and size draw from
        // one sequence, so one draw more or less moves all that follow.
        var dice = new Random(7);
        float Any(float from, float to) => float.Lerp(from, to, dice.NextSingle());
        for (int i = 0; i < 34; i++)
        {
            // Goes round the meshes again when there are fewer than 34.
            var mesh = DebrisModels.Player[i % DebrisModels.Player.Length];
            var at = new Vector3(Any(-17, 17), Any(-9, 9), Any(3, 26));
            scene.Add("Debris", o => o.Add(new MeshRenderer(mesh)).Add(new RotateConstantly(Any(-1, 1), Any(-1, 1), Any(-1, 1))), at: at).localScale =
                new(Any(2, 7));
        }
    }

    /// <summary>
    /// The end colour has no alpha, so the splinters fade out instead of vanishing at once.
    /// </summary>
    static readonly ParticleStyle Splinters = new()
    {
        burst = 60,
        speed = (4, 18),
        life = (0.4f, 1.4f),
        size = (0.08f, 0.3f),
        color = Paints.Shard * 1.6f,
        endColor = Paints.Ember.WithAlpha(0),
        streak = 0.05f,
        drag = 2,
    };
}
