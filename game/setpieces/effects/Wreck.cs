/*
 * Copies the visible solid meshes of a hull into a new object in the world, so that the wreck
 * doesn't depend on the hull afterwards. The copy carries a barrage of small blasts and this
 * component, which moves and turns it until a big explosion ends it.
 */
namespace Shardwake;

/// <summary>The hull of something big: it drifts on, burns here and there, and goes up.</summary>
public sealed class Wreck : Component
{
    const float Seconds = 0.55f;
    static readonly Vector3 sinking = new(0, -0.8f, 0), roll = new(25, 0, 40);

    float age;

    /// <summary>Takes over the looks of a hull that is about to vanish.</summary>
    public static void Leave(SceneObject hull)
    {
        var wreck = new SceneObject("Wreck") { localPosition = hull.position, localRotation = hull.rotation };
        // Each part is placed relative to the hull, because the wreck stands and turns as the hull
        // did.
        foreach (var part in hull.All<MeshRenderer>().Where(part => part.owner.activeInWorld && part.surface.blend == Blend.Solid))
            wreck.Child(new SceneObject(part.owner.name)
            {
                localPosition = hull.ToLocal(part.owner.position),
                localRotation = Quaternion.Inverse(hull.rotation) * part.owner.rotation,
                localScale = part.owner.worldScale,
            }.Add(new MeshRenderer(part.mesh) { surface = part.surface, color = Color.White * 0.6f }));
        // Five blasts 0.09 seconds apart take about 0.36 seconds, so they are through before the
        // wreck goes up at 0.55.
        World.current.Add(wreck
            .Add(new Barrage(EffectTemplates.SmallExplosion) { count = 5, pause = 0.09f, reach = new(1.2f, 0.9f, 0.3f) })
            .Add(new Wreck()));
    }

    protected override void OnFrame()
    {
        age += Time.delta;
        // The scroll speed is added so that it keeps pace with the view while it sinks.
        owner.position += (sinking + new Vector3(view.GetCamScrollSpeed(), 0, 0)) * Time.delta;
        owner.Rotate(roll * Time.delta);
        if (age < Seconds) return;
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        Audio.Play(Sounds.ExplosionLarge, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        game.rumblePresets.RumbleExploMedium();
        owner.Destroy();
    }
}
