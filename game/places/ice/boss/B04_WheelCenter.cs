namespace Shardwake;

/// <summary>
/// The light in the hub: it breathes faintly while the wheel lives, as nothing can hurt it there, and flares up with the last
/// segment. When the wheel has come to rest at its end, the hub bursts.
/// </summary>
public sealed class B04_WheelCenter : Component
{
    const float PulseSpeed = 12, LightOut = 0.2f, Faint = 1 / 3f, Bright = 3;

    [Needed] public B04_Controller controller = null!;
    [Needed] public PointLight centerLight = null!;
    [Needed] public Renderer look = null!;

    public float minLightSize = 2.8f, maxLightSize = 4.15f;
    public int finalScore = 4000;

    float pulsateProg, lightoutProg, lightpowerOld;
    bool isPaid, isDark;

    protected override void OnFrame()
    {
        if (isDark)
        {
            Clock.Advance(ref lightoutProg, LightOut);
            centerLight.range = Mathfx.Lerp(lightpowerOld, 0, lightoutProg);
            return;
        }
        if (controller.state != BossBattle.Beaten)
        {
            float pulse = (1 + Clock.Swing(ref pulsateProg, PulseSpeed)) / 2;
            centerLight.range = lightpowerOld = Mathfx.Lerp(minLightSize, maxLightSize, pulse);
            look.color = Color.White * ((0.8f + 0.4f * pulse) * Faint);
            centerLight.intensity = Bright * Faint;
        }
        else if (!isPaid)
        {
            isPaid = true;
            (look.color, centerLight.intensity) = (Color.White * 1.2f, Bright);
            game.IncreaseScore(finalScore, owner);
        }
    }

    public void Burst()
    {
        isDark = true;
        look.enabled = false;
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        Audio.Play(Sounds.ExplosionHuge, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
    }
}
