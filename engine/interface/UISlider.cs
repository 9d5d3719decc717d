namespace Shardwake.Engine;

/// <summary>A value to set. With a button on the same object, left and right change it, and the mouse drags it.</summary>
public sealed class UISlider : Component
{
    /// <summary>So far beside its ends the mouse still gets hold of the bar, in its lengths.</summary>
    const float Reach = 0.12f;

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
        bar?.fillAmount = share;
    }

    internal void MoveBy(int steps) => value = Snap(current + steps * step);

    /// <summary>On the bar, not on what stands beside it.</summary>
    internal bool IsGrabbed(Vector2 point) => ShareAt(point) is >= -Reach and <= 1 + Reach;

    /// <summary>To the place under the mouse.</summary>
    internal void Drag(Vector2 point)
    {
        if (ShareAt(point) is { } share) value = Snap(min + (max - min) * share);
    }

    float? ShareAt(Vector2 point)
    {
        var place = UIPlace.Of(bar?.owner ?? owner);
        return place.size.X > 0 && Matrix3x2.Invert(place.matrix, out var inverse) ? Vector2.Transform(point, inverse).X / place.size.X : null;
    }

    float Snap(float wanted) => step <= 0 ? wanted : min + MathF.Round((wanted - min) / step) * step;
}
