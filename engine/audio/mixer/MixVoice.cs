namespace Shardwake.Engine;

/// <summary>
/// One clip being played. A free one belongs to the game's thread; a busy one to the mixer's, which only reads the
/// wishes that the game goes on writing.
/// </summary>
sealed class MixVoice
{
    const float Fading = Mixer.Block / (0.04f * Clip.Rate);

    volatile bool busy;
    Clip clip = null!;
    Bus bus = null!;
    bool loops;
    double place;
    float leftNow, rightNow, fade;

    // ---- wishes ----

    volatile float left, right;
    volatile bool ending;
    public volatile float pitch;

    /// <summary>Counts its lives, so that an old owner notices that the voice is somebody else's now.</summary>
    public int life { get; private set; }

    public bool isBusy => busy;
    public bool isReady => !busy || clip.ready != null;
    public string name => clip.name;
    public float loudness => MathF.Max(left, right);

    public int Start(Clip newClip, Bus newBus, Vector2 volumes, float newPitch, bool newLoops = false, float from = 0)
    {
        (clip, bus, loops, place) = (newClip, newBus, newLoops, from * Clip.Rate);
        pitch = newPitch;
        Aim(volumes);
        (leftNow, rightNow) = from > 0 || loops ? (0, 0) : (left, right);
        (ending, fade) = (false, 1);
        life++;
        clip.Prepare();
        busy = true;
        return life;
    }

    /// <summary>Volume on the left and on the right.</summary>
    public void Aim(Vector2 volumes) => (left, right) = (volumes.X, volumes.Y);

    /// <summary>Fades out; cut at once, a loud one would click.</summary>
    public void End() => ending = true;

    // ---- the mixer's side ----

    public void Mix()
    {
        if (!busy) return;
        if (ending) fade = MathF.Max(0, fade - Fading);
        bool last = fade == 0;
        if (clip.ready is { } samples)
        {
            float leftGoal = left * fade, rightGoal = right * fade;
            last |= !Add(samples, (leftGoal - leftNow) / Mixer.Block, (rightGoal - rightNow) / Mixer.Block);
            (leftNow, rightNow) = (leftGoal, rightGoal);
        }
        if (last) busy = false;
    }

    /// <summary>False at the end of the clip.</summary>
    bool Add(float[] samples, float leftRise, float rightRise)
    {
        double speed = pitch;
        for (int i = 0; i < Mixer.Block; i++)
        {
            int at = (int)place;
            if (at >= samples.Length)
            {
                if (!loops || samples.Length == 0) return false;
                place -= samples.Length;
                at = (int)place;
            }
            int next = at + 1 < samples.Length ? at + 1 : loops ? 0 : at;
            float sample = samples[at] + (samples[next] - samples[at]) * (float)(place - at);
            leftNow += leftRise;
            rightNow += rightRise;
            bus.left[i] += sample * leftNow;
            bus.right[i] += sample * rightNow;
            place += speed;
        }
        return true;
    }
}
