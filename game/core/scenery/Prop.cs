namespace Shardwake;

/// <summary>One thing in a scene's table of scenery. Its place is in written units.</summary>
public sealed record Prop(PropKind kind, Vector3 place, Vector3 size, Vector3 turn)
{
    public static Prop[] Read(string table) => PlainTable.Read(table, Parse);

    /// <summary>Kind and place; then, after commas, size (one number or three) and turn, where they aren't 1 and 0.</summary>
    public static Prop Parse(string line)
    {
        var parts = line.Split(',').Select(PlainTable.Words).ToArray();
        if (parts.Length > 3 || parts[0].Length != 4) throw new FormatException("A row has a kind and its place, then its size, then its turn.");
        return new Prop(PropKind.Find(parts[0][0]), PlainTable.Vector(parts[0].AsSpan(1)), parts.Length > 1 ? Size(parts[1]) : Vector3.One,
            parts.Length > 2 ? PlainTable.Vector(parts[2]) : Vector3.Zero);
    }

    static Vector3 Size(string[] written) =>
        written.Length == 1 ? new Vector3(PlainTable.Number(written[0])) : PlainTable.Vector(written);
}
