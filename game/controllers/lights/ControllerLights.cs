/*
 * Turns requests for one controller's lights into messages sent through its EventWriter. Single
 * lights become a mask in Bit and then take the same path as groups. A mask out of range, or an
 * effect below PingPongThrob, sends nothing and tells the caller nothing. The one state kept here
 * is isCrawlActive, which Crawl and CrawlCancel change.
 */
namespace Shardwake;

/// <summary>The lights of one controller: four under its buttons and eight in a ring, chosen by a bit each. Orders for others are dropped.</summary>
public sealed class ControllerLights(EventWriter controller)
{
    const uint AllButtons = 15, WholeRing = 255;

    /// <summary>The colours of the ring go round.</summary>
    public bool isCrawlActive { get; private set; }

    public void ButtonAssign(int button, Color color) => MultiButtonsAssign(Bit(button), color);
    public void RingAssign(int light, Color color) => MultiRingAssign(Bit(light), color);

    public void MultiButtonsAssign(uint buttons, Color color)
    {
        // 15 lights all four; 16 or more is dropped.
        if (buttons <= AllButtons) controller.Send_ControllerButtonLEDsAssign(buttons, color);
    }

    public void MultiRingAssign(uint lights, Color color)
    {
        if (lights <= WholeRing) controller.Send_ControllerRingLEDsAssign(lights, color);
    }

    public void ButtonPingPong(uint buttons, Color color1, Color color2, LedEffect effect, float secsPerCycle, LedWave wave)
    {
        if (effect >= LedEffect.PingPongThrob)
            controller.Send_ControllerButtonLEDsPingPong(buttons, effect, color1, color2, secsPerCycle, wave);
    }

    public void RingMorphPingPong(uint lights, Color color1, Color color2, LedEffect effect, float secsPerCycle, LedWave wave)
    {
        if (effect >= LedEffect.PingPongThrob)
            controller.Send_ControllerRingLEDsPingPong(lights, effect, color1, color2, secsPerCycle, wave);
    }

    public void Crawl(float secondsDelayIncrement, sbyte increment)
    {
        isCrawlActive = true;
        controller.Send_ControllerRingCrawl(secondsDelayIncrement, increment);
    }

    public void CrawlCancel()
    {
        isCrawlActive = false;
        controller.Send_ControllerRingCrawlCancel();
    }

    /// <summary>
    /// C# takes a shift count modulo 32, so 1u &lt;&lt; 32 would be 1 and address the first light.
    /// Outside 0 to 31 the result has all bits set, which both Assign checks refuse.
    /// </summary>
    static uint Bit(int light) => light is >= 0 and < 32 ? 1u << light : uint.MaxValue;
}
