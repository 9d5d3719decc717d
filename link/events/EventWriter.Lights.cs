/*
 * Builds the events that light a controller's buttons and ring. Send_SetControllerLEDs names
 * lights by number, the others by a mask or, for the crawl, not at all. Buttons and Ring write the
 * code and the effect, and the callers append what that effect needs. Buttons also writes its
 * mask, but Ring leaves it to the callers, because the crawl has none.
 */
namespace Shardwake.Link;

// the lights under the buttons and in the ring, chosen by a bit each
public sealed partial class EventWriter
{
    /// <summary>
    /// The masks cut a value to the bits that have a meaning: ButtonMask keeps one bit for each of
    /// four buttons, so 18 becomes 2, and WaveMask just covers the LedWave values 0 to 3.
    /// </summary>
    const int ButtonMask = 15, EffectMask = 15, WaveMask = 3, CrawlStart = 0, CrawlCancel = 1;

    /// <summary>The last channel of each colour is the number of its light: 0 to 3 the buttons, 4 to 11 the ring.</summary>
    public int Send_SetControllerLEDs(ReadOnlySpan<Vector4> colors)
    {
        var frame = Say(EventCode.SetControllerLEDs);
        // W is not part of the colour: rounded down, it is the light's number, so 4.7 means light
        // 4. No count is written, and an empty span sends the code alone.
        foreach (var color in colors) frame.WriteColorRGB(color).WriteByte((int)MathF.Floor(color.W));
        return Send(frame);
    }

    public int Send_ControllerButtonLEDsAssign(uint buttons, Vector4 color) =>
        Send(Buttons(LedEffect.None, buttons).WriteColorRGB(color));
    public int Send_ControllerButtonLEDsPingPong(
        uint buttons, LedEffect effect, Vector4 color1, Vector4 color2, float cycleSecs, LedWave wave) =>
        SendPingPong(Buttons(effect, buttons), color1, color2, cycleSecs, wave);

    public int Send_ControllerRingLEDsAssign(uint lights, Vector4 color) =>
        Send(Ring(LedEffect.None).WriteInt16((int)lights).WriteColorRGB(color));
    public int Send_ControllerRingLEDsPingPong(
        uint lights, LedEffect effect, Vector4 color1, Vector4 color2, float cycleSecs, LedWave wave) =>
        SendPingPong(Ring(effect).WriteInt16((int)lights), color1, color2, cycleSecs, wave);

    /// <summary>
    /// The delay has 12 bits after the point, so a quarter of a second travels as 1024. The
    /// increment is signed and may be negative.
    /// </summary>
    public int Send_ControllerRingCrawl(float secondsDelayIncrement, sbyte increment) =>
        Send(Ring(LedEffect.RingCrawl).WriteByte(CrawlStart).WriteFixed(secondsDelayIncrement, 4, 12).WriteByte(increment));
    /// <summary>
    /// Same code and effect as the start; only the byte after them differs, and nothing follows it.
    /// </summary>
    public int Send_ControllerRingCrawlCancel() => Send(Ring(LedEffect.RingCrawl).WriteByte(CrawlCancel));

    Writer Buttons(LedEffect effect, uint buttons) =>
        Say(EventCode.ControllerButtonLEDs).WriteByte((int)effect & EffectMask).WriteByte((int)buttons & ButtonMask);
    Writer Ring(LedEffect effect) => Say(EventCode.ControllerRingLEDs).WriteByte((int)effect & EffectMask);

    /// <summary>
    /// The wave stands between the two colours, and the cycle comes last with 8 bits after the
    /// point: 1.5 seconds travel as 384. The caller has already written effect and mask.
    /// </summary>
    int SendPingPong(Writer lights, Vector4 color1, Vector4 color2, float cycleSecs, LedWave wave) =>
        Send(lights.WriteColorRGB(color1).WriteByte((int)wave & WaveMask).WriteColorRGB(color2).WriteFixed(cycleSecs, 8, 8));
}
