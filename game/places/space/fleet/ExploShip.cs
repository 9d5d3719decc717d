/*
 * Waits for the rail's anchor to come within TriggerDistance along X, swaps the whole model for
 * the broken one once, then dims the light and sinks the owner frame by frame.
 */
namespace Shardwake;

/// <summary>A ship of the line that blows up as the rail comes by. What is left of it sinks, in a light that dies down.</summary>
public sealed class ExploShip : Component
{
    const float TriggerDistance = 500 * Lib.vadDistFac, FirstRange = 60, Gravity = 0.25f;

    [Needed] public SceneObject whole = null!, broken = null!;
    [Needed] public PointLight exploLight = null!;

    bool hasExploded;
    float fallTime = 40, fallSpeed;

    static SceneObject anchor => view.linkedEntCenter!;

    protected override void OnCreated() => exploLight.enabled = broken.active = false;

    protected override void OnFrame()
    {
        if (!hasExploded && owner.position.X <= anchor.position.X + TriggerDistance) Explode();
        if (!hasExploded) return;
        exploLight.range = Clock.Toward(exploLight.range, 1, 0.03f);
        // The speed grows only while fallTime is running down; after that the wreck sinks on at
        // the speed it has reached.
        if (!Clock.CountDown(ref fallTime)) fallSpeed += Gravity * Time.delta;
        owner.position -= new Vector3(0, fallSpeed * Time.delta, 0);
    }

    void Explode()
    {
        (hasExploded, whole.active, broken.active) = (true, false, true);
        (exploLight.enabled, exploLight.range) = (true, FirstRange);
        // At 0.8 of the way to the anchor, a ship 50 units off is heard from 10.
        Audio.Play(Sounds.ExplosionHuge, Vector3.Lerp(owner.position, anchor.position, 0.8f));
        game.rumblePresets.RumbleDistanceExplosion();
        game.perlinHandler.PerlinShake(CameraShakes.Large);
    }
}
