/*
 * Builds the tutorial's ordered list of lessons together with the waves, targets, rock, weapons
 * and shards they use. The constructor creates the waves, orbs and name tags up front and leaves
 * waves and orbs inactive; the lessons hold lambdas that switch things on, spawn them or test for
 * success when called. Lessons share state through the fields and captured locals, so their order
 * matters: a later one may end or reuse what an earlier one began. What is spawned is placed
 * relative to the stage's anchor.
 */
namespace Shardwake;

/// <summary>The lessons in their order, and what they need. Each one pays for the next.</summary>
public sealed class LessonPlan
{
    /// <summary>
    /// The first three are the energy goals of successive lessons, each higher than the last. Low
    /// is the level under which KeepCharged refills.
    /// </summary>
    const float Enough = 33, Much = 66, Full = 100, Low = 25;

    /// <summary>Between them nothing is covered by a panel.</summary>
    const float Top = 5, Bottom = -3.4f;

    readonly Scene scene;
    readonly StageScene stage;
    readonly NameTags names;

    /// <summary>
    /// Stays true once the attract button has been held during its lesson, so the player may let go
    /// before the energy reaches Much.
    /// </summary>
    bool hasAttracted;
    SceneObject[] targets = [];
    SceneObject? rock;

    public readonly Lesson[] lessons;

    public LessonPlan(Scene scene, StageScene stage, TutLogic logic)
    {
        (this.scene, this.stage) = (scene, stage);
        names = NameTags.Add(scene);
        var marker = TutPosMarker.Add(scene, stage.anchor.localPosition);
        var orbs = scene.Add("Orbs", o => o.Add(new TutOrbs()).active = false);
        // Two of these serve twice: across in the pulling and filling lessons, ahead in the first
        // energy lesson and again when the shards go to the front. Changing one changes both of
        // its lessons.
        TutSpawner ahead = Wave(TutorialTemplates.Swinger), across = Wave(TutorialTemplates.Sweeper, comesFromBehind: true),
            behind = Wave(TutorialTemplates.Swinger, comesFromBehind: true), fire = Wave(TutorialTemplates.Gunner, amount: 6, interval: 6);
        fire.anyHeight = true;
        var force = stage.ship.Get<PlayerShip_Force>()!;
        // The conditions are read whenever isDone is called, not here, so they follow later
        // changes to the fields and to the game's state.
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
            new(Ziri.TakeEnergy, Ziri.EnergyTaken, () => energy >= Enough) { wave = ahead, begin = () => orbs.active = true },
            new(Ziri.PullOrbs, Ziri.OrbsPulled, () => hasAttracted && energy >= Much)
            {
                opens = TutorialGates.Attract,
                hint = KeyHint.Attract,
                wave = across,
                keepsWave = true,
                during = () => hasAttracted |= Input.player.Held(Actions.Attract),
            },
            new(Ziri.FillUp, Ziri.FilledUp, () => energy >= Full) { wave = across, isOptional = true },
            new(Ziri.BreakRock, Ziri.RockBroken, () => rock is { alive: false })
            {
                opens = TutorialGates.Charge,
                hint = KeyHint.PowerShot,
                begin = () =>
                {
                    // The pulling lesson keeps its wave, and the filling lesson after it can be
                    // left out, so the wave is ended here whichever came before. Orbs stop with
                    // it.
                    across.owner.active = orbs.active = false;
                    // Until this runs, rock is null and the pattern in isDone fails, so the lesson
                    // can't count as done before the rock has come and gone.
                    rock = Bring(TutorialTemplates.Rock, 17, shipHeight);
                },
                during = KeepCharged,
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
                during = KeepCharged,
            },
        ];
    }

    static float energy => game.playerCurrentEnergy;

    /// <summary>Where the ship is, but not so near the border that a panel hides what comes there.</summary>
    float shipHeight => Math.Clamp(stage.ship.position.Y - stage.anchor.position.Y, Bottom, Top);

    /// <summary>
    /// The object starts inactive, so making a wave here sends no enemies yet; the lesson that
    /// names it decides when.
    /// </summary>
    TutSpawner Wave(Template enemy, bool comesFromBehind = false, int amount = 3, float interval = 1.5f)
    {
        var spawner = new TutSpawner { enemy = enemy, comesFromBehind = comesFromBehind, amount = amount, interval = interval };
        scene.Add($"Wave of {enemy}", o => o.Add(spawner).active = false);
        return spawner;
    }

    /// <summary>
    /// Takes x and y as offsets from the anchor and keeps the anchor's depth.
    /// </summary>
    SceneObject Bring(Template thing, float x, float y) => Pool.Spawn(thing, stage.anchor.position + new Vector3(x, y, 0));

    /// <summary>One hovers right before the nose. None is behind the hint.</summary>
    void PlaceTargets()
    {
        // All is true for an empty array, so this has to run before the lesson's isDone is asked,
        // or the lesson would pass with nothing shot.
        targets = [Bring(TutorialTemplates.Target, 7, shipHeight), Bring(TutorialTemplates.Target, 9, Top), Bring(TutorialTemplates.Target, 9, Bottom)];
    }

    /// <summary>Main weapons in one column, sub-weapons in the other. They wait.</summary>
    void PlaceWeapons()
    {
        // Weapons without an item are filtered out first, which is what makes the null-forgiving
        // mark on the item valid.
        PlaceColumn(3, [.. MainWeapons.All.Where(weapon => weapon.item != null).Select(weapon => (weapon.item!, weapon.label))]);
        PlaceColumn(9, [.. Missiles.All.Select(missile => (missile.item, missile.label))]);
    }

    void PlaceColumn(float x, (Template item, string label)[] items)
    {
        // Spreads the items evenly from Top to Bottom: three of them lie at 5, 0.8 and -3.4. It
        // divides by the count less one, so a column needs at least two items.
        foreach (var (i, (item, label)) in items.Index()) names.Put(Wait(item, x, Top + i * (Bottom - Top) / (items.Length - 1)), label);
    }

    void PlaceShards()
    {
        // A diamond whose middle is 4.5 from the anchor; Wait mirrors it as a whole when the ship
        // is on that side.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(1, 0), (4.5f, 3.5f), (4.5f, -3.5f), (8, 0)]) Wait(ItemTemplates.ForceShard, x, y);
    }

    /// <summary>On the other side than the ship: nobody is given what they haven't seen.</summary>
    SceneObject Wait(Template item, float x, float y)
    {
        // Has to come first, because the effect, the item and its stored distance all use the
        // mirrored x. With the ship on the right, 3 becomes -3.
        if (stage.ship.position.X > stage.anchor.position.X) x = -x;
        Pool.Spawn(EffectTemplates.Respawn, stage.anchor.position + new Vector3(x, y, 0));
        var waiting = Bring(item, x, y);
        // Taken from x after mirroring: 3 gives 3.1, and -3 gives -2.9.
        waiting.Get<MovItem>()!.tutorialDistanceToEntCenter = x + 0.1f;
        return waiting;
    }

    /// <summary>Who has spent it without an effect can try again at once.</summary>
    static void KeepCharged()
    {
        // Runs each time the lesson's during is called, but adds only below 25: at 24 it gives
        // 100, at 25 nothing.
        if (energy < Low) view.playerStats!.AddEnergy(Full);
    }
}
