namespace Shardwake.Engine;

/// <summary>Letters that stand in the world.</summary>
public sealed class TextRenderer : Renderer
{
    public string text = "";
    public float size = 1;

    public override Bounds bounds => new(owner.position, new Vector3(size * text.Length / 4, size / 2, 0));
}
