namespace Shardwake;

/// <summary>A ring around a place on the map. It turns in once, breathes, and looks at the camera from a little before the place.</summary>
public sealed class BrfMarker : Component
{
    const float Nearer = 0.1f, ShowPerTick = 0.1f;

    Vector3 home;
    float prog, breath;

    /// <summary>Turned out again while false.</summary>
    public bool isShown = true;

    protected override void OnStarted() => home = owner.position;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, isShown ? ShowPerTick : -ShowPerTick);
        var eye = Camera.main!.owner;
        owner.position = Vector3.Lerp(home, eye.position, Nearer);
        owner.rotation = eye.rotation * Turn.Euler(0, 0, Mathfx.Sinerp(360, 0, prog));
        owner.localScale = new((1 + 0.06f * Clock.Swing(ref breath, 12)) * MathF.Max(0.001f, Mathfx.Sinerp(0, 1, prog)));
    }
}
