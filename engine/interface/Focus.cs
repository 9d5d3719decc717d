namespace Shardwake.Engine;

/// <summary>Which button the player is on.</summary>
public static class Focus
{
    [ThreadStatic] static UIButton? chosen, last;

    /// <summary>Set while the interface must not react.</summary>
    [ThreadStatic] public static bool isBlocked;

    /// <summary>Confirm or the mouse button has pressed the current button, and is still down.</summary>
    [field: ThreadStatic] public static bool isPressing { get; internal set; }

    /// <summary>None when it has been hidden or disabled.</summary>
    public static UIButton? current => chosen is { isUsable: true } ? chosen : null;

    public static void Select(UIButton? button)
    {
        if (ReferenceEquals(button, chosen)) return;
        var old = chosen;
        chosen = button;
        isPressing = false;
        last = button ?? last;
        old?.deselected?.Invoke();
        if (ReferenceEquals(button, chosen)) button?.selected?.Invoke();
    }

    /// <summary>To the neighbour that way; a slider takes left and right for itself.</summary>
    public static void Move(Way way)
    {
        if (isBlocked) return;
        if (current is not { } from) Select(Substitute());
        else if (way is Way.Left or Way.Right && from.owner.Get<UISlider>() is { } slider) slider.MoveBy(way == Way.Right ? 1 : -1);
        else if (Next(from, way) is { } next) Select(next);
    }

    /// <summary>Presses the current button.</summary>
    public static void Submit()
    {
        if (isBlocked || current is not { } button) return;
        isPressing = true;
        button.clicked?.Invoke();
    }

    internal static void Leave(UIButton button)
    {
        if (ReferenceEquals(button, chosen)) Select(null);
    }

    /// <summary>Gives up a button that can't be used any more.</summary>
    internal static void DropUnusable()
    {
        if (chosen is { isUsable: false }) Select(null);
    }

    internal static void Reset()
    {
        chosen = last = null;
        isBlocked = isPressing = false;
    }

    /// <summary>When the button itself is gone: another one, as long as its canvas is still there.</summary>
    static UIButton? Substitute()
    {
        if (last?.owner.GetInParents<Canvas>() is not { running: true } canvas) return null;
        foreach (var button in UIButton.active)
            if (button.isUsable && button.owner.GetInParents<Canvas>() == canvas) return button;
        return null;
    }

    /// <summary>Past fixed neighbours that can't be used, to theirs.</summary>
    static UIButton? Next(UIButton from, Way way)
    {
        var at = from;
        for (int i = 0; i < 16 && at.neighbours.TryGetValue(way, out var fixedOne); i++)
        {
            if (fixedOne.isUsable) return fixedOne;
            at = fixedOne;
        }
        return from.onlyNeighbours ? null : Nearest(from, way);
    }

    /// <summary>On the same canvas; what lies straight ahead beats what is close but aside.</summary>
    static UIButton? Nearest(UIButton from, Way way)
    {
        var start = UIPlace.Of(from.owner).bounds;
        var canvas = from.owner.GetInParents<Canvas>();
        UIButton? best = null;
        float least = float.MaxValue;
        foreach (var button in UIButton.active)
        {
            if (button == from || !button.isUsable || button.owner.GetInParents<Canvas>() != canvas) continue;
            float cost = Cost(start, UIPlace.Of(button.owner).bounds, way);
            if (cost >= least) continue;
            least = cost;
            best = button;
        }
        return best;
    }

    static float Cost(Rect from, Rect to, Way way)
    {
        var apart = to.center - from.center;
        bool upright = way is Way.Up or Way.Down;
        float ahead = upright ? apart.Y : apart.X;
        if (way is Way.Down or Way.Left) ahead = -ahead;
        if (ahead <= 1) return float.MaxValue;
        float aside = upright ? MathF.Max(from.min.X, to.min.X) - MathF.Min(from.max.X, to.max.X)
            : MathF.Max(from.min.Y, to.min.Y) - MathF.Min(from.max.Y, to.max.Y);
        float middle = MathF.Abs(upright ? apart.X : apart.Y);
        if (aside > ahead * 2) return float.MaxValue;
        return ahead + MathF.Max(aside, 0) * 3 + middle * 0.1f;
    }
}
