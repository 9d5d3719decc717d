namespace Shardwake;

/// <summary>The living core: it sways, beats, and tells the sky how much of it is left.</summary>
[Order(Acts.BossParts)]
public sealed class B06_Core : Component
{
    const float Beat = 1.15f;

    [Needed] public CoreHitReaction hits = null!;

    /// <summary>Its look and its glow, which sway around it.</summary>
    [Needed] public SceneObject body = null!;
    [Needed] public Renderer glow = null!;
    [Needed] public B06_FinalSky finalSky = null!;
    [Needed] public B06_HexWall hexWall = null!;

    float sineX, sineY, sinceBeat;

    protected override void OnFrame()
    {
        body.localPosition = new Vector3(0.25f * Clock.Swing(ref sineX, 6), 0.35f * Clock.Swing(ref sineY, 8.2f), 0);
        finalSky.skyColorProg = 1 - hits.share;

        // faster the more it is hurt
        sinceBeat += Time.delta * (1.6f - 0.6f * hits.share);
        if (sinceBeat > Beat)
        {
            sinceBeat = 0;
            Audio.Play(Sounds.CorePulse, owner.position, 0.7f);
        }
        float beat = MathF.Exp(-sinceBeat * 5) + 0.6f * MathF.Exp(-MathF.Abs(sinceBeat - 0.3f) * 9);
        hexWall.beat = beat;
        body.localScale = new Vector3(1 + 0.05f * beat);
        glow.color = hits.hpManager.isInvulnerable ? Color.Black : Paints.Magenta * (0.35f + 0.35f * beat);
    }
}
