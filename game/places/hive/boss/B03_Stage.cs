namespace Shardwake;

/// <summary>The living wall breathes to the beat of its heart, faster in each phase and for a moment after each pain. It dies last.</summary>
public sealed class B03_Stage : Component
{
    const float RestSpeed = 0.25f, Beat = 0.45f;

    [Needed] public SceneObject body = null!, leafs = null!;

    /// <summary>Its skin creeps by so much of its picture a tick.</summary>
    public float textureScrollSpeed = 0.005f, maxAnimSpeed = 6;
    public bool stopAnimation;

    float animSpeedFac = 1, pace = 1, prog;

    public void Excite(int phase) => (animSpeedFac, pace) = (maxAnimSpeed, 0.8f + 0.3f * phase);

    protected override void OnFrame()
    {
        animSpeedFac = stopAnimation
            ? MathF.Max(0, animSpeedFac - 0.06f * Clock.ticks)
            : MathF.Max(1, animSpeedFac - 0.2f * Clock.ticks);
        prog += animSpeedFac * RestSpeed * pace * Time.delta / Beat;
        if (prog >= 1)
        {
            prog -= 1;
            Audio.Play(Sounds.HeartBeat, view.linkedEntCenter!.position);
        }
        float beat = MathF.Exp(-4 * prog) * MathF.Min(1, prog * 12);
        body.localScale = new Vector3(1 + 0.015f * beat, 1 + 0.025f * beat, 1);
        leafs.localScale = new Vector3(1 + 0.12f * beat, 1 + 0.12f * beat, 1);
        body.Get<Renderer>()!.pictureOffset -= new Vector2(textureScrollSpeed * animSpeedFac * Clock.ticks, 0);
    }
}
