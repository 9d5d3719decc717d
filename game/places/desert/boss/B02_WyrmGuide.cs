namespace Shardwake;

/// <summary>
/// Sends the wyrm out of the mouth it last went into, round the field and into another one. While it is out the eye is
/// open; with the eye it dies, link after link.
/// </summary>
public sealed class B02_WyrmGuide : EnemyBehaviour
{
    /// <summary>Seconds for each way, however long it is: no opening is luckier than the next.</summary>
    const float TripTime = 7.4f;

    const float Gap = 0.9f, Near = 200 * Lib.vadDistFac, PointBlank = 8, FireDistance = 13;
    const float FirePause = 12, GrowlPause = 32, HomeBeforeLid = 14, LeftInTube = 6;

    [Needed] public B02_Eye bossEye = null!;
    [Needed] public Enm_HP_Manager eyeHpManager = null!;
    [Needed] public B02_Tube[] tubes = null!;

    /// <summary>From head to tail.</summary>
    [Needed] public SceneObject[] wyrmParts = null!;

    /// <summary>The daylight of the den goes out with it.</summary>
    [Needed] public Renderer[] lightRays = null!;
    public bool isAwake;

    int startTube, endTube;
    Spline? path;
    float way, roll, timer, growl, speedFactor = 1;
    bool isClear, isHome, isKilled, wasAbove;

    static bool IsAbove(int tube) => tube < 2;
    float speed => path!.length / TripTime;
    float tail => way - Gap * (wyrmParts.Length - 1);

    protected override void OnFrame()
    {
        if (!isAwake) return;
        if (eyeHpManager.enemyHP <= 0) Die();
        if (path == null) SetOut();
        way += speed * speedFactor * Time.delta;
        Follow(path!);
        if (isKilled) return;
        if (!isClear && tail > -LeftInTube) Clear();
        if (!tubes[endTube].isOpen && isClear && path!.length - way < Near) Arrive();
        if (!isHome && way > path!.length + HomeBeforeLid)
        {
            isHome = true;
            bossEye.Close();
        }
        Threaten();
        if (tail < path!.length) return;
        tubes[endTube].Close();
        (startTube, path) = (endTube, null);
    }

    void SetOut()
    {
        bool hasStayed = IsAbove(startTube) == wasAbove;
        wasAbove = IsAbove(startTube);
        endTube = Rng.Range(0, tubes.Length);
        // through the middle at least every other time
        if (hasStayed && IsAbove(endTube) == wasAbove) endTube = (endTube + 2) % tubes.Length;
        bossEye.wyrmIsAbove = IsAbove(endTube);
        path = SleeperPaths.Between(startTube, endTube, target?.position.X ?? 0);
        (way, isClear, isHome, growl) = (0, false, false, GrowlPause);
        foreach (var (i, tube) in tubes.Index())
            if (i == startTube) tube.Open();
            else tube.Close();
        Audio.Play(Sounds.Growl, tubes[startTube].owner.position);
        Audio.Play(Sounds.Squelch, tubes[startTube].owner.position);
    }

    /// <summary>All of it is out.</summary>
    void Clear()
    {
        isClear = true;
        tubes[startTube].Close();
        bossEye.Open();
    }

    void Arrive()
    {
        tubes[endTube].Open();
        Audio.Play(Sounds.Screech, tubes[endTube].owner.position);
        growl = float.MaxValue; // the rest of it goes in silence
    }

    void Follow(Spline along)
    {
        roll -= 2.6f * speedFactor * Clock.ticks;
        if (!isKilled) SleeperPaths.Thread(wyrmParts, along, way, Gap, roll);
        owner.position = wyrmParts[0].position;
    }

    void Threaten()
    {
        if (Clock.CountDown(ref growl))
        {
            Sound(Sounds.Slither);
            growl = GrowlPause;
        }
        if (!Clock.CountDown(ref timer) || !Difficulty.isHard || !wyrmParts[0].active || IsNear(PointBlank) || !IsNear(FireDistance)) return;
        Fire();
        timer = FirePause;
    }

    void Die()
    {
        Clock.Advance(ref speedFactor, -0.065f);
        if (speedFactor == 0)
            foreach (var ray in lightRays) ray.color = ray.color.WithAlpha(MathF.Max(0, ray.color.a - 0.039f * Clock.ticks));
        if (isKilled) return;
        isKilled = true;
        game.SVG_CountEnemiesKilled++;
        foreach (var tube in tubes) tube.Bleed();
        foreach (var (i, part) in wyrmParts.Index())
            if (part.active) part.Get<B02_WyrmDeathHandler>()!.HandleDeath(i, speed);
    }
}
