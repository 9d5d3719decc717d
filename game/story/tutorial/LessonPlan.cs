namespace Shardwake;

/// <summary>The lessons in their order, and what they need. Each one pays for the next.</summary>
public sealed class LessonPlan
{
    const float Enough = 33, Much = 66, Full = 100, Spent = 99, ForBlade = 50;

    readonly Scene scene;
    readonly StageScene stage;
    readonly TutLogic logic;

    bool hasAttracted;
    SceneObject[] targets = [];
    SceneObject? rock;

    public readonly Lesson[] lessons;

    public LessonPlan(Scene scene, StageScene stage, TutLogic logic)
    {
        (this.scene, this.stage, this.logic) = (scene, stage, logic);
        var marker = TutPosMarker.Add(scene, stage.anchor.localPosition);
        TutSpawner ahead = Wave(TutorialTemplates.Swinger), across = Wave(TutorialTemplates.Sweeper, comesFromBehind: true),
            behind = Wave(TutorialTemplates.Swinger, comesFromBehind: true), fire = Wave(TutorialTemplates.Gunner, amount: 6, interval: 2.4f);
        fire.anyHeight = true;
        var force = stage.ship.Get<PlayerShip_Force>()!;
        lessons =
        [
            new(Ziri.FlyToMarker, Ziri.MarkerReached, () => marker.isReached)
            {
                opens = TutorialGates.Steering,
                hint = KeyHint.Fly,
                begin = () => marker.owner.active = true,
                help = marker.Grow,
            },
            new(Ziri.ShootTargets, Ziri.TargetsShot, () => targets.All(target => !target.alive))
            {
                opens = TutorialGates.Fire,
                hint = KeyHint.Shoot,
                begin = PlaceTargets,
            },
            new(Ziri.TakeEnergy, Ziri.EnergyTaken, () => energy >= Enough) { wave = ahead, help = Shower },
            new(Ziri.PullOrbs, Ziri.OrbsPulled, () => hasAttracted && energy >= Much)
            {
                opens = TutorialGates.Attract,
                hint = KeyHint.Attract,
                wave = across,
                keepsWave = true,
                during = () => hasAttracted |= Input.player.Held(Actions.Attract),
                help = Shower,
            },
            new(Ziri.FillUp, Ziri.FilledUp, () => energy >= Full) { wave = across, isOptional = true, help = Shower },
            new(Ziri.BreakRock, Ziri.RockBroken, () => energy < Spent)
            {
                opens = TutorialGates.Charge,
                hint = KeyHint.PowerShot,
                begin = () =>
                {
                    across.owner.active = false;
                    rock = Bring(TutorialTemplates.Rock, 17, 0);
                },
            },
            new(Ziri.ChooseWeapons, Ziri.WeaponsChosen, () => logic.tutRemoveMainWeaponItems && logic.tutRemoveSubWeaponItems)
            {
                begin = PlaceWeapons,
                during = logic.TakeWeapons,
            },
            new(Ziri.GatherShards, Ziri.ShardsGathered, () => game.playerForceLevel == 4) { begin = PlaceShards },
            new(Ziri.ShardsToTheBack, Ziri.ShardsAreBehind, () => force.forcePosition == 0)
            {
                opens = TutorialGates.ForceLeft,
                hint = KeyHint.ShardsBack,
                wave = behind,
            },
            new(Ziri.ShardsToTheFront, Ziri.ShardsAreAhead, () => force.forcePosition == 3)
            {
                opens = TutorialGates.ForceRight,
                hint = KeyHint.ShardsFront,
                wave = ahead,
            },
            new(Ziri.DrawBlade, Ziri.BladeDrawn, () => logic.tutBulletsCancelled > 0)
            {
                opens = TutorialGates.Blade,
                hint = KeyHint.Blade,
                wave = fire,
                begin = Charge,
                help = Charge,
            },
        ];
    }

    static float energy => game.playerCurrentEnergy;

    TutSpawner Wave(Template enemy, bool comesFromBehind = false, int amount = 3, float interval = 1.5f)
    {
        var spawner = new TutSpawner { enemy = enemy, comesFromBehind = comesFromBehind, amount = amount, interval = interval };
        scene.Add($"Wave of {enemy}", o => o.Add(spawner).active = false);
        return spawner;
    }

    SceneObject Bring(Template thing, float x, float y) => Pool.Spawn(thing, stage.anchor.position + new Vector3(x, y, 0));

    /// <summary>One hovers right before the nose.</summary>
    void PlaceTargets()
    {
        float ahead = stage.ship.position.Y - stage.anchor.position.Y;
        targets = [Bring(TutorialTemplates.Target, 7, ahead), Bring(TutorialTemplates.Target, 9, 5), Bring(TutorialTemplates.Target, 9, -5)];
    }

    /// <summary>Main weapons in one column, sub-weapons in the other. They wait.</summary>
    void PlaceWeapons()
    {
        if (rock is { alive: true }) rock.Get<Enm_HP_Manager>()!.Crashed();
        PlaceColumn(3, [.. MainWeapons.All.Select(weapon => weapon.item).OfType<Template>()]);
        PlaceColumn(9, [ItemTemplates.HomingMissile, ItemTemplates.TwinMissile, ItemTemplates.GroundMissile]);
    }

    void PlaceColumn(float x, Template[] items)
    {
        const float top = 4.5f;
        for (int i = 0; i < items.Length; i++) Wait(items[i], x, top - i * 2 * top / (items.Length - 1));
    }

    void PlaceShards()
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(1, 0), (4.5f, 3.5f), (4.5f, -3.5f), (8, 0)]) Wait(ItemTemplates.ForceShard, x, y);
    }

    void Wait(Template item, float x, float y)
    {
        Pool.Spawn(EffectTemplates.Respawn, stage.anchor.position + new Vector3(x, y, 0));
        Bring(item, x, y).Get<MovItem>()!.tutorialDistanceToEntCenter = x + 0.1f;
    }

    /// <summary>Orbs for who has hit nothing.</summary>
    void Shower()
    {
        for (int i = 0; i < 24; i++) Bring(ItemTemplates.EnergyOrb, Rng.Range(-8f, 8f), Rng.Range(-6f, 6f));
    }

    /// <summary>Without energy there is no blade.</summary>
    static void Charge() => view.playerStats!.AddEnergy(Math.Max(0, ForBlade - energy));
}
