namespace Shardwake;

/// <summary>
/// A sea of clouds that goes on for ever: its rows stream by under the camera. Asked to, it sinks into the depth, tilts
/// over and is gone.
/// </summary>
public sealed class HiveCloudLayer : Component
{
    const float Depth = 7500 * Lib.vadDistFac, ProgressPerTick = 0.0015f, Follow = 0.2f;

    /// <summary>Rows of clouds, and after how much of the way each looks the same again.</summary>
    public (SceneObject row, float length)[] rows = [];

    /// <summary>Degrees, at its start and its end.</summary>
    public float tilt = 3, endTilt = -10;

    /// <summary>-1 asks it to sink.</summary>
    public int cloudLayerStatus = 1;

    float startY, prog, roll;

    protected override void OnStarted() => (startY, roll) = (owner.position.Y, tilt);

    protected override void OnLateFrame()
    {
        var camera = view.mainCam!.owner.position;
        if (cloudLayerStatus == -1 && Clock.Advance(ref prog, ProgressPerTick))
        {
            owner.active = false;
            return;
        }
        float sunk = Mathfx.Hermite(0, 1, MathF.Sin(prog * MathF.PI / 2));
        roll = Clock.Toward(roll, Mathfx.Lerp(tilt, endTilt, sunk), Follow);
        owner.position = new Vector3(camera.X, startY - Depth * sunk, 0);
        owner.eulerAngles = new Vector3(0, 0, roll);
        foreach (var (row, length) in rows) row.localPosition = row.localPosition with { X = -(camera.X % length) };
    }
}
