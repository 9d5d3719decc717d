/*
 * Fills pickupCompletion while a ship that can be targeted is within Reach, and calls TakeAboard
 * when it is full. OnStarted adds each active astronaut to the counters in game, and TakeAboard
 * takes it off one of them again, so that the last rescue can bring that one to 0 and earn the
 * achievement.
 */
namespace Shardwake;

/// <summary>Somebody who drifts outside. Who stays near for a moment takes him aboard; a circle of lights shows how far that is.</summary>
public sealed class ArcAstronaut : Component
{
    const float Reach = 300 * Lib.vadDistFac, Rate = 0.05f, Dark = 0.12f;

    [Needed] public BeamRenderer tether = null!;
    [Needed] public SpriteRenderer[] progress = null!;

    /// <summary>0 to 1; lost at once when the ship leaves.</summary>
    public float pickupCompletion;

    protected override void OnStarted()
    {
        owner.active = game.gameMode == Modes.Arcade;
        if (!owner.active) return;
        game.arcCountSecretsTotal++;
        // Not lowered in TakeAboard, unlike the counter above.
        game.arcCountSecretsTotalDisplay++;
    }

    protected override void OnFrame()
    {
        var ship = view.playerStats is { canBeTargeted: true } stats && Vector3.Distance(stats.owner.position, owner.position) < Reach ? view.playerShip : null;
        if (ship == null) pickupCompletion = 0;
        else if (Clock.Advance(ref pickupCompletion, Rate)) TakeAboard(ship);
        // Light i is on once the completion times the number of lights exceeds i. With 8 lights
        // and 0.3 that is 2.4, so lights 0, 1 and 2 are on; at 0 none is.
        for (int i = 0; i < progress.Length; i++) progress[i].color = progress[i].color.WithAlpha(pickupCompletion * progress.Length > i ? 1 : Dark);
        tether.enabled = ship != null;
        if (ship != null) tether.points = [owner.position, ship.owner.position];
    }

    void TakeAboard(PlayerShip ship)
    {
        game.arcCountSecrets++;
        game.arcCountSecretsTotal--;
        if (game.arcCountSecretsTotal == 0) ui.achBoxManager.TriggerAchievement(Achievements.AllAstronauts);
        Pool.Spawn(EffectTemplates.PickUp, owner.position);
        ship.TriggerPickUp();
        Audio.Play(Sounds.Rescue, owner.position);
        owner.active = false;
    }
}
