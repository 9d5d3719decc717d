namespace Shardwake.Tools;

/// <summary>
/// Flies for tests, pictures and the bench, with nothing but what a player has: it looks at the field and presses
/// actions. It weighs nine ways to steer by what they would meet within a second, then by where it would rather be.
/// </summary>
public sealed partial class Pilot
{
    const int ThinkEvery = 3;
    const float HullSize = 0.9f, Comfort = 1.6f, Ease = 0.5f, Pull = 0.09f, Step = 0.1f;
    static readonly float[] moments = [0.08f, 0.2f, 0.35f, 0.55f, 0.8f];
    static readonly Vector2[] ways =
        [.. from x in new float[] { 0, 1, -1 } from y in new float[] { 0, 1, -1 } select x == 0 && y == 0 ? Vector2.Zero : Vector2.Normalize(new(x, y))];

    readonly record struct Hands(Vector2 way, bool charges, bool attracts, bool cuts);

    /// <summary>Seconds from what it sees to what its hands do. It knows that, and where they will have brought the ship by then.</summary>
    public float delay;

    /// <summary>By how much of its speed it may be wrong about what comes: people are by a third or so.</summary>
    public float error;

    /// <summary>It is out for points: it leaves no orb, and spends energy as soon as there is enough.</summary>
    public bool isGreedy;

    /// <summary>It neither fetches items nor shoots at who carries them.</summary>
    public bool leavesItems;

    /// <summary>It goes out of its way for who drifts outside.</summary>
    public bool savesCrew;

    /// <summary>The item with the main weapon that it keeps once it has it; else it takes whatever comes.</summary>
    public Template? favourite;

    /// <summary>Its own, so that its errors don't change the stage.</summary>
    public Random dice = new(1);

    readonly Queue<(int due, Hands hands)> planned = [];
    Hands pressed;

    static PlayerShip craft => view.playerShip!;
    static Vector3 ship => craft.owner.position;
    static float speed => craft.shootingScript.playerGaugeModeActive || craft.attractScript.attractActive
        ? craft.playerSpeedBaseKorvo * (1 - craft.playerGaugeSlowdownFactor)
        : craft.playerSpeedBaseKorvo;

    /// <summary>Call it before each step of the world.</summary>
    public void Act()
    {
        if (Time.frame % ThinkEvery == 0 && CameraManager.exists && view is { playerStats.canBeTargeted: true, cutsceneActive: false })
            planned.Enqueue((Time.frame + (int)(delay / Time.Step), Think()));
        while (planned.TryPeek(out var next) && next.due <= Time.frame) Press(planned.Dequeue().hands);
    }

    void Press(Hands hands)
    {
        pressed = hands;
        Input.player.Set(Actions.Horizontal, hands.way.X);
        Input.player.Set(Actions.Vertical, hands.way.Y);
        Input.player.Set(Actions.Fire, hands.charges ? 0 : 1);
        Input.player.Set(Actions.GaugeShot, hands.charges ? 1 : 0);
        Input.player.Set(Actions.Attract, hands.attracts ? 1 : 0);
        Input.player.Set(Actions.Blade, hands.cuts ? 1 : 0);
    }

    Hands Think()
    {
        Look();
        var from = Flat(ship) + Drift();
        var goal = Choose();
        var way = ways.MinBy(w => Risk(from, w) + Pull * Vector2.Distance(goal, from + w * speed * Step));
        bool isEasy = Risk(from, way) < Ease;
        return new Hands(way, (isGreedy || isEasy) && WantsToCharge(), isEasy && SeesOrbs(), !pressed.cuts && MeetsShot(from, way));
    }

    /// <summary>How far what is planned will move the ship before the next thought counts.</summary>
    Vector2 Drift()
    {
        var (way, drift, at) = (pressed.way, Vector2.Zero, Time.frame);
        foreach (var (due, hands) in planned)
        {
            drift += way * (due - at);
            (way, at) = (hands.way, due);
        }
        return (drift + way * (Time.frame + (int)(delay / Time.Step) - at)) * speed * Time.Step;
    }

    /// <summary>How near something comes on this way; touching it early is the worst.</summary>
    float Risk(Vector2 from, Vector2 way)
    {
        float risk = 0;
        for (int i = 0; i < moments.Length; i++)
        {
            var at = Place(from, way, moments[i]);
            float nearest = Comfort;
            foreach (var danger in ahead[i]) nearest = Math.Min(nearest, danger.Gap(at) + danger.doubt);
            if (Physics.Near(at, HullSize, Layers.Ground).Any(wall => !wall.isTrigger && !WillBreak(wall, at))) nearest = 0;
            risk += nearest < HullSize ? (10 + HullSize - nearest) / (1 + moments[i]) : Comfort - nearest;
        }
        return risk;
    }

    /// <summary>Ice gives way to fire: one can come close to it.</summary>
    static bool WillBreak(Collider wall, Vector3 at) =>
        wall.owner.Get<IceCube>() != null && wall.owner.position.X > at.X && !Physics.Near(at, HullSize / 2, Layers.Ground).Contains(wall);

    /// <summary>Where the ship would be so many seconds after the hands move: it is carried along, and stays on the screen.</summary>
    Vector3 Place(Vector2 from, Vector2 way, float moment) =>
        Craft.Inside(new Vector3(from + way * speed * moment, ship.Z)) + scroll * (delay + moment);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
