/*
 * Plays the tutorial by reading which line the lesson asks for and setting the matching actions on
 * Input.player. Act releases the actions first, leaves early while a cutscene runs or the ship
 * can't be controlled, and then lets the asked line choose what to press. Nearest finds the target
 * and FlyTo turns its direction into steering. Nothing is remembered between calls; the rhythm of
 * taps comes from Time.frame alone.
 */
namespace Shardwake.Tools;

/// <summary>Does in the tutorial what is asked, and nothing else: it presses what the lesson shows and flies to what it brings.</summary>
public sealed class PilotStudent
{
    const float Near = 0.25f;

    static Vector3 ship => view.linkedPlayerShip!.position;

    /// <summary>Call it before each step of the world.</summary>
    public void Act()
    {
        var player = Input.player;
        // Walks the action numbers from Horizontal to ForceRight, so these must stay in one run.
        // What a case below doesn't set is thereby let go for this step.
        for (int action = Actions.Horizontal; action <= Actions.ForceRight; action++) player.Set(action, 0);
        // Down for one frame in 60, so a cutscene gets separate presses. It must come before the
        // return below, which leaves during cutscenes.
        player.Set(Actions.Confirm, CameraManager.exists && view.cutsceneActive && Time.frame % 60 == 0 ? 1 : 0);
        if (!CameraManager.exists || view.cutsceneActive || view.playerShip is not { controlAbility: 1 }) return;
        if (!StageManager.exists || StageManager.instance.tutLogic?.lesson?.line is not { } asked) return;
        bool taps = Time.frame % 20 < 10;
        switch (asked)
        {
            case Ziri.FlyToMarker:
                FlyTo(World.current.Find<TutPosMarker>()?.owner);
                break;
            case Ziri.ShootTargets or Ziri.TakeEnergy or Ziri.PullOrbs or Ziri.FillUp or Ziri.ShardsToTheBack or Ziri.ShardsToTheFront:
                player.Set(Actions.Fire, 1);
                player.Set(Actions.Attract, asked is Ziri.PullOrbs or Ziri.FillUp ? 1 : 0);
                player.Set(Actions.ForceLeft, asked == Ziri.ShardsToTheBack && taps ? 1 : 0);
                player.Set(Actions.ForceRight, asked == Ziri.ShardsToTheFront && taps ? 1 : 0);
                // Without an orb in view it waits 5 units inside the left border, level with the
                // nearest MovTutAppearer.
                if (Nearest<EnergyOrb>() is { } orb) FlyTo(orb);
                else FlyTo(new Vector3(view.BorderLeft + 5, (Nearest<MovTutAppearer>()?.position ?? ship).Y, 0));
                break;
            case Ziri.BreakRock:
                player.Set(Actions.GaugeShot, 1);
                // Stays at least 4 units left of the rock but never advances: from X 0, a rock at
                // 10 leaves X alone, one at 3 sends the ship to -1.
                if (Nearest<MovTutAsteroid>() is { } rock) FlyTo(new Vector3(MathF.Min(ship.X, rock.position.X - 4), rock.position.Y, 0));
                break;
            case Ziri.ChooseWeapons or Ziri.GatherShards:
                FlyTo(Nearest<MovItem>());
                break;
            case Ziri.DrawBlade:
                player.Set(Actions.Blade, Nearest<Enm_ProjectileMove>() is { } shot && Vector3.Distance(shot.position, ship) < 3 && taps ? 1 : 0);
                break;
        }
    }

    /// <summary>
    /// Looks only at root objects that CheckPos accepts. With no match MinBy gives null, and FlyTo
    /// then leaves the steering released.
    /// </summary>
    static SceneObject? Nearest<T>() where T : Component =>
        World.current.roots.Where(item => item.activeInWorld && item.Get<T>() != null && view.CheckPos(item))
            .MinBy(item => Vector3.Distance(item.position, ship));

    static void FlyTo(SceneObject? goal)
    {
        if (goal != null) FlyTo(goal.position);
    }

    static void FlyTo(Vector3 goal)
    {
        var way = goal - ship;
        // Within 0.25 of the goal the axis rests; otherwise full steering would overshoot and
        // jitter around it.
        Input.player.Set(Actions.Horizontal, MathF.Abs(way.X) < Near ? 0 : MathF.Sign(way.X));
        Input.player.Set(Actions.Vertical, MathF.Abs(way.Y) < Near ? 0 : MathF.Sign(way.Y));
    }
}
