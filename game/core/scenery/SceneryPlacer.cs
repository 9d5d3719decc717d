namespace Shardwake;

/// <summary>Sets up all that a table of scenery lists, in its order.</summary>
public sealed class SceneryPlacer : Placer
{
    /// <summary>Each row stands a little behind the one before: two walls in one plane would flicker.</summary>
    const float Behind = 0.004f;
    const int Steps = 32;

    readonly string table;
    readonly Prop[] props;

    public SceneryPlacer(string table, Prop[] props)
    {
        (this.table, this.props) = (table, props);
        foreach (var prop in props) prop.kind.Prepare();
    }

    public SceneryPlacer(string table) : this(table, Prop.Read(table)) { }

    protected override void PlaceObjects()
    {
        foreach (var (index, prop) in props.Index())
        {
            try
            {
                prop.kind.Place(offsetUni + prop.place * Lib.vadDistFac + new Vector3(0, 0, index % Steps * Behind), prop.size, prop.turn);
            }
            catch (Exception fault)
            {
                throw new InvalidOperationException($"Scenery \"{table}\" ends before row {index + 1}, {prop.kind.name}", fault);
            }
        }
    }
}
