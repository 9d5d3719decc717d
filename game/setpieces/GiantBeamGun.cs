namespace Shardwake;

/// <summary>
/// A gun as large as a house. It wakes when the screen reaches it, and its beam shuts the way again and again; on easy
/// only once. A thin line shows where, and brightens before the beam comes.
/// </summary>
public sealed class GiantBeamGun : Component
{
    enum State { Charging, Firing, Fading, Idle }

    /// <summary>
    /// Written distances from where its beam crosses the way: to the edge of the screen when it wakes on easy, and to the
    /// rail when it retires.
    /// </summary>
    const float AsleepOnEasy = 520, Passed = 3100;
    const float RampSpeed = 0.1f, IdleTime = 40, ActiveTime = 18, LineWarns = 17;

    /// <summary>Degrees a tick.</summary>
    const float FastestTurn = 65, SlowestTurn = 2.5f;

    /// <summary>
    /// The same where it fires again and again. Usually who flies on steadily comes by between two beams; below 0 the second
    /// one falls in the middle of the screen.
    /// </summary>
    public float asleep = 520;

    /// <summary>Turning parts, each with its own share of the speed.</summary>
    public (SceneObject part, float share)[] wheels = [];

    /// <summary>Thickness 1 across the beam; along it they stay as they are.</summary>
    [Needed] public SceneObject ray = null!;
    [Needed] public Renderer rayRenderer = null!, lineRenderer = null!;
    [Needed] public Collider damageAreaCollider = null!;
    public PointLight[] lights = [];

    State state;
    float power, timer;
    bool isActive;

    /// <summary>In its last second it blinks.</summary>
    public bool isAboutToFire => isActive && (state == State.Charging || state == State.Idle && !Difficulty.isEasy && timer < LineWarns);

    bool isNoticed => owner.Get<ScreenBoundsCheck>()!.enmInside && !view.cutsceneActive;

    protected override void OnCreated()
    {
        damageAreaCollider.enabled = false;
        Show();
    }

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        var way = owner.right;
        float rise = view.linkedEntCenter!.position.Y - owner.position.Y;
        float crossing = owner.position.X + (MathF.Abs(way.Y) > 0.3f ? way.X / way.Y * rise : 0);
        if (!isActive && crossing + (Difficulty.isEasy ? AsleepOnEasy : asleep) * Lib.vadDistFac <= view.BorderRight)
        {
            isActive = true;
            Notice(Sounds.BeamCharge, CameraShakes.Faint);
        }
        if (isActive) Work();
        Show();
        if (view.linkedEntCenter.position.X > crossing + Passed * Lib.vadDistFac) owner.active = false;
    }

    void Work()
    {
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.Charging when Clock.Advance(ref power, RampSpeed):
                Enter(State.Firing, ActiveTime);
                Notice(Sounds.BeamFire, CameraShakes.Medium);
                break;
            case State.Firing when mayAct:
                Enter(State.Fading);
                break;
            case State.Fading:
                Clock.Advance(ref power, -RampSpeed);
                if (power == 0) Enter(State.Idle, IdleTime);
                break;
            case State.Idle when mayAct && !Difficulty.isEasy:
                Enter(State.Charging);
                Notice(Sounds.BeamCharge, CameraShakes.Faint);
                break;
        }
        damageAreaCollider.enabled = power > 0.5f;
    }

    void Enter(State next, float time = 0) => (state, timer) = (next, time);

    void Notice(string sound, Shake shake)
    {
        if (!isNoticed) return;
        game.perlinHandler.PerlinShake(shake);
        Audio.Play(sound, owner.position);
    }

    void Show()
    {
        float turn = Mathfx.Hermite(SlowestTurn, FastestTurn, power) * Clock.ticks, thickness = Mathfx.Sinerp(0, 1, power);
        foreach (var (part, share) in wheels) part.Rotate(new Vector3(turn * share, 0, 0));
        foreach (var light in lights) light.intensity = Mathfx.Hermite(0.6f, 5, power);
        ray.localScale = new Vector3(1, thickness, thickness);
        rayRenderer.enabled = power > 0;
        rayRenderer.color = Color.White * Rng.Range(0.9f, 1.1f);
        lineRenderer.color = Paints.Ember * Warning();
    }

    /// <summary>How bright the line is: faint while there is time, gone for good on easy.</summary>
    float Warning()
    {
        if (isAboutToFire) return 1.1f + 0.7f * MathF.Sin(Time.frame * 0.6f);
        return !isActive || state == State.Idle && !Difficulty.isEasy ? 0.5f : 0;
    }
}
