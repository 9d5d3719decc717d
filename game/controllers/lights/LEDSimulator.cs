namespace Shardwake;

/// <summary>
/// The console's ring of lights. It shows an encoding, lets its colours crawl along or the whole slide round, and morphs it
/// into another one.
/// </summary>
public sealed class LEDSimulator
{
    public const int NUM_CONSOLE_LEDS = 40;

    readonly LedDecoder shown = new(), target = new();

    public readonly LedOffsetter crawler = new(), slider = new();
    public readonly LedMorpher morpher;

    /// <summary>What the lights look like now.</summary>
    public readonly Color[] leds = new Color[NUM_CONSOLE_LEDS];

    public LEDSimulator() => morpher = new(shown.ledColors, target.ledColors);

    public LedDecodeResult Assign(byte[] data, int indexStartLED, int fulfillCount)
    {
        shown.Load(data, fulfillCount);
        var result = shown.Decode(crawler.offset, indexStartLED);
        shown.ledColors.CopyTo(leds, 0);
        return result;
    }

    public LedDecodeResult MorphTo(byte[] encoding2, float seconds, LedWave wave)
    {
        target.Load(encoding2, 0);
        morpher.Start(LedMorpher.State.morphTo, wave, 0, seconds, 0, 0);
        return Decode(target);
    }

    /// <summary>Holds the first, goes over, holds the second, comes back, and so on.</summary>
    public LedDecodeResult MorphPingPong(
        byte[] encoding1, byte[] encoding2, float secsE1, float secsE1toE2, float secsE2, float secsE2toE1, LedWave wave)
    {
        shown.Load(encoding1, 0);
        target.Load(encoding2, 0);
        LedDecodeResult first = Decode(shown), second = Decode(target);
        morpher.Start(LedMorpher.State.morphPingPong, wave, secsE1, secsE1toE2, secsE2, secsE2toE1);
        return first == LedDecodeResult.success ? second : first;
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        bool hasMoved = crawler.Update() | slider.Update();
        if (hasMoved)
        {
            Decode(shown);
            if (morpher.isActive) Decode(target);
        }
        bool morphs = morpher.isActive;
        if (morpher.Update()) shown.Copy(target);
        if (morphs || hasMoved) (morphs ? morpher.colorResult : shown.ledColors).CopyTo(leds, 0);
    }

    LedDecodeResult Decode(LedDecoder decoder) => decoder.Decode(crawler.offset, slider.offset);
}
