namespace Shardwake;

/// <summary>
/// The tunnel in which pilots learn: eight walls around the ship's way, and a light that one never reaches. Behind the ship
/// they are glass, but for a stretch that can be called: what is seen through it changes meanwhile.
/// </summary>
public sealed class TutHall : Component
{
    const float Tile = 28, Speed = 22, Rush = 2.6f;
    const int Tiles = 9, Before = 3, ClosedTiles = 3;

    /// <summary>Where the closed walls wait, out of view.</summary>
    const float CloseFrom = 3.5f * Tile;

    readonly MeshRenderer[] tiles = [.. Enumerable.Range(0, Tiles).Select(_ => new MeshRenderer(HallModels.Gallery) { surface = Surfaces.Hull })];

    float way, closed = -CloseFrom;
    Action? meanwhile;

    /// <summary>How much faster it flies by than in a lesson.</summary>
    public float haste = 1;

    /// <summary>How far it has flown by in this frame.</summary>
    public float step { get; private set; }

    /// <summary>The closed walls have not passed yet.</summary>
    public bool isClosing => closed > -CloseFrom;

    public static TutHall Add(Scene scene, Vector3 middle)
    {
        var made = new TutHall();
        scene.Add("Tunnel", o =>
        {
            o.Add(made).active = false;
            foreach (var tile in made.tiles) o.Child("Tile", build: t => t.Add(tile));
            o.Child("End", at: new(Tile * (Tiles - Before), 0, HallModels.Axis.X), build: e => e
                .Add(new SpriteRenderer { surface = HazeModels.Far, size = new(70), color = Color.Hex(0xffd8a0) }));
        }, at: middle);
        return made;
    }

    public void Enter() => owner.active = true;

    /// <summary>Hurries past closed walls.</summary>
    /// <param name="meanwhile">Done while nothing can be seen through them.</param>
    public void Close(Action meanwhile) => (closed, this.meanwhile) = (CloseFrom - way, meanwhile);

    protected override void OnFrame()
    {
        float near = MathF.Max(0, 1 - MathF.Abs(closed) / CloseFrom);
        step = Speed * (haste + Rush * Mathfx.Hermite(0, 1, near)) * Time.delta;
        way = (way + step) % Tile;
        closed = MathF.Max(closed - step, -CloseFrom * 2);
        foreach (var (i, tile) in tiles.Index())
        {
            float at = (i - Before) * Tile - way;
            tile.owner.localPosition = new(at, 0, 0);
            tile.mesh = MathF.Abs(at + Tile / 2 - closed) < ClosedTiles * Tile / 2 ? HallModels.Closed : HallModels.Gallery;
        }
        if (closed > 0 || meanwhile == null) return;
        meanwhile();
        meanwhile = null;
    }
}
