namespace Shardwake;

/// <summary>Its whirl: one time it loads its carousel, the next time it fires.</summary>
public sealed partial class B05_Arm
{
    const float Lean = 0.1f;

    /// <summary>Ticks at full speed, degrees a tick, and what it gains in one.</summary>
    public float maxRotateTime = 25, maxRotateSpeed = 18, rotateAccel = 0.35f;

    /// <summary>Ticks from shot to shot while it whirls faster than <see cref="gunActivation"/>.</summary>
    public float gunInterval = 3.5f, gunActivation = 8;
    public int maxRotateCycles = 3, maxCarouselBullets = 11;

    public float rotateSpeed { get; private set; }

    float gunTimer, rotateDir = 1, oldSpeed;
    int rotateCounter, activeCarouselBullets;
    bool loadsCarousel;

    /// <summary>Up to full speed, a hold, and round the other way. Slow, it lets its bullets go.</summary>
    void Whirl(bool isDue)
    {
        if (isDue)
        {
            if (rotateCounter == maxRotateCycles)
            {
                Release();
                (rotateCounter, oldSpeed) = (0, rotateSpeed);
                Enter(Slowing);
                return;
            }
            rotateSpeed = Math.Clamp(rotateSpeed + rotateAccel * rotateDir * Clock.ticks, -maxRotateSpeed, maxRotateSpeed);
            ShowLean();
            if (MathF.Abs(rotateSpeed) == maxRotateSpeed && MathF.Sign(rotateSpeed) == rotateDir)
                (timer, rotateCounter, rotateDir) = (maxRotateTime, rotateCounter + 1, -rotateDir);
        }
        if (MathF.Abs(rotateSpeed) > gunActivation) Load();
        else Release();
    }

    void Release() => (bulletCarousel.releaseBullets, activeCarouselBullets) = (true, 0);

    void Load()
    {
        bulletCarousel.releaseBullets = false;
        if (!Clock.CountDown(ref gunTimer)) return;
        gunTimer = gunInterval;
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
