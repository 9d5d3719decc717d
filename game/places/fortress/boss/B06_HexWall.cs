namespace Shardwake;

/// <summary>
/// The wall of cells around the last fight: light comes only through its joints. It beats with the heart, and breaks open
/// for the last form; a few cells stay, adrift.
/// </summary>
public sealed class B06_HexWall : Component
{
    const float OpenPerTick = 0.012f, Apart = 1.9f, Adrift = 0.2f, Left = 0.5f, Gap = 0.05f;

    /// <summary>Of a cell while the wall is shut.</summary>
    public float size = 1;

    /// <summary>Where each stands, and whether it stays.</summary>
    public (SceneObject cell, Vector3 home, bool stays)[] cells = [];

    /// <summary>0 to 1: the joints widen with it.</summary>
    public float beat;
    public bool isBeating, isBroken;

    float prog;

    protected override void OnFrame()
    {
        if (isBroken) BreakOpen();
        else if (isBeating)
            foreach (var (cell, _, _) in cells) cell.localScale = new Vector3(size * (1 - Gap * beat));
    }

    void BreakOpen()
    {
        bool isOpen = Clock.Advance(ref prog, OpenPerTick);
        float way = Mathfx.Sinerp(0, 1, prog);
        foreach (var (cell, home, stays) in cells)
        {
            if (!cell.active) continue;
            cell.localPosition = home * (1 + way * (stays ? Adrift : Apart));
            cell.localScale = new Vector3(size * (stays ? Mathfx.Lerp(1, Left, way) : 1 - way));
            cell.Rotate(new Vector3(home.Y, home.X, 20) * (0.2f * (1.1f - way) * Time.delta));
            if (isOpen && !stays) cell.active = false;
        }
    }
}
