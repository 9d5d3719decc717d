namespace Shardwake.Engine;

/// <summary>A flat picture, or a soft glow when it has none. It turns to the camera unless told not to.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Vector2 size = Vector2.One;
    public bool facesCamera = true;

    public SpriteRenderer() => surface = Surface.Light;

    public override Bounds bounds => new(owner.position, new Vector3((owner.worldScale * new Vector3(size, 0)).Length() / 2));

    internal override void Draw(QuadPass quads)
    {
        var half = Vector3.Abs(owner.worldScale) * new Vector3(size, 0) / 2;
        var (right, up) = facesCamera ? (quads.right, quads.up) : (owner.right, owner.up);
        quads.Board(owner.position, right * half.X, up * half.Y, light);
    }
}
