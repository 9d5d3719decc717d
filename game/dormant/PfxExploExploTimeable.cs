namespace Shardwake;

/// <summary>A burning that lasts as long as whoever sets it off wants.</summary>
public sealed class PfxExploExploTimeable : Component
{
    [Needed] public Particles psExploExplo = null!;

    public void StartEffect(float seconds)
    {
        psExploExplo.style = psExploExplo.style with { duration = seconds };
        foreach (var ps in psExploExplo.owner.All<Particles>()) ps.Play();
    }
}
