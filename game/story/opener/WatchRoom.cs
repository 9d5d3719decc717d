/*
 * Adds the whole room to a mesh builder that the caller owns and finishes. Build sets the shell
 * and then places Windows, Desk and Chair, each written once around its own origin and repeated by
 * mirroring or turning. Small variety, such as key colours and the lengths of lines on the
 * screens, comes from remainders of the index, so the room is the same each time. A desk's 36
 * keys, for example, form 18 columns of two, from x = -460 to 458, inside a top 1020 wide.
 */
namespace Shardwake;

/// <summary>The night watch: three desks before a great screen, and Orsel behind the glass on both sides of it.</summary>
public static class WatchRoom
{
    /// <summary>
    /// Windows opens with boxes and no Paint of its own, so those panels rely on the wall colour
    /// that Build sets first.
    /// </summary>
    static readonly Color wall = Color.Hex(0x232b44), pane = Color.Hex(0x1c5c88);

    /// <summary>
    /// The slab at height 540 is mirrored upright to give the floor as well, which is why the
    /// chairs are placed at -540; move one and the other must follow. The middle desk and chair are
    /// placed singly, the side ones through Mirror, so a change to one side shows on both.
    /// </summary>
    public static void Build(MeshBuilder m) => m
        .Paint(wall)
        .Mirror(b => b.Box(new(0, 540, -805), new(3673, 30, 2990)), isUpright: true).Box(new(0, 0, 670), new(1000, 1111, 40))
        .Mirror(Windows)
        .Row(4, new(0, 0, 300), b => b.Box(new(0, 520, -500), new(3673, 60, 60)))
        .Paint(Paints.Lamp, 1.6f).Row(6, new(600, 0, 0), l => l.Box(new(-1500, 486, -350), new(200, 10, 26)))
        .At(default, Desk)
        .Mirror(side => side.At(new(1010, 0, -160), Desk, turn: new(0, -18, 0)))
        .At(new(0, -540, -640), Chair, turn: new(0, 150, 0))
        .Mirror(side => side.At(new(860, -540, -540), Chair, turn: new(0, -14, 0)));

    /// <summary>One half of the front, from the great screen to the side wall. Slanting bars hold the glass.</summary>
    static void Windows(MeshBuilder m) => m
        .Box(new(1160, -400, 660), new(1340, 310, 60)).Box(new(1160, 480, 660), new(1340, 150, 60)).Box(new(1810, 0, -805), new(40, 1111, 2990))
        .Hull(new(490, -250, 650), new(560, -250, 650), new(490, 410, 650), new(640, 410, 650), new(490, -250, 690), new(560, -250, 690), new(490, 410, 690), new(640, 410, 690))
        .Paint(Paints.FleetDark)
        .Row(5, new(260, 0, 0), b => b.Hull(new(540, -250, 600), new(590, -250, 600), new(540, -250, 660), new(590, -250, 660),
            new(620, 410, 600), new(670, 410, 600), new(620, 410, 660), new(670, 410, 660)))
        .Box(new(1160, -246, 610), new(1340, 34, 130), 8).Box(new(1160, 130, 640), new(1340, 16, 30))
        .Paint(Paints.ColdLamp, 0.9f).Row(5, new(260, 0, 0), l => l.Box(new(600, -262, 543), new(120, 6, 6)));

    /// <summary>One of three wings with its screens, as seen by who sits at it.</summary>
    static void Desk(MeshBuilder m) => m
        .Paint(Paints.Fleet).Box(new(0, -300, -330), new(1020, 30, 250), 8)
        .Paint(Paints.FleetDark).Box(new(0, -430, -290), new(960, 240, 120), 8)
        .Paint(Paints.Hazard, 1.2f).Box(new(0, -318, -457), new(1000, 4, 4))
        .Row(3, new(330, 0, 0), s => s.At(new(-330, -228, -240), screen => screen
            .Paint(Paints.Slate).Box(default, new(190, 112, 12), 3)
            .Paint(pane, 0.9f).Box(new(0, 0, -7), new(176, 98, 2))
            .Paint(Paints.ColdLamp, 0.8f).Each(5, (l, i) => l.Box(new(-44 + i * 11 % 4 * 7, 32 - i * 16, -9), new(56 + i * 17 % 4 * 14, 4, 1))),
            turn: new(16, 0, 0)))
        .Each(36, (k, i) => k
            .Paint(i * 7 % 11 == 0 ? Paints.Hazard : i * 5 % 3 == 0 ? Paints.ColdLamp : Paints.Slate, i * 5 % 3 == 0 ? 0.9f : 0)
            .Box(new(i / 2 * 54 - 460, -283, -400 + i % 2 * 44), new(34, 6, 22)));

    /// <summary>
    /// The origin lies at the foot, so a chair is placed by its floor point. The column reaches up
    /// to 120 and the seat begins at 115, which leaves no gap between them.
    /// </summary>
    static void Chair(MeshBuilder m) => m
        .Paint(Paints.Slate).Box(new(0, 130, 0), new(150, 30, 140), 10).Box(new(0, 260, -66), new(140, 210, 24), 10)
        .Paint(Paints.Orange).Box(new(0, 330, -66), new(144, 20, 26), 4)
        .Paint(Paints.SteelDark).Box(new(0, 60, 0), new(24, 120, 24)).Box(new(0, 6, 0), new(130, 12, 130), 4);
}
