/*
 * Keeps a shield going round between two sizes, with hpManager's health as the trigger and
 * isShrinking as the memory. Health at zero counts only above Grown; health comes back only below
 * Shrunk. The collider follows size alone.
 */
namespace Shardwake;

/// <summary>Stands in the way of shots. Shot down it shrinks, and grows again.</summary>
public sealed class MovOhmuTentacle : EnemyBehaviour
{
    const float Solid = 0.93f, Grown = 0.9f, Shrunk = 0.3f, SwayRate = 14, Sway = 16;

    [Needed] public Collider coll = null!;

    float size = 0.25f, swing;
    bool isShrinking;

    protected override void OnStarted() => swing = Rng.Range(0, 360);

    protected override void OnFrame()
    {
        if (!isShrinking && size > Grown && hpManager.enemyHP <= 0)
        {
            isShrinking = true;
            Sound(Sounds.Squelch);
        }
        if (isShrinking && size < Shrunk)
        {
            isShrinking = false;
            hpManager.enemyHP = hpManager.enemyHpMedium;
        }
        // The aims of 0.1 and 1 lie beyond Shrunk and Solid, so size crosses both limits.
        size = Clock.Toward(size, isShrinking ? 0.1f : 1, isShrinking ? 0.15f : 0.08f);
        owner.localScale = new Vector3(size);
        coll.enabled = size >= Solid;
        owner.localEulerAngles = new Vector3(Sway * Clock.Swing(ref swing, SwayRate), 0, 0);
    }
}
