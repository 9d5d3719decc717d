/*
 * Chooses how lights change, and with it which bytes follow in the events for buttons and ring.
 */
namespace Shardwake.Link;

/// <summary>How lights change.</summary>
public enum LedEffect : byte
{
    None = 0, MorphTo = 1, PingPongCustom = 2, PingPongThrob = 3, PingPongToggle = 4, PingPongPulse = 5,
    PingPongBlip = 6, RingCrawl = 7,
}
