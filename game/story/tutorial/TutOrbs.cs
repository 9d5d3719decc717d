namespace Shardwake;

/// <summary>A garland of energy that drifts through the field for as long as it is switched on.</summary>
public sealed class TutOrbs : Component
{
    const float FromSide = 16.5f, Speed = 5.5f, Every = 0.28f, Height = 5, SwingRate = 5;

    readonly List<SceneObject> orbs = [];
    float timer, swing;

    protected override void OnFrame()
    {
        orbs.RemoveAll(orb => !orb.alive);
        foreach (var orb in orbs) orb.position -= Vector3.UnitX * (Speed * Time.delta);
        float height = Height * Clock.Swing(ref swing, SwingRate);
        if (!Clock.CountDownInSeconds(ref timer)) return;
        timer = Every;
        orbs.Add(Pool.Spawn(ItemTemplates.EnergyOrbBig, view.linkedEntCenter!.position + new Vector3(FromSide, height, 0)));
    }
}
