namespace Shardwake.Tools;

/// <summary>What would hurt, and what shows that it is about to.</summary>
public sealed partial class Pilot
{
    const int FramesBetweenSearches = 20;
    const float FarSight = 14, ChargeSight = 1.4f, BeamLength = 32, BeamSpread = 2.8f, SlamSight = 0.8f, PressWidth = 2.4f, ArcSight = 14, DiveSight = 1.2f, DiveWidth = 1.6f, MissileWidth = 0.3f;

    /// <summary>A box. What only may hurt is kept at less distance.</summary>
    readonly record struct Danger(Vector3 place, Vector3 size, Quaternion turn, bool isShot = false, float doubt = 0)
    {
        readonly Quaternion back = Quaternion.Inverse(turn);

        /// <summary>Below 0 within it, so that it is seen which way leads out.</summary>
        public float Gap(Vector3 from)
        {
            var beside = Vector3.Abs(Vector3.Transform(from - place, back)) - size;
            return Vector3.Max(beside, Vector3.Zero).Length() + Math.Min(0, Math.Max(beside.X, beside.Y));
        }
    }

    /// <param name="error">How it is misjudged, for each unit of its speed.</param>
    readonly record struct Sight(Vector3 place, Quaternion turn, Vector3 error);

    /// <summary>The dangers as they will be at each of the moments.</summary>
    readonly List<Danger>[] ahead = [.. moments.Select(_ => new List<Danger>())];
    Dictionary<Collider, Sight> seen = [], seenBefore = [];

    readonly List<Component> tells = [];
    int nextSearch;

    void Look()
    {
        foreach (var dangers in ahead) dangers.Clear();
        (seen, seenBefore) = (seenBefore, seen);
        seen.Clear();
        foreach (var thing in Physics.Near(ship, FarSight, ~Layers.Ground))
            if (Hurts(thing)) Follow(thing);
        if (leavesItems) KeepFromItems();
        LookForTells();
    }

    void KeepFromItems()
    {
        foreach (var item in World.current.roots.Where(thing => thing.Get<MovItem>() != null))
            foreach (var dangers in ahead) dangers.Add(new(item.position, Vector3.One, Quaternion.Identity));
    }

    /// <summary>Lightning and beams are read by their lines: they don't fly, they leap to their end.</summary>
    static bool Hurts(Collider thing) =>
        thing.enabled && thing != view.linkedPlayerShipCollider && thing.owner.Get<LightningBolt>() == null && thing.owner.GetInParents<Enm_Weapon_Laser>() == null
        && (thing.isTrigger ? thing.owner.tag == Tags.DamageArea : Physics.LayersTouch(Layers.Player, thing.owner.layer));

    /// <summary>It will go on as it has moved and turned since the last look.</summary>
    void Follow(Collider thing)
    {
        var now = Outline(thing);
        var (speed, spin) = (Vector3.Zero, Quaternion.Identity);
        if (seenBefore.TryGetValue(thing, out var before))
            (speed, spin) = ((now.place - before.place) / (ThinkEvery * Time.Step), now.turn * Quaternion.Inverse(before.turn));
        else
            before = new Sight(default, default, Turn.Way(0, dice.NextSingle() * MathF.Tau) * (dice.NextSingle() * error));
        seen[thing] = new Sight(now.place, now.turn, before.error);
        speed += before.error * (speed - scroll).Length();
        for (int i = 0; i < moments.Length; i++)
        {
            float time = delay + moments[i];
            var turned = spin.W > 0.99999f ? now.turn : Quaternion.Slerp(Quaternion.Identity, spin, time / (ThinkEvery * Time.Step)) * now.turn;
            var then = now.place + speed * time;
            // who comes out of the depth stops in the plane of play
            if (then.Z * now.place.Z < 0) then.Z = 0;
            ahead[i].Add(now with { place = then, turn = turned });
        }
    }

    static Danger Outline(Collider thing)
    {
        bool isShot = thing.owner.tag == Tags.EnemyShot;
        if (thing is BoxCollider box)
            return new Danger(box.owner.ToWorld(box.center), Vector3.Abs(box.size * box.owner.worldScale) / 2, box.owner.rotation, isShot);
        return new Danger(thing.bounds.center, thing.bounds.extents, Quaternion.Identity, isShot);
    }

    /// <summary>Threads of lightning, aiming lines, gathering light, and beams that rest.</summary>
    void LookForTells()
    {
        if (Time.frame >= nextSearch)
        {
            nextSearch = Time.frame + FramesBetweenSearches;
            tells.Clear();
            tells.AddRange(World.current.activeObjects.SelectMany(item => item.components).Where(part =>
                part is LightningBolt or Enm_Weapon_Laser or GiantBeamGun or FxBossWeaponCharge or Crusher or BladeShip_Down or BladeShip_Emerge
                    or ProjectileBladeShipMissile or B03_PokeArm or B04_RailGun or B04_EnergyBall or B05_Controller or Collider { isTrigger: true, owner.tag: Tags.DamageArea }));
        }
        foreach (var tell in tells.Where(tell => tell is { alive: true, owner.activeInWorld: true })) Read(tell);
    }

    void Read(Component tell)
    {
        switch (tell)
        {
            case LightningBolt bolt when bolt.isStriking || bolt.warning > 0.2f:
                // what burns there may turn with its ring
                if (bolt.owner.Get<Collider>() is { } area) Follow(area);
                else Expect(bolt.start.position, bolt.end.position, 0.5f);
                break;
            case Enm_Weapon_Laser { isActive: true } laser:
                // it can be crossed until it burns
                Expect(laser.startPosition.position, laser.endPosition.position, 0.4f, after: laser.beamIsActive ? 0 : 0.3f);
                break;
            case GiantBeamGun { isAboutToFire: true } gun:
                Expect(gun.owner.position, gun.owner.position + gun.owner.right * BeamLength, 0.6f, after: 0.3f);
                break;
            case FxBossWeaponCharge { isCharging: true } charge when (1 - charge.prog) / (charge.progSpeed * Lib.vadTimeFac) < ChargeSight:
                var mouth = charge.owner.position;
                var way = mouth - charge.owner.parent!.position;
                if (Flat(way) == Vector2.Zero) way = -Vector3.UnitX;
                Expect(mouth, mouth + Vector3.Normalize(way with { Z = 0 }) * BeamLength, BeamSpread);
                break;
            case B03_PokeArm { isAboutToStab: true } spear:
                Expect(spear.owner.position, spear.owner.position + spear.owner.forward * B03_PokeArm.Reach, 0.9f, after: 0.2f);
                break;
            // the arc will sweep over all that is left of it
            case B04_RailGun { isSwungOut: true } gun when gun.owner.position.X is var x && x > ship.X - HullSize && x < ship.X + ArcSight:
                // the only way out is past its tip
                float root = gun.isUpperVariant ? view.BorderTop + FarSight : view.BorderBottom - FarSight, tip = gun.beamTarget.position.Y;
                Expect(new(ship.X - BeamLength, (root + tip) / 2, 0), new(ship.X + BeamLength, (root + tip) / 2, 0), MathF.Abs(root - tip) / 2);
                break;
            case B04_EnergyBall { isRunning: true } ball when ball.owner.position.X > ship.X - BeamSpread:
                Expect(ball.owner.position, ball.owner.position with { X = view.BorderLeft - 1 }, BeamSpread);
                break;
            case BladeShip_Down { divesIn: < DiveSight } hunter when hunter.owner.position.Y > ship.Y:
                Expect(hunter.owner.position, hunter.owner.position with { Y = view.BorderBottom }, DiveWidth);
                break;
            // they come back at the height that they have
            case BladeShip_Emerge { isSwinging: true } or B05_Controller { isRamming: true } or ProjectileBladeShipMissile { isLevel: true }:
                float height = tell.owner.position.Y;
                Expect(new(view.BorderLeft, height, 0), new(view.BorderRight, height, 0), tell is ProjectileBladeShipMissile ? MissileWidth : DiveWidth);
                break;
            case Crusher press when press.slamsIn - delay < SlamSight:
                Expect(press.owner.position, press.goCounterPart!.position, PressWidth);
                break;
            case Collider { enabled: false } sleeper when sleeper.owner.Get<LightningBolt>() == null:
                var resting = Outline(sleeper) with { doubt = HullSize };
                foreach (var dangers in ahead) dangers.Add(resting);
                break;
        }
    }

    /// <summary>Something along a line in the plane of play, from now on or from a moment later.</summary>
    void Expect(Vector3 start, Vector3 end, float thickness, float after = 0)
    {
        var way = (end - start) with { Z = 0 };
        var line = new Danger(((start + end) / 2) with { Z = ship.Z }, new Vector3(way.Length() / 2, thickness, 1), Turn.Between(Vector3.UnitX, Vector3.Normalize(way)));
        for (int i = 0; i < moments.Length; i++)
            if (moments[i] >= after) ahead[i].Add(line);
    }
}
