using Shardwake.Tools;

namespace Shardwake.Tests;

/// <summary>The whole game without a window, in any stage, with somebody at the keys.</summary>
public sealed class GameWorld : IDisposable
{
    readonly TestWorld test = new();

    /// <param name="cutscenes">Off by default: the ship is in flight at once.</param>
    public GameWorld(int stage = 110, int difficulty = 1, bool cutscenes = false, string saveFile = "", Controllers? controllers = null,
        ServiceProvider? provider = null, bool isDeveloper = false)
    {
        var services = new Services { preferences = new(saveFile), controllers = controllers, provider = provider, isDeveloper = isDeveloper };
        Assert.True(Game.Start(world, stage, services, game => (game.difficulty, game.cutscenesEnabled) = (difficulty, cutscenes)));
    }

    public World world => test.world;
    public GameManager game => GameManager.instance;
    public UIManager ui => UIGroup.instance.uiManager;
    public EntCenter_Handler rail => view.entCenterHandler!;

    /// <summary>Of the screen, in the plane of play.</summary>
    public Vector3 middle => rail.owner.position;
    public PlayerShip ship => view.playerShip!;
    public bool isFlight => CameraManager.exists && view.entCenterHandler != null;

    public List<string> errors => test.errors;
    public bool expectsErrors
    {
        set => test.expectsErrors = value;
    }

    public void Step(int frames = 1) => world.Step(frames);

    /// <summary>Fails when it hasn't happened after so many seconds of play.</summary>
    public void StepUntil(Func<bool> condition, float seconds = 10)
    {
        for (int left = (int)(seconds * 60); !condition(); left--)
        {
            Assert.True(left > 0, $"Not within {seconds} s, in stage {game.currentStage}");
            world.Step();
        }
    }

    public void ReadIn(int language)
    {
        game.langText = language;
        LocalizationManager.instance.UpdateTextDatabases();
    }

    /// <summary>What doesn't fit gets smaller, but must stay easy to read.</summary>
    public void CheckRoom(IEnumerable<UIText> texts) => Assert.All(texts.Where(text => text.text != ""), text =>
        Assert.True(text.wraps ? text.measured.Y <= text.owner.Get<UIRect>()!.size.Y + 1 : text.measured.Y >= 0.7f * 1.3f * text.size, $"{LocalizationManager.Languages[game.langText - 1]}: too long for its place: {text.text}"));

    /// <summary>A quick pilot with four shards and the laser wins within two minutes, with a ship left and all items given.</summary>
    /// <returns>All its states until then.</returns>
    public HashSet<int> BeatWhenArmed(BossBattle boss)
    {
        var states = new HashSet<int>();
        (game.playerForceLevel, game.playerWpnType) = (4, 1);
        var pilot = new Pilot { delay = 0.1f };
        StepUntil(seconds: 120, condition: () =>
        {
            pilot.Act();
            states.Add(boss.state);
            return boss.state < 0;
        });
        Assert.True(game.playerLives > 0);
        Assert.Empty(boss.bossInBattleSpawner!.rounds);
        return states;
    }

    /// <summary>Until the ship is in full control.</summary>
    public void FlyIn() => StepUntil(() => ship.controlAbility == 1);

    /// <summary>Those on objects that stand on their own.</summary>
    public IEnumerable<T> All<T>() where T : Component => world.roots.Select(root => root.Get<T>()).OfType<T>();
    public int Count<T>() where T : Component => All<T>().Count();

    public void Hold(int action, float value = 1) => Input.player.Set(action, value);
    public void Release(int action) => Input.player.Set(action, 0);

    public void Press(int action)
    {
        Hold(action);
        Step();
        Release(action);
        Step();
    }

    public SceneObject Add(string name, Vector3 at, params Component[] components)
    {
        var made = new SceneObject(name) { localPosition = at };
        foreach (var component in components) made.Add(component);
        return world.Add(made);
    }

    public void Dispose() => test.Dispose();
}
