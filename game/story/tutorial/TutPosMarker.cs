/*
 * Shows a turning marker and notes when the player's ship touches it. Add leaves the object
 * switched off, so its user has to activate it. OnFrame then tests for the touch, whirls the
 * marker up and switches it off again; isReached stays true afterwards.
 */
namespace Shardwake;

/// <summary>Where the ship is asked to fly. Once its hull is there, it whirls up and is gone.</summary>
public sealed class TutPosMarker : Component
{
    const float Reach = 64 * Lib.vadDistFac, Smallest = 0.7f, Largest = 1.2f, Slow = 7, Fast = 40, LeaveRate = 0.16f, Growth = 1.6f;

    static readonly Mesh rings = new MeshBuilder("Position marker")
        .Paint(Paints.PickUp, 1.3f).Ring(40, 1.3f, 0.09f, 0.06f).Around(4, t => t.Box(new(1.42f, 0, 0), new(0.36f, 0.09f, 0.06f)))
        .At(default, m => m.Ring(32, 0.85f, 0.06f, 0.05f), turn: new(90, 0, 0))
        .Build();

    float found, tilt, size = 1;

    public bool isReached { get; private set; }

    public static TutPosMarker Add(Scene scene, Vector3 at)
    {
        var marker = new TutPosMarker();
        scene.Add("PositionMarker", o => o.Add(marker)
            .Child("Rings", build: r => r.Add(new MeshRenderer(rings) { surface = Surface.Light }))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(3.4f), color = Paints.PickUp * 0.35f })).active = false, at);
        return marker;
    }

    /// <summary>For who flies past it again and again.</summary>
    public void Grow() => size *= Growth;

    protected override void OnFrame()
    {
        // Testing isReached first lets the effect spawn only once. Grow widens the reach along
        // with the picture: one call makes both 1.6 times as large.
        if (!isReached && view.playerShip!.Touches(owner.position, Reach * size)) Answer();
        // A rate of 0 keeps found at 0, and with it the slow turn and smallest scale, until the
        // marker is reached.
        Clock.Advance(ref found, isReached ? LeaveRate : 0);
        tilt -= Mathfx.Sinerp(Slow, Fast, found) * Clock.ticks;
        owner.localScale = new(Mathfx.Sinerp(Smallest, Largest, found) * size);
        owner.localEulerAngles = new(0, tilt, 0);
        if (found == 1) owner.active = false;
    }

    void Answer()
    {
        isReached = true;
        Pool.Spawn(EffectTemplates.PickUp, owner.position);
    }
}
