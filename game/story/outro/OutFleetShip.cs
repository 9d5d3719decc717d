/*
 * Moves a fleet ship along its model's x axis until jumps is set, then stretches it, shoots it
 * forward and switches it off. The model must be the first child, and the owner needs a
 * PointLight.
 */
namespace Shardwake;

/// <summary>Cruises, and when its turn comes stretches, jumps, and leaves a flash where it was.</summary>
public sealed class OutFleetShip : Component
{
    const float CruiseSpeed = 5, Rate = 0.15f, JumpDistance = 60;

    float stretch, jump;
    Vector3 start;

    public bool jumps;

    protected override void OnFrame()
    {
        var along = Vector3.Transform(Vector3.UnitX, owner.children[0].rotation);
        owner.position += along * (CruiseSpeed * Lib.vadDistFac * Clock.ticks);
        if (!jumps) return;
        var ship = owner.children[0];
        // Runs before stretch first moves, so start keeps the unstretched scale that later frames
        // multiply.
        if (stretch == 0) (start, owner.Get<PointLight>()!.enabled) = (ship.localScale, true);
        // Until the stretch is complete the method ends here, so the jump cannot begin early.
        if (!Clock.Advance(ref stretch, Rate))
        {
            ship.localScale = start * new Vector3(1 + stretch, 1 - 0.2f * stretch, 1 - 0.2f * stretch);
            return;
        }
        bool isGone = Clock.Advance(ref jump, Rate);
        owner.position += along * (JumpDistance * jump * Time.delta * 10);
        ship.localScale = start * MathF.Max(0.001f, 1 - jump);
        if (!isGone) return;
        Pool.Spawn(OutroTemplates.WarpStar, owner.position);
        Audio.Play(Sounds.Warp, Camera.main!.owner);
        owner.active = false;
    }
}
