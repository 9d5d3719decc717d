/*
 * Builds and runs a gallery screen that shows one achievement at a time. Add lays out the screen
 * and wires its line for browsing, ShowSpecific sets the index and opens it, and Browse steps to a
 * neighbour. Two images share each slide: lastImg carries the old badge out while rawImg brings
 * the new one in. Both are placed from prog alone, which OnFrame moves on until it is 1.
 */
using static Shardwake.Achievements;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>One badge after the other, as large as the screen allows, in the light of the place where it is earned.</summary>
public sealed class MMAchievementViewer : Component
{
    const float Size = 640, DiscSize = 760, Outside = 1400, SwipeSpeed = 3;

    /// <summary>A planet behind the badge would shine through.</summary>
    static readonly Picture disc = Sketch.Make("Disc", 512, [new("M50 2A48 48 0 1 0 50.1 2Z", 0x0b1526, 0, 0.86f), new("M50 2A48 48 0 1 0 50.1 2Z", 0x7fdcf5, 0.4f, 0.62f)]);

    /// <summary>What is earned in one place alone, from the second stage on.</summary>
    static readonly int[][] places =
    [
        [Boss2, AllTransports, FastHeart, GreatWorm], [Boss3], [Boss4, AllShriekbats, RightEdge], [Boss5, AllCrashers],
        [Boss6, AllDarkMechs, LastBossWithoutEnergy, MissionOnHard],
    ];

    [Needed] public MenuScreen screen = null!, badges = null!;
    [Needed] public UIImage rawImg = null!, lastImg = null!;
    [Needed] public UIText txtAchNumber = null!;
    [Needed] public LocalizedText localizedTextAchName = null!;

    /// <summary>From 0.</summary>
    int current;

    /// <summary>-1 when the next one comes in from the right.</summary>
    int swipeDir = -1;
    /// <summary>
    /// Runs from 0 to 1 during a slide; 1 means that the badge is at rest.
    /// </summary>
    float prog = 1;

    public static MMAchievementViewer Add(SceneObject menu, MenuScreen badges)
    {
        var screen = MenuScreen.Add(menu, "", MenuView.Board);
        var canvas = screen.owner;
        canvas.name = "Gallery";
        screen.previousCanvas = badges.owner;
        screen.hints |= Hints.Change;
        var line = canvas.Line("Browse", Bottom, 0, 172, 900, 76);
        var title = new LocalizedText { optionalDictionaryType = LocalizationManager.Ach };
        var name = line.owner.Text("Name", Center, 0, 0, 740, 34, UIColors.Text);
        name.isBold = true;
        name.owner.Add(title);
        line.owner.Add(new ColorMatchButton { button = line, texts = [name] });
        canvas.Image("Disc", disc, Center, 0, 100, DiscSize, DiscSize);
        var viewer = new MMAchievementViewer
        {
            screen = screen,
            badges = badges,
            lastImg = canvas.Image("Last", null, Center, 0, 100, Size, Size),
            rawImg = canvas.Image("Badge", null, Center, 0, 100, Size, Size),
            txtAchNumber = canvas.Text("Number", TopLeft, 96, -84, 400, 54, UIColors.Label),
            localizedTextAchName = title,
        };
        var browse = MenuScreen.Browse(line, line.owner, margin: 24);
        browse.isMoving = () => viewer.prog < 1;
        browse.stepped = viewer.Browse;
        var back = canvas.Button("label_gen_back", Bottom, 0, 104, 900, screen.GoBack, MenuScreen.Low);
        MenuScreen.Stack(line, back);
        MenuScreen.Stack(back, line);
        line.onlyNeighbours = back.onlyNeighbours = true;
        screen.first = line;
        (viewer.txtAchNumber.isBold, viewer.txtAchNumber.spacing) = (true, 0.05f);
        // The viewer joins the canvas only when its needed fields are filled.
        canvas.Add(viewer);
        return viewer;
    }

    /// <param name="id">From 0.</param>
    public void ShowSpecific(int id)
    {
        (current, prog) = (id, 1);
        Write();
        // With prog at 1 this centres the badge and switches lastImg off, so nothing is left of a
        // slide from an earlier visit.
        Place();
        badges.Open(screen.owner);
    }

    /// <summary>After the last one comes the first.</summary>
    void Browse(int way)
    {
        // The length is added first because a remainder can be negative in C#: with 30 badges, a
        // step of -1 from 0 gives (0 - 1 + 30) % 30 = 29.
        current = (current + way + AchievementIcons.All.Length) % AchievementIcons.All.Length;
        (lastImg.picture, swipeDir, prog) = (rawImg.picture, -way, 0);
        // The old picture must be in lastImg by now, as Write replaces the one in rawImg.
        Write();
        Place();
    }

    protected override void OnFrame()
    {
        // FindIndex gives -1 for an achievement that is in none of the rows, so + 2 makes that 1,
        // and the first row 2. The rows hold ids from 1, hence current + 1.
        MenuLight.instance.ShineLike(Array.FindIndex(places, ids => ids.Contains(current + 1)) + 2);
        if (prog == 1) return;
        Clock.AdvanceInSeconds(ref prog, SwipeSpeed);
        Place();
    }

    void Write()
    {
        rawImg.picture = AchievementIcons.Show(current);
        txtAchNumber.text = $"{current + 1:00}/{AchievementIcons.All.Length}";
        localizedTextAchName.Show($"label_ach_title_{current + 1}");
    }

    void Place()
    {
        // With swipeDir at -1 the old badge goes from 0 to -1400 and the new one from 1400 to 0,
        // so they stay Outside apart all the way.
        float way = Mathfx.Hermite(0, Outside * swipeDir, prog);
        lastImg.enabled = prog < 1;
        lastImg.owner.Get<UIRect>()!.position.X = way;
        rawImg.owner.Get<UIRect>()!.position.X = way - Outside * swipeDir;
    }
}
