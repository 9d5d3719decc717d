using System.Collections;

namespace Shardwake;

/// <summary>What happens when an enemy dies, and when it gets away.</summary>
[Order(Acts.Death)]
public sealed partial class Enm_Kill : Component
{
    public string killSoundPrimary = "", killSoundSecondary = "";

    /// <summary>One of <see cref="CameraShakes"/>.</summary>
    public Shake screenShakeOnDeath;

    /// <summary>How it bursts: away from what has hit it.</summary>
    public Template? explosion;

    /// <summary>What else it leaves.</summary>
    public CreateObject[] spawnObjects = [];
    public Action? onDeathEvent;
    public SceneObject? activateOnDeath, deactivateOnDeath;

    public bool destroyOnLeave = true;

    /// <summary>
    /// What it still does once it is shot down: falls, burns, breaks apart. Everything else on it rests meanwhile. Then
    /// it dies a second time, without orbs, and is gone; until then the act may change how it bursts.
    /// </summary>
    public Func<IEnumerator>? lastAct;

    /// <summary>It stays, dead, until somebody clears this and calls <see cref="Death"/> again.</summary>
    public bool dontDestroyOnDeath;
    public bool dontDisableCollidersOnDeath;

    /// <summary>It takes the enemy fire on the screen with it; or it goes itself when that is swept away.</summary>
    public bool killBulletsOnDeath, destroyOnKillBullets;

    /// <summary>Achievements ask for all of a kind, and for none that got away.</summary>
    public bool countForEscapeAchievement = true;
    public bool achCountAsArmedTransport, achCountAsShriekBat, achCountAsCrasher, achCountAsDarkMech;

    /// <summary>Without it nothing is counted.</summary>
    public Enm_HP_Manager? hpManager;
    public ScreenBoundsCheck? screenBoundsScript;

    /// <summary>Nobody of its group is left after it.</summary>
    public bool lastSurvivor;
    public bool deathExecuted { get; private set; }

    bool achCounted;

    public void Death()
    {
        Audio.Play(killSoundPrimary, owner.position);
        Audio.Play(killSoundSecondary, owner.position);
        bool isFirst = !deathExecuted;
        deathExecuted = true;
        game.perlinHandler.PerlinShake(screenShakeOnDeath);
        if (killBulletsOnDeath) stage.ExecKillBullets();
        if (!(destroyOnKillBullets && stage.killBullets)) LeaveOrbs();
        Explode();
        foreach (var follower in spawnObjects) follower.Create();
        onDeathEvent?.Invoke();
        if (!dontDisableCollidersOnDeath)
            foreach (var collider in owner.components.OfType<Collider>()) collider.enabled = false;
        CountForAchievement();
        if (isFirst) CountKill();
        activateOnDeath?.active = true;
        deactivateOnDeath?.active = false;
        if (lastAct != null) StartRoutine(Perform(lastAct()));
        else if (!dontDestroyOnDeath) Pool.Despawn(owner);
    }

    IEnumerator Perform(IEnumerator act)
    {
        foreach (var part in owner.All<Component>().Where(part => part is Collider or EnemyBehaviour or Enm_Weapon or Enm_Weapon_Laser))
            part.enabled = false;
        yield return act;
        lastAct = null;
        spawnOrbsOnDeath = false;
        Death();
    }

    void Explode()
    {
        var at = owner.position with { Z = 0 };
        if (explosion != null) Pool.Spawn(explosion, at, Turn.Between(Vector3.UnitZ, hpManager?.lastHitWay ?? default));
        if (lastSurvivor && hpManager is { spawnAmountMax: > 1 }) Pool.Spawn(EffectTemplates.LastOfGroup, at);
    }

    void CountForAchievement()
    {
        if (achCounted) return;
        if (achCountAsArmedTransport) Count(ref stage.armedTransportKilled, stage.armedTransportSpawned, Achievements.AllTransports);
        else if (achCountAsShriekBat) Count(ref stage.shriekbatsKilled, stage.shriekbatsSpawned, Achievements.AllShriekbats);
        else if (achCountAsCrasher && hpManager is { enemyScore: > 0 })
            Count(ref stage.crashersKilled, stage.crashersSpawned, Achievements.AllCrashers);
        else if (achCountAsDarkMech) Count(ref stage.mechsKilled, stage.mechsSpawned, Achievements.AllDarkMechs);
    }

    void Count(ref int killed, int spawned, int achievement)
    {
        achCounted = true;
        killed++;
        if (spawned > 0 && killed == spawned) ui.achBoxManager.TriggerAchievement(achievement);
    }

    void CountKill()
    {
        if (hpManager is { countAsMissed: true })
        {
            stage.enemiesMissed++;
        }
        else if (hpManager is { dontCountInKillStats: false })
        {
            game.SVG_CountEnemiesKilled++;
            stage.enemiesKilled++;
        }
    }

    protected override void OnFrame()
    {
        if (destroyOnLeave && screenBoundsScript is { enmLeaving: true }) Leave();
    }

    /// <summary>What is carried off the screen by its last act has not escaped.</summary>
    void Leave()
    {
        if (!deathExecuted)
        {
            if (hpManager is { dontCountInKillStats: false }) stage.enemiesMissed++;
            if (countForEscapeAchievement) game.achCheckEscaped++;
        }
        Pool.Despawn(owner);
    }
}
