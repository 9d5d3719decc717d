namespace Shardwake;

/// <summary>The health of an enemy or of a part that can be destroyed, and its place in the group it came with.</summary>
[Order(Acts.Health)]
public sealed class Enm_HP_Manager : Component
{
    const float MostHealth = 99999;

    /// <summary>Seconds in the picture until a member of a group can fall at its right edge, and how wide that edge is.</summary>
    const float LeastShown = 0.8f, EdgeWidth = 13;
    const int FramesBetweenSounds = 3;

    /// <summary>Above 0 it lives. Chosen by difficulty at the start of a life.</summary>
    public float enemyHP;
    public float enemyHpEasy, enemyHpMedium, enemyHpHard;
    public int enemyScore;

    /// <summary>Neither its kill nor its escape is counted.</summary>
    public bool dontCountInKillStats;

    /// <summary>Its death counts as an escape: it took its own leave.</summary>
    public bool countAsMissed;

    /// <summary>No hit lands.</summary>
    public bool isInvulnerable;
    public bool invulnerableToNormalShots;
    public bool ignoreZeroHp;

    /// <summary>Ticks until the next hit can land, and what a hit sets them to.</summary>
    public float invulTimer, invulTimerDefault = 0.3f;

    /// <summary>What the touch of a shard costs, sixty times a second.</summary>
    public float forceTouchStrength = 0.04f;
    int silentUntil;
    float shownFor;

    /// <summary>The group it came with, and its place there from 1. Written by the spawner, readable from the first frame.</summary>
    public SceneObject? parentSpawner;
    public int serialNumber, spawnAmountMax;
    public bool spawnedOnEnter;

    [Needed] public Enm_Kill killScript = null!;
    public HitFlash? hitFlash;
    public HitJolt? hitJolt;

    /// <summary>The way of the last hit, of length 1, or 0 when there was none.</summary>
    public Vector3 lastHitWay { get; private set; }

    public Spawner? parentSpawnerScript => parentSpawner?.Get<Spawner>();

    protected override void OnCreated()
    {
        if (!dontCountInKillStats) stage.enemiesTotal++;
        invulTimer = invulTimerDefault;
        enemyHP = Difficulty.Pick(enemyHpEasy, enemyHpMedium, enemyHpHard);
        if (enemyHP == 0 && !ignoreZeroHp) Log.Error($"{owner} has no health at difficulty {game.difficulty}");
    }

    protected override void OnFrame()
    {
        Clock.CountDown(ref invulTimer);
        if (view.CheckPos(owner)) shownFor += Time.delta;
        if (mayFall) CheckHealth();
    }

    /// <summary>One shot is enough for many, and who comes shall be seen first: it counts at once, only the fall waits.</summary>
    bool mayFall => parentSpawner == null || shownFor >= LeastShown || owner.position.X < view.BorderRight - EdgeWidth;

    /// <summary>Shot down, though it may still be seen for a moment: it attacks no more.</summary>
    public bool isDoomed => enemyHP <= 0 && !ignoreZeroHp;

    // ---- hits ----

    bool canBeHit => alive && !isInvulnerable && invulTimer == 0;

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.own.owner == owner) BeShot(contact);
    }

    protected override void OnTriggerStays(Contact contact)
    {
        if (contact.own.owner == owner) BeTouched(contact);
    }

    /// <summary>A shot takes health away. Death follows when all hits of a frame have landed: a boss may still hold on.</summary>
    public void BeShot(Contact contact)
    {
        if (contact.tag != Tags.PlayerShot || !canBeHit || contact.obj.Get<BulletStats>() is not { } shot) return;
        if (invulnerableToNormalShots && !shot.isChargeShot) return;
        Flinch(contact.obj.forward);
        enemyHP = Math.Clamp(enemyHP - shot.strength, 0, MostHealth);
    }

    /// <summary>A shard burns it.</summary>
    public void BeTouched(Contact contact)
    {
        if (contact.tag != Tags.ForceShard || !canBeHit) return;
        Flinch(owner.position - contact.obj.position);
        enemyHP -= forceTouchStrength;
    }

    void Flinch(Vector3 way)
    {
        way.Z = 0;
        lastHitWay = way == default ? default : Vector3.Normalize(way);
        hitFlash?.DoHitFlash();
        hitJolt?.Push(lastHitWay);
        invulTimer = invulTimerDefault;
        if (Time.frame < silentUntil) return;
        silentUntil = Time.frame + FramesBetweenSounds;
        Audio.Play(Sounds.EnemyHit, owner.position);
    }

    // ---- death ----

    /// <summary>Dies now if its health is gone, or if it goes with the bullets that are being swept away.</summary>
    public void CheckHealth()
    {
        if (!alive || killScript.deathExecuted) return;
        if (isDoomed)
        {
            Die();
            game.IncreaseScore(enemyScore, owner);
        }
        else if (killScript.destroyOnKillBullets && stage.killBullets)
        {
            Die();
        }
    }

    void Die()
    {
        var group = parentSpawnerScript;
        if (group != null) group.childrenKilled++;
        killScript.lastSurvivor = group == null || group.childrenKilled == group.spawnAmount;
        killScript.Death();
    }

    public void SetHealthToZero()
    {
        enemyHP = 0;
        CheckHealth();
    }

    /// <summary>It has destroyed itself: no points, no orbs.</summary>
    public void Crashed()
    {
        killScript.spawnOrbsOnDeath = false;
        enemyScore = 0;
        SetHealthToZero();
    }

    protected override void OnDespawned() => parentSpawnerScript?.enmChildren.Remove(owner);
}
