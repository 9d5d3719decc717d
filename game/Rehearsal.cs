namespace Shardwake;

/// <summary>
/// Plays a stage ahead of the player, unseen and as fast as it can: whatever happens for the first time waits for the
/// compiler and for models to be built, and that must not be in the middle of a fight.
/// </summary>
public static class Rehearsal
{
    const int MostSeconds = 300, FramesInTurn = 240;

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
        if (StageTable.Find(scene) is not { } stage) return;
        // the hardest game has all that an easy one has, and more
        if (!Game.Start(world, stage.id, prepare: static game => (game.cutscenesEnabled, game.difficulty) = (false, 3))) return;
        game.playerLives = 99;
        for (int frame = 0; frame < MostSeconds * 60 && !CameraManager.isStageOver; frame++)
        {
            Fight(game, frame);
            world.Step();
        }
    }

    /// <summary>With one weapon after the other, and always strong enough to see a boss fall.</summary>
    static void Fight(GameManager game, int frame)
    {
        int turn = frame / FramesInTurn;
        (game.playerForceLevel, game.playerCurrentEnergy, game.playerWpnType) = (4, 100, turn / 2 % MainWeapons.All.Length);
        (game.playerWpnTypeSecondary, game.playerWpnLevelSecondary) = (turn % (Missiles.All.Length + 1), 2);
        Input.player.Set(Actions.Fire, turn % 2 == 0 ? 1 : 0);
        Input.player.Set(Actions.GaugeShot, turn % 2);
        Input.player.Set(Actions.Blade, frame % FramesInTurn == 0 ? 1 : 0);
        Input.player.Set(Actions.Vertical, MathF.Sin(frame * 0.03f));
        // it would miss this one
        if (frame == FramesInTurn && CameraManager.exists && view.linkedPlayerShip is { } ship) Pool.Spawn(ItemTemplates.OneUp, ship.position);
    }
}
