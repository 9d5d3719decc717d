namespace Shardwake.Tools;

/// <summary>Finds its way between walls: it looks along the rail for a lane that stays free.</summary>
public sealed partial class Pilot
{
    const int FramesBetweenLanes = 12;
    const float LaneStep = 0.75f, HalfLane = 0.85f, Edge = 0.8f;

    float? lane;
    int nextLanes;

    static Vector3 rail => view.entCenterHandler!.movementDirection;
    static Vector3 scroll => rail * view.GetCamScrollSpeed();
    static bool isFalling => MathF.Abs(rail.Y) > MathF.Abs(rail.X);

    /// <summary>The goal, moved aside to where nothing stands in the way.</summary>
    Vector2 InLane(Vector2 goal)
    {
        if (Time.frame >= nextLanes)
        {
            nextLanes = Time.frame + FramesBetweenLanes;
            lane = FindLane(isFalling ? goal.X : goal.Y);
        }
        return lane is not { } aside ? goal : isFalling ? goal with { X = aside } : goal with { Y = aside };
    }

    /// <summary>Far ahead counts more than the way there, and that more than where it would rather be.</summary>
    float? FindLane(float wanted)
    {
        // to the edge of the screen
        float far = isFalling ? ship.Y - view.BorderBottom : view.BorderRight - ship.X;
        if (FreeWay(wanted, far) >= far) return null;
        var (from, to) = isFalling ? (view.BorderLeft, view.BorderRight) : (view.BorderBottom, view.BorderTop);
        float here = isFalling ? ship.X : ship.Y, best = float.MinValue;
        float? found = null;
        for (float aside = from + Edge; aside <= to - Edge; aside += LaneStep)
        {
            float worth = FreeWay(aside, far) - MathF.Abs(aside - here) - 0.3f * MathF.Abs(aside - wanted);
            if (worth > best) (best, found) = (worth, aside);
        }
        return found;
    }

    /// <summary>How far it could fly on from there before it met a wall.</summary>
    float FreeWay(float aside, float far)
    {
        Vector3 start = isFalling ? ship with { X = aside } : ship with { Y = aside }, side = isFalling ? Vector3.UnitX : Vector3.UnitY;
        if (Physics.Near(start, HullSize, Layers.Ground).Any(wall => !wall.isTrigger)) return 0;
        foreach (float edge in (ReadOnlySpan<float>)[0, -HalfLane, HalfLane])
            if (Physics.Ray(start + side * edge, rail, far, Layers.Ground | 1 << Layers.Carriers, out var hit) && hit.collider.owner.GetInParents<Enm_HP_Manager>() == null)
                far = hit.distance;
        return far;
    }
}
