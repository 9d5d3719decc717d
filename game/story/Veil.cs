/*
 * Moves the alpha of one image towards a goal a step per frame; Close and Open only set goal and
 * pace.
 */
namespace Shardwake;

/// <summary>A colour over the whole picture: shots fade into it and out of it.</summary>
public sealed class Veil : Component
{
    [Needed] public UIImage image = null!;

    float seconds = 1, target;

    public bool isClosed => image.color.a == 1;

    public void Close(float within, Color? color = null)
    {
        if (color is { } wanted) image.color = wanted.WithAlpha(image.color.a);
        (seconds, target) = (within, 1);
    }

    public void Open(float within) => (seconds, target) = (within, 0);

    protected override void OnFrame()
    {
        float step = Time.delta / seconds, now = image.color.a;
        // The clamp stops exactly on the target, which lets isClosed compare with 1.
        image.color = image.color.WithAlpha(Math.Clamp(target, now - step, now + step));
        image.enabled = image.color.a > 0;
    }
}
