namespace Shardwake;

/// <summary>
/// The weak point, hurt only while its lid rests fully open. It fires as long as it sees, shuts when it has lost a fifth of
/// its health, and weeps slime when it shuts.
/// </summary>
public sealed class B02_Eye : EnemyBehaviour
{
    const float MostDamage = 1 / 5f;

    [Needed] public B02_Lid lid = null!;
    [Needed] public SceneObject gun = null!;

    /// <summary>One above it and one below. They answer its bursts: at first the one that the ship keeps away from.</summary>
    [Needed] public B02_Tube[] frontTubes = null!;

    /// <summary>Two above, two below.</summary>
    [Needed] public SceneObject[] slimeballSpawnPos = null!;

    /// <summary>Where the wyrm will go in: slime comes from the other side.</summary>
    public bool wyrmIsAbove;

    bool isOpen, isTubesTurn;
    float timer, damageTaken, hpLastFrame, hpMax;

    /// <summary>In its last third both mouths answer, and slime comes from all sides.</summary>
    bool isRaging => hpManager.enemyHP < hpMax / 3;

    protected override void OnStarted() => hpLastFrame = hpMax = hpManager.enemyHP;

    public void Open()
    {
        (isOpen, lid.openEye, damageTaken, timer) = (true, true, 0, 0);
        Sound(Sounds.Open);
    }

    public void Close()
    {
        if (!isOpen) return;
        isOpen = lid.openEye = false;
        Sound(Sounds.Close);
        game.rumblePresets.RumbleWpnDeepshot();
        if (Difficulty.isEasy || hpManager.enemyHP <= 0) return;
        game.rumblePresets.RumbleThudGeneric();
        Sound(Sounds.Squelch);
        for (int number = 1; number <= slimeballSpawnPos.Length; number++)
            if ((Difficulty.isHard || number is 2 or 3) && (isRaging || number > 2 == wyrmIsAbove)) Throw(number);
    }

    protected override void OnFrame()
    {
        hpManager.isInvulnerable = !lid.isFullyOpen;
        damageTaken += hpLastFrame - hpManager.enemyHP;
        hpLastFrame = hpManager.enemyHP;
        bool mayFire = Clock.CountDown(ref timer);
        if (!isOpen || !lid.isFullyOpen || hpManager.enemyHP <= 0) return;
        if (damageTaken > hpMax * MostDamage) Close();
        if (!mayFire || target is not { } ship) return;
        if (isTubesTurn)
        {
            var resting = frontTubes.Where(tube => !tube.isOpen).OrderByDescending(tube => Vector3.Distance(tube.owner.position, ship.position));
            foreach (var tube in resting.Take(isRaging ? 2 : 1)) tube.Spit();
        }
        else
        {
            gun.LookAt(ship.position);
            Fire(Difficulty.Pick(0, 1, 2));
        }
        isTubesTurn = !isTubesTurn;
        timer = Difficulty.Pick(6, 9, 10.5f);
    }

    void Throw(int number) =>
        Pool.Spawn(EnemyTemplates.Slimeball, slimeballSpawnPos[number - 1].position).Get<MovTojuWaspMissile>()!.boss2SpawnOrderNumber = number;
}
