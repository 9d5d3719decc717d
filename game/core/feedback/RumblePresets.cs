namespace Shardwake;

/// <summary>Every event that the pad lets you feel, by name.</summary>
public sealed class RumblePresets : Component
{
    public void TestRumble() { }
    public void RumbleExplosionSmall() { }
    public void RumbleExploSmall() { }
    public void RumbleExploMedium() { }
    public void RumbleExploLarge() { }
    public void RumbleExploHugeLong() { }
    public void RumbleScorch() { }
    public void RumbleDistanceExplosion() { }
    public void RumbleMediumDistanceExplosion() { }
    public void RumbleEarthquakeLong() { }
    public void RumbleOhmuDigout() { }
    public void RumbleOhmuDigin() { }
    public void RumbleOhmuCrawl() { }
    public void RumbleOhmuDie() { }
    public void RumbleThudGeneric() { }
    public void RumbleInSandfall() { }
    public void RumbleFlashbarrier() { }
    public void RumbleLargeGateOpen() { }
    public void RumbleShriekbatScreech() { }
    public void RumbleGigalaser() { }
    public void RumbleCrusher() { }
    public void RumblePipecrash() { }
    public void RumblePlayerDamage(int playerId = 0) { }
    public void RumblePlayerExplo(int playerId = 0) { }
    public void RumblePlayerChargeshot(int playerId = 0) { }
    public void RumblePlayerCollectOrb() { }
    public void RumbleWpnLaser() { }
    public void RumbleWpnGenericshot() { }
    public void RumbleWpnStrongshot() { }
    public void RumbleWpnDeepshot() { }
    public void RumbleB01Open() { }
    public void RumbleB03Greeting() { }
    public void RumbleB03TentacleSmash() { }
    public void RumbleB03Blow() { }
    public void RumbleB03Pain() { }
    public void RumbleB04Flashbarrier() { }
    public void RumbleB04Rebound() { }
    public void RumbleB04Fireball() { }
    public void RumbleB04Open() { }
    public void RumbleB04Close() { }
    public void RumbleB08Greeting() { }
    public void RumbleB08Longshot() { }
    public void RumbleB08Introscene() { }
}
