using System.Collections.Concurrent;
using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>A decent player: the harder the game, the quicker the hands.</summary>
sealed record Player(string name, int difficulty, float delay);

/// <summary>What the ship has at the start.</summary>
sealed record Outfit(string name, int shards, int missiles, float energy);

/// <summary>One flight from the start to the goal, or one fight until the boss is beaten.</summary>
sealed class Trial
{
    /// <summary>Seconds over which the crowd on the screen is averaged.</summary>
    public const int Stretch = 20;
    const int MostSeconds = 400, FramesBetweenLooks = 6, ManyLives = 50;
    const float FieldSize = 20;

    public readonly List<(int looks, int enemies, int shots)> stretches = [];
    public readonly int hits, ships, shards;

    /// <summary>What a boss did, by the names of its states, and what flew at the pilot.</summary>
    public readonly HashSet<string> deeds = [];
    public readonly float seconds;
    public readonly bool isOver;

    public Trial(Stage stage, Player player, Outfit outfit, int seed)
    {
        using var world = Trials.Begin(stage.id, player.difficulty, seed);
        (game.playerLives, game.playerForceLevel, game.playerCurrentEnergy) = (ManyLives, outfit.shards, outfit.energy);
        (game.playerWpnTypeSecondary, game.playerWpnLevelSecondary) = (Math.Min(1, outfit.missiles), outfit.missiles);
        var pilot = Trials.PilotLike(player, seed);
        BossBattle? boss = null;
        int frame = 0;
        for (; frame < MostSeconds * 60 && !isOver; frame++)
        {
            var (lives, health) = (game.playerLives, view.playerStats!.currentHealth);
            shards = game.playerForceLevel;
            pilot.Act();
            world.Step();
            if (frame % FramesBetweenLooks == 0) boss ??= world.Find<BossBattle>();
            if (boss != null && States(boss.GetType()).TryGetValue(boss.state, out string? state)) deeds.Add(state);
            isOver = game.currentStage != stage.id || CameraManager.isStageOver || boss is { state: < 0 };
            if (isOver) continue;
            if (game.playerLives < lives) ships++;
            if (game.playerLives < lives || view.playerStats!.currentHealth < health) hits++;
            if (frame % FramesBetweenLooks == 0) Count(frame / (Stretch * 60));
        }
        seconds = frame / 60f;
    }

    /// <summary>A boss's public constants name what it does. Who has none is known by what it sends out.</summary>
    static Dictionary<int, string> States(Type boss) => names.GetOrAdd(boss, type => type.GetFields()
        .Where(field => field.IsLiteral && field.FieldType == typeof(int) && field.DeclaringType == type)
        .DistinctBy(field => field.GetRawConstantValue()).ToDictionary(field => (int)field.GetRawConstantValue()!, field => field.Name));

    static readonly ConcurrentDictionary<Type, Dictionary<int, string>> names = [];

    void Count(int stretch)
    {
        if (stretches.Count == stretch) stretches.Add(default);
        var seen = Physics.Near(view.linkedEntCenter!.position, FieldSize, 1 << Layers.EnemyEnts | 1 << Layers.EnemyShots)
            .Select(thing => thing.owner).Where(view.CheckPos).ToArray();
        foreach (var thing in seen)
            if (thing.template != null) deeds.Add(thing.template.name);
        var (looks, enemies, shots) = stretches[stretch];
        enemies += seen.Select(item => item.GetInParents<Enm_HP_Manager>()).OfType<Enm_HP_Manager>().Distinct().Count();
        stretches[stretch] = (looks + 1, enemies, shots + seen.Count(item => item.tag == Tags.EnemyShot));
    }
}
