namespace Shardwake;

/// <summary>Turns the top of a model to the camera. Sprites do so by themselves.</summary>
public sealed class Billboard : Component
{
    /// <summary>Degrees a second that it turns in the picture.</summary>
    public float rotationSpeed;

    /// <summary>Above 1 it stands so much further from the camera than where its parent has it.</summary>
    public float pushBehindFactor = 1;

    Vector3 originalLocalPos;
    float currentRotation;

    protected override void OnStarted() => originalLocalPos = owner.localPosition;

    protected override void OnLateFrame()
    {
        if (Camera.main is not { } camera) return;
        var up = camera.owner.up;
        owner.rotation = Turn.Look(up, up);
        currentRotation = (currentRotation + rotationSpeed * Time.delta) % 360;
        owner.Rotate(new Vector3(0, currentRotation, 0));
        if (pushBehindFactor == 1) return;
        var place = (owner.parent?.position ?? default) + originalLocalPos;
        owner.position = Mathfx.Lerp(camera.owner.position, place, pushBehindFactor);
    }
}
