using System.Collections;

namespace Shardwake;

/// <summary>A piece of the broken wheel: it shakes loose, drifts up and away, tumbles, and bursts half-way.</summary>
public sealed class B01_DestructionHandler : Component
{
    /// <summary>The higher, the further it drifts and the more it tumbles.</summary>
    public int ID;
    [Needed] public PerlinObjectShake objectShake = null!;

    protected override void OnEnabled()
    {
        if (owner.parent != null) StartRoutine(Drift());
    }

    IEnumerator Drift()
    {
        yield return null;
        owner.SetParent(null);
        objectShake.ObjectShakePreset(owner, ObjectShakes.Large);
        Vector3 startPos = owner.position, startAng = owner.eulerAngles;
        var targetPos = startPos + new Vector3(ID * 300, 400 + ID * 100, 1500 + ID * 200) * Lib.vadDistFac;
        var targetAng = startAng + new Vector3(300, 500, 250) * ID;
        bool hasBurst = false;
        for (float prog = 0; prog < 1;)
        {
            if (prog > 0.5f && !hasBurst)
            {
                hasBurst = true;
                Pool.Spawn(EffectTemplates.Explosion, owner.position);
            }
            Clock.Advance(ref prog, 0.005f);
            owner.position = Mathfx.Sinerp(startPos, targetPos, prog);
            owner.eulerAngles = Mathfx.Sinerp(startAng, targetAng, prog);
            yield return null;
        }
    }
}
