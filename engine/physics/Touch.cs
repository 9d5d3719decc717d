namespace Shardwake.Engine;

/// <summary>The normal points out of the other shape; the escape is the move that ends the overlap.</summary>
readonly record struct Touch(Vector3 point, Vector3 normal, Vector3 escape)
{
    public Touch reversed => new(point, -normal, -escape);
}
