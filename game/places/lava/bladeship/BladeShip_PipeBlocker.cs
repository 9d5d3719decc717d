namespace Shardwake;

/// <summary>A piece of a pipe that shuts the shaft. Only the diving Dagger breaks it; its neighbours are left with torn ends.</summary>
public sealed class BladeShip_PipeBlocker : Component
{
    [Needed] public Collider thisCollider = null!;
    [Needed] public SceneObject goMainPipe = null!, goDamagedPipeLeft = null!, goDamagedPipeRight = null!;
    [Needed] public Template transPfxPipeSmashPrefab = null!;
    public BladeShip_PipeBlocker? neighbourLeft, neighbourRight;
    public string sndGrpPipeSmash = Sounds.ExplosionMetal;

    /// <summary>It ends on the left side of a gap, or on the right one.</summary>
    public void DamageAsLeftPart() => Show(goDamagedPipeLeft);
    public void DamageAsRightPart() => Show(goDamagedPipeRight);

    void Show(SceneObject end)
    {
        foreach (var look in (ReadOnlySpan<SceneObject>)[goMainPipe, goDamagedPipeLeft, goDamagedPipeRight]) look.active = look == end;
    }

    protected override void OnTriggerStays(Contact contact)
    {
        if (contact.tag != Tags.BladeShipPipeCollider || !thisCollider.enabled) return;
        thisCollider.enabled = false;
        neighbourLeft?.DamageAsLeftPart();
        neighbourRight?.DamageAsRightPart();
        Pool.Spawn(transPfxPipeSmashPrefab, owner.position);
        Audio.Play(sndGrpPipeSmash, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        game.rumblePresets.RumblePipecrash();
        owner.active = false;
    }
}
