using System.Numerics;
using Shardwake.Engine;

namespace Shardwake.Tools;

/// <summary>
/// Flies for tests and snapshots, with nothing but what a player has: it looks at the field and presses actions. It
/// weighs nine ways to steer by what they would meet within a second, then by where it would rather be.
/// </summary>
public sealed class Pilot
{
    const int ThinkEvery = 3;
    const float Sight = 12, HullSize = 0.9f, Comfort = 1.6f, ShipSpeed = 11.25f, HomeX = -8.5f;
    const float BladeReach = 2.6f;
    static readonly float[] moments = [0.08f, 0.2f, 0.35f, 0.55f, 0.8f];
    static readonly Vector2[] ways =
        [.. from x in new float[] { 0, 1, -1 } from y in new float[] { 0, 1, -1 } select x == 0 && y == 0 ? Vector2.Zero : Vector2.Normalize(new(x, y))];

    readonly record struct Danger(Vector3 place, Vector3 speed, Vector3 size, bool isShot);

    readonly List<Danger> dangers = [];
    Dictionary<Collider, Vector3> seen = [], seenBefore = [];

    static CameraManager view => CameraManager.instance;
    static Vector3 ship => view.linkedPlayerShip!.position;

    /// <summary>Call it before each step of the world.</summary>
    public void Act()
    {
        if (Time.frame % ThinkEvery != 0 || !CameraManager.exists || view is not { playerStats.canBeTargeted: true, cutsceneActive: false }) return;
        Look();
        var goal = Choose();
        var way = ways.MinBy(w => Risk(w) + 0.03f * Vector2.Distance(goal, Flat(ship) + w * ShipSpeed * 0.3f));
        Input.player.Set(Actions.Horizontal, way.X);
        Input.player.Set(Actions.Vertical, way.Y);
        Input.player.Set(Actions.Fire, 1);
        Input.player.Set(Actions.Blade, dangers.Any(d => d.isShot && Vector3.Distance(d.place, ship) < BladeReach) ? 1 : 0);
    }

    /// <summary>All that would hurt, and how it moves.</summary>
    void Look()
    {
        dangers.Clear();
        (seen, seenBefore) = (seenBefore, seen);
        seen.Clear();
        foreach (var thing in Physics.Near(ship, Sight, ~Layers.Ground))
        {
            if (!Hurts(thing)) continue;
            var box = thing.bounds;
            seen[thing] = box.center;
            var speed = seenBefore.TryGetValue(thing, out var before) ? (box.center - before) / (ThinkEvery * Time.Step) : Vector3.Zero;
            dangers.Add(new Danger(box.center, speed, box.extents, thing.owner.tag == Tags.EnemyShot));
        }
        LookAtLightning();
    }

    /// <summary>A thread shows where it is about to strike.</summary>
    void LookAtLightning()
    {
        const int steps = 10;
        foreach (var rings in World.current.roots.Where(root => root.Get<S01_SpaceRingsController>() is { isActive: true }))
            foreach (var bolt in rings.All<LightningBolt>().Where(bolt => bolt.isStriking || bolt.warning > 0.2f))
                for (int i = 0; i <= steps; i++)
                {
                    var at = Vector3.Lerp(bolt.start.position, bolt.end.position, (float)i / steps);
                    dangers.Add(new Danger(at with { Z = ship.Z }, default, new Vector3(0.5f), isShot: false));
                }
    }

    static bool Hurts(Collider thing) =>
        thing.enabled && thing != view.linkedPlayerShipCollider && thing.owner.Get<LightningBolt>() == null
        && (thing.isTrigger ? thing.owner.tag == Tags.DamageArea : Physics.LayersTouch(Layers.Player, thing.owner.layer));

    /// <summary>How near something comes on this way; touching it early is the worst.</summary>
    float Risk(Vector2 way)
    {
        float risk = 0;
        var scroll = new Vector3(view.GetCamScrollSpeed(), 0, 0);
        foreach (float moment in moments)
        {
            var steered = ship + new Vector3(way * ShipSpeed * moment, 0);
            var at = scroll * moment + new Vector3(
                Math.Clamp(steered.X, view.BorderLeft, view.BorderRight), Math.Clamp(steered.Y, view.BorderBottom, view.BorderTop), steered.Z);
            float nearest = Comfort;
            foreach (var danger in dangers)
            {
                var gap = Vector3.Abs(at - danger.place - danger.speed * moment) - danger.size;
                nearest = Math.Min(nearest, Vector3.Max(gap, Vector3.Zero).Length());
            }
            if (Physics.Near(at, HullSize, Layers.Ground).Any(wall => !wall.isTrigger)) nearest = 0;
            risk += nearest < HullSize ? (10 + HullSize - nearest) / (1 + moment) : Comfort - nearest;
        }
        return risk;
    }

    /// <summary>An item when there is one; else the height of the next enemy, from where shots have time to come.</summary>
    static Vector2 Choose()
    {
        var home = new Vector2((view.BorderLeft + view.BorderRight) / 2 + HomeX, (view.BorderTop + view.BorderBottom) / 2);
        SceneObject? item = null, enemy = null;
        foreach (var thing in World.current.roots)
        {
            if (!view.CheckPos(thing)) continue;
            if (thing.Get<MovItem>() != null) item = thing;
            else if (thing.tag == Tags.Enemy && thing.position.X > ship.X + 2 && (enemy == null || thing.position.X < enemy.position.X)) enemy = thing;
        }
        return item != null ? Flat(item.position) : enemy != null ? home with { Y = enemy.position.Y } : home;
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
