namespace Shardwake;

/// <summary>Keeps distant things in the tint of the sky while that changes.</summary>
public sealed class UpdateSkyColor : Component
{
    [Needed] public Renderer rend = null!;

    protected override void OnFrame() => rend.color = game.ambientFader.skyColor;
}
