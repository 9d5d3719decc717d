/*
 * Runs an orb from spawn to despawn. Each frame it hovers, is drawn to the ship if attractScript
 * reaches it, and is then tested for pick-up. Only an orb that was not taken ages, blinks and may
 * be despawned, so one that is reached on its last tick still counts.
 */
namespace Shardwake;

/// <summary>Energy to pick up: it hovers, is pulled into the ship's field and fades away after a while.</summary>
public sealed class EnergyOrb : Component
{
    const float Energy = 0.5f, HighValueEnergy = 1.5f;
    const int Score = 5;
    /// <summary>
    /// Distances are scaled by Lib.vadDistFac. The rates are the share of the remaining way covered
    /// per tick.
    /// </summary>
    const float PickUpDistance = 74 * Lib.vadDistFac, PullRate = 0.3f, PullRatePerSpeed = 0.07f;
    const float WobbleX = 2.2f * Lib.vadDistFac, WobbleY = 1.2f * Lib.vadDistFac;

    /// <summary>Ticks of life: to have come into the field, to start blinking, and in all.</summary>
    const float EnterBefore = 20, BlinkFrom = 100, EndAt = 130;
    const float BlinkSeconds = 0.18f;

    public bool dontCountOrbScore;
    public bool isHighValueVariant;
    public string pickUpSound = Sounds.Orb;
    [Needed] public OrbLook look = null!;

    ScreenBoundsCheck screenBoundsCheck = null!;
    float wobble, wobble2, lifetime, blinkTimer;

    protected override void OnSpawned()
    {
        screenBoundsCheck = owner.Get<ScreenBoundsCheck>()!;
        wobble = Rng.Range(0f, 360f);
        wobble2 = Rng.Range(0f, 360f);
    }

    protected override void OnFrame()
    {
        // While time stands still nothing is collected either, even within reach.
        if (Time.scale == 0) return;
        Hover();
        var ship = view.playerShip;
        look.thread.enabled = ship != null && ship.attractScript.Reaches(owner.position);
        if (look.thread.enabled) FlyTo(ship!.owner.position);
        if (IsReached())
        {
            Collect();
            return;
        }
        lifetime += Clock.ticks;
        if (lifetime > BlinkFrom) Blink();
        // Being outside the picture is forgiven up to tick 20, so an orb may spawn beyond the edge
        // and drift in. Leaving it ends the orb at any age.
        if (screenBoundsCheck.enmLeaving || lifetime >= EndAt || lifetime > EnterBefore && !screenBoundsCheck.enmInside)
            Pool.Despawn(owner);
    }

    void Hover()
    {
        var at = owner.position + new Vector3(WobbleX * Clock.Swing(ref wobble, 20), WobbleY * Clock.Swing(ref wobble2, 15), 0);
        // Z is taken from the centre each frame, which keeps the orb in the plane of play.
        owner.position = at with { Z = view.linkedEntCenter!.position.Z };
    }

    void FlyTo(Vector3 ship)
    {
        float speed = view.entCenterHandler!.camSpeedFactor;
        // The step shrinks as the orb comes closer. At a camera speed of 2 it covers 0.3 + 0.07 *
        // 2 = 0.44 of the way per tick, at 1 or less 0.3.
        owner.position += (ship - owner.position) * ((speed > 1 ? PullRate + PullRatePerSpeed * speed : PullRate) * Clock.ticks);
    }

    bool IsReached()
    {
        bool Near(SceneObject? taker) => taker != null && Vector3.Distance(owner.position, taker.position) < PickUpDistance;
        // The second taker counts only in two-player mode, and a taker that is null is never near.
        return Near(view.linkedPlayerShip) || game.twoPlayerModeActive && Near(view.linkedP2Force);
    }

    void Collect()
    {
        if (!dontCountOrbScore) game.IncreaseScore(Score, owner);
        if (game.gameMode == Modes.Arcade && ui.arcadeModeUI.active)
            stage.arcadeModeMultiplierSystem?.IncreaseGauge();
        view.playerStats!.AddEnergy(isHighValueVariant ? HighValueEnergy : Energy);
        game.SVG_CountOrbsCollected++;
        game.rumblePresets.RumblePlayerCollectOrb();
        Audio.Play(pickUpSound, owner.position);
        Pool.Spawn(EffectTemplates.OrbPickUp, owner.position);
        Pool.Despawn(owner);
    }

    void Blink()
    {
        // The timer starts at 0, so the light first toggles on the first call, then about every
        // 0.18 seconds.
        blinkTimer -= Time.delta;
        if (blinkTimer > 0) return;
        blinkTimer = BlinkSeconds;
        look.light.enabled = !look.light.enabled;
    }
}
