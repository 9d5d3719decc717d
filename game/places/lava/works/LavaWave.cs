namespace Shardwake;

/// <summary>
/// Melt that rolls along the foot of the field. It rides with the rail; its waves stand in the world and roll towards the
/// ship. A chain of segments lies on what is seen, and burns.
/// </summary>
public sealed class LavaWave : Component
{
    /// <summary>The picture of the melt repeats with every wave.</summary>
    public const float Length = 30;
    const float Pace = 3;

    /// <summary>Along the surface, from left to right. They look along +z and are one unit long.</summary>
    [Needed] public SceneObject[] goSurfaceColliders = null!;

    /// <summary>What is seen, some waves long.</summary>
    [Needed] public SceneObject goSurface = null!;
    public float animSpeed = 1;

    float rolled;

    /// <summary>The others lie between these.</summary>
    SceneObject[] waving = [];

    static SceneObject entCenter => view.linkedEntCenter!;

    /// <summary>How high the surface stands at a place in a wave.</summary>
    public static float HeightAt(float x) =>
        0.75f * MathF.Sin(x * MathF.Tau / Length) + 0.45f * MathF.Sin(x * 2 * MathF.Tau / Length + 1) + 0.15f * MathF.Sin(x * 5 * MathF.Tau / Length);

    /// <summary>How high the melt stands now, anywhere in the plane of play.</summary>
    public float SurfaceAt(float x) => owner.position.Y + HeightAt(x + rolled);

    protected override void OnCreated() => waving = [.. goSurfaceColliders.Where(point => point.Get<LavaWaveIntermediateCollider>() == null)];

    protected override void OnFrame()
    {
        rolled += Pace * animSpeed * Time.delta;
        owner.position = owner.position with { X = entCenter.position.X };
        goSurface.localPosition = new Vector3(-((owner.position.X + rolled) % Length), 0, 0);
        foreach (var segment in waving)
            segment.position = new Vector3(segment.position.X, SurfaceAt(segment.position.X), entCenter.position.Z);
        for (int i = 1; i < goSurfaceColliders.Length; i++)
        {
            var (segment, next) = (goSurfaceColliders[i - 1], goSurfaceColliders[i]);
            segment.LookAt(next.position);
            segment.localScale = segment.localScale with { Z = Vector3.Distance(segment.position, next.position) };
        }
    }
}
