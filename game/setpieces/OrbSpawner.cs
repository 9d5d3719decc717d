namespace Shardwake;

/// <summary>Sprays energy orbs ahead when it is switched on.</summary>
public sealed class OrbSpawner : Component
{
    const float IdleTime = 0.06f;

    [Needed] public Template energyOrb = null!;
    public int orbsAmount = 20;

    /// <summary>How far each flies before it hovers.</summary>
    public float orbsDistance = 2;

    /// <summary>Set it to start a stream; it clears itself at the end. Clearing it before only pauses.</summary>
    public bool active;

    /// <summary>The last stream has ended.</summary>
    public bool over { get; private set; }

    int orbsSpawned;
    float timer;

    protected override void OnFrame()
    {
        if (!active) return;
        if (over)
        {
            (orbsSpawned, timer, over) = (0, 0, false);
            return;
        }
        if (!Clock.CountDownInSeconds(ref timer) || Time.scale == 0) return;
        Spray();
        timer = IdleTime;
        orbsSpawned++;
        over = orbsSpawned >= orbsAmount;
        active = !over;
    }

    void Spray()
    {
        var orb = Pool.Spawn(energyOrb, owner.position);
        if (orb.Get<EnergyOrb>() is { } hover) hover.enabled = false;
        if (orb.Get<EnergyOrbSpray>() is not { } spray) return;
        spray.enabled = true;
        spray.targetPosition = owner.position + owner.forward * orbsDistance;
    }
}
