/*
 * Contacts set a flag, and each frame turns it into downward thrust, rumble and pouring sand,
 * provided the player can be targeted.
 */
namespace Shardwake;

/// <summary>Presses the ship down for as long as it is in a sandfall.</summary>
public sealed class SandfallPlayerController : Component
{
    const float Push = -0.5f * Lib.vadDistOverTimeFac;

    [Needed] public PlayerShip ship = null!;
    [Needed] public Particles pfxSand = null!;

    bool playerInSandfall;

    protected override void OnTriggerStays(Contact contact) => playerInSandfall |= contact.tag == Tags.SandfallArea;

    protected override void OnFrame()
    {
        bool isPressed = playerInSandfall && view.playerStats is { canBeTargeted: true };
        // The flag must be earned anew by a contact after each step of time; while time stands
        // still it is kept, so a pause does not end the press.
        if (Time.delta > 0) playerInSandfall = false;
        if (isPressed != pfxSand.isPlaying)
        {
            if (isPressed) pfxSand.Play();
            else pfxSand.Stop();
        }
        if (!isPressed) return;
        ship.thrust.Y = Push;
        game.rumblePresets.RumbleInSandfall();
    }
}
