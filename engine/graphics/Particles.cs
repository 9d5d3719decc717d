namespace Shardwake.Engine;

/// <summary>
/// A source of sparks, smoke or dust. It runs without a window, since some objects end with it. Where a particle is
/// follows from its birth alone, so that nothing is counted on until someone looks.
/// </summary>
public sealed class Particles(ParticleStyle style) : Renderer
{
    struct Particle
    {
        public double birth;
        public float life, size;
        public Vector3 place, speed;
    }

    Particle[] flying = [];
    int count;
    float owed;
    double ends, allGone;
    Vector3 before;
    Bounds births;
    EffectDice dice;

    public ParticleStyle style = style;

    /// <summary>Starts by itself when its object is switched on.</summary>
    public bool playsAtOnce = true;

    /// <summary>New ones are being born.</summary>
    public bool isPlaying { get; private set; }

    /// <summary>Playing, or some are still flying.</summary>
    public bool isAlive => isPlaying || Time.now < allGone;

    public override Bounds bounds
    {
        get
        {
            float life = style.life.max;
            var reach = new Vector3(style.radius + style.size.max + style.speed.max * life) + Vector3.Abs(style.pull) * (life * life / 2);
            var box = style.isLocal ? births.Transform(owner.worldMatrix) : births;
            return new(box.center, box.extents + reach);
        }
    }

    public void Play()
    {
        isPlaying = style.rate > 0;
        ends = style.duration > 0 ? Time.now + style.duration : double.PositiveInfinity;
        before = owner.position;
        owed = 0;
        Emit(style.burst);
    }

    /// <summary>No new ones; those that fly go on.</summary>
    public void Stop() => isPlaying = false;

    public void Clear()
    {
        count = 0;
        allGone = 0;
    }

    public void Emit(int amount) => Emit(amount, owner.position);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Clear();
        dice = new EffectDice(owner.position);
        if (playsAtOnce) Play();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
        Clear();
    }

    protected internal override void OnLateFrame()
    {
        if (!isPlaying) return;
        owed += style.rate * Time.delta;
        int due = (int)owed;
        owed -= due;
        // spread along the way, or a fast source would leave clots
        for (int i = 1; i <= due; i++) Emit(1, Vector3.Lerp(before, owner.position, (float)i / due));
        before = owner.position;
        if (Time.now >= ends) Stop();
    }

    internal override void Draw(QuadPass quads)
    {
        var frame = style.isLocal ? owner.worldMatrix : Matrix4x4.Identity;
        for (int i = 0; i < count; i++)
        {
            ref var one = ref flying[i];
            float age = (float)(Time.now - one.birth);
            // on the way of the step that bears them: a burst is seen at once, a stream flows on without them
            if (age < 0 && style.rate > 0) continue;
            age = MathF.Max(age, 0);
            float part = age / one.life;
            if (part >= 1) continue;
            var (place, speed) = Fly(one, age);
            if (style.isLocal) (place, speed) = (Vector3.Transform(place, frame), Vector3.TransformNormal(speed, frame));
            float half = one.size * (1 + (style.endSize - 1) * part) / 2;
            var tint = Color.Lerp(style.color, style.endColor, part) * color + emission.WithAlpha(0);
            if (style.streak > 0) quads.Streak(place, speed * (style.streak / 2), half, tint);
            else
            {
                // each at an angle of its own, or a cloud of them would show the pattern of its picture
                var (sin, cos) = MathF.SinCos(one.life * 997);
                quads.Board(place, (quads.right * cos + quads.up * sin) * half, (quads.up * cos - quads.right * sin) * half, tint);
            }
        }
    }

    (Vector3 place, Vector3 speed) Fly(in Particle one, float age)
    {
        float k = style.drag;
        if (k < 0.001f) return (one.place + one.speed * age + style.pull * (age * age / 2), one.speed + style.pull * age);
        float left = MathF.Exp(-k * age), way = (1 - left) / k;
        return (one.place + one.speed * way + style.pull * ((age - way) / k), one.speed * left + style.pull * way);
    }

    void Emit(int amount, Vector3 at)
    {
        if (amount <= 0) return;
        if (count + amount > flying.Length) MakeRoom(amount);
        if (style.isLocal) at = Vector3.Zero;
        births = count == 0 ? new(at, Vector3.Zero) : births.Grow(new(at, Vector3.Zero));
        var turn = style.isLocal ? Quaternion.Identity : owner.rotation;
        for (int i = 0; i < amount; i++)
        {
            var way = Vector3.Transform(Direction(), turn);
            ref var made = ref flying[count++];
            made.birth = Time.now;
            made.life = dice.Between(style.life);
            made.size = dice.Between(style.size);
            made.speed = way * dice.Between(style.speed);
            made.place = at + way * (style.radius * dice.Next());
            allGone = Math.Max(allGone, made.birth + made.life);
        }
    }

    /// <summary>Drops the dead first, and forgets where they were.</summary>
    void MakeRoom(int amount)
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            if (Time.now - flying[i].birth >= flying[i].life) continue;
            var place = new Bounds(flying[i].place, Vector3.Zero);
            births = kept == 0 ? place : births.Grow(place);
            flying[kept++] = flying[i];
        }
        count = kept;
        if (count + amount > flying.Length) Array.Resize(ref flying, Math.Max(count + amount, flying.Length * 2));
    }

    Vector3 Direction() => Turn.Way(1 - dice.Next() * (1 - MathF.Cos(float.DegreesToRadians(style.spread))), dice.Next() * MathF.Tau);
}
