namespace Shardwake.Engine;

/// <summary>A value to set. With a button on the same object, left and right change it, and the mouse drags it.</summary>
public sealed class UISlider : Component
{
    float current;

    public float min, max = 1, step = 0.1f;
    public Action<float>? changed;

    /// <summary>Tells <see cref="changed"/> exactly when it changes.</summary>
    public float value
    {
        get => current;
        set
        {
            float next = Math.Clamp(value, min, max);
            if (next == current) return;
            current = next;
            changed?.Invoke(next);
        }
    }

    /// <summary>The part of it that grows with the value.</summary>
    public UIImage? bar;

    /// <summary>0 to 1, from <see cref="min"/> to <see cref="max"/>.</summary>
    internal float share => max > min ? (current - min) / (max - min) : 0;

    protected internal override void OnFrame()
    {
        if (bar != null) bar.fillAmount = share;
    }

    internal void MoveBy(int steps) => value = Snap(current + steps * step);

    /// <summary>To the place under the mouse.</summary>
    internal void Drag(Vector2 point)
    {
        var place = UIPlace.Of(bar?.owner ?? owner);
        if (place.size.X <= 0 || !Matrix3x2.Invert(place.matrix, out var inverse)) return;
        value = Snap(min + (max - min) * Vector2.Transform(point, inverse).X / place.size.X);
    }

    float Snap(float wanted) => step <= 0 ? wanted : min + MathF.Round((wanted - min) / step) * step;
}
