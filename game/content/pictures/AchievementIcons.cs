/*
 * Turns a table of outlines into two sets of pictures, one for earned achievements and one of
 * faint silhouettes, and Show picks between them by the player's status. Table, pictures and
 * status share one index from 0, so moving a row gives its badge to another achievement. Static
 * fields are filled from top to bottom, so the table has to stand above both sets. The small
 * helpers return closed outlines as text, which can be joined with others. Sketch fills by the
 * even-odd rule, so where two outlines in one accent overlap, a hole appears.
 */
namespace Shardwake;

/// <summary>A badge for each of the achievements, in the order of their numbers: a line drawing, and what matters in it in colour.</summary>
public static class AchievementIcons
{
    /// <summary>
    /// Red, green and blue only; how much a shape covers is given separately, in the Stroke. Green
    /// is for a single badge.
    /// </summary>
    const uint Cyan = 0x9fe6fa, Orange = 0xff9145, Green = 0x6df0a0;

    /// <summary>What is drawn in lines, what is filled.</summary>
    static readonly (string lines, string accent)[] drawings = new (string, string)[Achievements.Count]
    {
        ("M40 38H60V62H40Z M10 44H32V56H10Z M68 44H90V56H68Z M40 50H32 M68 50H60 M50 38V28", Dot(50, 21, 6)),
        ("M8 80C26 64 40 88 58 76S84 74 92 80 M18 44C34 20 66 20 82 44C66 64 34 64 18 44Z", Dot(50, 43, 9)),
        (Eye(30, 28) + Eye(70, 44) + Eye(34, 72), Dot(30, 28, 5) + Dot(70, 44, 5) + Dot(34, 72, 5)),
        ("M79 36A32 32 0 1 1 64 21 M50 18V40 M50 60V82 M18 50H40 M60 50H82", Dot(50, 50, 8) + "M70 10L90 14L80 30Z"),
        ("M16 84L64 22 M30 90L76 30 M16 84L30 90 M10 66L42 92", "M62 18L88 10L80 36Z"),
        ("M50 86C12 58 12 26 32 20C44 17 50 28 50 34C50 28 56 17 68 20C88 26 88 58 50 86Z", "M50 38L58 52L50 66L42 52Z"),
        (Ring(50, 50, 30) + "M50 8V30 M50 70V92 M8 50H30 M70 50H92", Dot(50, 50, 7)),
        (Ring(50, 50, 38) + "M23 23L77 77", "M30 44H54L64 50L54 56H30Z"),
        ("M22 46H78V86H22Z M22 60H78 M50 46V60", "M20 26L38 12V20H74V32H38V40Z"),
        (Ring(50, 56, 32) + "M50 24V12 M40 12H60 M78 28L84 22", "M47 56L50 32L53 56Z" + Dot(50, 56, 5)),
        ("M10 84H90 M28 84V46C28 22 56 22 56 46V58C56 74 78 74 78 56V44", Dot(78, 38, 9)),
        ("M6 38C20 30 30 36 36 46L44 34L50 40L56 34L64 46C70 36 80 30 94 38C86 48 82 56 82 66C74 60 66 62 60 68L50 80L40 68C34 62 26 60 18 66C18 56 14 48 6 38Z", Dot(44, 52, 3.5f) + Dot(56, 52, 3.5f)),
        ("M50 8L58 32L82 18L70 42L94 50L70 58L82 82L58 68L50 92L42 68L18 82L30 58L6 50L30 42L18 18L42 32Z", "M50 38L62 50L50 62L38 50Z"),
        ("M24 30H76V74H24Z M50 30V14 M24 46H14V60H24 M76 46H86V60H76 M36 62H64 M36 74V86 M64 74V86", Dot(38, 46, 5) + Dot(62, 46, 5)),
        ("M12 74C36 84 74 66 88 20", Dot(24, 36, 6) + Dot(44, 28, 6) + Dot(66, 76, 6) + Dot(84, 64, 6)),
        ("M50 26C40 16 24 16 10 20V78C24 74 40 74 50 84C60 74 76 74 90 78V20C76 16 60 16 50 26Z M50 26V84", "M62 34H80V40H62Z M62 48H80V54H62Z"),
        ("M50 8L86 22V50C86 72 68 84 50 92C32 84 14 72 14 50V22Z", "M32 48L44 60L68 34L74 40L44 72L26 54Z"),
        ("M34 44C34 24 66 24 66 44V64C66 88 34 88 34 64Z M34 50L14 38 M34 62H12 M36 74L18 88 M66 50L86 38 M66 62H88 M64 74L82 88 M42 30L34 14 M58 30L66 14", "M47 44H53V80H47Z"),
        (Swarm, "M10 40L38 50L10 60L16 50Z"),
        (Ring(50, 50, 40) + "M28 24C36 16 44 14 52 14", "M30 34L76 50L30 66L40 50Z"),
        (Ring(50, 50, 40) + "M50 16V22 M84 50H78 M50 84V78 M16 50H22", "M47 50V24H53V50Z M47 50H53V72H47Z"),
        ("M14 92H86", "M50 6L82 80H66L60 64H40L34 80H18Z M50 30L44 50H56Z"),
        ("M14 92H86", "M26 8H56C80 8 82 34 66 42C86 50 82 80 56 80H26Z M40 20V36H54C64 36 64 20 54 20Z M40 48V68H56C68 68 68 48 56 48Z"),
        ("M14 92H86", "M80 28L66 34C56 12 34 20 34 44C34 68 56 76 66 54L80 60C66 92 18 86 18 44C18 2 66 -4 80 28Z"),
        ("M22 88V44C22 4 78 4 78 44V88L64 76L50 88L36 76Z", Dot(40, 42, 6) + Dot(60, 42, 6)),
        (Ring(50, 46, 36) + "M22 70V88H78V70", "M28 46C28 26 72 26 72 46C72 62 28 62 28 46Z"),
        (Ring(44, 60, 30) + "M64 36L72 28 M72 28C78 20 84 24 86 30", Dot(86, 36, 6) + "M28 54C30 46 36 42 42 42L40 48C36 48 34 52 33 56Z"),
        ("M44 92C10 78 88 66 52 52C36 46 44 40 50 38", "M50 6L74 26H68V40H32V26H26Z"),
        ("M14 90V14H86V90 M32 14V90 M50 14V90 M68 14V90", "M36 44H64V68H36Z"),
        ("M86 8V92 M10 26H30 M4 50H28 M10 74H30", "M40 30L80 50L40 70L48 50Z"),
        ("M10 22L92 50L10 78L26 50Z", ""),
        ("M10 88H90 M18 78V68 M34 78V58 M50 78V42", "M60 78V30H72V78Z M78 78V10H90V78Z"),
        ("M50 8L86 29V71L50 92L14 71V29Z M50 8V36 M86 29L62 43 M86 71L62 57 M50 92V64 M14 71L38 57 M14 29L38 43", "M50 36L62 43V57L50 64L38 57V43Z"),
        ("M30 26H70 M34 12H66V26C84 34 84 42 84 52V78C84 86 80 90 72 90H28C20 90 16 86 16 78V52C16 42 16 34 34 26Z", Dot(36, 74, 8) + Dot(56, 72, 8) + Dot(46, 56, 8)),
        ("M12 30H80V70H12Z M88 42V58", "M20 38H32V62H20Z M40 38H52V62H40Z M60 38H72V62H60Z"),
        ("M30 8L44 40 M70 8L56 40" + Ring(50, 64, 26), "M50 46L55 59H68L58 67L62 80L50 72L38 80L42 67L32 59H45Z"),
        ("M8 62C20 20 80 10 92 36C98 60 40 92 18 80", Dot(10, 58, 6) + Dot(28, 30, 6) + Dot(60, 18, 6) + Dot(92, 38, 6) + Dot(66, 68, 6) + Dot(26, 82, 6)),
        ("M18 78L10 28L32 50L50 16L68 50L90 28L82 78Z M18 90H82", Dot(50, 62, 6)),
        (Ring(34, 38, 18) + Ring(68, 32, 12) + Ring(62, 68, 20), Dot(34, 38, 8) + Dot(68, 32, 5) + Dot(62, 68, 9)),
        ("M30 18H70L92 42L50 88L8 42Z M8 42H92 M50 88L34 42L44 18 M50 88L66 42L56 18", ""),
    };

    /// <summary>
    /// The accent comes second, so it lies over the lines, and its line width is left at 0, which
    /// means filled. Names count from 1 but i from 0: i == 38 is "Achievement 39", the three rings
    /// with dots, whose accent is green. Rows that are inserted or moved before it must move this
    /// number too. At 128 pixels the sheet is scaled by 1.28, so a line of 5 is 6.4 pixels wide.
    /// </summary>
    public static readonly Picture[] All = [.. drawings.Select((drawing, i) => Sketch.Make($"Achievement {i + 1}", 128,
    [
        new(drawing.lines, Cyan, 5), new(drawing.accent, i == 38 ? Green : Orange),
    ]))];

    /// <summary>What isn't earned yet can be guessed.</summary>
    static readonly Picture[] silhouettes = [.. drawings.Select((drawing, i) => Sketch.Make($"Silhouette {i + 1}", 128,
    [
        new(drawing.lines, Cyan, 7, 0.3f), new(drawing.accent, Cyan, 0, 0.3f),
    ]))];

    /// <param name="index">From 0.</param>
    public static Picture Show(int index) => (game.achievementStatus[index] ? All : silhouettes)[index];

    /// <summary>
    /// Sixteen small rings in four rows of four. The whole-number division gives the row, the
    /// remainder the column: 0 is at (54, 20), 5 at (66, 40) and 15 at (90, 80). It is a property
    /// because the table above reads it while static fields are being filled; a field down here
    /// would still be null then.
    /// </summary>
    static string Swarm => string.Concat(Enumerable.Range(0, 16).Select(i => Ring(54 + i % 4 * 12, 20 + i / 4 * 20, 2.5f)));

    /// <summary>
    /// Two curves between corners 20 to the left and right of the middle. A curve reaches only
    /// three quarters of the way to its control points, so the lid rises 10.5 and the lower edge
    /// sinks 9.75: Eye(30, 28) spans 10 to 50 across and 17.5 to 37.75 down.
    /// </summary>
    static string Eye(float x, float y) =>
        FormattableString.Invariant($"M{x - 20} {y}C{x - 10} {y - 14} {x + 10} {y - 14} {x + 20} {y}C{x + 10} {y + 13} {x - 10} {y + 13} {x - 20} {y}Z");

    /// <summary>
    /// The same outline as a dot. It becomes a ring only because it is used among the lines, which
    /// are stroked, while dots stand in the accent, which is filled.
    /// </summary>
    static string Ring(float x, float y, float r) => Dot(x, y, r);

    /// <summary>
    /// Two half circles, from the left end to the right and back, since SVG leaves out an arc that
    /// ends where it starts. Dot(50, 21, 6) runs from 44 to 56 and back at height 21. The invariant
    /// format matters: with a decimal comma, a radius of 3.5 would be read as the two numbers 3 and
    /// 5.
    /// </summary>
    static string Dot(float x, float y, float r) =>
        FormattableString.Invariant($"M{x - r} {y}A{r} {r} 0 1 0 {x + r} {y}A{r} {r} 0 1 0 {x - r} {y}Z");
}
