/*
 * Of turns a preset and the weapon's colour into a look, and Show sends that look through
 * ControllerLights. Buttons with the same glow share one order, and the ring gets its own. Darken
 * needs no look: it blackens everything and ends the crawl.
 */
namespace Shardwake;

/// <summary>
/// The lights of a controller: under its first two buttons, which change places when it is held the other way round, under
/// the others, and in the ring. A light that has a second colour throbs between both; a crawling ring fades into it and turns.
/// </summary>
public sealed record ControllerLook(ControllerLook.Glow first, ControllerLook.Glow second, ControllerLook.Glow others, ControllerLook.Glow ring, bool ringCrawls = false)
{
    public readonly record struct Glow(Color color, Color? other = null)
    {
        /// <summary>
        /// Lets Of pass a plain colour; other stays null, which Show takes as a steady light.
        /// </summary>
        public static implicit operator Glow(Color color) => new(color);
    }

    /// <summary>
    /// The button bits don't overlap and add up to 15, the highest mask that MultiButtonsAssign
    /// lets through.
    /// </summary>
    const uint First = 1, Second = 2, Others = 12, WholeRing = 255;
    const float SecondsPerThrob = 2, SecondsPerCrawl = 0.5f;

    static readonly Color off = Color.Black, red = Color.Hex(0xff1808), green = Color.Hex(0x10ff20), blue = Color.Hex(0x1060ff),
        darkBlue = Color.Hex(0x0018a0);

    /// <summary>
    /// Gives null for none and for values not listed, so callers must be ready for no look.
    /// </summary>
    public static ControllerLook? Of(ControllerLightPreset preset, Color weapon) => preset switch
    {
        ControllerLightPreset.Default => new(Throb(darkBlue, blue), Throb(darkBlue, blue), Throb(darkBlue, blue), Throb(darkBlue, blue)),
        ControllerLightPreset.Loading => new(Throb(darkBlue, blue), Throb(darkBlue, blue), Throb(darkBlue, blue), new(blue, darkBlue), ringCrawls: true),
        ControllerLightPreset.DecisionDefault => new(red, blue, darkBlue, blue),
        ControllerLightPreset.DecisionRedGreen => new(red, green, darkBlue, blue),
        ControllerLightPreset.InGame => new(weapon, weapon, darkBlue, weapon),
        ControllerLightPreset.TutorialMove => new(weapon, weapon, darkBlue, new(weapon, off), ringCrawls: true),
        ControllerLightPreset.TutorialAttract => new(Throb(weapon, off), weapon, darkBlue, weapon),
        ControllerLightPreset.TutorialBulletBlade => new(weapon, Throb(weapon, off), darkBlue, weapon),
        _ => null,
    };

    static Glow Throb(Color color, Color other) => new(color, other);

    public static void Darken(ControllerLights lights)
    {
        lights.MultiButtonsAssign(First | Second | Others, off);
        lights.MultiRingAssign(WholeRing, off);
        lights.CrawlCancel();
    }

    public void Show(ControllerLights lights, bool isTurned)
    {
        (uint light, Glow glow)[] buttons = [(isTurned ? Second : First, first), (isTurned ? First : Second, second), (Others, others)];
        // Glows compare by value, so equal ones fall into one group. InGame gives 1 | 2 = 3 in the
        // weapon's colour and 12 in dark blue: two orders instead of three.
        foreach (var alike in buttons.GroupBy(button => button.glow, button => button.light))
        {
            uint chosen = alike.Aggregate((sum, light) => sum | light);
            if (alike.Key.other is { } other) lights.ButtonPingPong(chosen, alike.Key.color, other, LedEffect.PingPongThrob, SecondsPerThrob, LedWave.Linear);
            else lights.MultiButtonsAssign(chosen, alike.Key.color);
        }
        // Crawling is asked first, because a crawling ring has a second colour too and would
        // otherwise throb.
        if (ringCrawls) Crawl(lights);
        else if (ring.other is { } other) lights.RingMorphPingPong(WholeRing, ring.color, other, LedEffect.PingPongThrob, SecondsPerThrob, LedWave.Linear);
        else lights.MultiRingAssign(WholeRing, ring.color);
    }

    /// <summary>
    /// Needs ring.other, or Value throws; both crawling presets set it. The blend starts at the
    /// first colour and stops short of the second: of eight lights, the fifth is at 4 / 8, an even
    /// mix, and the last at 7 / 8.
    /// </summary>
    void Crawl(ControllerLights lights)
    {
        for (int i = 0; i < KorvoPlayer.MAX_RING_LEDS; i++)
            lights.RingAssign(i, Mathfx.Hermite(ring.color, ring.other!.Value, i / (float)KorvoPlayer.MAX_RING_LEDS));
        lights.Crawl(SecondsPerCrawl, 1);
    }
}
