/*
 * Compares the turn of a shared FlashController with the turns in myFlashIds on every frame, and
 * moves bolt, collider, sparks, rumble and sound together when the answer changes.
 */
namespace Shardwake;

/// <summary>Lightning between two poles whenever it is its turn; a thread shows it one turn before.</summary>
public sealed class Flasher : Component
{
    [Needed] public FlashController flashController = null!;
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public LightningBolt lightning = null!;
    [Needed] public Collider flashCollider = null!;
    public Particles[] pfxEmitters = [];

    /// <summary>The turns in which it strikes.</summary>
    public int[] myFlashIds = [1];
    public string sndGrpFlasher = Sounds.Discharge;

    /// <summary>
    /// OnFrame sets the collider only on a change, so it has to start switched off.
    /// </summary>
    protected override void OnCreated() => flashCollider.enabled = false;

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        bool strikes = screenBoundsCheck.enmInside && myFlashIds.Contains(flashController.flashIdActive);
        lightning.warning = strikes ? 0 : myFlashIds.Contains(flashController.next) ? 0.5f : 0.15f;
        // isStriking holds the last state, so what follows runs once per change; on a stop it ends
        // after the sparks.
        if (strikes == lightning.isStriking) return;
        lightning.isStriking = flashCollider.enabled = strikes;
        foreach (var sparks in pfxEmitters)
            if (strikes) sparks.Play();
            else sparks.Stop();
        if (!strikes) return;
        game.rumblePresets.RumbleFlashbarrier();
        Audio.Play(sndGrpFlasher, owner.position);
    }
}
