namespace Shardwake;

/// <summary>The units in which stages are written, and small helpers for objects in them.</summary>
public static class Lib
{
    /// <summary>Ticks a second.</summary>
    public const float vadTimeFac = 16.6875f;
    /// <summary>World units in a written distance; the screen is 1,800 of those wide.</summary>
    public const float vadDistFac = 0.01724435f;
    /// <summary>World units a second in a written speed; at 10, eleven seconds lead over the screen.</summary>
    public const float vadDistOverTimeFac = 0.2877651f;
    /// <summary>The step for which the speeds of shots were written.</summary>
    public const float vadOriginalTimeStep = 0.267f;

    const float GroundReach = 50;

    /// <summary>What its renderers fill at scale 1; empty without any.</summary>
    public static Bounds GetBounds(SceneObject go)
    {
        var scale = go.localScale;
        go.localScale = Vector3.One;
        Bounds? all = null;
        foreach (var renderer in Renderers(go))
            all = all is { } soFar ? soFar.Grow(renderer.bounds) : renderer.bounds;
        go.localScale = scale;
        return all ?? default;
    }

    /// <summary>Turns it fully to the target, each angle the short way round.</summary>
    public static void ClerpRotateObject(SceneObject go, Vector3 targetRotation)
    {
        var now = go.eulerAngles;
        go.eulerAngles = new Vector3(
            Mathfx.Clerp(now.X, targetRotation.X, 1), Mathfx.Clerp(now.Y, targetRotation.Y, 1), Mathfx.Clerp(now.Z, targetRotation.Z, 1));
    }

    /// <summary>The height of the ground below, or 0 over an abyss.</summary>
    public static float GetGroundHeight(Vector3 pos) =>
        Physics.Line(pos, pos - new Vector3(0, GroundReach, 0), Layers.Ground, out var hit) ? hit.point.Y : 0;

    /// <summary>Spans a picture of length 1 between two points: beams, rails.</summary>
    public static void Stretch(SceneObject sprite, Vector3 start, Vector3 target, bool mirrorZ)
    {
        var way = target - start;
        float length = way.Length();
        sprite.position = (start + target) / 2;
        if (length > 0) sprite.rotation = Turn.Between(Vector3.UnitX, way / length * (mirrorZ ? -1 : 1));
        sprite.localScale = sprite.localScale with { X = length };
    }

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        RotatePointAroundPivot(point, pivot, Turn.Euler(angles));

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Quaternion rotation) =>
        pivot + Vector3.Transform(point - pivot, rotation);

    public static void SetUVCoordinates(Renderer targetRenderer, Vector2 uvCoordinates) => targetRenderer.pictureOffset = uvCoordinates;

    public static void SetAlpha(Renderer targetRenderer, float targetAlpha) => targetRenderer.color = targetRenderer.color.WithAlpha(targetAlpha);

    public static void SetAlpha(SceneObject targetObject, float targetAlpha)
    {
        if (targetObject.Get<Renderer>() is { } renderer) SetAlpha(renderer, targetAlpha);
    }

    /// <summary>For its direct children; itself and what is deeper stay as they are.</summary>
    public static void SetChildrenInvisible(SceneObject target) => SetVisible(target, false);
    public static void SetChildrenVisible(SceneObject target) => SetVisible(target, true);

    /// <summary>Scatters angles by up to half the range each.</summary>
    public static Vector3 VecRandomize(Vector3 vec, float range) =>
        vec + new Vector3(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)) * range;

    static void SetVisible(SceneObject target, bool visible)
    {
        foreach (var renderer in Renderers(target)) renderer.enabled = visible;
    }

    /// <summary>Its own, and those of children that are switched on.</summary>
    static IEnumerable<Renderer> Renderers(SceneObject at)
    {
        foreach (var component in at.components)
            if (component is Renderer renderer) yield return renderer;
        foreach (var child in at.children)
            if (child.active)
                foreach (var renderer in Renderers(child)) yield return renderer;
    }
}
