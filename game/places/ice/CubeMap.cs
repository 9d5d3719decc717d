/*
 * Turns a text table into props of ice cubes. Read hands each row to Take, which gathers courses
 * until the next wall row, cube row or the end of the table makes Build lay them from the current
 * corner. The dice have a fixed seed and run on through the whole map, so one more or one fewer
 * mark changes the depth of the cubes laid after it.
 */
namespace Shardwake;

/// <summary>Walls of cubes, drawn as maps so that they are easily changed; the head of the table explains them.</summary>
public sealed class CubeMap
{
    /// <summary>
    /// The cube's mesh is 53 wide, so at this size it measures 90 and overlaps a neighbour 88 away
    /// by 2: no gap shows.
    /// </summary>
    const float Step = 88, Size = 1.699f;

    /// <summary>Cubes marked o stand off the others' grid.</summary>
    static readonly Vector3 offGrid = new(-0.38f, 1.523f, 0);

    readonly List<Vector3> cubes = [];
    readonly List<string> courses = [];
    readonly Random dice = new(4);
    Vector3 corner;

    public static Prop[] Read(string table)
    {
        var map = new CubeMap();
        PlainTable.Read(table, line => map.Take(line));
        // The last wall has no row after it that would lay it.
        map.Build();
        var kind = PropKind.Find("TEST__04_BLOCK_MDL");
        return [.. map.cubes.Select(at => new Prop(kind, at, new Vector3(Size), default))];
    }

    bool Take(string line)
    {
        switch (PlainTable.Words(line))
        {
            case ["wall", var x, var y]:
                // The gathered courses belong to the old corner, so they are laid before it moves.
                Build();
                corner = new(PlainTable.Number(x), PlainTable.Number(y), 0);
                break;
            case ["cube", .. var place]:
                // The wall above must be laid first, or Set could not find the cube it is to move.
                Build();
                Set(PlainTable.Vector(place));
                break;
            case [var course] when course.All("Xo.".Contains):
                courses.Add(course);
                break;
            default:
                throw new FormatException("A row is a wall, a cube, or a course of X, o and points.");
        }
        return true;
    }

    /// <summary>What stands there already only takes the depth.</summary>
    void Set(Vector3 place)
    {
        int known = cubes.FindIndex(cube => MathF.Abs(cube.X - place.X) < 1 && MathF.Abs(cube.Y - place.Y) < 1);
        if (known < 0) cubes.Add(place);
        else cubes[known] = place;
    }

    void Build()
    {
        // Courses are written from the top down: of three, the last gets row 0 and the first row
        // 2, 176 above the corner.
        foreach (var (row, course) in courses.AsEnumerable().Reverse().Index())
            foreach (var (column, mark) in course.Index())
            {
                if (mark == '.') continue;
                // The depth strays from -8 to just under 12, so that a wall isn't flat.
                var place = corner + new Vector3(column, row, 0) * Step + new Vector3(0, 0, dice.NextSingle() * 20 - 8);
                cubes.Add(mark == 'o' ? place + offGrid : place);
            }
        courses.Clear();
    }
}
