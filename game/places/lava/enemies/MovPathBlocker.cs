/*
 * Glides from its start to its node, halts, then lights a column of flame that grows to full
 * height. One timer and prog steer it all: OnFrame calls Arrive while prog is below 1 and Burn
 * from then on, each only once the timer has run out. Stretch alone writes the column's height.
 */
namespace Shardwake;

/// <summary>Glides to its node and shuts the way there with a column of flame, for as long as it lives.</summary>
public sealed class MovPathBlocker : EnemyBehaviour
{
    const float Approach = 0.037f, Growth = 0.11f, Hover = 1.8f * Lib.vadDistFac;

    [Needed] public Particles pfxFlameThrow = null!;
    [Needed] public SceneObject goDamageArea = null!;
    [Needed] public Collider collDamageArea = null!;
    public float damageAreaMaxScale = 2.5f;

    float timer = 10, lifetime, prog, damageAreaScale = 0.001f;
    Vector3 startPos, targetPos, angles = new(0, 270, 0);

    protected override void OnStarted()
    {
        startPos = owner.position;
        if (spawnerScript == null) Log.Warning("MovPathBlocker: No parent spawner found!");
        // Without a spawner or a node the target is its own start, so it burns where it stands.
        targetPos = Node(0, isOptional: spawnerScript == null) ?? startPos;
        Stretch();
    }

    protected override void OnFrame()
    {
        lifetime += Clock.ticks;
        owner.position += new Vector3(0, Hover * Wave(65) * Clock.ticks, 0);
        if (Clock.CountDown(ref timer))
        {
            if (prog < 1) Arrive();
            else Burn();
        }
        if (prog == 1) angles += new Vector3(0.8f * Wave(70), 0, 2 * Wave(55)) * Clock.ticks;
        owner.eulerAngles = angles;
    }

    void Arrive()
    {
        // The new 4 ticks make the next frames skip both branches, a short halt between arrival
        // and flame.
        if (Clock.Advance(ref prog, Approach)) timer = 4;
        owner.position = Mathfx.Sinerp(startPos, targetPos, prog);
    }

    void Burn()
    {
        if (!collDamageArea.enabled)
        {
            collDamageArea.enabled = true;
            pfxFlameThrow.Play();
            Sound(Sounds.Scorch);
        }
        damageAreaScale = Clock.Toward(damageAreaScale, damageAreaMaxScale, Growth);
        Stretch();
    }

    void Stretch() => goDamageArea.localScale = new Vector3(1, damageAreaScale, 1);

    /// <summary>
    /// The waves are added up tick by tick, so the height sways by a sine: 65 / Tau times Hover,
    /// about 18.6 written units either way.
    /// </summary>
    float Wave(float period) => MathF.Cos(lifetime * MathF.Tau / period);
}
