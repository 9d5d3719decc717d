namespace Shardwake;

/// <summary>Turns the top of a model to the camera, or its front. Sprites do so by themselves.</summary>
public sealed class Billboard : Component
{
    public bool showsFront;

    /// <summary>With its front to the camera it never leans.</summary>
    public bool isUpright;

    /// <summary>Degrees a second that it turns in the picture, with its top to the camera.</summary>
    public float rotationSpeed;

    /// <summary>Above 1 it stands so much further from the camera than where its parent has it, below 1 nearer.</summary>
    public float pushBehindFactor = 1;

    Vector3 originalLocalPos;
    float currentRotation;

    protected override void OnStarted() => originalLocalPos = owner.localPosition;

    protected override void OnLateFrame()
    {
        if (Camera.main is not { } camera) return;
        var eye = camera.owner.position;
        if (showsFront) owner.LookAt(isUpright ? eye with { Y = owner.position.Y } : eye);
        else ShowTop(camera.owner.up);
        if (pushBehindFactor == 1) return;
        var place = (owner.parent?.position ?? default) + originalLocalPos;
        owner.position = Mathfx.Lerp(eye, place, pushBehindFactor);
    }

    void ShowTop(Vector3 up)
    {
        owner.rotation = Turn.Look(up, up);
        currentRotation = (currentRotation + rotationSpeed * Time.delta) % 360;
        owner.Rotate(new Vector3(0, currentRotation, 0));
    }
}
