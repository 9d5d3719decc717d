namespace Shardwake;

public abstract partial class Craft
{
    /// <summary>It is mostly seen: more than three flashes a second can harm a player.</summary>
    const float Seen = 0.3f, Unseen = 0.1f;

    /// <summary>Seconds without danger after a hit; the push away from it fills the first part of them.</summary>
    public float playerInvultimeHit = 2.397f;
    public float playerMoveAwayAfterHit = 0.7f;
    public float playerPushAway = 80, playerPushAwayStrengthFactor = 10;

    /// <summary>Seconds in which nothing can hurt it.</summary>
    public float invulTimer;

    /// <summary>It is safe for another reason than a hit: nothing pushes it.</summary>
    bool initialInvul;
    bool isSafeUntilLeaving;
    Vector3 playerPush;
    float blinkingTimer;

    protected bool isVisible
    {
        get => looks.Length == 0 || looks[0].enabled;
        set
        {
            foreach (var look in looks) look.enabled = value;
        }
    }

    /// <summary>Safe from a boss's death to the end of the stage.</summary>
    public virtual void SetInvulnerableAfterBossBattle()
    {
        isSafeUntilLeaving = initialInvul = true;
        invulTimer = playerInvultimeHit;
    }

    /// <summary>What a hit costs.</summary>
    public abstract void ApplyPlayerDamage();

    protected override void OnContactEntered(Contact contact) => Collide(contact);
    protected override void OnContactStays(Contact contact) => Collide(contact);
    protected override void OnTriggerEntered(Contact contact) => Burn(contact);
    protected override void OnTriggerStays(Contact contact) => Burn(contact);

    void Collide(Contact contact)
    {
        if (invulTimer > 0 || contact.own != hull) return;
        var normal = contact.normal with { Z = 0 };
        playerPush = normal.LengthSquared() > 0 ? Vector3.Normalize(normal) * playerPushAwayStrengthFactor : Vector3.Zero;
        BeHit(contact.point);
    }

    /// <summary>Fire has no side to be thrown back from.</summary>
    void Burn(Contact contact)
    {
        if (invulTimer > 0 || contact.own != hull || contact.tag != Tags.DamageArea) return;
        playerPush = Vector3.Zero;
        BeHit(contact.point);
    }

    void BeHit(Vector3 at)
    {
        Pool.Spawn(EffectTemplates.ShipHit, at with { Z = -1 });
        ApplyPlayerDamage();
        invulTimer = playerInvultimeHit;
        initialInvul = false;
    }

    void ForgetHit()
    {
        initialInvul = true;
        invulTimer = playerInvultimeHit;
        playerPush = Vector3.Zero;
        isVisible = true;
    }

    /// <summary>Throws it back from what it hit, through everything else, and breaks steering against that.</summary>
    void PushAway()
    {
        if (initialInvul || invulTimer <= playerMoveAwayAfterHit * playerInvultimeHit) return;
        Layers.SetPlayerPassesEnemies(true);
        if (playerPush == Vector3.Zero) return;
        var push = playerPush * (playerPushAway * invulTimer / playerInvultimeHit * Time.Step);
        movement = Vector3.Dot(movement, push) <= 0 ? push : movement + push;
    }

    void RunInvulnerability()
    {
        if (isSafeUntilLeaving && !despawnInitiated) invulTimer = playerInvultimeHit;
        if (invulTimer > 0)
        {
            invulTimer = Math.Max(0, invulTimer - Time.Step);
            Blink();
            return;
        }
        isVisible = true;
        initialInvul = false;
        Layers.SetPlayerPassesEnemies(false);
    }

    void Blink()
    {
        blinkingTimer += Time.Step;
        if (despawnInitiated || isSafeUntilLeaving) isVisible = true;
        else if (blinkingTimer >= (isVisible ? Seen : Unseen))
        {
            blinkingTimer = 0;
            isVisible = !isVisible;
        }
    }
}
