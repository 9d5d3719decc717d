namespace Shardwake;

/// <summary>
/// For whoever places things: the edges of the field, where the rail heads, and the line of each group that is still to
/// come, with a spot for each member.
/// </summary>
public sealed class Guides : Component
{
    const float Spot = 0.5f;
    static readonly Color edge = Color.White * 0.5f, line = new(0.1f, 0.8f, 0.2f);

    readonly BeamRenderer border = new() { width = 0.08f, color = edge };

    public static bool areShown => World.current.Find<Guides>() != null;

    /// <summary>They belong to the scene, and go with it.</summary>
    public static void Toggle()
    {
        if (World.current.Find<Guides>() is { } shown) shown.owner.Destroy();
        else if (CameraManager.exists && view.linkedEntCenter is { } rail)
            World.current.Add(new SceneObject("Guides").Add(new Guides()).Child("Axes", build: axes => axes.Add(new DrawSampleVec { target = rail })));
    }

    protected override void OnCreated()
    {
        owner.Add(border);
        foreach (var root in World.current.roots)
            if (root.Get<Spawner>() is { executed: false } group) Mark(group);
    }

    void Mark(Spawner group)
    {
        Vector3 from = group.offsetAnchor.position, to = group.spawnAnchor.position;
        owner.Child("Line", build: o => o.Add(new BeamRenderer { points = [from, to], color = line }));
        for (int i = 0; i < group.spawnAmount; i++)
            owner.Child("Spot", at: Vector3.Lerp(from, to, (float)i / group.spawnAmount), build: o => o.Add(new SpriteRenderer { size = new(Spot), color = line }));
    }

    protected override void OnLateFrame()
    {
        var (left, right, top, bottom) = (view.BorderLeft, view.BorderRight, view.BorderTop, view.BorderBottom);
        border.points = [new(left, bottom, 0), new(left, top, 0), new(right, top, 0), new(right, bottom, 0), new(left, bottom, 0)];
    }
}
