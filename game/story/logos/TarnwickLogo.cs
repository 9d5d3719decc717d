/*
 * Draws a falling drop, four ripples and the name from the time alone. Build makes the images, and
 * Show moves them; everything after the fall is measured from the moment the drop lands.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A drop falls into a still lake, and its ripple draws the name.</summary>
public sealed class TarnwickLogo : Film
{
    const float Falls = 0.45f;
    const int Rings = 4;

    static readonly Color cold = Color.Hex(0xa8e0f0);

    static readonly Picture
        ring = Sketch.Make("Ripple", 512, [new("M50 2A48 48 0 1 0 50.1 2Z", 0x8fd0e8, 1.1f)]),
        drop = Sketch.Make("Drop", 64, [new("M50 4C64 40 78 52 78 68A28 28 0 0 1 22 68C22 52 36 40 50 4Z", 0xd8f4ff)]);

    readonly UIImage[] ripples = new UIImage[Rings];
    UIImage fallen = null!;
    LogoName name = null!;

    public TarnwickLogo() => sound = Sounds.LogoLake;

    public override void Build(SceneObject screen)
    {
        for (int i = 0; i < Rings; i++) ripples[i] = screen.Image("Ripple", ring, Center, 0, 0, 100, 100);
        fallen = screen.Image("Drop", drop, Center, 0, 0, 22, 30);
        name = new(screen, "TARNWICK", 0, cold);
    }

    public override void Show(float time)
    {
        float since = time - Falls, fade = Math.Clamp((seconds - time) / 0.35f, 0, 1);
        fallen.enabled = since < 0;
        // Falls ever faster, from 620 to 0 at 0.45 s. Later values lie below the lake, but the
        // drop is hidden by then.
        fallen.owner.Get<UIRect>()!.position.Y = 620 * (1 - time * time / (Falls * Falls));
        for (int i = 0; i < Rings; i++)
        {
            // Each ripple starts 0.16 s after the one before and has no width until then. The root
            // makes it slow down: 650 wide at age 0.25, 1300 at age 1.
            float age = Math.Max(since - i * 0.16f, 0), width = 1300 * MathF.Sqrt(age);
            ripples[i].owner.Get<UIRect>()!.size = new(width, width * 0.2f);
            ripples[i].color = Color.White.WithAlpha(Math.Clamp(1 - age * 0.7f, 0, 1) * fade / (1 + i));
        }
        // The outermost of eight letters are 3.5 away and need a reach of 4.5, which comes 0.75 s
        // after the drop lands.
        name.Light(Math.Max(since, 0) * 6, fade);
    }
}
