namespace Shardwake;

/// <summary>Counts the frames since it began.</summary>
public sealed class FrameCounter : Component
{
    [Needed] public UIText text = null!;

    public int frameCount;

    protected override void OnFrame() => text.text = $"frame {++frameCount}";
}
