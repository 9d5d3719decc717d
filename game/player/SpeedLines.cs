namespace Shardwake;

/// <summary>Light that rushes past behind the plane of play while a boost carries the ship.</summary>
public sealed class SpeedLines : Component
{
    /// <summary>After this way the pattern of the lines repeats.</summary>
    public const float Length = 32;
    const float Speed = 90, Brightness = 0.55f;

    [Needed] public Renderer look = null!;

    float way;

    protected override void OnFrame()
    {
        float boost = view.entCenterHandler!.camBoostFactor;
        look.enabled = boost > 0;
        if (boost == 0) return;
        way = (way + Speed * Mathfx.Sinerp(0.3f, 1, boost) * Time.delta) % Length;
        owner.localPosition = new Vector3(-way, 0, 0);
        Lib.SetAlpha(look, Brightness * Mathfx.Sinerp(0, 1, boost));
    }
}
