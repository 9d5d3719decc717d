/*
 * Sorts the renderers in view into four lists by blend and surface, and notes a distance for
 * solids, veils and tops. The lists are refilled on each call and are not put in order here.
 */
namespace Shardwake.Engine;

/// <summary>All that the camera sees, sorted by how it is drawn.</summary>
sealed class InView(Foresight foresight)
{
    public readonly List<(float farEnd, MeshRenderer mesh)> solids = [];
    public readonly List<(float depth, Renderer renderer)> veils = [], tops = [];
    public readonly List<Renderer> lights = [];

    public void Sort(World world, in FrameBlock frame)
    {
        solids.Clear();
        veils.Clear();
        tops.Clear();
        lights.Clear();
        var frustum = new Frustum(frame.viewProjection);
        var (eye, forward) = (frame.eye.AsVector3(), Camera.main?.depthWay ?? frame.viewForward.AsVector3());
        foreach (var renderer in world.visuals.renderers)
        {
            var blend = renderer.surface.blend;
            // Only blended things are skipped at zero alpha; solid ones stay.
            if (blend != Blend.Solid && renderer.color.a <= 0) continue;
            var bounds = renderer.bounds;
            if (frustum.Sees(bounds)) Wait(renderer, bounds);
        }
        // These skip the frustum test, as they are to be drawn even out of sight.
        foreach (var later in foresight.Next(world.visuals))
            if (!later.running) Wait(later, later.bounds);

        void Wait(Renderer renderer, in Bounds bounds)
        {
            if (renderer.surface.blend == Blend.Additive) lights.Add(renderer);
            else if (renderer.surface.blend == Blend.Solid && renderer is MeshRenderer mesh) solids.Add((Vector3.Distance(bounds.center, eye) + bounds.extents.Length(), mesh));
            else (renderer.surface.isOnTop ? tops : veils).Add((Vector3.Dot(renderer.middle - eye, forward), renderer));
        }
    }
}
