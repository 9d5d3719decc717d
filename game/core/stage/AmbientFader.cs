namespace Shardwake;

/// <summary>
/// Changes the light of the scene to the mood that was last asked for, at once or as a fade. It acts after all who ask: the
/// first picture of a shot must not have the light of the one before.
/// </summary>
[Order(Acts.Last)]
public sealed class AmbientFader : Component
{
    /// <summary>The request: write a mood here.</summary>
    public AmbientSetupClass? currentAmbientProfile;

    /// <summary>The light and the painted sky of the scene; empty in scenes without.</summary>
    public Sun? sun;
    public Renderer[] skyMaterials = [];

    /// <summary>The tint of the sky now.</summary>
    public Color skyColor => now.skyColor;
    public bool fadeInProgress { get; private set; }

    AmbientSetupClass? oldAmbientProfile;
    AmbientSetupClass now = new(), start = new(), target = new();
    float prog = 1;

    protected override void OnCreated() => World.current.scenes.unloading += ReInit;
    protected override void OnDestroyed() => World.current.scenes.unloading -= ReInit;

    /// <summary>Forgets what was asked for, with the scene for which it was.</summary>
    public void ReInit()
    {
        currentAmbientProfile = oldAmbientProfile = null;
        fadeInProgress = false;
        prog = 1;
        sun = null;
        skyMaterials = [];
    }

    /// <summary>The light with which a scene opens.</summary>
    public void Enter(Sun? sceneSun, Sky? sky, Renderer[] painted, AmbientSetupClass? ambient)
    {
        (World.current.atmosphere.sky, World.current.atmosphere.skyRotation) = (sky, Quaternion.Identity);
        sun = sceneSun;
        skyMaterials = painted;
        if (ambient != null) Apply(ambient);
    }

    /// <summary>The light as it is now, as a mood to come back to.</summary>
    public AmbientSetupClass CurrentSettings() => now with { fadeSpeed = 0.4f, setInstantly = false };

    protected override void OnFrame()
    {
        if (!ReferenceEquals(currentAmbientProfile, oldAmbientProfile) && currentAmbientProfile is { } asked) Begin(asked);
        oldAmbientProfile = currentAmbientProfile;
        if (!fadeInProgress) return;
        fadeInProgress = !Clock.AdvanceInSeconds(ref prog, target.fadeSpeed);
        Apply(AmbientSetupClass.Lerp(start, target, prog));
    }

    void Begin(AmbientSetupClass asked)
    {
        fadeInProgress = !asked.setInstantly;
        if (asked.setInstantly)
        {
            Apply(asked);
            return;
        }
        (start, target, prog) = (now, asked, 0);
    }

    void Apply(AmbientSetupClass mood)
    {
        now = mood;
        if (sun is { alive: true })
        {
            sun.owner.eulerAngles = mood.sunAngle;
            sun.color = mood.sunColor;
            sun.intensity = mood.sunIntensity;
            sun.shadowStrength = mood.shadowStrength;
        }
        var air = World.current.atmosphere;
        (air.skyLight, air.sideLight, air.groundLight) = (mood.above, mood.around, mood.below);
        (air.skyTint, air.fog, air.fogStart, air.fogEnd) = (mood.skyColor, mood.fogColor, mood.fogStart, mood.fogEnd);
        air.dimming = mood.dimming;
        (air.bloomThreshold, air.bloomIntensity, air.bloomSize) = (mood.bloomThreshold, mood.bloomIntensity, mood.bloomBlurSize);
        foreach (var painted in skyMaterials) painted.color = mood.skyColor;
    }
}
