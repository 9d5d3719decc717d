namespace Shardwake;

/// <summary>A shutter before the wheel. It swings round the hub, bounces at its end, and stops shots while it is shut.</summary>
public sealed class B04_Gate : Component
{
    const float SwingSpeed = 0.15f, BounceSpeed = 0.07f, BounceReach = 0.8f;

    public bool isUpper;

    /// <summary>Degrees.</summary>
    public float openRotation = 52;

    /// <summary>Set by the wheel.</summary>
    public bool execOpen, execClose;

    float prog = 1, bounce = 1, lastRotation, targetRotation;

    int dir => isUpper ? -1 : 1;

    protected override void OnFrame()
    {
        if (execOpen) Turn(openRotation * dir);
        if (execClose) Turn(0);
        bool isThere = Clock.Advance(ref prog, SwingSpeed);
        if (isThere) Clock.Advance(ref bounce, BounceSpeed);
        float tilt = Mathfx.Lerp(lastRotation, targetRotation, prog) + (isThere ? Mathfx.Bounce(bounce) * dir * BounceReach : 0);
        owner.localEulerAngles = new Vector3(0, 0, tilt);
    }

    void Turn(float to)
    {
        (lastRotation, targetRotation, prog, bounce) = (Mathfx.Lerp(lastRotation, targetRotation, prog), to, 0, 0);
        if (execOpen) game.rumblePresets.RumbleB04Open();
        else game.rumblePresets.RumbleB04Close();
        if (isUpper) Audio.Play(execOpen ? Sounds.Open : Sounds.Clang, owner.position);
        execOpen = execClose = false;
    }
}
