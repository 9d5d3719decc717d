namespace Shardwake.Bench;

sealed class Drift : Component
{
    public Vector3 speed;

    protected override void OnFrame() => owner.position += speed * Time.delta;
}

/// <summary>Flies a wave by its body's velocity, as most enemies do.</summary>
sealed class Sway : Component
{
    public float phase;
    Body body = null!;

    protected override void OnCreated() => body = owner.Get<Body>()!;

    protected override void OnPhysicsStep()
    {
        phase += 3 * Time.delta;
        body.velocity = new Vector3(MathF.Sin(phase), MathF.Cos(phase), 0);
    }

    protected override void OnFrame() => owner.localEulerAngles = new Vector3(0, 0, 20 * MathF.Sin(phase));
}

/// <summary>Stands for the small components beside a behaviour: it reads its place and hears of contacts.</summary>
sealed class Count : Component
{
    public int contacts;
    public float furthest;

    protected override void OnFrame() => furthest = MathF.Max(furthest, owner.position.X);
    protected override void OnTriggerStays(Contact contact) => contacts++;
    protected override void OnContactEntered(Contact contact) => contacts++;
}

sealed class Guns : Component
{
    static readonly Template shot = new("shot", shot =>
    {
        shot.layer = 10;
        shot.Add(new SphereCollider(0.1f)).Add(new Body { velocity = new Vector3(45, 0, 0) }).Add(new Spent());
    });

    protected override void OnFrame()
    {
        for (int i = 0; i < 10; i++) Pool.Spawn(shot, new Vector3(0, i * 1.3f - 2, 0));
    }
}

/// <summary>Ends a shot at what it hits, or after a second.</summary>
sealed class Spent : Component
{
    int frames;

    protected override void OnFrame()
    {
        if (++frames > 60) Pool.Despawn(owner);
    }

    protected override void OnContactEntered(Contact contact) => Pool.Despawn(owner);
}
