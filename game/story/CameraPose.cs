namespace Shardwake;

/// <summary>Where a camera stands, what it looks at and how wide it sees, in degrees.</summary>
public readonly record struct CameraPose(Vector3 position, Vector3 target, float fov = 47)
{
    Quaternion rotation => Turn.Look(target - position, Vector3.UnitY);

    public static CameraPose Of(Camera camera) =>
        new(camera.owner.position, camera.owner.position + Vector3.Transform(Vector3.UnitZ, camera.owner.rotation), camera.fieldOfView);

    /// <summary>Puts a camera on the way from one pose to another, 0 to 1.</summary>
    public static void Place(Camera camera, CameraPose from, CameraPose to, float way)
    {
        camera.owner.position = Vector3.Lerp(from.position, to.position, way);
        camera.owner.rotation = Quaternion.Slerp(from.rotation, to.rotation, way);
        camera.fieldOfView = Mathfx.Lerp(from.fov, to.fov, way);
    }
}
