namespace Shardwake;

/// <summary>What happens when the rail's anchor reaches this place. Its object has the tag <see cref="Tags.CameraTrigger"/>.</summary>
[Order(Acts.Last)]
public sealed class CameraTriggerSettings : Component
{
    public bool isStageGoal;
    public bool stopCamera;

    /// <summary>From now on no enemy fires, and what they have fired goes out.</summary>
    public bool endFire;

    /// <summary>The rail heads for it from now on.</summary>
    public SceneObject? setNewDirectionTarget;

    /// <summary>What is switched on here is created with the scene, and sleeps until then.</summary>
    public SceneObject[] activateObjects = [], deactivateObjects = [];
    public Particles[] pfxToStart = [], pfxToStop = [];

    public bool hideSkyScene, showSkyScene;
    /// <summary>Left at zero it stays.</summary>
    public Vector3 setNewSkyScenePosition;

    /// <summary>Taken together, when one of them is set.</summary>
    public float setCamSpeedFactor, setCamSpeedTransition;

    public AmbientSetupClass? loadAmbientSetup;
    public string music = "";

    protected override void OnCreated()
    {
        foreach (var sleeper in activateObjects) sleeper.active = false;
    }
}
