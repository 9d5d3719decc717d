namespace Shardwake;

/// <summary>The pieces that enemies are put together from.</summary>
public static class EnemyParts
{
    /// <summary>What everything has that can be shot down. Health is for easy, medium and hard.</summary>
    /// <param name="margin">How far outside the screen it still lives.</param>
    public static SceneObject Enemy(this SceneObject enemy, (float easy, float medium, float hard) hp, int score, float margin = 1.2f)
    {
        enemy.tag = Tags.Enemy;
        enemy.layer = Layers.EnemyEnts;
        var screen = new ScreenBoundsCheck { despawnOffsetX = margin, despawnOffsetY = margin };
        var flash = new HitFlash();
        var jolt = new HitJolt();
        var kill = new Enm_Kill { screenBoundsScript = screen };
        kill.hpManager = new Enm_HP_Manager
        {
            enemyHpEasy = hp.easy,
            enemyHpMedium = hp.medium,
            enemyHpHard = hp.hard,
            enemyScore = score,
            // or shards would add nothing: their shots arrive together
            invulTimerDefault = 0,
            killScript = kill,
            hitFlash = flash,
            hitJolt = jolt,
        };
        return enemy.Add(screen).Add(kill.hpManager).Add(kill).Add(flash).Add(jolt);
    }

    /// <summary>
    /// What sits on something bigger and has health of its own: an eye, a segment, a turret, a lid. It is a child, built
    /// like an enemy, with a model, guns and a way to burst. Shot down it is switched off with all that hangs on it; its
    /// <see cref="Enm_Kill.deathExecuted"/> tells. Neither the kill nor the edge of the screen counts for it.
    /// </summary>
    /// <param name="orbs">Energy that it leaves.</param>
    public static SceneObject Part(this SceneObject part, (float easy, float medium, float hard) hp, int score = 0, int orbs = 0)
    {
        var kill = part.Enemy(hp, score).Get<Enm_Kill>()!;
        kill.destroyOnLeave = kill.countForEscapeAchievement = false;
        kill.hpManager!.dontCountInKillStats = true;
        (kill.spawnOrbsOnDeath, kill.spawnFixedOrbAmount) = (orbs > 0, orbs);
        return part;
    }

    /// <summary>What can be seen of it, and the shape that is hit. The model alone may have a motion of its own.</summary>
    public static SceneObject Model(this SceneObject enemy, Mesh mesh, Collider hull, Component? motion = null) =>
        enemy.Add(hull).Child("Model", build: model =>
        {
            model.Add(new MeshRenderer(mesh));
            if (motion != null) model.Add(motion);
        });

    public static SceneObject Gun(this SceneObject enemy, Vector3 at, Enm_Weapon weapon, Vector3 turn = default) =>
        enemy.Child("Gun", at, gun => gun.Add(weapon), turn);

    /// <summary>It rides a curve through the nodes of its group, at the speed that its behaviour gives the walker.</summary>
    public static SplineWalker OnCurve(this SceneObject enemy)
    {
        var walker = new SplineWalker();
        enemy.Add(new Enm_CreateBezierSpline { hpManager = enemy.Get<Enm_HP_Manager>()!, bezierWalker = walker }).Add(walker);
        return walker;
    }

    /// <summary>The light before its nose tells where it will come.</summary>
    public static SceneObject ComesFromBehind(this SceneObject enemy, MovBg2Fg way)
    {
        (way.coll, way.glow) = (enemy.Get<Collider>()!, new SpriteRenderer { color = Paints.Magenta * 1.5f });
        return enemy.Child("Herald", at: new(0, 0, 1), build: h => h.Add(way.glow)).Add(way);
    }

    /// <summary>How it goes: an effect, a sound and one of <see cref="CameraShakes"/>.</summary>
    public static SceneObject Bursts(this SceneObject enemy, Template effect, string sound, Shake shake = default)
    {
        var kill = enemy.Get<Enm_Kill>()!;
        (kill.explosion, kill.killSoundPrimary, kill.screenShakeOnDeath) = (effect, sound, shake);
        return enemy;
    }

    /// <summary>Much energy: enough for a level of the arcade's multiplier, for who comes alone.</summary>
    public static SceneObject LeavesMuch(this SceneObject enemy)
    {
        enemy.Get<Enm_Kill>()!.spawnFixedOrbAmount = 40;
        return enemy;
    }

    /// <summary>A gun on a wall, a mine, a container: who flies past them lets nobody escape.</summary>
    public static SceneObject StaysBehind(this SceneObject enemy)
    {
        enemy.Get<Enm_Kill>()!.countForEscapeAchievement = false;
        return enemy;
    }

    /// <summary>Something that is there when it is gone, at a place on it.</summary>
    public static SceneObject Leaves(this SceneObject enemy, Template template, Vector3 at = default)
    {
        var creator = new CreateObject { objectToCreate = template };
        var kill = enemy.Get<Enm_Kill>()!;
        kill.spawnObjects = [.. kill.spawnObjects, creator];
        return enemy.Child("Remains", at, place => place.Add(creator));
    }

    public static SceneObject BurstsSmall(this SceneObject enemy) => enemy.Bursts(EffectTemplates.SmallExplosion, Sounds.ExplosionSmall, CameraShakes.Faint);
    public static SceneObject BurstsMedium(this SceneObject enemy) => enemy.Bursts(EffectTemplates.Explosion, Sounds.ExplosionMedium, CameraShakes.Small);

    /// <summary>Its hull burns for a moment before all of it goes; while it has a last act, that hull is still its own.</summary>
    public static SceneObject BurstsBig(this SceneObject enemy)
    {
        var kill = enemy.BurstsMedium().Get<Enm_Kill>()!;
        kill.onDeathEvent += () =>
        {
            if (kill.lastAct == null) Wreck.Leave(enemy);
        };
        return enemy;
    }
}
