namespace Shardwake;

/// <summary>A sixth of the wheel. Its panes break one after the other, each with energy for the ship, before it bursts.</summary>
[Order(Acts.BossParts)]
public sealed class B04_Segment : Component
{
    static readonly float[] steps = [0.75f, 0.5f, 0.25f];

    [Needed] public Enm_HP_Manager hpManager = null!;
    [Needed] public MeshRenderer look = null!;
    [Needed] public OrbSpawner[] orbSpawners = null!;

    /// <summary>In the order in which they break.</summary>
    [Needed] public SceneObject[] goGlass = null!;

    float full;
    int broken;

    public bool isKilled { get; private set; }

    protected override void OnFrame()
    {
        if (isKilled) return;
        if (full == 0) full = hpManager.enemyHP;
        for (; broken < steps.Length && hpManager.enemyHP <= full * steps[broken]; broken++)
        {
            goGlass[broken].active = false;
            Shatter(EffectTemplates.SmallExplosion, Sounds.ExplosionMetal, CameraShakes.Small);
        }
        if (hpManager.enemyHP > 0 || hpManager.ignoreZeroHp) return;
        isKilled = true;
        Shatter(EffectTemplates.BigExplosion, Sounds.ExplosionLarge, CameraShakes.Large);
    }

    void Shatter(Template explosion, string sound, Shake shake)
    {
        foreach (var spawner in orbSpawners) spawner.active = true;
        Pool.Spawn(explosion, owner.ToWorld(new Vector3(0, 4, -1.5f)));
        game.perlinHandler.PerlinShake(shake);
        Audio.Play(sound, owner.position);
    }

    /// <summary>Light from inside, while it can be hurt. Otherwise its panes are dull.</summary>
    public void Glow(Color light)
    {
        foreach (var pane in goGlass) pane.Get<MeshRenderer>()!.color = light.r > 0 ? Color.White * 1.5f : Color.White * 0.3f;
        if (owner.Get<HitFlash>() is not { isFlashing: true }) look.emission = isKilled ? Color.Black : light;
    }
}
