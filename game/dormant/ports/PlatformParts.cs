namespace Shardwake;

// What other versions leave out. This one is always a released desktop game, so a single flag counts.

public sealed class PlatformActivationHandler : Component
{
    public bool deactivateInRelease;

    protected override void OnCreated() => owner.active &= !deactivateInRelease;
}

public sealed class PlatformLightActivationHandler : Component
{
    public PointLight[] lightSource = [];
    public bool deactivateInRelease;

    protected override void OnCreated()
    {
        foreach (var light in lightSource) light.enabled &= !deactivateInRelease;
    }
}

/// <summary>Its graphs stay only where somebody insists on them.</summary>
public sealed class PerfOverlayStatusController : Component
{
    public bool enforceInAnyBuild;

    protected override void OnStarted()
    {
        if (!enforceInAnyBuild) owner.Destroy();
    }
}

/// <summary>A mark for whoever places things: nobody sees it in play.</summary>
public sealed class DisableRendererInGame : Component
{
    [Needed] public Renderer rend = null!;

    protected override void OnStarted() => rend.enabled = false;
}

/// <summary>The same for an object and all that hangs on it.</summary>
public sealed class HideInGame : Component
{
    protected override void OnStarted()
    {
        foreach (var look in owner.All<Renderer>()) look.enabled = false;
    }
}

/// <summary>Words that differ from version to version.</summary>
public sealed class LocalizedTextPlatformDependent : Component
{
    [Needed] public LocalizedText text = null!;
    public string keyXboxOne = "", keySwitch = "", keyPs4 = "", keyPsVita = "", keyStandalone = "";

    protected override void OnEnabled() => text.Show(keyStandalone);
}

public static class PlatformManager
{
    public static readonly Vector2 baseResolutionDocked = new(1920, 1080), baseResolutionHandheld = new(1280, 720);
}
