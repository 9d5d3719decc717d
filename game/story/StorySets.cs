namespace Shardwake;

/// <summary>What comes, goes and moves together in a scene that tells, by name. A set stands where its first thing does.</summary>
public static class StorySets
{
    /// <summary>Each line of the table begins with the name of a set; the rest is written as in the scenery of stages.</summary>
    public static Dictionary<string, SceneObject> Read(Scene scene, string table)
    {
        var sets = new Dictionary<string, SceneObject>();
        foreach (var (name, prop) in PlainTable.Read(table, Parse))
        {
            var place = prop.place * Lib.vadDistFac;
            if (!sets.TryGetValue(name, out var set)) sets[name] = set = scene.Add(name, at: place);
            set.Child(prop.kind.Build(place - set.localPosition, prop.size, prop.turn));
        }
        return sets;
    }

    static (string, Prop) Parse(string line)
    {
        int end = line.IndexOf(' ');
        return end < 0 ? throw new FormatException("A row begins with its set.") : (line[..end], Prop.Parse(line[end..]));
    }
}
