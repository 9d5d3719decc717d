namespace Shardwake;

/// <summary>Bars the way until it is shot apart. Only a ship that has just been hit, or has just come, breaks through.</summary>
public sealed class IceCube : Component
{
    /// <summary>What the touch of a shard costs, sixty times a second.</summary>
    public float forceTouchStrength = 0.04f;
    public float myHp = 3;
    public int myScore = 200;
    public string sndGrpCrashIce = Sounds.IceBreak;

    HitFlash flash = null!;

    protected override void OnCreated() => flash = owner.Get<HitFlash>()!;

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.tag == Tags.PlayerShot && contact.obj.Get<BulletStats>() is { } shot) Suffer(shot.strength);
        else LetThrough(contact);
    }

    protected override void OnContactStays(Contact contact) => LetThrough(contact);

    protected override void OnTriggerStays(Contact contact)
    {
        if (contact.tag == Tags.ForceShard) Suffer(forceTouchStrength);
    }

    /// <summary>It breaks with the next hit after its health is gone.</summary>
    void Suffer(float strength)
    {
        flash.DoHitFlash();
        if (myHp <= 0)
        {
            game.IncreaseScore(myScore, owner);
            Break();
        }
        myHp -= strength;
    }

    /// <summary>Nobody comes back into a wall, or stays pinned between it and the border.</summary>
    void LetThrough(Contact contact)
    {
        if (contact.layer == Layers.Player && view.playerShip is { invulTimer: > 0 }) Break();
    }

    void Break()
    {
        if (!owner.active) return;
        Pool.Spawn(IceTemplates.Shatter, owner.position);
        Audio.Play(sndGrpCrashIce, owner.position);
        owner.active = false;
    }
}
