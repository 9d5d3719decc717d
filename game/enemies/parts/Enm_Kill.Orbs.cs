namespace Shardwake;

/// <summary>Energy for the player: one orb, or a burst from the last of a group.</summary>
public sealed partial class Enm_Kill
{
    const int MostTightOrbs = 190;

    /// <summary>
    /// From the last of a group. In arcade mode orbs hold the multiplier: where more enemies come than can be felled, it takes
    /// more of them to earn the same rating.
    /// </summary>
    static int lastOrbs => game.gameMode == Modes.Arcade ? Difficulty.Pick(13, 17, 22) : 15;

    public bool spawnOrbsOnDeath = true;
    public Template energyOrb = ItemTemplates.EnergyOrb;

    /// <summary>Above 0: so many, whoever dies last.</summary>
    public int spawnFixedOrbAmount;
    public bool spawnOrbsTightly, spawnOrbsBossRushInterstage;

    /// <summary>Carries an <see cref="OrbSpawner"/> that starts with the death.</summary>
    public SceneObject? altOrbSpray;

    void LeaveOrbs()
    {
        if (altOrbSpray?.Get<OrbSpawner>() is { } spray) spray.active = true;
        if (!spawnOrbsOnDeath) return;
        if (spawnFixedOrbAmount > 0)
        {
            Release(spawnFixedOrbAmount);
        }
        else if (lastSurvivor)
        {
            if (game.gameMode == Modes.Arcade && hpManager is { spawnAmountMax: > 1 }) CountWave();
            Release(lastOrbs);
        }
        else if (spawnOrbsBossRushInterstage)
        {
            SpawnBonusSemiTight(owner.position, 1);
        }
        else
        {
            Release(1);
        }
    }

    void CountWave()
    {
        game.arcCountWaves++;
        stage.arcadeModeMultiplierSystem?.SpawnWavePlusEffect(owner.position);
    }

    void Release(int amount)
    {
        if (spawnOrbsTightly) SpawnBonusTight(owner.position, amount);
        else SpawnBonus(owner.position, amount);
    }

    public void SpawnBonus(Vector3 at, int amount) => Spiral(at, amount, 8, 32);
    public void SpawnBonusSemiTight(Vector3 at, int amount) => Spiral(at, Math.Min(amount, MostTightOrbs), 4, 8);
    public void SpawnBonusTight(Vector3 at, int amount) => Spiral(at, Math.Min(amount, MostTightOrbs), 2, 4);

    void Spiral(Vector3 at, int amount, float radiusStep, float angleStep)
    {
        for (int i = 0; i < Math.Max(1, amount); i++)
        {
            var (sin, cos) = MathF.SinCos(i * angleStep * MathF.PI / 180);
            var way = new Vector3(cos, sin, 0) * (i * radiusStep * Lib.vadDistFac);
            // what dies on a wall gives nothing to the inside of it
            var place = IsInWall(at + way) ? at - way : at + way;
            var orb = Pool.Spawn(energyOrb, place with { Z = view.linkedEntCenter!.position.Z });
            orb.Get<OrbLook>()?.ComeFrom(at);
        }
    }

    static bool IsInWall(Vector3 place) => Physics.Near(place, 0.2f, 1 << Layers.Scenery).Any(wall => !wall.isTrigger);
}
