namespace Shardwake;

/// <summary>
/// The shards are the cursor: two of them fly to the chosen line and stand on both sides of it, the others circle the ship.
/// </summary>
[Order(Acts.Behaviour)]
public sealed class MenuShards : Singleton<MenuShards>
{
    /// <summary>From the line to the middle of a shard, as on the canvas. Between badges there is less room than beside lines.</summary>
    const float Beside = 50, BesideBadge = 21;
    const float Depth = 10, SizeBesideBadge = 0.5f, GrowthRate = 0.5f;

    /// <summary>How hard a shard is drawn to its place, and how soon it comes to rest there.</summary>
    const float Pull = 420, Drag = 30;

    /// <summary>Degrees a second; the circle leans towards the camera.</summary>
    const float CircleSpeed = 34, CircleRadius = 2.1f;
    static readonly Quaternion lean = Turn.Euler(-24, 0, 12);

    [Needed] public SceneObject[] shards = null!;
    [Needed] public SceneObject ship = null!;

    /// <summary>Seen from the camera, so that its turns don't shake off those beside a line.</summary>
    readonly Vector3[] places = new Vector3[4], speeds = new Vector3[4];

    readonly float[] spins = new float[4], sizes = [1, 1, 1, 1];
    UIButton? chosen;
    float circle;
    bool fallsIn;

    static SceneObject eye => Camera.main!.owner;

    /// <summary>All four fly to the ship, which takes them along.</summary>
    public void FallIn() => fallsIn = true;

    /// <summary>They start together from a place on the screen, (0, 0) top left to (1, 1) bottom right.</summary>
    public void SpringFrom(Vector2 place)
    {
        var from = eye.ToLocal(Camera.main!.ScreenToWorld(place, Depth));
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = from;
            speeds[i] = Turn.Way(0, MathF.PI * (0.25f + i / 2f)) * 26;
        }
    }

    /// <summary>The one on that side jumps aside: a value was stepped.</summary>
    public void Nudge(int way) => speeds[way < 0 ? 0 : 1].X += way * 9;

    /// <summary>Both knock on the line: it was pressed.</summary>
    public void Knock()
    {
        speeds[0].X += 7;
        speeds[1].X -= 7;
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < places.Length; i++) places[i] = Circle(i);
    }

    protected override void OnFrame()
    {
        circle = (circle + CircleSpeed * Time.Step) % 360;
        chosen = Focus.current ?? chosen;
        for (int i = 0; i < shards.Length; i++) Move(i, Target(i));
    }

    Vector3 Target(int shard)
    {
        if (fallsIn) return eye.ToLocal(ship.position + ShardFormations.Get(PlayerShip_Force.MiddleFront, 0, shard).offset);
        return IsCursor(shard) ? BesideLine(shard) : Circle(shard);
    }

    bool IsCursor(int shard) => shard < 2 && chosen is { isUsable: true };

    bool isBesideBadge => chosen?.owner.Get<UIRect>()!.size is { } size && size.X == size.Y;

    Vector3 BesideLine(int shard)
    {
        var line = chosen!.owner.Get<UIRect>()!.worldRect;
        float apart = isBesideBadge ? BesideBadge : Beside;
        float x = shard == 0 ? line.min.X - apart : line.max.X + apart;
        var place = new Vector2(x, line.center.Y) / Canvas.Size;
        return eye.ToLocal(Camera.main!.ScreenToWorld(new(place.X, 1 - place.Y), Depth));
    }

    Vector3 Circle(int shard)
    {
        // those that bracket a line stand opposite each other, and so do those that stay
        float angle = float.DegreesToRadians(circle + shard % 2 * 180 + shard / 2 * 90);
        var place = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * CircleRadius;
        return eye.ToLocal(ship.position + Vector3.Transform(place, lean));
    }

    /// <summary>Degrees a second: fast in flight. Beside a line it comes to rest upright.</summary>
    float Spin(int i)
    {
        float flight = speeds[i].Length() * 40;
        return IsCursor(i) && flight < 60 ? (90 - spins[i] % 90) % 90 * 8 : 20 + flight;
    }

    void Move(int i, Vector3 target)
    {
        speeds[i] += ((target - places[i]) * Pull - speeds[i] * Drag) * Time.Step;
        places[i] += speeds[i] * Time.Step;
        spins[i] = (spins[i] + Spin(i) * Time.Step) % 360;
        sizes[i] = Clock.Toward(sizes[i], IsCursor(i) && isBesideBadge ? SizeBesideBadge : 1, GrowthRate);
        shards[i].localScale = new(sizes[i]);
        shards[i].position = eye.ToWorld(places[i]);
        shards[i].rotation = eye.rotation * Turn.Euler(0, 0, spins[i]);
    }
}
