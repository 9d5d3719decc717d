namespace Shardwake.Engine;

/// <summary>The eye of a scene. The first one that is active is <see cref="main"/>.</summary>
public sealed class Camera : Component
{
    [ThreadStatic] static Camera? active;

    /// <summary>Degrees from top to bottom.</summary>
    public float fieldOfView = 47.236f;
    public float near = 0.3f, far = 1500;

    /// <summary>Width through height of the picture.</summary>
    public float aspect = 16f / 9;

    /// <summary>Added when drawing only: shakes never move the camera itself.</summary>
    public Vector3 shake;

    public static Camera? main => active is { running: true } ? active : null;

    protected internal override void OnEnabled()
    {
        if (main == null) active = this;
    }

    public Matrix4x4 view => Matrix4x4.CreateLookAtLeftHanded(owner.position + shake, owner.position + shake + owner.forward, owner.up);
    public Matrix4x4 projection => Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(fieldOfView * MathF.PI / 180, aspect, near, far);

    /// <summary>The point so deep in the picture under a place on the screen: (0, 0) top left, (1, 1) bottom right.</summary>
    public Vector3 ScreenToWorld(Vector2 place, float depth)
    {
        float halfHeight = MathF.Tan(fieldOfView * MathF.PI / 360) * depth;
        return owner.position + owner.forward * depth
            + owner.right * ((place.X * 2 - 1) * halfHeight * aspect) + owner.up * ((1 - place.Y * 2) * halfHeight);
    }

    public Vector2 WorldToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(point, view * projection);
        return clip.W <= 0 ? new Vector2(-1) : new Vector2(clip.X / clip.W + 1, 1 - clip.Y / clip.W) / 2;
    }
}
