namespace Shardwake;

/// <summary>
/// The wall of cells around the last fight: light comes only through its joints. With each wound of the mask it opens
/// further from the middle on, it beats with the heart, and for the last form all of it goes but a few cells, adrift.
/// </summary>
public sealed class B06_HexWall : Component
{
    const float OpenPerTick = 0.012f, Apart = 1.9f, Adrift = 0.2f, Left = 0.5f, Gap = 0.05f, Edge = 40;

    /// <summary>How large a cell is while the wall is shut.</summary>
    public float size = 1;

    /// <summary>From the middle to its farthest cells.</summary>
    public float reach = 1;

    /// <summary>Where each stands, and whether it stays.</summary>
    public (SceneObject cell, Vector3 home, bool stays)[] cells = [];

    /// <summary>0 to 1: the joints widen with it.</summary>
    public float beat;
    public bool isBeating;

    /// <summary>0 shut, 1 gone. It gets there from the middle outwards.</summary>
    public float wantedOpening;

    float opening;

    protected override void OnFrame()
    {
        bool isMoving = opening < wantedOpening;
        opening = MathF.Min(wantedOpening, opening + OpenPerTick * Clock.ticks);
        if (!isMoving && !isBeating) return;
        float shut = size * (isBeating && wantedOpening < 1 ? 1 - Gap * beat : 1);
        foreach (var (cell, home, stays) in cells)
            if (cell.active) Place(cell, home, stays, shut);
    }

    void Place(SceneObject cell, Vector3 home, bool stays, float shut)
    {
        float prog = Math.Clamp((opening * (reach + Edge) - new Vector2(home.X, home.Y).Length()) / Edge, 0, 1), way = Mathfx.Sinerp(0, 1, prog);
        cell.localPosition = home * (1 + way * (stays ? Adrift : Apart));
        cell.localScale = new Vector3(shut * (stays ? Mathfx.Lerp(1, Left, way) : 1 - way));
        if (prog > 0) cell.Rotate(new Vector3(home.Y, home.X, 20) * (0.2f * (1.1f - way) * Time.delta));
        cell.active = stays || prog < 1;
    }
}
