namespace Shardwake.Engine;

/// <summary>
/// Walks an upright capsule through the world, its object in the middle: it slides along what is solid, keeps to its
/// depth, and knows whether it stands.
/// </summary>
public sealed class CharacterMover(float radius, float height) : Component
{
    const float Gravity = 9.81f;

    /// <summary>What it stands on leans less than 45 degrees.</summary>
    const float Steepest = 0.7f;

    float fallSpeed;

    public float radius = radius, height = height;

    /// <summary>What stops it: one bit a layer.</summary>
    public int mask = Physics.AllLayers;

    public bool isGrounded { get; private set; }

    /// <summary>Called for each solid thing it runs into.</summary>
    public Action<RayHit>? touched;

    /// <summary>Moves by a step, without gravity. While time stands it isn't even pushed out of what it touches.</summary>
    public void Move(Vector3 step)
    {
        if (Time.delta == 0) return;
        isGrounded = false;
        int parts = 1 + (int)(step.Length() / (radius * 0.5f));
        for (int i = 0; i < parts && alive; i++)
        {
            owner.position += step / parts;
            Slide();
        }
    }

    /// <summary>Moves with a velocity and falls, whatever the velocity's y; call it once a frame.</summary>
    public void Walk(Vector3 velocity)
    {
        fallSpeed = isGrounded ? 0 : fallSpeed + Gravity * Time.delta;
        velocity.Y = 0;
        // pressed down as fast as it goes, it keeps its feet on a slope
        velocity.Y = isGrounded ? -velocity.Length() - Gravity * Time.delta : -fallSpeed;
        Move(velocity * Time.delta);
    }

    void Slide()
    {
        var shape = new Shape
        {
            turn = Quaternion.Identity,
            half = new Vector3(0, MathF.Max(0, height / 2 - radius), 0),
            radius = radius,
            place = owner.position,
        };
        if (World.current.physics.Around(shape.Box(), mask) is not { } around) return;
        foreach (var other in around)
        {
            if (other.isTrigger || !Stops(other)) continue;
            shape.place = owner.position;
            if (!other.Touches(shape, flat: true, out var touch)) continue;
            touch = touch.reversed;
            var escape = touch.escape;
            float depth = escape.Length();
            if (touch.normal.Y > Steepest)
            {
                // straight up, or every slope would slow it down
                escape = new Vector3(0, depth / touch.normal.Y, 0);
                isGrounded = true;
            }
            if (depth > PhysicsWorld.Slack) owner.position += escape * (1 - PhysicsWorld.Slack / depth);
            touched?.Invoke(new RayHit(other, touch.point, touch.normal, 0));
        }
    }

    /// <summary>Not its own parts, nor what its colliders pass through.</summary>
    bool Stops(Collider other)
    {
        for (var at = other.owner; at != null; at = at.parent)
            if (at == owner) return false;
        if (!Physics.LayersTouch(owner.layer, other.owner.layer)) return false;
        foreach (var component in owner.components)
            if (component is Collider own && PhysicsWorld.AreIgnored(own, other)) return false;
        return true;
    }
}
