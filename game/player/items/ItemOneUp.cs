/*
 * Sways the model of an extra life and gives the life to a ship that comes close. OnFrame tests
 * the distance and DoPickup does the rest, ending with the despawn.
 */
namespace Shardwake;

/// <summary>A life, swaying where it was put.</summary>
public sealed class ItemOneUp : Component
{
    const float PickUpDistance = 70 * Lib.vadDistFac, SwayRate = 15, SwayDegrees = 8;

    /// <summary>The model that sways.</summary>
    [Needed] public SceneObject oneUpMesh = null!;
    [Needed] public Template pickUpFx = null!;

    float swayProg;

    protected override void OnFrame()
    {
        oneUpMesh.localEulerAngles = new Vector3(0, 0, Clock.Swing(ref swayProg, SwayRate) * SwayDegrees);
        // The pattern also fails on null, so playerShip is touched only while playerStats is
        // active.
        if (view.playerStats is { isActive: true } && view.playerShip!.Touches(owner.position, PickUpDistance))
            DoPickup();
    }

    public void DoPickup()
    {
        Audio.Play(Sounds.OneUp, owner.position);
        Audio.Play(Sounds.OneUpVoice, owner.position);
        Pool.Spawn(pickUpFx, owner.position);
        view.playerShip!.TriggerPickUp();
        game.AddLive(1);
        Pool.Despawn(owner);
    }
}
