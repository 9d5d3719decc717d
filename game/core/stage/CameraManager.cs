namespace Shardwake;

/// <summary>
/// Keeps the camera behind the rail's anchor, and the borders of the play field with it. Through it a stage's rail,
/// ship and cutscene director are found.
/// </summary>
[Order(Acts.Camera)]
public sealed class CameraManager : Singleton<CameraManager>
{
    /// <summary>How much of the ship's height the camera looks after.</summary>
    const float Tilt = 0.09f;

    public float CamDistance = -20;
    public float CamFov = 47.236f;
    public float BorderLengthHor = 31, BorderLengthVer = 17.45f;

    /// <summary>The anchor of the rail; without it the camera is not driven.</summary>
    public SceneObject? linkedEntCenter;
    public SceneObject? linkedPlayerShip, linkedP2Force;
    public Collider? linkedPlayerShipCollider, linkedP2ForceCollider;
    public CutSceneGeneric? cutSceneGeneric;

    /// <summary>The borders of this frame, in the world.</summary>
    public float BorderLeft, BorderRight, BorderTop, BorderBottom;

    /// <summary>From the first frame in which the camera has its place.</summary>
    public bool isRunning;

    /// <summary>How far the camera has moved, in the last frame and since the last physics step.</summary>
    public Vector3 camAbs, camAbsFixed;

    /// <summary>A cutscene moves the camera.</summary>
    public bool onHold;
    public bool cutsceneActive;

    Vector3 lastPosition, lastStepPosition;

    protected override bool isExclusive => false;

    public EntCenter_Handler? entCenterHandler => linkedEntCenter?.Get<EntCenter_Handler>();
    public PlayerShip? playerShip => linkedPlayerShip?.Get<PlayerShip>();
    public PlayerStats? playerStats => linkedPlayerShip?.Get<PlayerStats>();
    public Camera? mainCam => Camera.main;

    /// <summary>The rail has reached its goal, or there is none any more.</summary>
    public static bool isStageOver => !exists || instance.entCenterHandler is not { ctStageGoalReached: false };

    protected override void OnStarted()
    {
        if (mainCam is not { } camera) return;
        camera.fieldOfView = CamFov;
        lastPosition = lastStepPosition = camera.owner.position;
    }

    protected override void OnPhysicsStep()
    {
        if (mainCam is not { } camera) return;
        camAbsFixed = camera.owner.position - lastStepPosition;
        lastStepPosition = camera.owner.position;
    }

    protected override void OnFrame()
    {
        if (linkedEntCenter == null || mainCam is not { } camera) return;
        if (!onHold)
        {
            Follow(camera.owner, linkedEntCenter.position);
            SetBorders(camera.owner.position);
        }
        camera.depthWay = onHold ? null : Vector3.UnitZ;
        camera.shake = game.perlinHandler.cameraShakeOffset;
        isRunning = true;
    }

    void Follow(SceneObject camera, Vector3 anchor)
    {
        camera.position = anchor + new Vector3(0, 0, CamDistance);
        camAbs = camera.position - lastPosition;
        lastPosition = camera.position;
        if (game.playerLives < 1) return;
        float shipHeight = linkedPlayerShip?.position.Y ?? anchor.Y;
        camera.LookAt(anchor with { Y = Mathfx.Lerp(anchor.Y, shipHeight, Tilt) });
    }

    void SetBorders(Vector3 center)
    {
        BorderLeft = center.X - BorderLengthHor / 2;
        BorderRight = center.X + BorderLengthHor / 2;
        BorderTop = center.Y + BorderLengthVer / 2;
        BorderBottom = center.Y - BorderLengthVer / 2;
    }

    /// <summary>Units a second.</summary>
    public float GetCamScrollSpeed()
    {
        if (entCenterHandler is { } rail) return rail.camScrollSpeed;
        Log.Warning("!ERROR: CameraManager.GetCamScrollSpeed(): Can't return camScrollSpeed, entCenterHandler is null!");
        return 0;
    }

    public bool CheckPos(SceneObject item) => CheckPosOffset(item, 0, 0);

    /// <summary>Whether it is in the field when that reaches so much further on every side.</summary>
    public bool CheckPosOffset(SceneObject item, float offsetX, float offsetY)
    {
        var place = item.position;
        return place.X >= BorderLeft - offsetX && place.X <= BorderRight + offsetX
            && place.Y >= BorderBottom - offsetY && place.Y <= BorderTop + offsetY;
    }
}
