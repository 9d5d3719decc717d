namespace Shardwake;

/// <summary>Darkness right behind the ship: the world changes, and the ship flies on.</summary>
public sealed class OutCurtain : Component
{
    const float RatePerTick = 0.035f, Behind = 1.4f, Size = 60;
    static readonly Surface dark = Surface.Glass with { isLit = false, isFogged = false };

    readonly MeshRenderer look = new(HazeModels.Card) { surface = dark, color = Color.Black.WithAlpha(0) };

    [Needed] public SceneObject ship = null!;

    Renderer[] lights = [];

    public bool isDrawn;
    public bool isClosed => look.color.a == 1;

    public static OutCurtain Add(Scene scene, SceneObject ship)
    {
        var curtain = new OutCurtain { ship = ship };
        scene.Add("Curtain", o => o.Add(curtain).Add(curtain.look).localScale = new(Size));
        return curtain;
    }

    /// <summary>It opens before this place. What shines there would be seen through it: that goes out with the rest.</summary>
    public void OpenBefore(SceneObject place)
    {
        isDrawn = false;
        lights = [.. place.All<Renderer>().Where(light => light.surface.blend == Blend.Additive)];
    }

    protected override void OnLateFrame()
    {
        float alpha = look.color.a;
        Clock.Advance(ref alpha, isDrawn ? RatePerTick : -RatePerTick);
        look.color = Color.Black.WithAlpha(alpha);
        look.enabled = alpha > 0;
        foreach (var light in lights) light.color = light.color.WithAlpha(1 - alpha);
        var eye = Camera.main!.owner;
        owner.position = ship.position + eye.forward * Behind;
        owner.rotation = eye.rotation;
    }
}
