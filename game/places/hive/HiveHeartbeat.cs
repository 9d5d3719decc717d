namespace Shardwake;

/// <summary>Beats once in a bar of the music: a strong knock and a weak one.</summary>
public sealed class HiveHeartbeat : Component
{
    const float Bar = 7 * 60 / 110f, Between = 0.32f, Swell = 0.07f;

    /// <summary>It is heard from so far along the way.</summary>
    const float Heard = 60;

    [Needed] public SceneObject body = null!;

    float time;

    protected override void OnFrame()
    {
        time += Time.delta;
        if (time >= Bar)
        {
            time -= Bar;
            if (MathF.Abs(owner.position.X - view.linkedEntCenter!.position.X) < Heard) Audio.Play(Sounds.HeartBeat, view.linkedEntCenter!.position);
        }
        float beat = Knock(time) + 0.6f * Knock(time - Between);
        body.localScale = new Vector3(1 + Swell * beat);
        body.Get<MeshRenderer>()!.emission = new Color(0.5f, 0.16f, 0.05f) * beat;
    }

    /// <summary>Up at once, down slowly.</summary>
    static float Knock(float since) => since < 0 ? 0 : MathF.Min(since * 14, 1) * MathF.Exp(-since * 5);
}
