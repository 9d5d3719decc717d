namespace Shardwake;

/// <summary>Fades three veils of cloud from the moment it is switched on, then takes them away.</summary>
public sealed class CloudPlaneDeactivator : Component
{
    [Needed] public SceneObject cloudPlaneContainer = null!;
    [Needed] public Renderer rendFar = null!, rendMid = null!, rendNear = null!;

    /// <summary>Progress a tick.</summary>
    public float fadeSpeed = 0.025f;

    (Renderer plane, float alpha)[] planes = [];
    float prog;

    protected override void OnStarted() => planes = [.. new[] { rendFar, rendMid, rendNear }.Select(plane => (plane, plane.color.a))];

    protected override void OnFrame()
    {
        bool isOver = Clock.Advance(ref prog, fadeSpeed);
        foreach (var (plane, alpha) in planes) Lib.SetAlpha(plane, alpha * Mathfx.Hermite(1, 0, prog));
        if (isOver) cloudPlaneContainer.active = false;
    }
}
