namespace Shardwake;

/// <summary>Where the ship is asked to fly. It grows and spins while the ship is on it, and goes when it has stayed.</summary>
public sealed class TutPosMarker : Component
{
    const float Reach = 64 * Lib.vadDistFac, StayTicks = 6, StayRate = 0.8f;
    const float Smallest = 0.7f, Largest = 1.2f, GrowRate = 0.08f, Slow = 7, Fast = 17, SpinRate = 2.75f, Growth = 1.6f;

    static readonly Mesh rings = new MeshBuilder("Position marker")
        .Paint(Paints.PickUp, 1.3f).Ring(40, 1.3f, 0.09f, 0.06f).Around(4, t => t.Box(new(1.42f, 0, 0), new(0.36f, 0.09f, 0.06f)))
        .At(default, m => m.Ring(32, 0.85f, 0.06f, 0.05f), turn: new(90, 0, 0))
        .Build();

    float stayed, scale = Smallest, spin = Slow, tilt, size = 1;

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
        bool isOn = Vector3.Distance(owner.position, view.linkedPlayerShip!.position) <= Reach * size;
        stayed = isOn ? stayed + StayRate * Clock.ticks : 0;
        scale = Math.Clamp(scale + (isOn ? GrowRate : -GrowRate) * Clock.ticks, Smallest, Largest);
        spin = Math.Clamp(spin + (isOn ? SpinRate : -SpinRate) * Clock.ticks, Slow, Fast);
        tilt -= spin * Clock.ticks;
        owner.localScale = new(scale * size);
        owner.localEulerAngles = new(0, tilt, 0);
        if (stayed < StayTicks) return;
        isReached = true;
        owner.active = false;
    }
}
