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
        for (int action = Actions.Horizontal; action <= Actions.ForceRight; action++) player.Set(action, 0);
        player.Set(Actions.Confirm, CameraManager.exists && view.cutsceneActive && Time.frame % 60 == 0 ? 1 : 0);
        if (!CameraManager.exists || view.cutsceneActive || view.playerShip is not { controlAbility: 1 }) return;
        if (!StageManager.exists || StageManager.instance.tutLogic is not { } lessons) return;
        bool taps = Time.frame % 20 < 10;
        switch (lessons.step)
        {
            case 0:
                FlyTo(World.current.Find<TutPosMarker>()?.owner);
                break;
            case 1 or 2 or 3 or 4 or 8 or 9:
                player.Set(Actions.Fire, 1);
                player.Set(Actions.Attract, lessons.step is 3 or 4 ? 1 : 0);
                player.Set(Actions.ForceLeft, lessons.step == 8 && taps ? 1 : 0);
                player.Set(Actions.ForceRight, lessons.step == 9 && taps ? 1 : 0);
                if (Nearest<EnergyOrb>() is { } orb) FlyTo(orb);
                else FlyTo(new Vector3(view.BorderLeft + 5, (Nearest<MovTutAppearer>()?.position ?? ship).Y, 0));
                break;
            case 5:
                player.Set(Actions.GaugeShot, 1);
                if (Nearest<MovTutAsteroid>() is { } rock) FlyTo(new Vector3(MathF.Min(ship.X, rock.position.X - 4), rock.position.Y, 0));
                break;
            case 6 or 7:
                FlyTo(Nearest<MovItem>());
                break;
            case 10:
                player.Set(Actions.Blade, Nearest<Enm_ProjectileMove>() is { } shot && Vector3.Distance(shot.position, ship) < 3 && taps ? 1 : 0);
                break;
        }
    }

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
        Input.player.Set(Actions.Horizontal, MathF.Abs(way.X) < Near ? 0 : MathF.Sign(way.X));
        Input.player.Set(Actions.Vertical, MathF.Abs(way.Y) < Near ? 0 : MathF.Sign(way.Y));
    }
}
