namespace Shardwake;

/// <summary>A kind of scenery: how large it is written, on which layer it stands, and what it is made from.</summary>
public sealed class PropKind(string name, Vector3 extents, int layer, Template template, bool isActor = false)
{
    static readonly Lazy<Dictionary<string, PropKind>> kinds =
        new(() => PlainTable.ReadAll("Kinds.txt", Parse).ToDictionary(kind => kind.name));

    /// <summary>Brings what the template builds to its written size. What acts keeps its own.</summary>
    readonly Lazy<Vector3> fit = new(() => Rng.Apart(() =>
        isActor ? template.Build().localScale : Fit(extents, Lib.GetBounds(template.Build()).size)));

    public readonly string name = name;

    /// <summary>It belongs to a picture of its place.</summary>
    public bool isView { get; private init; }

    public static PropKind Find(string name) => PlainTable.Find(kinds.Value, name, "kind of scenery");

    /// <summary>Name, size, layer and behaviour.</summary>
    public static PropKind Parse(string line)
    {
        if (PlainTable.Words(line) is not [var name, var x, var y, var z, var layer, var behaviour])
            throw new FormatException("A kind has a name, three sizes, a layer and a behaviour.");
        if (typeof(Layers).GetField(layer)?.GetRawConstantValue() is not int number) throw new FormatException($"There is no layer \"{layer}\".");
        var size = PlainTable.Vector([x, y, z]);
        if (PropBehaviours.Find(behaviour) is { } build) return new PropKind(name, size, number, build(name)) { isView = PropBehaviours.IsView(behaviour) };
        if (PropBehaviours.FindActor(behaviour) is { } actor) return new PropKind(name, size, number, actor, isActor: true);
        throw new FormatException($"There is no behaviour \"{behaviour}\".");
    }

    /// <summary>Builds and measures one now, so that the first to be placed need not wait for its model.</summary>
    public void Prepare() => _ = fit.Value;

    public SceneObject Place(Vector3 at, Vector3 size, Vector3 turn)
    {
        var made = Pool.Spawn(template, at, Turn.Euler(turn));
        made.localScale = isActor ? fit.Value : fit.Value * size;
        made.layer = layer;
        return made;
    }

    /// <summary>Not yet in the world: for scenes that move it about.</summary>
    public SceneObject Build(Vector3 at, Vector3 size, Vector3 turn)
    {
        var made = template.Build();
        (made.localPosition, made.localEulerAngles, made.localScale, made.layer) = (at, turn, fit.Value * size, layer);
        return made;
    }

    /// <summary>The same, but nothing can touch it.</summary>
    public SceneObject Picture(Vector3 at, Vector3 size, Vector3 turn) =>
        new SceneObject(name) { localPosition = at, localEulerAngles = turn, localScale = fit.Value * size }.Add(PropBehaviours.Picture(name));

    /// <summary>A model that is flat along an axis can't be stretched there and stays as it is.</summary>
    public static Vector3 Fit(Vector3 written, Vector3 measured) =>
        new(Fit(written.X, measured.X), Fit(written.Y, measured.Y), Fit(written.Z, measured.Z));

    static float Fit(float written, float measured) => measured < 1e-6f ? 1 : Lib.vadDistFac * written / measured;
}
