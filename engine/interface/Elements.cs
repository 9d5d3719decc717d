namespace Shardwake.Engine;

/// <summary>The root of a layer of interface. Places below it are in a picture of 1920 x 1080, whatever the window.</summary>
public sealed class Canvas : Component
{
    /// <summary>Higher ones are in front.</summary>
    public int layer;
}

/// <summary>Fades everything below it, and decides whether it can be clicked.</summary>
public sealed class CanvasGroup : Component
{
    public float alpha = 1;
    public bool isInteractable = true;
}

/// <summary>
/// The place of an interface object: every one has it. It hangs on a point of its parent's rectangle,
/// (0, 0) bottom left to (1, 1) top right; y goes up.
/// </summary>
public sealed class UIRect : Component
{
    public Vector2 anchor = new(0.5f), pivot = new(0.5f);
    public Vector2 position;
    public Vector2 size = new(100);

    /// <summary>Takes the parent's size, less this margin on every side.</summary>
    public float? fill;
}

public enum Align { Left, Center, Right }

public sealed class UIText : Component
{
    public string text = "";
    public float size = 32;
    public bool isBold;
    public bool wraps;
    public Color color = Color.White;
    public Align align = Align.Left;

    /// <summary>Shows only so many letters: typed text.</summary>
    public int? visibleLetters;

    /// <summary>Width and height of the text as it is set now, known at once.</summary>
    public Vector2 measured => default;
}

public sealed class UIImage : Component
{
    public Picture? picture;
    public Color color = Color.White;

    /// <summary>Share that is shown; a bar from the left, or a pie when round.</summary>
    public float fillAmount = 1;
    public bool fillsRound;
}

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
}

public enum Way { Up, Right, Down, Left }

/// <summary>Something to choose with keys, pad or mouse. One press acts once.</summary>
public sealed class UIButton : Component
{
    public bool isInteractable = true;
    public Action? clicked, selected, deselected;

    /// <summary>Fixed neighbours; where there is none, the nearest button that way is next.</summary>
    public readonly Dictionary<Way, UIButton> neighbours = [];

    /// <summary>Tints for <see cref="image"/>.</summary>
    public Color normal = Color.White, focused = Color.White, disabled = Color.White;
    public UIImage? image;
}

/// <summary>Which button the player is on. Off while the interface must not react.</summary>
public static class Focus
{
    [ThreadStatic] static UIButton? chosen;
    [ThreadStatic] public static bool isBlocked;

    public static UIButton? current => chosen is { alive: true } ? chosen : null;

    public static void Select(UIButton? button)
    {
        if (ReferenceEquals(button, current)) return;
        current?.deselected?.Invoke();
        chosen = button;
        button?.selected?.Invoke();
    }

    public static void Move(Way way) { }

    /// <summary>Presses the current button.</summary>
    public static void Submit() { }
}
