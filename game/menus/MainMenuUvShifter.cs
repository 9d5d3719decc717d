namespace Shardwake;

/// <summary>Lets the picture on a surface sway, by so many of its pixels.</summary>
public sealed class MainMenuUvShifter : Component
{
    const float ProgSpeed = 0.25f;

    public float uForce, vForce;

    Renderer? mat;
    Vector2 texDim;
    float prog;

    protected override void OnStarted()
    {
        mat = owner.Get<Renderer>();
        if (mat?.surface.picture is { } picture) texDim = new(picture.width, picture.height);
        else enabled = false;
    }

    protected override void OnFrame() => mat!.pictureOffset = new Vector2(uForce, vForce) / texDim * Clock.Swing(ref prog, ProgSpeed);
}
