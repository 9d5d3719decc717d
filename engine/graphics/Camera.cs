namespace Shardwake.Engine;

/// <summary>The eye of a scene. Of several that are switched on, the oldest one is <see cref="main"/>.</summary>
public sealed class Camera : Component
{
    /// <summary>Degrees from top to bottom.</summary>
    public float fieldOfView = 47.236f;
    public float near = 0.3f, far = 1500;

    /// <summary>Added when drawing only: shakes never move the camera itself.</summary>
    public Vector3 shake;

    /// <summary>
    /// The way along which things lie behind each other; without it, where the camera looks. One that nods over a plane
    /// would else turn the order of all that flies there upside down.
    /// </summary>
    public Vector3? depthWay;

    public static Camera? main => World.current.visuals.cameras is [var oldest, ..] ? oldest : null;

    protected internal override void OnEnabled() => World.current.visuals.cameras.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.cameras.Remove(this);

    /// <summary>Of the picture, at a distance of 1.</summary>
    internal float halfHeight => MathF.Tan(float.DegreesToRadians(fieldOfView) / 2);

    public Matrix4x4 view => Matrix4x4.CreateLookAtLeftHanded(owner.position + shake, owner.position + shake + owner.forward, owner.up);
    public Matrix4x4 projection => Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(float.DegreesToRadians(fieldOfView), PictureArea.Aspect, near, far);

    /// <summary>The point at a depth under a place on the screen: (0, 0) top left, (1, 1) bottom right.</summary>
    public Vector3 ScreenToWorld(Vector2 place, float depth)
    {
        float half = halfHeight * depth;
        return owner.position + owner.forward * depth
            + owner.right * ((place.X * 2 - 1) * half * PictureArea.Aspect) + owner.up * ((1 - place.Y * 2) * half);
    }

    public Vector2 WorldToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(point, view * projection);
        return clip.W <= 0 ? new Vector2(-1) : new Vector2(clip.X / clip.W + 1, 1 - clip.Y / clip.W) / 2;
    }
}
