namespace Shardwake;

/// <summary>Light that fills the view. Each ends by itself.</summary>
public static class FlashTemplates
{
    /// <summary>Frames until nothing is seen but the short one: behind it a scene can change.</summary>
    public const int Rise = 5;

    public static readonly Template
        Short = new("WhiteFlash", o => o.Add(new FxWhiteFlash { rendFlash = Veil(o) })),
        Long = new("BigFlash", o => o.Add(new FxBigFlash { rendFlash = Veil(o) })),
        Boss = new("BossWhiteOut", o => o
            .Add(new FxWhiteFlashBoss { rendFlash = Veil(o), bossExplosionAmbientSetup = Moods.BossExplosion })
            .Child(EffectTemplates.BossExplosion.Build())
            .Add(new Barrage(EffectTemplates.Explosion) { count = 7, sideBySide = 2, delay = 3.3f, pause = 0.7f, reach = new(6, 4, 3) }));

    /// <summary>For who has already broken, far away: silence, then white.</summary>
    public static readonly Template LastBoss = new("LastWhiteOut", o => o.Add(new FxWhiteFlashBoss
    {
        rendFlash = Veil(o),
        bossExplosionAmbientSetup = Moods.BossExplosion,
        sndGrpBossExplosion = Sounds.FarBlast,
        staysWhite = true,
    }));

    static SpriteRenderer Veil(SceneObject flash)
    {
        var veil = new SpriteRenderer { size = new(30, 20), surface = EffectPictures.Veil, color = Color.White * 1.6f };
        flash.Child("Veil", build: v => v.Add(veil).Add(new BeforeCamera(8)));
        return veil;
    }
}
