namespace Shardwake.Tools;

/// <summary>Where it would rather be, and what it does with its energy.</summary>
public sealed partial class Pilot
{
    const float HomeX = -8.5f, FieldSize = 18, LeastDistance = 2, InLine = 1.2f, LongestChase = 4;

    /// <summary>Charged shots are for the tough. They end before the blade has nothing left.</summary>
    const float Tough = 8, ChargeFrom = 60, ChargeTo = 30, LastDrop = 5;
    const int FewOrbs = 3;

    Enm_HP_Manager? target;

    /// <summary>Where items were at the last look.</summary>
    Dictionary<SceneObject, Vector3> items = [];

    /// <summary>An item that helps; else the height of the next one to shoot at, from where shots have time to come.</summary>
    Vector2 Choose()
    {
        target = FindTarget();
        if (!leavesItems && FindItem() is { } item) return InLane(item);
        var home = new Vector2((view.BorderLeft + view.BorderRight) / 2 + HomeX, (view.BorderTop + view.BorderBottom) / 2);
        return InLane(target != null ? home with { Y = target.owner.position.Y } : home);
    }

    /// <summary>Items drift: the place where it can meet the one that is reached first.</summary>
    Vector2? FindItem()
    {
        var before = items;
        items = World.current.roots.Where(thing => Helps(thing) && view.CheckPos(thing)).ToDictionary(thing => thing, thing => thing.position);
        var scroll = new Vector2(view.GetCamScrollSpeed(), 0);
        (float time, Vector2 place)? first = null;
        foreach (var (item, at) in items)
        {
            var drift = before.TryGetValue(item, out var was) ? Flat(at - was) / (ThinkEvery * Time.Step) - scroll : Vector2.Zero;
            for (float time = 0.1f; time < LongestChase && (first == null || time < first.Value.time); time += 0.1f)
            {
                var place = Flat(at) + drift * time;
                if (place.X < view.BorderLeft) break;
                if (Vector2.Distance(place, Flat(ship)) <= speed * time) first = (time, place);
            }
        }
        return first?.place;
    }

    /// <summary>The nearest ahead; who brings a gift comes first, and a boss before those who help it.</summary>
    Enm_HP_Manager? FindTarget() => Physics.Near(view.linkedEntCenter!.position, FieldSize, Layers.Enemies)
        .Where(thing => thing.owner.position.X > ship.X + LeastDistance && view.CheckPos(thing.owner) && !(leavesItems && thing.owner.layer == Layers.Carriers))
        .OrderBy(thing => thing.owner.layer == Layers.Carriers ? 0 : thing.owner.GetInParents<BossBattle>() != null ? 1 : 2).ThenBy(thing => thing.owner.position.X)
        .Select(thing => thing.owner.GetInParents<Enm_HP_Manager>())
        .FirstOrDefault(health => health is { isInvulnerable: false, enemyHP: > 0 });

    bool Helps(SceneObject thing)
    {
        if (thing.Get<ItemOneUp>() != null || savesCrew && thing.Get<ArcAstronaut>() != null) return true;
        if (thing.Get<MovItem>() is not { } item) return false;
        if (item.missiles > 0) return game.playerWpnTypeSecondary != item.missiles || game.playerWpnLevelSecondary < 2;
        if (item.mainWeapon > 0) return game.playerWpnType != item.mainWeapon && (favourite == null || thing.template == favourite);
        return game.playerForceLevel < 4;
    }

    bool WantsToCharge()
    {
        float energy = game.playerCurrentEnergy;
        // each pause costs the time to gather again
        if (isGreedy) return energy > (pressed.charges ? LastDrop : ChargeFrom);
        return target is { enemyHP: > Tough } && MathF.Abs(target.owner.position.Y - ship.Y) < InLine && energy > (pressed.charges ? ChargeTo : ChargeFrom);
    }

    /// <summary>Energy that only the button brings.</summary>
    bool SeesOrbs() => World.current.roots.Count(thing => thing.Get<EnergyOrb>() != null
        && Vector3.Distance(thing.position, ship) is var far && far > craft.attractScript.attractRadiusInactive && far < craft.attractScript.attractRadiusActive)
        >= (isGreedy ? 1 : FewOrbs);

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
