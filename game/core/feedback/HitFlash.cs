using System.Collections;

namespace Shardwake;

/// <summary>
/// Lights a model up for a moment when it is hit. Hits that follow quickly only make it glimmer: more than three flashes a
/// second can harm a player, and one is left to whatever bursts meanwhile.
/// </summary>
public sealed class HitFlash : Component
{
    const float BetweenFlashes = 0.5f, Glimmer = 0.2f;

    /// <summary>All that is solid on its object, unless something else is named. Parts that flash by themselves don't join in.</summary>
    public Renderer[] renderersToHitFlash = [];
    public Color hitFlashColor = new(0.929f, 0.875f, 0.652f);
    public float hitFlashDuration = 0.02f;

    public bool isFlashing { get; private set; }

    Color[] original = [];
    double nextFlash;

    protected override void OnCreated()
    {
        if (renderersToHitFlash.Length == 0) renderersToHitFlash = [.. owner.All<MeshRenderer>().Where(look => look.owner.GetInParents<HitFlash>() == this)];
    }

    /// <summary>A hit during a flash doesn't make it longer.</summary>
    public void DoHitFlash()
    {
        if (!isFlashing && renderersToHitFlash.Length > 0) StartRoutine(Flash());
    }

    IEnumerator Flash()
    {
        isFlashing = true;
        bool isFull = Time.now >= nextFlash;
        if (isFull) nextFlash = Time.now + BetweenFlashes;
        if (original.Length != renderersToHitFlash.Length) original = new Color[renderersToHitFlash.Length];
        for (int i = 0; i < original.Length; i++)
        {
            original[i] = renderersToHitFlash[i].emission;
            renderersToHitFlash[i].emission = isFull ? hitFlashColor : original[i] + hitFlashColor * Glimmer;
        }
        for (float timer = hitFlashDuration; timer > 0; timer -= Time.delta) yield return null;
        Restore();
    }

    protected override void OnDisabled() => Restore();

    void Restore()
    {
        if (!isFlashing) return;
        isFlashing = false;
        for (int i = 0; i < original.Length; i++) renderersToHitFlash[i].emission = original[i];
    }
}
