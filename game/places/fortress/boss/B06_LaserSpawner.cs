/*
 * Spawns one laser for each entry of spawnPositions as it starts, keeps them in fan, and turns
 * each from its start angle by its own offset until its 100 ticks are over.
 */
namespace Shardwake;

/// <summary>Lines across the whole field, each at an angle of its own, that turn a little before they burn.</summary>
public sealed class B06_LaserSpawner : Component
{
    const float Stray = 50 * Lib.vadDistFac, MostSweep = 25, SweepPerTick = 0.05f, Lifetime = 100;

    [Needed] public Template laser = null!;
    public Vector3[] spawnPositions = [];

    (SceneObject laser, float start, float offset)[] fan = [];
    float progTilt, timer = Lifetime;

    protected override void OnStarted() => fan = [.. spawnPositions.Select(place =>
        (Pool.Spawn(laser, view.linkedEntCenter!.position + place + new Vector3(Rng.Range(-Stray, Stray), Rng.Range(-Stray, Stray), 0)),
            Rng.Range(0f, 180), Rng.Range(-MostSweep, MostSweep)))];

    protected override void OnFrame()
    {
        Clock.Advance(ref progTilt, SweepPerTick);
        // A beam can be gone before the spawner is. The sweep takes 20 ticks: with start 90 and
        // offset -10 a beam comes to rest at 80.
        foreach (var (beam, start, offset) in fan)
            if (beam.alive) beam.eulerAngles = new Vector3(Mathfx.Sinerp(start, start + offset, progTilt), 90, 0);
        if (Clock.CountDown(ref timer)) Pool.Despawn(owner);
    }
}
