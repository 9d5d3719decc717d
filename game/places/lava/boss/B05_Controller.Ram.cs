/*
 * Carries the ram from the chase to the return. Pursue follows the ship's height, BackOff winds up
 * at the height then fixed, Ram rushes out to the left, and PassBehind flies back to the right in
 * the depth. Hunt calls these by state, and rams, which goes up as each ram ends, tells it where
 * to go on.
 */
namespace Shardwake;

/// <summary>It goes for the ship itself, and comes back far behind the field.</summary>
public sealed partial class B05_Controller
{
    const float FarOut = 1900 * Lib.vadDistFac, FarBehind = 1500 * Lib.vadDistFac, RamSpin = 40;

    bool hasOpened;
    int rams;

    /// <summary>It has chosen its height, and will come along it.</summary>
    public bool isRamming => state is BackingOff or Ramming;

    void BeginPursuit()
    {
        OpenLid(false);
        Enter(Pursuing, homePosFixed, pause: 20);
        // Set after Enter, which would overwrite it; Pursue then takes out the roll left by the
        // dashes.
        newRoll = 0;
    }

    /// <summary>It takes the ship's height.</summary>
    void Pursue(bool isDue)
    {
        // The goal shifts by 0.32 of the gap per tick: with the ship 2 units above, by 0.64. Once
        // prog is 1 the boss sits on its goal, so the gap closes by about a third each tick.
        // Without a target the goal stays.
        if (target is { } ship) newPos.Y += (ship.position.Y - owner.position.Y) * 0.32f * Clock.ticks;
        bool isThere = Glide(Mathfx.Sinerp, 0.05f);
        body.roll = Mathfx.Sinerp(oldRoll, newRoll, prog);
        if (!isThere || !isDue) return;
        Sound(Sounds.RamWhine);
        goWarning.position = center with { Y = owner.position.Y };
        goWarning.active = true;
        Enter(BackingOff, owner.position + new Vector3(250 * Lib.vadDistFac, 0, 0), pause: 3);
    }

    void BackOff()
    {
        exhaustScaleTarget = 0.2f;
        bool isThere = Glide(Mathfx.Sinerp, 0.08f);
        body.roll += prog * RamSpin * Clock.ticks;
        if (isThere) Enter(Ramming, owner.position with { X = view.BorderLeft - FarOut });
    }

    void Ram(bool isDue)
    {
        exhaustScaleTarget = 2.5f;
        body.roll += RamSpin * Clock.ticks;
        if (isDue && owner.position.X > view.BorderLeft)
        {
            timer = Difficulty.Pick(2.4f, 1.8f, 1.2f);
            foreach (var gun in myWpnTail)
            {
                // straight back, however it spins
                gun.owner.eulerAngles = new Vector3(0, 90, 0);
                gun.setActive = true;
            }
        }
        if (!Glide(Mathfx.Coserp, 0.053f)) return;

        rams++;
        bool fromTop = Rng.value > 0.5f;
        Pool.Spawn(fromTop ? enemySpawnerTopPrefab : enemySpawnerBottomPrefab,
            new Vector3(view.BorderRight - 50 * Lib.vadDistFac, fromTop ? view.BorderTop : view.BorderBottom, center.Z));
        exhaustScaleTarget = 2.25f;
        // The jump into the depth comes before Enter, so that the way back starts from there.
        owner.position = new Vector3(owner.position.X, center.Y, center.Z + FarBehind);
        Enter(Behind, owner.position with { X = view.BorderRight + FarOut }, pause: 15);
        (body.pan, body.roll, hasOpened) = (90, 0, false);
    }

    /// <summary>Far away it flies back, and lets a group of lentoids go.</summary>
    void PassBehind(bool isDue)
    {
        // Glide would set the whole position anew; here only X follows prog, so that the swing in
        // height can add up.
        bool isOver = Clock.Advance(ref prog, 0.016f);
        owner.position = owner.position with { X = Mathfx.Lerp(oldPos.X, newPos.X, prog) };
        owner.position += new Vector3(0, MathF.Cos(lifetime * MathF.PI / 12) * 20 * Lib.vadDistFac * Clock.ticks, 0);
        body.roll += MathF.Cos(lifetime * MathF.Tau / 30) * 3 * Clock.ticks;
        bool isSeen = owner.position.X > view.BorderLeft && owner.position.X < view.BorderRight;
        // This moves the lids alone. The core stays invulnerable since BeginPursuit, because
        // LetHit is not called.
        if (isSeen && !hasOpened) body.opensLids = hasOpened = true;
        if (isSeen && isDue)
        {
            Pool.Spawn(lentoidPrefab, owner.position);
            Sound(Sounds.EnemyMissile);
            timer = Difficulty.Pick(6, 4, 2.5f);
        }
        if (!isOver) return;
        // It jumps only at the end of the way, beyond the right border, and before Enter takes the
        // start of the next glide.
        owner.position = initialStartPos;
        (body.pan, body.tilt, body.roll, exhaustScaleTarget) = (270, 0, 0, 1.25f);
        OpenLid(false);
        if (rams == 1) Enter(Returning, atRight, pause: 20);
        else Enter(Entering, homePosFixed);
    }
}
