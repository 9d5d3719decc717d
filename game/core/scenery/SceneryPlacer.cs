namespace Shardwake;

/// <summary>Sets up all that a table of scenery lists, in its order.</summary>
public sealed class SceneryPlacer : Placer
{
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
                prop.kind.Place(offsetUni + prop.place * Lib.vadDistFac, prop.size, prop.turn);
            }
            catch (Exception fault)
            {
                throw new InvalidOperationException($"Scenery \"{table}\" ends before row {index + 1}, {prop.kind.name}", fault);
            }
        }
    }
}
