namespace Shardwake;

/// <summary>A power-up: flies in, drifts back and is taken by coming close.</summary>
public sealed class MovItem : Component
{
    const float PickUpDistance = 70 * Lib.vadDistFac, BounceMargin = 50 * Lib.vadDistFac;

    /// <summary>Where a battle is fought they take their time: there are several, and the boss is not gone for long.</summary>
    const float SpeedOnTheSpot = -10;

    static readonly string[] shardSounds = [Sounds.ForceLevel1, Sounds.ForceLevel2, Sounds.ForceLevel3, Sounds.ForceLevel4];

    /// <summary>Its number in <see cref="Missiles"/>. What brings neither these nor a main weapon is a shard.</summary>
    public int missiles => Missiles.BroughtBy(owner.template);

    /// <summary>Its place in <see cref="MainWeapons"/>.</summary>
    public int mainWeapon => MainWeapons.BroughtBy(owner.template);

    /// <summary>Lost by the dying ship: it takes longer to turn back, and stays in the picture.</summary>
    public bool droppedByPlayer;

    public float xSpeedStart = 30, xSpeedTarget = -27, ySpeedStart, ySpeedTarget, progSpeed = 0.05f;

    /// <summary>In the tutorial it waits this far ahead of the middle.</summary>
    public float tutorialDistanceToEntCenter;

    ScreenBoundsCheck bounds = null!;
    CharacterMover mover = null!;
    float prog;

    protected override void OnCreated()
    {
        bounds = owner.Get<ScreenBoundsCheck>()!;
        mover = owner.Get<CharacterMover>()!;
    }

    protected override void OnSpawned() => owner.SetParent(null);

    // by now whoever spawned it has said whether it was lost
    protected override void OnStarted()
    {
        if (droppedByPlayer) (progSpeed, xSpeedStart, xSpeedTarget) = (0.03f, 60, -20);
        else if (view.GetCamScrollSpeed() == 0) xSpeedTarget = SpeedOnTheSpot;
    }

    protected override void OnFrame()
    {
        var center = view.linkedEntCenter!.position;
        if (TutorialGates.current is { tutRemoveMainWeaponItems: true } && mainWeapon > 0
            || TutorialGates.current is { tutRemoveSubWeaponItems: true } && missiles > 0)
        {
            Pool.Despawn(owner);
            return;
        }
        if (view.playerStats is { canBeTargeted: true } && view.playerShip!.Touches(owner.position, PickUpDistance))
        {
            DoThePickup();
            return;
        }

        Clock.Advance(ref prog, progSpeed);
        Bounce();
        if (game.gameMode != Modes.Tutorial || owner.position.X > center.X + tutorialDistanceToEntCenter) Drift();
        var at = owner.position with { Z = center.Z };
        if (droppedByPlayer) at.X = Math.Clamp(at.X, view.BorderLeft - 2, view.BorderRight);
        owner.position = at;
        if (bounds.enmLeaving && at.X <= view.BorderLeft - 1) Pool.Despawn(owner);
    }

    void Drift()
    {
        float x = (Mathfx.Coserp(xSpeedStart, xSpeedTarget, prog) - view.entCenterHandler!.camBoost) * Lib.vadDistOverTimeFac;
        float y = Mathfx.Coserp(ySpeedStart, ySpeedTarget, prog) * Lib.vadDistOverTimeFac;
        mover.Move(new Vector3(x + view.GetCamScrollSpeed(), y, 0) * Time.delta);
    }

    /// <summary>Only what flies out turns back: a ship may burst close to the edge.</summary>
    void Bounce()
    {
        float y = owner.position.Y;
        if (ySpeedStart > 0 ? y < view.BorderTop - BounceMargin : y > view.BorderBottom + BounceMargin) return;
        (ySpeedStart, ySpeedTarget) = (-ySpeedStart, -ySpeedTarget);
    }

    public void DoThePickup()
    {
        if (!droppedByPlayer) game.SVG_CountItemsCollected++;
        view.playerShip!.TriggerPickUp();
        Pool.Spawn(EffectTemplates.PickUp, owner.position);
        if (missiles > 0) TakeMissiles();
        else if (mainWeapon > 0) TakeMainWeapon();
        else TakeShard();
        Pool.Despawn(owner);
    }

    void TakeShard()
    {
        game.playerForceLevel = Math.Min(4, game.playerForceLevel + 1);
        Audio.Play(shardSounds[game.playerForceLevel - 1], owner.position);
    }

    void TakeMainWeapon()
    {
        Audio.Play(Sounds.Item, owner.position);
        game.playerWpnType = mainWeapon;
        TutorialGates.current?.tutMainWeaponCollected = mainWeapon;
    }

    void TakeMissiles()
    {
        Audio.Play(Sounds.Item, owner.position);
        game.playerWpnLevelSecondary = game.playerWpnTypeSecondary == missiles ? Math.Min(2, game.playerWpnLevelSecondary + 1) : 1;
        game.playerWpnTypeSecondary = missiles;
        TutorialGates.current?.tutSubWeaponCollected = missiles;
    }
}
