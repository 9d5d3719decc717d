/*
 * Samples keys for position, turn and scale separately, then moves the target's local transform
 * the given share of the way there. A share of 1 lands on the track; less blends from where the
 * target is now.
 */
namespace Shardwake.Engine;

/// <summary>How one child moves during a state: keys at 0 to 1, eased between. What stays null is left alone.</summary>
public sealed record PoseTrack(string child, params PoseKey[] keys)
{
    internal void Apply(SceneObject target, float at, float share)
    {
        if (Value(at, static key => key.position) is { } position) target.localPosition = Vector3.Lerp(target.localPosition, position, share);
        if (Value(at, static key => key.turn) is { } turn) target.localRotation = Quaternion.Slerp(target.localRotation, Turn.Euler(turn), share);
        if (Value(at, static key => key.scale) is { } scale) target.localScale = Vector3.Lerp(target.localScale, scale, share);
    }

    Vector3? Value(float at, Func<PoseKey, Vector3?> part)
    {
        (float at, Vector3 value)? before = null;
        // Keys must stand in ascending order, since the first later one ends the search.
        foreach (var key in keys)
        {
            if (part(key) is not { } value) continue;
            if (key.at > at)
            {
                if (before is not { } from) return value;
                // Between keys at 0.2 and 0.6, 0.3 gives 0.25, eased to 0.156.
                float share = (at - from.at) / (key.at - from.at);
                return Vector3.Lerp(from.value, value, share * share * (3 - 2 * share));
            }
            before = (key.at, value);
        }
        // Past the last key its value holds; null when no key sets this part.
        return before?.value;
    }
}

public readonly record struct PoseKey(float at, Vector3? position = null, Vector3? turn = null, Vector3? scale = null);
