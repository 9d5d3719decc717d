namespace Shardwake;

/// <summary>How a living core takes its hits: it flares up and bristles, and turns from calm to danger as its health falls.</summary>
[Order(Acts.Behaviour)]
public sealed class CoreHitReaction : Component
{
    [Needed] public Enm_HP_Manager hpManager = null!;
    [Needed] public CoreMaterialController coreMaterialController = null!;
    public string sndGrpCoreHit = Sounds.Electric;

    /// <summary>It takes on its calm colours again, 0 to 1, whatever health it has.</summary>
    public float calm;

    float hpMax, hpCheck, progHitlight = 1, hitlight, noiseMax;

    /// <summary>1 unhurt, 0 broken.</summary>
    public float share => hpMax > 0 ? Math.Clamp(hpManager.enemyHP / hpMax, 0, 1) : 1;

    protected override void OnStarted() => TakeAsFull();

    /// <summary>The health that it has now is all of it: at the start, and when a new form begins.</summary>
    public void TakeAsFull() => hpMax = hpCheck = hpManager.enemyHP;

    protected override void OnFrame()
    {
        Clock.Advance(ref progHitlight, 0.14f);
        hitlight = MathF.Max(0, hitlight - 0.064f * Clock.ticks);
        bool isHit = hpManager.enemyHP != hpCheck;
        if (isHit) Flare();
        noiseMax = Math.Clamp(noiseMax + (isHit ? 0.9f : -0.1f) * Clock.ticks, 0, 4);
        coreMaterialController.SetNoise(Mathfx.Berp(noiseMax, 0, progHitlight));
        coreMaterialController.SetHitlight(hitlight);
        coreMaterialController.SetColor(MathF.Max(share, calm));
    }

    void Flare()
    {
        if (hitlight == 0) Audio.Play(sndGrpCoreHit, owner.position);
        (hpCheck, hitlight, progHitlight) = (hpManager.enemyHP, 0.2f, 0);
    }
}
