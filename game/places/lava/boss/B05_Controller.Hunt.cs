/*
 * Drives the fight with the shells on, one step of the present state a frame. A round goes from a
 * corner through the sweep, the charge and the turning fire to Returning, where rams decides what
 * follows: the pursuit at first, later the barrage. The barrage leads to a series of dashes, and
 * these to the pursuit. After the first ram the boss comes back to Returning and so to its
 * barrage; after later ones the round starts again at Entering.
 */
namespace Shardwake;

/// <summary>With its shells on, it hunts in one way after the other. The first time it rams before its barrage: nobody is to miss that.</summary>
public sealed partial class B05_Controller
{
    public const int Entering = 50, ToCorner = 51, Sweeping = 52, ToBorder = 61, Charging = 62, Tilting = 63, Returning = 71, Barrage = 72,
        Homing = 11, Aiming = 12, Dashing = 13, Shooting = 14, Shutting = 15, Pursuing = 21, BackingOff = 22, Ramming = 23, Behind = 25;

    const int Volleys = 10, Dashes = 7;
    const float FullTilt = 70;

    /// <summary>
    /// A second progress beside prog: in Tilting the boss reaches its place at a rate of 0.065, but
    /// turns at only 0.02, so the two cannot share one.
    /// </summary>
    float tilted;
    bool fromUpperGun;

    Vector3 atRight => homePosFixed with { X = view.BorderRight - Margin };

    /// <summary>Near the edge that is farther away, or the nearer one.</summary>
    float Edge(bool upper) => upper ? view.BorderTop - Margin : view.BorderBottom + Margin;

    void Hunt(bool isDue)
    {
        switch (state)
        {
            case Entering when Glide(Mathfx.Hermite, 0.05f):
                OpenLid(true);
                Sound(Sounds.WhooshLarge);
                Enter(ToCorner, atRight with { Y = Edge(Rng.value > 0.5f) }, pause: 20);
                break;
            case ToCorner when Glide(Mathfx.Hermite, 0.05f) && isDue:
                Sound(Sounds.WhooshLarge);
                Enter(Sweeping, owner.position with { Y = Edge(owner.position.Y < center.Y) });
                break;
            case Sweeping:
                Sweep(isDue);
                break;
            case ToBorder when Glide(Mathfx.Hermite, 0.05f) && isDue:
                Enter(Charging, homePosFixed with { X = view.BorderRight - 180 * Lib.vadDistFac });
                break;
            // Only the time runs here. The boss stays at the border, since nothing calls Glide,
            // and its goal waits in newPos.
            case Charging when Clock.Advance(ref prog, 0.15f):
                pfxChargeShellUpper.Stop();
                pfxChargeShellLower.Stop();
                // Hands the waiting goal on: newPos is read as the argument before Enter
                // overwrites it, and Tilt then glides there. newTilt has to be set after Enter,
                // which fills it with the present tilt.
                Enter(Tilting, newPos);
                (tilted, shots, newTilt) = (0, 0, owner.position.Y < center.Y ? -FullTilt : FullTilt);
                break;
            case Tilting:
                Tilt(isDue);
                break;
            case Returning:
                bool isBack = Glide(Mathfx.SmootherStep, 0.065f);
                body.tilt = Mathfx.SmootherStep(oldTilt, 0, prog);
                if (!isBack || !isDue) break;
                // With no ram done yet the pursuit comes before the barrage. PassBehind also leads
                // here after the first ram; rams is 1 by then, so the barrage follows.
                if (rams == 0) BeginPursuit();
                else BeginBarrage();
                break;
            case Barrage when isDue:
                FireBarrage();
                break;
            case Homing when Glide(Mathfx.Sinerp, 0.1f) && isDue:
                climbs = Rng.value > 0.5f;
                Enter(Aiming, pause: 6);
                break;
            case Aiming when isDue:
                StartDash(Dashing);
                break;
            case Dashing when Dash(0.07f):
                Enter(Shooting);
                shots = 0;
                break;
            case Shooting when isDue:
                FireShells();
                timer = 1;
                // counter went up when the dash began, so the seventh dash is followed by
                // Shutting. Enter replaces the wait of 1 that was set just above.
                if (++shots == 3) Enter(counter < Dashes ? Aiming : Shutting, pause: counter < Dashes ? 1 : 4);
                break;
            case Shutting when isDue:
                BeginPursuit();
                break;
            case Pursuing:
                Pursue(isDue);
                break;
            case BackingOff when isDue:
                BackOff();
                break;
            case Ramming:
                Ram(isDue);
                break;
            case Behind:
                PassBehind(isDue);
                break;
        }
    }

    void FireShells()
    {
        myWpnShellUpper603.setActive = myWpnShellLower603.setActive = true;
        Sound(Sounds.EnemyShotHeavy);
    }

    /// <summary>Slowly to the other edge, one shot after the other: keep its height. Whoever does is not caught in the corner.</summary>
    void Sweep(bool isDue)
    {
        // The last stretch of the way stays without shots.
        if (isDue && prog < 0.85f)
        {
            (fromUpperGun ? myWpnShellUpper603 : myWpnShellLower603).setActive = true;
            fromUpperGun = !fromUpperGun;
            timer = Difficulty.Pick(6, 4.5f, 4.5f);
        }
        if (!Glide(Mathfx.Hermite, 0.01f)) return;
        OpenLid(false);
        Sound(Sounds.LaserCharge);
        pfxChargeShellUpper.Play();
        pfxChargeShellLower.Play();
        Enter(ToBorder, homePosFixed with { Y = Edge(owner.position.Y < center.Y) });
    }

    /// <summary>Its fire turns across the screen. Where it began, nothing comes any more, and every third time it leaves a gap to get there.</summary>
    void Tilt(bool isDue)
    {
        Glide(Mathfx.Hermite, 0.065f);
        bool isTilted = Clock.Advance(ref tilted, 0.02f);
        body.tilt = Mathfx.SmootherStep(oldTilt, newTilt, tilted);
        if (isDue && !isTilted)
        {
            FireShells();
            // With 4.5 as the base, the waits after the shots are 4.5, 4.5, 13.5 and so on: the
            // long third one is the gap.
            timer = Difficulty.Pick(4.5f, 3.4f, 2.6f) * (++shots % 3 == 0 ? 3 : 1);
        }
        // Once it is fully turned, the wait of the last shot still has to run out before it
        // leaves.
        if (!isTilted || !isDue) return;
        Sound(Sounds.WhooshLarge);
        // Before the first ram the pursuit comes next, so the core stays shut; later the barrage
        // comes next, and it can be hit on the way.
        OpenLid(rams > 0);
        Enter(Returning, atRight, pause: 20);
    }

    void BeginBarrage()
    {
        OpenLid(true);
        Enter(Barrage, pause: 4);
        counter = 0;
    }

    void FireBarrage()
    {
        // Ten volleys raise counter to 10, and the eleventh call ends the barrage with a shot of
        // the other shell guns. counter goes back to 0 because NextDash takes the height of each
        // dash from it.
        if (counter == Volleys)
        {
            FireShells();
            OpenLid(true);
            Enter(Homing, homePosFixed, pause: 4);
            counter = 0;
            return;
        }
        myWpnShellUpper605.setActive = myWpnShellLower606.setActive = true;
        Aim();
        timer = ++counter == Volleys ? 8 : 9;
    }

    /// <summary>One shot at the ship.</summary>
    void Aim()
    {
        (fromUpperGun ? myWpnMidUpper : myWpnMidLower).setActive = true;
        fromUpperGun = !fromUpperGun;
    }
}
