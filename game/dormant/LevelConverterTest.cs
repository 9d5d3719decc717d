namespace Shardwake;

/// <summary>Tries out a single record, which is written with z up, before it goes into a table.</summary>
public sealed class LevelConverterTest : Placer
{
    [Needed] public Template testObject = null!;
    public Vector3 vadPos, vadBBox, vadScale;

    protected override void PlaceObjects()
    {
        var made = Pool.Spawn(testObject, offsetUni + Upright(vadPos) * Lib.vadDistFac);
        made.localScale = PropKind.Fit(Upright(vadBBox), made.GetInChildren<MeshRenderer>()!.mesh.bounds.size) * Upright(vadScale);
    }

    static Vector3 Upright(Vector3 written) => new(written.X, written.Z, written.Y);
}
