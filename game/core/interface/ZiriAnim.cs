namespace Shardwake;

/// <summary>A face that blinks, sways a little, and moves its mouth while it speaks.</summary>
public sealed class ZiriAnim : Component
{
    const float MouthSeconds = 1 / 12f, BlinkSeconds = 0.05f, ShortestStare = 0.9f, LongestStare = 2.8f;
    const float Whisper = 0.06f, Loud = 0.2f;

    /// <summary>Degrees a second, and how far.</summary>
    static readonly Vector2 swaySpeed = new(120, 90), swayDistance = new(1.6f, 1.2f);

    [Needed] public UIRect face = null!;
    [Needed] public UIImage eyes = null!, brows = null!, mouth = null!;

    /// <summary>The first one is open, the others close and open them again.</summary>
    [Needed] public Picture[] eyesFrames = null!;

    /// <summary>From nearly closed to wide open.</summary>
    [Needed] public Picture[] mouthFrames = null!;

    /// <summary>Angry, neutral, friendly; the mouth while it is silent.</summary>
    [Needed] public Picture[] browsByMood = null!, mouthByMood = null!;
    [Needed] public AudioSource audioSource = null!;

    /// <summary>What her screens throw on her, with the degrees a second in which each pulses, its middle and how far it swings.</summary>
    [Needed] public (UIImage light, float speed, float alpha, float swing)[] screens = null!;

    /// <summary>Without a voice the mouth follows the letters.</summary>
    public bool isTyping;
    public int mood = 1;

    float time, nextMouth, nextBlink, blink = -1;

    protected override void OnFrame()
    {
        time += Time.delta;
        face.position = swayDistance * new Vector2(Wave(swaySpeed.X), Wave(swaySpeed.Y));
        foreach (var (light, speed, alpha, swing) in screens) light.color = light.color.WithAlpha(alpha + swing * Wave(speed));
        brows.picture = browsByMood[mood];
        Blink();
        Speak();
    }

    float Wave(float speed) => MathF.Sin(time * speed * MathF.PI / 180);

    void Blink()
    {
        if (blink >= 0) blink += Time.delta / BlinkSeconds;
        else if (time >= nextBlink) blink = 0;
        if (blink + 1 >= eyesFrames.Length)
        {
            blink = -1;
            nextBlink = time + Rng.Range(ShortestStare, LongestStare);
        }
        eyes.picture = eyesFrames[(int)blink + 1];
    }

    /// <summary>The louder, the wider. Until the voice is ready, and without one, the mouth follows the letters.</summary>
    void Speak()
    {
        if (time < nextMouth) return;
        nextMouth = time + MouthSeconds;
        if (audioSource.clip is not { isReady: true }) mouth.picture = isTyping ? Rng.Pick(mouthFrames) : mouthByMood[mood];
        else
        {
            mouth.picture = audioSource.loudness switch
            {
                < Whisper => mouthByMood[mood],
                < Loud => mouthFrames[0],
                _ => mouthFrames[Rng.Range(1, mouthFrames.Length)],
            };
        }
    }
}
