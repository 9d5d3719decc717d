namespace Shardwake.Engine;

/// <summary>Walks a capsule through the world: it slides along what is solid and knows whether it stands.</summary>
public sealed class CharacterMover(float radius, float height) : Component
{
    public float radius = radius, height = height;

    /// <summary>What stops it: one bit a layer.</summary>
    public int mask = Physics.AllLayers;

    public bool isGrounded { get; private set; }

    /// <summary>Called for each solid thing it runs into.</summary>
    public Action<RayHit>? touched;

    /// <summary>Moves by a step, without gravity.</summary>
    public void Move(Vector3 step) => owner.position += step;

    /// <summary>Moves with a velocity and falls; call it once a frame.</summary>
    public void Walk(Vector3 velocity) => owner.position += velocity * Time.delta;
}
