namespace Shardwake;

/// <summary>
/// Plays a stage ahead of the player, unseen and as fast as it can: whatever happens for the first time waits for the
/// compiler and for models to be built, and that must not be in the middle of a fight.
/// </summary>
public static class Rehearsal
{
    const int MostSeconds = 300;

    static readonly Dictionary<string, Thread> begun = [];

    /// <summary>For the stage that has just opened, or, before any has, for those that can come first.</summary>
    public static void Prepare(string scene)
    {
        if (StageTable.Find(scene) is { kind: not StageKind.Menu } flight) Begin(flight.scene);
        else foreach (int first in new[] { StageTable.FirstMission, StageTable.Tutorial }) Begin(StageTable.Find(first)!.scene);
    }

    /// <summary>In the background, once for each scene. The thread ends with the stage.</summary>
    public static Thread Begin(string scene)
    {
        if (begun.TryGetValue(scene, out var thread)) return thread;
        begun[scene] = thread = new Thread(() => Play(scene)) { IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;
    }

    static void Play(string scene)
    {
        Log.listener = static (_, _) => { };
        using var world = new World();
        if (StageTable.Find(scene) is not { } stage || !Game.Start(world, stage.id, prepare: static game => game.cutscenesEnabled = false)) return;
        GameManager.instance.playerLives = 99;
        Input.player.Set(Actions.Fire, 1);
        for (int frame = 0; frame < MostSeconds * 60 && !CameraManager.isStageOver; frame++)
        {
            Input.player.Set(Actions.Vertical, MathF.Sin(frame * 0.03f));
            world.Step();
        }
    }
}
