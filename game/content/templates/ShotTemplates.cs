/*
 * Names the templates for the player's shots and missiles, so that other code can refer to them by
 * field. Their builders add no parts.
 */
namespace Shardwake;

public static class ShotTemplates
{
    public static readonly Template Default = new("ShotDefault", o => { });
    public static readonly Template Laser = new("ShotLaser", o => { });
    public static readonly Template Spread = new("ShotSpread", o => { });
    public static readonly Template Rebound = new("ShotRebound", o => { });
    public static readonly Template ReboundSmall = new("ShotReboundSmall", o => { });
    /// <summary>
    /// Default, laser, spread and rebound each have a gauge variant; the small rebound shot and the
    /// missiles have none.
    /// </summary>
    public static readonly Template DefaultGauge = new("ShotDefaultGauge", o => { });
    public static readonly Template LaserGauge = new("ShotLaserGauge", o => { });
    public static readonly Template SpreadGauge = new("ShotSpreadGauge", o => { });
    public static readonly Template ReboundGauge = new("ShotReboundGauge", o => { });
    /// <summary>
    /// These names start with Missile instead of Shot, so the prefix can't be derived from the
    /// class.
    /// </summary>
    public static readonly Template Homing = new("MissileHoming", o => { });
    public static readonly Template Twin = new("MissileTwin", o => { });
    public static readonly Template Ground = new("MissileGround", o => { });
}
