namespace Shardwake;

/// <summary>
/// The weak point, hurt only while its lid rests fully open. It fires as long as it sees, shuts when it has taken too
/// much, and weeps slime when it shuts.
/// </summary>
public sealed class B02_Eye : EnemyBehaviour
{
    const float MostDamage = 250;

    [Needed] public B02_Lid lid = null!;
    [Needed] public SceneObject gun = null!;

    /// <summary>Two above, two below.</summary>
    [Needed] public SceneObject[] slimeballSpawnPos = null!;

    /// <summary>Where the wyrm will go in: slime comes from the other side.</summary>
    public bool wyrmIsAbove;

    bool isOpen;
    float timer, damageTaken, hpLastFrame;

    protected override void OnStarted() => hpLastFrame = hpManager.enemyHP;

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
        if (difficulty == 1 || hpManager.enemyHP <= 0) return;
        game.rumblePresets.RumbleThudGeneric();
        Sound(Sounds.Squelch);
        Throw(wyrmIsAbove ? 3 : 2);
        if (difficulty > 2) Throw(wyrmIsAbove ? 4 : 1);
    }

    protected override void OnFrame()
    {
        hpManager.isInvulnerable = !lid.isFullyOpen;
        damageTaken += hpLastFrame - hpManager.enemyHP;
        hpLastFrame = hpManager.enemyHP;
        bool mayFire = Clock.CountDown(ref timer);
        if (!isOpen || !lid.isFullyOpen || hpManager.enemyHP <= 0) return;
        if (damageTaken > MostDamage) Close();
        if (!mayFire || target is not { } ship) return;
        gun.LookAt(ship.position);
        Fire(ByDifficulty(0, 1, 2));
        timer = ByDifficulty(11, 14, 18);
    }

    void Throw(int number) =>
        Pool.Spawn(EnemyTemplates.Slimeball, slimeballSpawnPos[number - 1].position).Get<MovTojuWaspMissile>()!.boss2SpawnOrderNumber = number;
}
