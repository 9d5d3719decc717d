using System.Numerics;
using Shardwake.Engine;

namespace Shardwake.Tools;

/// <summary>Where it would rather be, and what it does with its energy.</summary>
public sealed partial class Pilot
{
    const float HomeX = -8.5f, FieldSize = 18, LeastDistance = 2, InLine = 1.2f;

    /// <summary>Charged shots are for the tough. They end before the blade has nothing left.</summary>
    const float Tough = 8, ChargeFrom = 60, ChargeTo = 30;
    const int FewOrbs = 3;

    Enm_HP_Manager? target;

    /// <summary>An item that helps; else the height of the next one to shoot at, from where shots have time to come.</summary>
    Vector2 Choose()
    {
        var home = new Vector2((view.BorderLeft + view.BorderRight) / 2 + HomeX, (view.BorderTop + view.BorderBottom) / 2);
        target = FindTarget();
        var item = World.current.roots.Where(thing => Helps(thing) && view.CheckPos(thing)).MinBy(thing => Vector3.Distance(thing.position, ship));
        return item != null ? Flat(item.position) : target != null ? home with { Y = target.owner.position.Y } : home;
    }

    /// <summary>The nearest ahead; who brings a gift comes first.</summary>
    static Enm_HP_Manager? FindTarget() => Physics.Near(view.linkedEntCenter!.position, FieldSize, Layers.Enemies)
        .Where(thing => thing.owner.position.X > ship.X + LeastDistance && view.CheckPos(thing.owner))
        .OrderBy(thing => thing.owner.layer == Layers.Carriers ? 0 : 1).ThenBy(thing => thing.owner.position.X)
        .Select(thing => thing.owner.GetInParents<Enm_HP_Manager>())
        .FirstOrDefault(health => health is { isInvulnerable: false, enemyHP: > 0 });

    static bool Helps(SceneObject thing)
    {
        if (thing.Get<ItemOneUp>() != null) return true;
        if (thing.Get<MovItem>() is not { } item) return false;
        var game = GameManager.instance;
        int type = item.itemType % 10 + 1;
        return (item.itemType / 10) switch
        {
            1 => game.playerForceLevel < 4,
            2 => game.playerWpnType != type,
            _ => game.playerWpnTypeSecondary != type || game.playerWpnLevelSecondary < 2,
        };
    }

    bool WantsToCharge() =>
        target is { enemyHP: > Tough } && MathF.Abs(target.owner.position.Y - ship.Y) < InLine
        && GameManager.instance.playerCurrentEnergy > (pressed.charges ? ChargeTo : ChargeFrom);

    /// <summary>Energy that only the button brings.</summary>
    static bool SeesOrbs() => World.current.roots.Count(thing => thing.Get<EnergyOrb>() != null
        && Vector3.Distance(thing.position, ship) is var far && far > craft.attractScript.attractRadiusInactive && far < craft.attractScript.attractRadiusActive)
        >= FewOrbs;

    /// <summary>A shot that it can't get away from must be cut.</summary>
    bool MeetsShot(Vector2 from, Vector2 way)
    {
        for (int i = 0; moments[i] < 0.4f; i++)
        {
            var at = Place(from, way, moments[i]);
            if (ahead[i].Any(danger => danger.isShot && danger.Gap(at) < HullSize)) return true;
        }
        return false;
    }
}
