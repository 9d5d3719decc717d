namespace Shardwake;

/// <summary>A kind of scenery: how large it is written, on which layer it stands, and what it is made from.</summary>
public sealed class PropKind(string name, Vector3 extents, int layer, Template template)
{
    static readonly Lazy<Dictionary<string, PropKind>> kinds =
        new(() => PlainTable.Read("stages/Kinds.txt", Parse).ToDictionary(kind => kind.name));

    /// <summary>Brings what the template builds to its written size.</summary>
    readonly Lazy<Vector3> fit = new(() => Fit(extents, Lib.GetBounds(template.Build()).size));

    public readonly string name = name;

    public static PropKind Find(string name) =>
        kinds.Value.TryGetValue(name, out var kind) ? kind : throw new KeyNotFoundException($"No kind of scenery is called \"{name}\".");

    /// <summary>Name, size, layer and behaviour.</summary>
    public static PropKind Parse(string line)
    {
        if (PlainTable.Words(line) is not [var name, var x, var y, var z, var layer, var behaviour])
            throw new FormatException("A kind has a name, three sizes, a layer and a behaviour.");
        if (typeof(Layers).GetField(layer)?.GetRawConstantValue() is not int number) throw new FormatException($"There is no layer \"{layer}\".");
        if (!PropBehaviours.All.TryGetValue(behaviour, out var build)) throw new FormatException($"There is no behaviour \"{behaviour}\".");
        return new PropKind(name, PlainTable.Vector([x, y, z]), number, build(name));
    }

    /// <summary>Builds and measures one now, so that the first to be placed need not wait for its model.</summary>
    public void Prepare() => _ = fit.Value;

    public SceneObject Place(Vector3 at, Vector3 size, Vector3 turn)
    {
        var made = Pool.Spawn(template, at, Turn.Euler(turn));
        made.localScale = fit.Value * size;
        made.layer = layer;
        return made;
    }

    /// <summary>A model that is flat along an axis can't be stretched there and stays as it is.</summary>
    public static Vector3 Fit(Vector3 written, Vector3 measured) =>
        new(Fit(written.X, measured.X), Fit(written.Y, measured.Y), Fit(written.Z, measured.Z));

    static float Fit(float written, float measured) => measured < 1e-6f ? 1 : Lib.vadDistFac * written / measured;
}
