/*
 * Plays one pooled explosion: OnSpawned sets the start size and a random turn, then OnFrame grows,
 * fades and spins it until the timer returns it to the pool.
 */
namespace Shardwake;

/// <summary>The blast of an orb bomb: it grows fast, fades, and strikes only while it can be seen.</summary>
public sealed class ArcOrbBombExplo : Component
{
    const float GrowRate = 0.5f, FadeRate = 0.16f, TurnRate = 10, Harmless = 0.1f, StartScale = 0.001f;

    [Needed] public Renderer rendExploSphere = null!;
    [Needed] public Collider collDamageArea = null!;

    /// <summary>Its radius at the end.</summary>
    public float targetScale = 5.5f;

    float timer = 10, alpha = 1, scale = StartScale;

    protected override void OnSpawned()
    {
        owner.localScale = new(StartScale);
        owner.localEulerAngles = new(0, Rng.Range(0f, 360f), 0);
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        game.rumblePresets.RumbleExploLarge();
    }

    protected override void OnFrame()
    {
        if (Clock.CountDown(ref timer))
        {
            Pool.Despawn(owner);
            // Nothing below may touch the object once the pool has it back.
            return;
        }
        scale = Clock.Toward(scale, targetScale, GrowRate);
        alpha = MathF.Max(0, alpha - FadeRate * Clock.ticks);
        owner.localScale = new(scale);
        owner.Rotate(new Vector3(0, TurnRate * Clock.ticks, 0));
        rendExploSphere.color = Color.White.WithAlpha(alpha);
        // Alpha loses 0.16 a tick: after 5 ticks it is 0.2 and the blast still strikes, after 6 it
        // is 0.04 and the collider is off.
        collDamageArea.enabled = alpha >= Harmless;
    }
}
