namespace Shardwake;

/// <summary>Energy for the boss that waits behind the goal. It asks nobody to aim for it: whoever still comes holds fire.</summary>
public static class LastSupply
{
    static readonly Template orbs = new("LastSupply", o =>
    {
        foreach (float angle in (ReadOnlySpan<float>)[-38, 0, 38])
            o.Child("Spray", turn: new(angle, 270, 0), build: spray =>
                spray.Add(new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsDistance = 9, active = true }));
    });

    public static void Add(StageScene stage, float x, float y) =>
        stage.Trigger(new(x, y), new() { endFire = true, activateObjects = [stage.Place(orbs, new(x + 14, y, 0))] });
}
