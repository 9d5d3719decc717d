namespace Shardwake.Engine;

/// <summary>A rectangle as it lies on the canvas: its own size, and the way from its bottom left corner to the canvas.</summary>
readonly record struct UIPlace(Matrix3x2 matrix, Vector2 size)
{
    static readonly UIPlace whole = new(Matrix3x2.Identity, Canvas.Size);

    public Vector2 ToCanvas(Vector2 point) => Vector2.Transform(point, matrix);

    public static UIPlace Of(SceneObject? item) =>
        item == null || item.Get<Canvas>() != null ? whole : Of(item.parent).Below(item, item.Get<UIRect>());

    /// <summary>An object without a rectangle of its own takes its parent's.</summary>
    public UIPlace Below(SceneObject item, UIRect? rect)
    {
        var ownSize = rect?.SizeIn(size) ?? size;
        var pivot = (rect?.pivot ?? new Vector2(0.5f)) * ownSize;
        var target = rect == null ? pivot : rect.Hook(size) + rect.position;
        var scale = item.localScale;
        var turn = item.localRotation;
        if (scale.X == 1 && scale.Y == 1 && turn.IsIdentity)
            return new(Matrix3x2.CreateTranslation(target - pivot) * matrix, ownSize);
        var own = Matrix3x2.CreateTranslation(-pivot)
            * Matrix3x2.CreateScale(scale.X, scale.Y)
            * Matrix3x2.CreateRotation(2 * MathF.Atan2(turn.Z, turn.W))
            * Matrix3x2.CreateTranslation(target);
        return new(own * matrix, ownSize);
    }

    public Rect bounds
    {
        get
        {
            var a = ToCanvas(default);
            var b = ToCanvas(new(size.X, 0));
            var c = ToCanvas(size);
            var d = ToCanvas(new(0, size.Y));
            return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

    /// <summary>Also right for turned rectangles.</summary>
    public bool Covers(Vector2 point)
    {
        if (!Matrix3x2.Invert(matrix, out var inverse)) return false;
        return new Rect(default, size).Contains(Vector2.Transform(point, inverse));
    }
}
