namespace Shardwake;

/// <summary>The works let go of what they no longer need: it falls past behind the field, ever faster, until the melt has it.</summary>
public sealed class FallingHulk : Component
{
    const float Gravity = 1.5f, Depth = 60;

    /// <summary>The melt's light reaches up into the picture, which the wreck has left.</summary>
    const float Glare = 16;

    static readonly Vector3 tumbling = new(2, 5, 3);

    [Needed] public Template plunge = null!;

    /// <summary>Seen from the screen, which falls as well.</summary>
    float speed = 4;

    protected override void OnStarted() => Audio.Play(Sounds.ExplosionMetal, owner.position);

    protected override void OnFrame()
    {
        speed += Gravity * Time.delta;
        owner.localPosition -= new Vector3(0, speed * Time.delta, 0);
        owner.Rotate(tumbling * Time.delta);
        if (owner.localPosition.Y > -Depth) return;
        Pool.Spawn(plunge, owner.position + new Vector3(0, Glare, 0));
        Audio.Play(Sounds.LavaPlunge, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        owner.active = false;
    }
}
