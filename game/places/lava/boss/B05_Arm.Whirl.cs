namespace Shardwake;

/// <summary>Its whirl: one way it loads its carousel, the other way it fires bursts all around.</summary>
public sealed partial class B05_Arm
{
    const float Lean = 0.1f;

    /// <summary>Ticks at full speed, degrees a tick, and what it gains in one.</summary>
    public float maxRotateTime = 25, maxRotateSpeed = 18, rotateAccel = 0.35f;

    /// <summary>Ticks from bullet to bullet and from burst to burst while it whirls faster than <see cref="gunActivation"/>.</summary>
    public float gunInterval = 3.5f, burstInterval = 16, gunActivation = 8;
    public int maxRotateCycles = 3, maxCarouselBullets = 11;

    public float rotateSpeed { get; private set; }

    float gunTimer, rotateDir = 1, oldSpeed;
    int rotateCounter, activeCarouselBullets;

    /// <summary>Until it turns the other way.</summary>
    bool loadsCarousel => rotateCounter == 0 || rotateCounter == 1 && MathF.Sign(rotateSpeed) != rotateDir;

    /// <summary>Up to full speed, a hold, and round the other way.</summary>
    void Whirl(bool isDue)
    {
        if (isDue && rotateCounter == maxRotateCycles)
        {
            (rotateCounter, oldSpeed) = (0, rotateSpeed);
            Enter(Slowing);
        }
        else if (isDue)
        {
            rotateSpeed = Math.Clamp(rotateSpeed + rotateAccel * rotateDir * Clock.ticks, -maxRotateSpeed, maxRotateSpeed);
            if (MathF.Abs(rotateSpeed) == maxRotateSpeed && MathF.Sign(rotateSpeed) == rotateDir)
                (timer, rotateCounter, rotateDir) = (maxRotateTime, rotateCounter + 1, -rotateDir);
        }
        UseCarousel(isSlowing: isDue && MathF.Sign(rotateSpeed) != rotateDir);
    }

    /// <summary>Fast, it loads. As it slows down the ring grows wide, and slow, it lets its bullets go.</summary>
    void UseCarousel(bool isSlowing)
    {
        ShowLean();
        bulletCarousel.releaseBullets = MathF.Abs(rotateSpeed) <= gunActivation;
        if (isSlowing && !bulletCarousel.isWidening && activeCarouselBullets > 0 && arm == 1) Sound(Sounds.LaserCharge);
        bulletCarousel.isWidening = isSlowing;
        if (bulletCarousel.releaseBullets) activeCarouselBullets = 0;
        else if (!isSlowing) Load();
    }

    void Load()
    {
        if (!Clock.CountDown(ref gunTimer)) return;
        gunTimer = loadsCarousel ? gunInterval : burstInterval;
        if (!loadsCarousel)
        {
            wpnSphericalShot.setActive = true;
        }
        else if (activeCarouselBullets < maxCarouselBullets)
        {
            activeCarouselBullets++;
            Pool.Spawn(carouselBulletPrefab, wpn1.owner.position, Quaternion.Identity, bulletCarousel.owner);
        }
    }

    void ShowLean() => anim.Play(Swirl, 0.5f + rotateSpeed / maxRotateSpeed * Lean);
}
