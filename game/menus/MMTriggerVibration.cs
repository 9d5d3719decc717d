namespace Shardwake;

/// <summary>Lets the player feel every new strength of the rumble, however it was chosen. It ends with its screen.</summary>
public sealed class MMTriggerVibration : Component
{
    float rumbleStrengthLastFrame;

    protected override void OnEnabled() => rumbleStrengthLastFrame = game.rumbleStrength;

    protected override void OnFrame()
    {
        if (game.rumbleStrength != rumbleStrengthLastFrame) game.rumblePresets.TestRumble();
        rumbleStrengthLastFrame = game.rumbleStrength;
    }

    protected override void OnDisabled()
    {
        if (GameManager.exists) game.owner.Get<RumbleController>()?.joyRumbleStop = true;
    }
}
