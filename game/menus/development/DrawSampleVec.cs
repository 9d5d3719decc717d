/*
 * Draws six beams from the position of the target, renewed in each late frame so that they follow
 * its movement and turning. The axes of the object are longer and in full colour, those of the
 * world have length 1 and half the brightness.
 */
namespace Shardwake;

/// <summary>The axes of an object, and fainter those of the world.</summary>
public sealed class DrawSampleVec : Component
{
    static readonly (Func<SceneObject, Vector3> way, float length, Color color)[] axes =
    [
        (o => o.right, 2, new(1, 0, 0)), (_ => Vector3.UnitX, 1, new(0.5f, 0, 0)),
        (o => o.up, 2, new(0, 1, 0)), (_ => Vector3.UnitY, 1, new(0, 0.5f, 0)),
        (o => o.forward, 8, new(0, 0, 1)), (_ => Vector3.UnitZ, 1, new(0, 0, 0.5f)),
    ];

    [Needed] public SceneObject target = null!;

    /// <summary>
    /// Made in the order of axes, since OnLateFrame pairs both by index.
    /// </summary>
    readonly BeamRenderer[] beams = [.. axes.Select(axis => new BeamRenderer { color = axis.color })];

    protected override void OnCreated()
    {
        foreach (var beam in beams) owner.Child("Axis", build: o => o.Add(beam));
    }

    protected override void OnLateFrame()
    {
        for (int i = 0; i < axes.Length; i++) beams[i].points = [target.position, target.position + axes[i].way(target) * axes[i].length];
    }
}
