namespace Shardwake;

/// <summary>Pushes something back, against the flight, for as long as its object is in a zone that it must not enter.</summary>
public sealed class PlayerPushDangerZone : Component
{
    /// <summary>What counts as such a zone.</summary>
    public int layerMaskDangerZone;
    [Needed] public SceneObject transToPush = null!;

    /// <summary>Units a second.</summary>
    public float pushSpeed = 6;

    /// <summary>Sleeps unless a stage asks for it.</summary>
    public bool enableThis;
    public bool insideDangerZone;

    protected override void OnCreated() => enabled = enableThis;

    protected override void OnFrame()
    {
        if (insideDangerZone) transToPush.position -= new Vector3(pushSpeed * Time.delta, 0, 0);
    }

    protected override void OnTriggerEntered(Contact contact) => insideDangerZone |= IsZone(contact);
    protected override void OnTriggerLeft(Contact contact) => insideDangerZone &= !IsZone(contact);

    bool IsZone(Contact contact) => (layerMaskDangerZone >> contact.layer & 1) != 0;
}
