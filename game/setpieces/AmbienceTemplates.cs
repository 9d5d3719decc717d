/*
 * Builds small effects from surfaces and particle styles that all copies share, while the
 * renderers and particle systems are made inside each builder. A builder hands the renderer it has
 * just made to the component that drives it, so both must be given the same instance. The numbers
 * here only set the starting look.
 */
namespace Shardwake;

/// <summary>Haze, torn cables, flames and foam: what makes a place restless. A level puts it where it belongs.</summary>
public static class AmbienceTemplates
{
    static readonly Surface
        haze = Surface.Glass with { isLit = false, isFogged = false, picture = EffectPictures.Puff },
        foam = Surface.Glass with { isLit = false, picture = EffectPictures.Puff };

    /// <summary>
    /// The pull points up, so flames rise, while the sparks below are drawn down by 7. The end
    /// colour has an alpha of 0, so a particle fades out instead of vanishing at once.
    /// </summary>
    static readonly ParticleStyle burning = new()
    {
        rate = 34,
        duration = 4,
        speed = (0.6f, 2.2f),
        life = (0.4f, 0.9f),
        size = (0.5f, 1.1f),
        endSize = 0.3f,
        spread = 40,
        radius = 0.5f,
        color = new(1.9f, 0.9f, 0.3f, 0.7f),
        endColor = new(0.8f, 0.1f, 0.05f, 0),
        pull = new(0, 2.5f, 0),
    };

    static readonly ParticleStyle spitting = new()
    {
        rate = 26,
        speed = (1.5f, 5),
        life = (0.2f, 0.6f),
        size = (0.04f, 0.08f),
        color = Paints.Lamp * 2,
        endColor = Paints.Hazard.WithAlpha(0),
        pull = new(0, -7, 0),
        streak = 0.05f,
    };

    /// <summary>Thin dust between the camera and the field.</summary>
    public static readonly Template Haze = new("Haze", o =>
    {
        // The picture hangs on a child 4 units nearer along z, while the overlay sits on the
        // object itself and reaches it through this reference.
        var look = new SpriteRenderer { size = new(90, 60), surface = haze, color = Paints.Sand };
        o.Add(new HazeOverlay { rendHaze = look }).Child("Look", at: new(0, 0, -4), build: l => l.Add(look));
    });

    /// <summary>A torn cable: it spits sparks, and its light crackles.</summary>
    public static readonly Template TornCable = new("TornCable", o =>
    {
        // Flicker needs this very renderer, so it is made before the child that carries both.
        var arc = new SpriteRenderer { size = new(1.6f), surface = EffectPictures.Star, color = Paints.Thrust * 2 };
        o.Child("Arc", build: a => a.Add(arc).Add(new Flicker { rend = arc, alphaSpeed = 90 }))
            .Add(new PointLight { color = Paints.Thrust }).Add(new LightFxElectro())
            .Add(new Particles(spitting));
    });

    /// <summary>A patch of fire that burns down.</summary>
    public static readonly Template Scorch = new("Scorch", o =>
    {
        // FxScorch works on the same particles that the object shows.
        var flame = new Particles(burning) { surface = EffectPictures.Fire };
        o.Add(flame).Add(new FxScorch { pfxSystem = flame }).Add(new PfxAutoDestroy());
    });

    /// <summary>Lies on the sea.</summary>
    public static readonly Template Foam = new("Foam", o =>
    {
        // Two equal layers in the same place; FxFoam gets both and can treat them differently.
        var (a, b) = (Layer(o), Layer(o));
        o.Add(new FxFoam { rendFoamLayerA = a, rendFoamLayerB = b });
    });

    static SpriteRenderer Layer(SceneObject o)
    {
        // Facing the camera is off, or the turn that lays the 6 by 3 picture flat would not hold.
        var layer = new SpriteRenderer { size = new(6, 3), surface = foam, color = Paints.Snow, facesCamera = false };
        o.Child("Layer", turn: new(90, 0, 0), build: l => l.Add(layer));
        return layer;
    }
}
