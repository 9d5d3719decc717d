/*
 * Brightens a rock when a player's shot touches it and dims it again once the hits stop. A contact
 * only sets targets and timers; the frame update then runs the timers, eases the glow towards its
 * target, shakes the rock and passes the result to renderer and lamp. The resting pose is taken at
 * the start, because shaking and lamp placement are both measured from it.
 */
namespace Shardwake;

/// <summary>Dark until it is shot. Then it shines, trembles, and lights up what is around it for a moment.</summary>
public sealed class HiveGlowRock : Component
{
    /// <summary>Veins that can just be seen, so that nobody flies into it.</summary>
    const float MinGlow = 0.1f, MaxGlow = 1;
    const float CooldownBase = 12, Fall = 2, Follow = 0.3f;
    const float Reach = 20, Strength = 3, Nearer = 5;

    [Needed] public Renderer rend = null!;
    [Needed] public PointLight lightSource = null!;
    [Needed] public Particles pfxFairyDust = null!;

    readonly PerlinValueRanged perlinValueRanged = new();
    float glow = MinGlow, glowTarget = MinGlow, cooldown, fxTimer, shakeFac;
    Vector3 homePos, homeAng;

    protected override void OnStarted()
    {
        (homePos, homeAng) = (owner.position, owner.eulerAngles);
        Show();
    }

    protected override void OnContactEntered(Contact contact)
    {
        if (contact.tag != Tags.PlayerShot) return;
        if (glow < 0.4f) Audio.Play(Sounds.RockWake, owner.position);
        (glowTarget, cooldown) = (MaxGlow, CooldownBase);
        // Each hit renews the glow, but sparkle and shaking start afresh only when this timer has
        // run out.
        if (fxTimer > 0) return;
        pfxFairyDust.Play();
        (fxTimer, shakeFac) = (1, 1);
    }

    protected override void OnFrame()
    {
        Clock.CountDown(ref fxTimer);
        if (Clock.CountDown(ref cooldown)) glowTarget = MathF.Max(MinGlow, glowTarget - Fall * Clock.ticks);
        glow = Clock.Toward(glow, glowTarget, Follow);
        if (shakeFac > 0) Tremble();
        Show();
    }

    void Tremble()
    {
        // Falls from 1 to 0 in five ticks. The last pass has a wander range of zero, which sets
        // the rock back on its resting pose.
        shakeFac = MathF.Max(0, shakeFac - 0.2f * Clock.ticks);
        float Wander(float seed, float speed, float most) => perlinValueRanged.Get(seed, speed * shakeFac, -most * shakeFac, most * shakeFac);
        owner.position = homePos + new Vector3(Wander(125, 3, 8), Wander(22, 4, 7), Wander(95, 2, 6)) * Lib.vadDistFac;
        owner.eulerAngles = homeAng + new Vector3(Wander(22, 4, 2), Wander(125, 3, 1), Wander(95, 2, 1));
    }

    void Show()
    {
        float light = glow * perlinValueRanged.Get(homePos.X, 1.2f + 8 * glow, 0.85f, 1.1f);
        rend.color = Color.White * (0.1f + 1.5f * light);
        // At rest the light is at most 0.1 * 1.1 = 0.11, below 0.15, so the lamp stays off.
        lightSource.enabled = light > MinGlow * 1.5f;
        (lightSource.range, lightSource.intensity) = (Reach * MathF.Sqrt(light), Strength * light);
        lightSource.owner.position = homePos - new Vector3(0, 0, Nearer);
    }
}
