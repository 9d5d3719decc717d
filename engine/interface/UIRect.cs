namespace Shardwake.Engine;

/// <summary>
/// The place of an interface object: every one has it. It hangs on a point of its parent's rectangle,
/// (0, 0) bottom left to (1, 1) top right; y goes up. The object's own scale and its turn about z count, around the pivot.
/// </summary>
public sealed class UIRect : Component
{
    public Vector2 anchor = new(0.5f), pivot = new(0.5f);
    public Vector2 position;
    public Vector2 size = new(100);

    /// <summary>Takes the parent's size, less this margin on every side.</summary>
    public float? fill;

    /// <summary>What it covers of the 1920 x 1080 canvas now; known at once after any change.</summary>
    public Rect worldRect => UIPlace.Of(owner).bounds;

    /// <summary>Where its pivot is on the canvas: copy it to put one element on another.</summary>
    public Vector2 worldPosition
    {
        get
        {
            var place = UIPlace.Of(owner);
            return place.ToCanvas(pivot * place.size);
        }
        set
        {
            var parent = UIPlace.Of(owner.parent);
            if (Matrix3x2.Invert(parent.matrix, out var inverse)) position = Vector2.Transform(value, inverse) - Hook(parent.size);
        }
    }

    internal Vector2 SizeIn(Vector2 parentSize) => fill is { } margin ? parentSize - new Vector2(margin * 2) : size;

    /// <summary>Where the pivot is in the parent before <see cref="position"/> moves it.</summary>
    internal Vector2 Hook(Vector2 parentSize) =>
        fill is { } margin ? new Vector2(margin) + pivot * SizeIn(parentSize) : anchor * parentSize;
}
