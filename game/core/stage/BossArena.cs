namespace Shardwake;

/// <summary>
/// A stage for a battle: its rail stands in the origin, and its end comes with the boss's.
/// <para>A boss's scene makes one, gives it the <see cref="Items"/> of each round, an <see cref="Intro"/>, and last the
/// boss, by <see cref="Fight"/>. Boss rush, a continue and players without cutscenes begin with the fight at once.</para>
/// </summary>
public sealed class BossArena
{
    const float ItemGap = 3;

    readonly Scene scene;
    readonly string battleMusic;
    readonly BossInBattleSpawner items = new();

    /// <summary>Items come in here, one above the other: never on the ship, and where it can leave them. They fly 6 to the right, then drift back.</summary>
    public float itemsX = -2;

    public readonly StageScene stage;

    /// <summary>The last boss says so here.</summary>
    public readonly Enm_BossEndRoutine ending = new();

    /// <param name="battleMusic">Begins with the battle; until then something stirs.</param>
    /// <param name="name">The key of the boss's name.</param>
    public BossArena(Scene scene, string battleMusic, AmbientSetupClass light, Sky sky, string name)
    {
        (this.scene, this.battleMusic) = (scene, battleMusic);
        Music.Find(battleMusic); // reads it now, not in the middle of the fight
        stage = new StageScene(scene, Playlists.Omen, light, sky, name);
        (stage.rail.ctStopCamera, stage.rail.camSpeedFactor) = (true, 0);
        scene.Add("Battle", o => o.Add(ending).Add(items));
    }

    public void Items(int round, params Template[] given) =>
        items.rounds[round] = [.. given.Select((item, i) => (item, new Vector3(itemsX, ItemGap * ((given.Length - 1) / 2f - i), 0)))];

    /// <summary>Three shots, and what is seen only in them.</summary>
    public void Intro(int message, SceneObject[] props, Shot first, Shot second, Shot third)
    {
        stage.director.Intro(message, first, second, third);
        stage.director.enableForCutscene = props;
        foreach (var prop in props) scene.Add(prop);
    }

    /// <summary>The boss and whatever else waits for the end of the intro. It dies where the boss is.</summary>
    public void Fight(SceneObject boss, params SceneObject[] others)
    {
        var battle = boss.Get<BossBattle>()!;
        (battle.bossEndRoutine, battle.bossInBattleSpawner, battle.bossBattlePlaylist) = (ending, items, battleMusic);
        (ending.bossExplosionPosition, ending.waitForExploTrigger) = (boss, battle.breaksLate);
        stage.director.disableDuringCutscene = [boss, .. others];
        foreach (var item in stage.director.disableDuringCutscene) scene.Add(item);
    }
}
