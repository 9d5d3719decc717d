namespace Shardwake;

// Small parts that wait for a fair of their own: as they are, they get out of the way or only hold what they are given.

/// <summary>Lets the player choose a language without the options.</summary>
public sealed class DemoSwitchLanguage : Component
{
    public CanvasGroup? canvGrp;
    public float minAlpha = 0.3f, maxAlpha = 1, timeActive = 14;

    protected override void OnStarted()
    {
        canvGrp?.alpha = minAlpha;
        owner.active = false;
    }

    public void UpdateLang() { }
}

public sealed class DemoResetPlayerData : Component
{
    protected override void OnStarted() => enabled = false;
}

public sealed class DemoBlockMenuItems : Component
{
    public UIButton[] buttonsToBlock = [];
}

/// <summary>Whatever belongs to a fair alone is removed anywhere else.</summary>
public sealed class DemoOnlySceneObject : Component
{
    public SceneObject[] removeInNonDemoVersion = [];

    protected override void OnStarted()
    {
        foreach (var part in removeInNonDemoVersion) part.active = false;
    }
}

/// <summary>For a button or an animation.</summary>
public sealed class DemoCallEndCardExternal : Component
{
    public void CallEndCard()
    {
        if (DemoEndCard.exists) DemoEndCard.instance.Show();
        owner.active = false;
    }
}

/// <summary>Goes away with a sound when somebody confirms.</summary>
public sealed class GamescomWinScreen : Component
{
    public string endSound = "";

    protected override void OnFrame()
    {
        if (!Input.player.Pressed(Actions.Confirm)) return;
        Audio.Play(endSound, Camera.main!.owner);
        owner.active = false;
    }
}
