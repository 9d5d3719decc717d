namespace Shardwake;

/// <summary>Lets the pictures on its surfaces flow, by so much of a picture a second.</summary>
public sealed class ScrollTexture : Component
{
    public Vector2 scrollSpeed;

    Renderer[] rends = [];

    protected override void OnStarted() => rends = [.. owner.components.OfType<Renderer>()];

    protected override void OnFrame()
    {
        foreach (var rend in rends) rend.pictureOffset += scrollSpeed * Time.delta;
    }
}
