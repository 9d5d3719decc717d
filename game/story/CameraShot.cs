namespace Shardwake;

/// <summary>Where a camera stands, what it looks at and how wide it sees, in degrees.</summary>
public readonly record struct CameraPose(Vector3 position, Quaternion rotation, float fov)
{
    public static CameraPose LookingAt(Vector3 position, Vector3 target, float fov = 47) => new(position, Turn.Look(target - position, Vector3.UnitY), fov);
}

/// <summary>A move of the camera in a cutscene.</summary>
public sealed record CameraShot(CameraPose start, CameraPose target, float seconds)
{
    /// <summary>The light changes to it from the beginning of the shot.</summary>
    public AmbientSetupClass? ambientSetup { get; init; }
}
