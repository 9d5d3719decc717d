using System.Collections;

namespace Shardwake;

/// <summary>
/// What all battles share: the health of the parts as one bar, thresholds, items, music, and one end.
/// <para>To write a boss, derive from it, name the <see cref="parts"/> whose health counts, and act by a <c>switch</c>
/// over <see cref="state"/> in <see cref="Fight"/>; <see cref="OnBeaten"/> shows how it goes. Parts are children with
/// health of their own, steered through its fields. <see cref="BossArena"/> does the rest.</para>
/// </summary>
[Order(Acts.BossRules)]
public abstract class BossBattle : EnemyBehaviour
{
    public const int Beaten = -1;

    // written by the arena
    public Enm_BossEndRoutine? bossEndRoutine;
    public BossInBattleSpawner? bossInBattleSpawner;
    public string bossBattlePlaylist = "";

    /// <summary>What it does now; below 0 it is beaten.</summary>
    public int state;

    /// <summary>The health that is left, and what it was when the bar was full.</summary>
    public float totalHP { get; private set; }
    public float hpMax { get; private set; }

    readonly HashSet<float> passed = [];
    bool init;

    static UISlider bar => ui.bossHpSlider;

    protected abstract IReadOnlyList<Enm_HP_Manager> parts { get; }

    /// <summary>Who breaks late sets <see cref="Enm_BossEndRoutine.exploTriggerSet"/> when it does; the others blow up at once.</summary>
    public virtual bool breaksLate => false;

    /// <summary>It can't end yet, however hard a blow was: there is another form, or something that nobody is to miss.</summary>
    protected virtual bool hasMore => false;

    /// <summary>One frame of the battle; none while it is paused.</summary>
    protected abstract void Fight();

    /// <summary>Once: its attacks end, and what is seen of it breaks. What takes longer runs as a routine.</summary>
    protected abstract void OnBeaten();

    /// <summary>Its health is known, the first frame comes next. Who keeps its music for later overrides this.</summary>
    protected virtual void Begin() => StartMusic();

    protected void StartMusic() => game.StartPlaylist(bossBattlePlaylist);

    protected override void OnStarted() => StartRoutine(StartLate());

    /// <summary>The parts take their health from the difficulty first.</summary>
    IEnumerator StartLate()
    {
        yield return null;
        FillBar();
        init = true;
        Begin();
    }

    /// <summary>The health of the parts as it is now is the whole bar: at the start, and when a new form begins.</summary>
    protected void FillBar()
    {
        totalHP = hpMax = CountHealth();
        passed.Clear();
        bar.max = bar.value = hpMax;
    }

    protected sealed override void OnFrame()
    {
        if (!init || state < 0 || Time.delta == 0) return;
        bar.value = totalHP = CountHealth();
        if (totalHP > 0 || hasMore)
        {
            Fight();
            return;
        }
        // who loses the last ship with it has not won
        if (game.playerLives == 0) return;
        state = Beaten;
        OnBeaten();
        bossEndRoutine?.EndBattle();
    }

    /// <summary>The touch of a shard can take a part below 0.</summary>
    float CountHealth()
    {
        float sum = 0;
        foreach (var part in parts) sum += MathF.Max(0, part.enemyHP);
        return sum;
    }

    /// <summary>True once: when no more than this share of its health is left.</summary>
    protected bool FallsTo(float share) => totalHP <= hpMax * share && passed.Add(share);

    /// <summary>Brings the items of a round, once.</summary>
    protected void GiveItems(int round) => bossInBattleSpawner?.TriggerRound(round);
}
