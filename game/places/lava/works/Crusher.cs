namespace Shardwake;

/// <summary>A press in the way: two jaws that slam together, hold, and open again, as long as they are on the screen.</summary>
public sealed class Crusher : EnemyBehaviour
{
    enum State { Open, Closing, Closed, Opening }

    const float Drop = 435, ClosedTime = 8, Impact = 0.62f, Twist = 22.5f, ClosingRate = 0.18f;

    /// <summary>Ticks for which the jaws glow before they move.</summary>
    const float Warns = 16;

    [Needed] public PerlinObjectShake objectShake = null!;
    [Needed] public Particles pfxSmashSmoke = null!;
    [Needed] public Renderer[] looks = null!;

    /// <summary>The other jaw. Without it this one works alone.</summary>
    public SceneObject? goCounterPart;
    public PerlinObjectShake? objectShakeCounterPart;
    public string sndGrpCrusher = Sounds.Crusher;

    State state;
    float prog, timer, openstateWaitTime;
    bool once;
    Jaw jaw, counterPart;

    /// <summary>Seconds until the jaws meet; for ever while they are shut.</summary>
    public float slamsIn => state switch
    {
        State.Open => (timer + Impact / ClosingRate) / Lib.vadTimeFac,
        State.Closing => MathF.Max(0, Impact - prog) / ClosingRate / Lib.vadTimeFac,
        _ => float.PositiveInfinity,
    };

    /// <summary>Its height and its pan, open and shut. Nothing else of it moves.</summary>
    record struct Jaw(Vector3 angles, float openY, float shutY, float openPan, float shutPan);

    protected override void OnStarted()
    {
        openstateWaitTime = Difficulty.Pick(30, 24, 18);
        // so that it is open where it passes who hangs back
        timer = Difficulty.Pick(0, 0, 39);
        Vector3 home = owner.position, turn = owner.localEulerAngles;
        float shut = home.Y - Drop * Lib.vadDistFac;
        if (goCounterPart is { } other)
        {
            shut = (home.Y + other.position.Y) / 2;
            var way = other.localEulerAngles;
            counterPart = new(way, other.position.Y, shut, way.Y - Twist, way.Y + 17.5f);
        }
        else
        {
            Log.Warning("!WARNING: Crusher has no counterpart assigned!");
        }
        jaw = new(turn, home.Y, shut, turn.Y + Twist, turn.Y);
        pfxSmashSmoke.owner.position = home with { Y = shut };
        Pose(0, Mathfx.Hermite);
    }

    protected override void OnFrame()
    {
        if (!isInside) return;
        bool isDue = Clock.CountDown(ref timer);
        if (state == State.Open && isDue) (state, prog) = (State.Closing, 0);
        if (state == State.Closing) Close();
        if (state == State.Closed && isDue && timer == 0) (state, prog) = (State.Opening, 0);
        if (state == State.Opening) Open();
        Glow();
    }

    /// <summary>Hotter and hotter until they slam, and cooler while they are shut.</summary>
    void Glow()
    {
        float heat = state switch
        {
            State.Open => 1 - MathF.Min(1, timer / Warns),
            State.Closing => 1,
            State.Closed => timer / ClosedTime,
            _ => 0,
        };
        foreach (var look in looks) look.emission = Paints.Ember * (0.5f * heat);
    }

    /// <summary>They bounce off each other.</summary>
    void Close()
    {
        bool isShut = Clock.Advance(ref prog, ClosingRate);
        Pose(prog, Mathfx.Berp);
        if (prog >= Impact && !once) Slam();
        if (!isShut) return;
        pfxSmashSmoke.Stop();
        (state, timer, once) = (State.Closed, ClosedTime, false);
    }

    void Open()
    {
        bool isOpen = Clock.Advance(ref prog, 0.1f);
        Pose(1 - prog, Mathfx.Hermite);
        if (isOpen) (state, timer) = (State.Open, openstateWaitTime);
    }

    void Slam()
    {
        once = true;
        game.rumblePresets.RumbleCrusher();
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        objectShake.ObjectShakePreset(owner, ObjectShakes.Faint);
        if (goCounterPart != null) objectShakeCounterPart?.ObjectShakePreset(goCounterPart, ObjectShakes.Faint);
        pfxSmashSmoke.Play();
        Audio.Play(sndGrpCrusher, pfxSmashSmoke.owner.position);
    }

    void Pose(float shut, Func<float, float, float, float> ease)
    {
        Move(owner, jaw);
        if (goCounterPart != null) Move(goCounterPart, counterPart);

        void Move(SceneObject item, in Jaw way)
        {
            item.position = item.position with { Y = ease(way.openY, way.shutY, shut) };
            item.localEulerAngles = way.angles with { Y = ease(way.openPan, way.shutPan, shut) };
        }
    }
}
