namespace Shardwake;

public enum ShootingMode
{
    /// <summary>One button fires, another charges.</summary>
    Default,
    /// <summary>One button for both: a tap fires, a hold charges.</summary>
    TapHold,
}

public enum ShootingState { None, Volley, Charge }

/// <summary>Decides when the main weapon, its gauge shots and the sub-weapon fire.</summary>
public sealed partial class Shooting : Component
{
    const float ChargeRate = 0.1f, ToWake = 0.5f;

    public bool isPlayerTwo;
    public ShootingMode shootingMode;
    public ShootingState shootingState;
    public float volleyTimerDefault = 0.3f;
    float volleyTimer;

    [Needed] public Craft pShip = null!;
    [Needed] public PlayerShip_Force pForce = null!;

    /// <summary>How many shards this ship has.</summary>
    public int localForceLevel;

    /// <summary>0 to 1; gauge shots fire at 1.</summary>
    public float wpnBuildup;

    /// <summary>Gauge shots are being fired: they slow the ship.</summary>
    public bool playerGaugeModeActive;

    /// <summary>Ticks until the main and the sub-weapon may fire again.</summary>
    public float wpnIdleTimer, wpnSecondaryIdleTimer;

    (int power, int main, int sub, int subPower) shown = (-1, -1, -1, -1);

    /// <summary>Who wants to get through without a shot may end a pause with the fire button: these are the seconds until it fires.</summary>
    float untilAwake;

    static bool isPaused => Time.scale == 0;

    InputPlayer player => Input.players[isPlayerTwo ? 1 : 0];

    protected override void OnFrame()
    {
        if (shootingMode == ShootingMode.TapHold) ReadTapOrHold();
        localForceLevel = game.gameMode != Modes.Tutorial && game.twoPlayerModeActive && !isPlayerTwo ? 0 : game.playerForceLevel;
        ShowWeapons();
        if (pShip.controlAbility != 1 || pShip.playerStats.isDead)
        {
            StopChargeEffects();
            return;
        }

        untilAwake = isPaused && game.statNoWeaponUsed ? ToWake : player.Held(Actions.Fire) ? untilAwake - Time.delta : 0;
        bool tapHold = shootingMode == ShootingMode.TapHold;
        bool isCharging = tapHold ? shootingState == ShootingState.Charge : player.Held(Actions.GaugeShot);
        bool isFiring = tapHold
            ? shootingState == ShootingState.Volley
            : !isCharging && (player.Held(Actions.Fire) && untilAwake <= 0 || game.autoFireActivated || pShip.isLedByPointer);

        if (isCharging) ChargeUp();
        else LetGo();
        if (isFiring && !isPaused && TutorialGates.Allow(TutorialGates.Fire)) FireNormally();
        // a new press fires at once
        if (!isCharging && !isFiring && !game.autoFireActivated) wpnIdleTimer = 0;

        Clock.CountDown(ref wpnIdleTimer);
        Clock.CountDown(ref wpnSecondaryIdleTimer);
        FollowWeapon();
    }

    void ReadTapOrHold()
    {
        if (player.Pressed(Actions.GaugeShot)) volleyTimer = volleyTimerDefault;
        bool inVolley = volleyTimer > 0;
        shootingState = (shootingState, player.Held(Actions.GaugeShot)) switch
        {
            (ShootingState.Volley, true) when !inVolley => ShootingState.Charge,
            (ShootingState.Charge, true) => ShootingState.Charge,
            _ => inVolley ? ShootingState.Volley : ShootingState.None,
        };
        volleyTimer = Math.Max(0, volleyTimer - Time.delta);
    }

    void ChargeUp()
    {
        if (isPaused || !TutorialGates.Allow(TutorialGates.Charge)) return;
        game.statNoWeaponUsed = false;
        if (wpnIdleTimer == 0)
        {
            Clock.Advance(ref wpnBuildup, ChargeRate);
            if (wpnBuildup < 1) PlayChargeEffects();
            else StopChargeEffects();
            UseWeaponGaugeMode();
        }
        if (wpnSecondaryIdleTimer == 0) UseSecondaryWeapon();
    }

    void LetGo()
    {
        wpnBuildup = 0;
        playerGaugeModeActive = false;
        StopChargeEffects();
    }

    void FireNormally()
    {
        game.statNoWeaponUsed = false;
        if (wpnIdleTimer == 0) UseWeaponNormalMode();
        if (wpnSecondaryIdleTimer == 0) UseSecondaryWeapon();
    }

    void ShowWeapons()
    {
        var now = (game.playerForceLevel, game.playerWpnType, game.playerWpnTypeSecondary, game.playerWpnLevelSecondary);
        if (now == shown) return;
        shown = now;
        ui.UpdateMainWpnPowerHud(shown.power);
        ui.UpdateMainWpnHud(shown.main);
        ui.UpdateSubWpnHud(shown.sub);
        ui.UpdateSubWpnPowerHud(shown.subPower);
    }
}
