namespace Shardwake;

/// <summary>
/// Comes out of the depth and passes through the plane of play. There a ring closes for as long as it flies; past the
/// plane it fades.
/// </summary>
public sealed class B01_BGShot : Component
{
    const float MarkSize = 4.2f, FadeSpeed = 1.6f;

    [Needed] public Renderer[] looks = null!;

    /// <summary>Where it will come through.</summary>
    [Needed] public SpriteRenderer mark = null!;

    Color[] colors = [];
    Color markColor;
    float prog, startDepth;

    static float plane => view.linkedEntCenter!.position.Z;

    protected override void OnSpawned()
    {
        colors = [.. looks.Select(look => look.color)];
        markColor = mark.color;
        startDepth = owner.position.Z - plane;
    }

    protected override void OnFrame()
    {
        float left = (owner.position.Z - plane) / startDepth;
        mark.enabled = left > 0;
        mark.owner.position = owner.position with { Z = plane };
        mark.owner.localScale = new Vector3(Mathfx.Lerp(0.8f, MarkSize, left));
        mark.color = markColor * Math.Clamp(1.3f - left, 0, 1);
        if (left > 0) return;
        bool isGone = Clock.AdvanceInSeconds(ref prog, FadeSpeed);
        for (int i = 0; i < looks.Length; i++) looks[i].color = colors[i] * (1 - prog);
        if (isGone) Pool.Despawn(owner);
    }
}
