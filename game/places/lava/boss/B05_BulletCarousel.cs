namespace Shardwake;

/// <summary>Carries the bullets that an arm has loaded. It turns more slowly than the arm, so that they trail behind it.</summary>
[Order(Acts.Behaviour + 1)]
public sealed class B05_BulletCarousel : Component
{
    const float RotateFac = 0.85f;

    [Needed] public B05_Arm referenceArm = null!;

    /// <summary>Set while the arm is slow: its bullets leave.</summary>
    public bool releaseBullets;

    /// <summary>Set before that: its bullets drift outwards.</summary>
    public bool isWidening;

    float tilt;

    protected override void OnFrame()
    {
        if (referenceArm.state < B05_Arm.Folding) tilt = (tilt + referenceArm.rotateSpeed * RotateFac * Clock.ticks) % 360;
        owner.eulerAngles = new Vector3(0, 0, tilt);
    }
}
