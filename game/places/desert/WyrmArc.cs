namespace Shardwake;

/// <summary>The wyrm far off, in one slow arc as high as a tower. It has begun when one comes to see it.</summary>
public sealed class WyrmArc : Component
{
    const float Speed = 6;

    static readonly Spline arc = new(
        new(612, -16, 51), new(614, -5, 50), new(616.5f, 5, 49), new(621, 12, 47.5f), new(630, 15, 45), new(639, 12, 42.5f),
        new(644, 5, 41), new(647, -5, 40), new(649, -16, 39));

    [Needed] public SceneObject[] links = null!;
    public float gap = 2.5f;

    float way = 12, roll;

    protected override void OnFrame()
    {
        way += Speed * Time.delta;
        roll -= 20 * Time.delta;
        SleeperPaths.Thread(links, arc, way, gap, roll);
        if (way > arc.length + gap * links.Length) owner.active = false;
    }
}
