namespace Shardwake.Engine;

/// <summary>Something to choose with keys, pad or mouse. One press acts once.</summary>
public sealed class UIButton : Component
{
    const float TintSeconds = 0.1f;

    [ThreadStatic] static List<UIButton>? shown;

    /// <summary>All that are switched on.</summary>
    internal static List<UIButton> active => shown ??= [];

    public bool isInteractable = true;
    public Action? clicked, selected, deselected;

    /// <summary>Fixed neighbours; where there is none, the nearest button that way is next.</summary>
    public readonly Dictionary<Way, UIButton> neighbours = [];

    /// <summary>Only the fixed neighbours count: where there is none, the focus stays.</summary>
    public bool onlyNeighbours;

    /// <summary>Tints for <see cref="image"/>.</summary>
    public Color normal = Color.White, focused = Color.White, pressed = Color.White, disabled = Color.White;
    public UIImage? image;

    /// <summary>Switched on, interactable, and so is every group around it.</summary>
    public bool isUsable
    {
        get
        {
            if (!running || !isInteractable) return false;
            for (var at = owner; at != null; at = at.parent)
                if (at.Get<CanvasGroup>() is { running: true, isInteractable: false }) return false;
            return true;
        }
    }

    protected internal override void OnEnabled()
    {
        active.Add(this);
        image?.tint = target;
    }

    protected internal override void OnDisabled()
    {
        active.Remove(this);
        Focus.Leave(this);
    }

    protected internal override void OnFrame()
    {
        image?.tint = Color.Lerp(image.tint, target, Time.Step / TintSeconds * 2);
    }

    Color target =>
        !isInteractable ? disabled
        : !ReferenceEquals(Focus.current, this) ? normal
        : Focus.isPressing ? pressed : focused;
}
