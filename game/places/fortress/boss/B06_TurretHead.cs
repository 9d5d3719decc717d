namespace Shardwake;

/// <summary>What the mask fires: one shot before each step, and after each charge the next of four attacks.</summary>
[Order(Acts.BossParts)]
public sealed class B06_TurretHead : EnemyBehaviour
{
    enum State { Idle, Charging, Attacking }

    /// <summary>Guns, as they are fitted.</summary>
    const int Single = 0, Burst = 1;

    /// <summary>The lanes that the three waves make for: the last one closes the middle.</summary>
    static readonly float[] lanes = [3.6f, -3.6f, 0];

    [Needed] public FxBossWeaponCharge pfxCharge = null!;
    [Needed] public SceneObject muzzle = null!;
    [Needed] public Animator anim = null!;
    [Needed] public Template waveShot = null!, bigBullet = null!;

    /// <summary>Set to cut an attack short; the next charge clears it.</summary>
    public bool weaponBlocked;

    /// <summary>How often, and ticks from one to the next.</summary>
    (Action fire, int amount, float pause)[] attacks = [];
    (Action fire, int amount, float pause) attack;
    State state;
    int counter, attackMode;
    float timer;

    public bool isIdle => state == State.Idle;

    protected override void OnCreated()
    {
        base.OnCreated();
        (Action, int, float) waves = (Wave, lanes.Length, 20);
        attacks = [(() => Fire(Burst), 40, 1), waves, (BigBullet, 6, 7), waves];
    }

    public void Shoot()
    {
        anim.Play(B06_Controller.OneShot);
        Begin((() => Fire(Single), 1, 0));
    }

    public void Charge()
    {
        weaponBlocked = false;
        state = State.Charging;
        pfxCharge.StartEffect();
    }

    void Begin((Action, int, float) next) => (state, attack, counter, timer) = (State.Attacking, next, 0, 0);

    protected override void OnFrame()
    {
        if (weaponBlocked && !isIdle)
        {
            pfxCharge.StopEffect();
            state = State.Idle;
        }
        if (state == State.Charging && !pfxCharge.isCharging) Begin(attacks[attackMode++ % attacks.Length]);
        if (state != State.Attacking || stage.killBullets || !Clock.CountDown(ref timer)) return;
        attack.fire();
        timer = attack.pause;
        if (++counter == attack.amount) state = State.Idle;
    }

    void Wave()
    {
        game.rumblePresets.RumbleWpnDeepshot();
        Pool.Spawn(waveShot, muzzle.position).Get<B06_WaveShot>()!.lane = lanes[counter];
    }

    void BigBullet()
    {
        game.rumblePresets.RumbleB08Longshot();
        Pool.Spawn(bigBullet, muzzle.position);
    }
}
