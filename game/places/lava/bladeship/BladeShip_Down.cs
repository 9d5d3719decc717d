namespace Shardwake;

/// <summary>
/// It hangs over the screen and follows the ship, holds still for a moment, and dives. What it breaks on its way brakes
/// it. Below it vanishes in the lava, or it turns and climbs away behind the scene.
/// </summary>
public sealed class BladeShip_Down : BladeShip
{
    enum State { Aiming, Diving, Climbing }

    const float Outside = 1306, TopSpeed = 45, GainPerTick = 5, SinkDepth = 4, LavaSight = 34.5f;

    /// <summary>Ticks for which it holds still, so that one can get out from under it.</summary>
    const float Stillness = 8;

    /// <summary>What breaks pipes; it stops doing so below the last row of its plug.</summary>
    [Needed] public SceneObject goPipeCollider = null!, goWarning = null!;
    public SceneObject? goSwitchOffColliderAfterThisRow;

    public SceneObject? goLavaWave;
    public bool fireTppMessage;

    /// <summary>Written; each pipe that it hits takes nearly all of it.</summary>
    public float currentSpeed = 0.001f;

    /// <summary>Seconds until it comes down where it is.</summary>
    public float divesIn => state switch { State.Aiming => timer / Lib.vadTimeFac, State.Diving => 0, _ => float.PositiveInfinity };

    State state;
    float timer = 30;
    bool inLava;

    protected override void OnStarted()
    {
        body.Hold(open: true);
        body.tilt = 90;
        place = At(0, Outside) with { X = prey.X };
        goWarning.position = owner.position with { Y = view.BorderTop - 200 * Lib.vadDistFac };
        goWarning.active = true;
    }

    protected override void OnFrame()
    {
        if (state == State.Aiming)
        {
            Aim();
            return;
        }
        if (!inLava) currentSpeed = Math.Min(TopSpeed, currentSpeed + GainPerTick * Clock.ticks);
        body.roll += currentSpeed * 0.5f * Clock.ticks;
        Drift(state == State.Diving ? -Vector3.UnitY : Vector3.UnitY, currentSpeed);
        if (goSwitchOffColliderAfterThisRow is { } last && goPipeCollider.position.Y < last.position.Y) goPipeCollider.active = false;
        if (goLavaWave is { } lava) Sink(lava.position);
        if (state == State.Diving && !inLava && place.Y < At(0, -Outside).Y) Turn();
        if (state == State.Climbing && place.Y > At(0, Outside).Y) owner.active = false;
    }

    void Aim()
    {
        bool isDue = Clock.CountDown(ref timer);
        if (timer < 20 && fireTppMessage) SayOnce(TppMessage.TPP_MSG_BLADESHIP_DOWN);
        if (timer > Stillness) place = place with { X = Clock.Toward(place.X, prey.X, 0.05f) };
        if (!isDue) return;
        Sound(Sounds.WhooshLarge);
        state = State.Diving;
    }

    void Sink(Vector3 surface)
    {
        if (goPipeCollider.position.Y >= surface.Y || Vector3.Distance(view.mainCam!.owner.position, surface) > LavaSight) return;
        if (!inLava)
        {
            inLava = true;
            Sound(Sounds.LavaPlunge);
            Pool.Spawn(LavaTemplates.Plunge, owner.position with { Y = surface.Y });
            game.perlinHandler.PerlinShake(CameraShakes.Medium);
        }
        currentSpeed = Clock.Toward(currentSpeed, 3, 0.07f);
        if (body.exhaustUpper.owner.position.Y < surface.Y - SinkDepth) owner.active = false;
    }

    /// <summary>Up again, behind all that the ship flies through.</summary>
    void Turn()
    {
        (state, currentSpeed, body.tilt) = (State.Climbing, 10, 270);
        place = place with { Z = 500 * Lib.vadDistFac };
        Sound(Sounds.WhooshLarge);
    }
}
