namespace Shardwake;

/// <summary>A wyrm far off that passes slowly, as high as a tower. It has begun when one comes to see it.</summary>
public sealed class WyrmArc : Component
{
    [Needed] public SceneObject[] links = null!;
    [Needed] public Spline path = null!;
    public float gap = 2.5f, speed = 6;

    /// <summary>Until the rail is past this place, it comes again and again.</summary>
    public float returnsUntil = float.MinValue;

    float way = 4, roll;

    protected override void OnFrame()
    {
        way += speed * Time.delta;
        roll -= 20 * Time.delta;
        SleeperPaths.Thread(links, path, way, gap, roll);
        if (way <= path.length + gap * links.Length) return;
        way = 0;
        owner.active = view.linkedEntCenter!.position.X <= returnsUntil;
    }
}
