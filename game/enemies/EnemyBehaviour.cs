namespace Shardwake;

/// <summary>
/// How an enemy moves and attacks. It starts in <see cref="Component.OnStarted"/>, when the spawner has written the
/// group's data, and acts in <see cref="Component.OnFrame"/>. Timers and progress run on <see cref="Clock"/>.
/// </summary>
[Order(Acts.Behaviour)]
public abstract class EnemyBehaviour : Component
{
    protected Enm_HP_Manager hpManager = null!;
    protected Enm_Kill enmKill = null!;
    protected ScreenBoundsCheck screenBoundsCheck = null!;
    Enm_Weapon[] weapons = [];

    protected override void OnCreated()
    {
        hpManager = owner.GetInParents<Enm_HP_Manager>()!;
        enmKill = owner.GetInParents<Enm_Kill>()!;
        screenBoundsCheck = owner.GetInParents<ScreenBoundsCheck>()!;
        weapons = [.. owner.All<Enm_Weapon>()];
    }

    // ---- where it is, and with whom ----

    protected static SceneObject entCenter => view.linkedEntCenter!;

    protected bool isInside => screenBoundsCheck.enmInside;
    protected int serialNumber => hpManager.serialNumber;

    /// <summary>At least 1: it can be divided by.</summary>
    protected int groupSize => Math.Max(1, hpManager.spawnAmountMax);
    protected Spawner? spawnerScript => hpManager.parentSpawnerScript;
    protected SceneObject[] targetNodes => spawnerScript?.targetNodes ?? [];

    /// <summary>A point that the level has set for its group, from 0 on. An enemy does without when there is none.</summary>
    protected Vector3? Node(int number, bool isOptional = false)
    {
        if (number >= 0 && number < targetNodes.Length) return targetNodes[number].position;
        if (!isOptional) Log.Warning($"{GetType().Name}: No target node found!");
        return null;
    }

    /// <summary>The first node of its group, moved by its own place in the line: they arrive as they have set out.</summary>
    protected Vector3 ArrivalPoint() => (Node(0) ?? owner.position) + (spawnerScript?.spawnDistance ?? default) * (serialNumber - 1);

    /// <summary>1 when its first node lies above it, otherwise -1.</summary>
    protected int WayToNode() => Node(0, isOptional: true) is { } node && node.Y > owner.position.Y ? 1 : -1;

    /// <summary>A place on the screen, by written distances from its middle.</summary>
    protected static Vector3 OnScreen(float x, float y = 0, float z = 0) => entCenter.position + new Vector3(x, y, z) * Lib.vadDistFac;

    /// <summary>The ship, while there is one to aim at.</summary>
    protected static SceneObject? target => view.playerStats is { isActive: true, currentHealth: > 0 } ? view.linkedPlayerShip : null;

    /// <summary>Guns of bosses fire from any distance: their owners hold fire while nobody could get out of its way.</summary>
    protected bool IsNear(float distance) => target is { } ship && Vector3.Distance(ship.position, owner.position) < distance;

    // ---- what it does ----

    /// <summary>At a written speed: at 10, eleven seconds lead over the screen.</summary>
    protected void Move(Vector3 way, float speed) => owner.position += way * (speed * Lib.vadDistOverTimeFac * Time.delta);
    protected void MoveForward(float speed) => Move(owner.forward, speed);

    /// <summary>Turns its nose to a point by at most so many radians in a sixtieth of a second.</summary>
    protected void TurnTowards(Vector3 point, float radians) =>
        owner.LookAt(owner.position + Turn.Towards(owner.forward, point - owner.position, radians * Time.delta / Time.Step));

    /// <summary>Starts a burst of one of its guns, numbered as they were fitted.</summary>
    protected void Fire(int gun = 0)
    {
        if (gun < weapons.Length && hpManager is not { isDoomed: true }) weapons[gun].setActive = true;
    }

    /// <summary>Every second one of a group fires a single time, from medium on, after so many ticks on the screen.</summary>
    /// <param name="idle">Runs down from above 0.</param>
    protected void FireOnce(ref float idle)
    {
        if (idle == 0 || !isInside || !Clock.CountDown(ref idle)) return;
        if (serialNumber % 2 == 0 && !Difficulty.isEasy) Fire();
    }

    /// <summary>It has struck a wall, or burst by itself: nobody gets anything for it.</summary>
    protected void Crash()
    {
        hpManager.countAsMissed = true;
        hpManager.Crashed();
    }

    protected void Sound(string group) => Audio.Play(group, owner.position);
}
