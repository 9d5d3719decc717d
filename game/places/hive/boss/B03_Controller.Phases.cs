namespace Shardwake;

/// <summary>What the wall does in each phase, step by step. A step waits for the timer, and some for a part.</summary>
public sealed partial class B03_Controller
{
    const float Beat = 20;

    /// <summary>Steps of the first phase.</summary>
    const int Opening = 0, Aiming = 1, Firing = 2, Closing = 10, Feeding = 11, Hurling = 12;

    /// <summary>Steps of the others: both begin with a storm.</summary>
    const int Storm = 0, Swarming = 1, Fans = 2, Circling = 3, Home = 4, Covered = 1, Stabbing = 2, Panting = 3;

    /// <summary>Three times four beams cross on the ship, behind arms that cover the mouth. Then it is bare, and spits.</summary>
    void Look(bool mayAct)
    {
        // blind, it can't cover itself any longer
        if (subPhase is Aiming or Firing && eyes.All(eye => eye.isStunned)) Go(Closing, MathF.Min(timer, 5));
        if (!mayAct) return;
        switch (subPhase)
        {
            case Opening:
                foreach (var arm in arms) arm.Close();
                foreach (var lid in eyeLids) lid.Open();
                foreach (var eye in eyes) eye.isStunned = false;
                counter = 0;
                Go(Aiming, Beat);
                break;
            case Aiming:
                foreach (var eye in eyes) eye.Aim();
                Go(Firing, Beat);
                break;
            case Firing:
                foreach (var eye in eyes) eye.FireLaser();
                Go(++counter < 3 ? Aiming : Closing, Beat);
                break;
            case Closing:
                foreach (var lid in eyeLids) lid.Close();
                foreach (var arm in arms) arm.Open();
                foreach (var eye in eyes) eye.Close();
                Go(Feeding, Beat);
                break;
            case Feeding:
                bossMain.Hurl();
                Go(Hurling);
                break;
            case Hurling when bossMain.isIdle:
                Go(Opening, Beat);
                break;
        }
    }

    /// <summary>Wind, while the arms beat and the eyes come out and circle; then fans, which begin again while the eyes circle once more.</summary>
    void Breathe(bool mayAct)
    {
        if (!mayAct) return;
        switch (subPhase)
        {
            case Storm when counter == 0:
                counter = 1;
                foreach (var arm in arms) arm.Smash();
                foreach (var eye in eyes) eye.LeaveSocket();
                bossMain.Blow();
                break;
            case Storm when bossMain.isIdle:
                foreach (var eye in eyes) eye.Circle();
                Go(Swarming, 85);
                break;
            // the mouth is bare from here on: all else has been seen
            case Swarming:
                foreach (var eye in eyes) eye.GoHome();
                bossMain.health.isInvulnerable = false;
                bossMain.Spread();
                Go(Fans);
                break;
            case Fans when bossMain.isIdle:
                foreach (var eye in eyes) eye.Circle();
                Go(Circling, 85);
                break;
            case Circling:
                bossMain.Spread();
                Go(Home);
                break;
            case Home when eyes.All(eye => eye.isHome):
                Go(Fans);
                break;
        }
    }

    /// <summary>The eyes throw themselves at the ship, empty sockets fire and spears come out; then the spears come again and again, through fans.</summary>
    void Reach(bool mayAct)
    {
        if (!mayAct) return;
        switch (subPhase)
        {
            case Storm when counter == 0:
                counter = 1;
                stage.ExecKillBullets();
                foreach (var arm in arms) arm.Smash();
                foreach (var eye in eyes) eye.Dash();
                bossMain.Blow();
                break;
            case Storm when bossMain.isIdle:
                bossMain.health.isInvulnerable = false;
                foreach (var arm in arms) arm.Close();
                foreach (var lid in eyeLids) lid.FireBursts();
                foreach (var arm in pokeArms) arm.ComeOut();
                Go(Covered, 85);
                break;
            case Covered:
                foreach (var arm in arms) arm.Open();
                Go(Stabbing);
                break;
            case Stabbing when pokeArms.All(arm => arm.isHidden):
                bossMain.Spread();
                foreach (var lid in eyeLids) lid.FireBursts();
                Go(Panting, 10);
                break;
            case Panting:
                foreach (var arm in pokeArms) arm.ComeOut();
                Go(Stabbing);
                break;
        }
    }
}
