/*
 * Names the templates for pickups, so that other code can refer to them by field. Their builders
 * add no parts.
 */
namespace Shardwake;

public static class ItemTemplates
{
    public static readonly Template EnergyOrb = new("EnergyOrb", o => { }), EnergyOrbBig = new("EnergyOrbBig", o => { });

    /// <summary>
    /// From here on the template's name carries the prefix Item, which the field leaves out, so
    /// renaming a field does not rename its template.
    /// </summary>
    public static readonly Template ForceShard = new("ItemForceShard", o => { });
    public static readonly Template Laser = new("ItemLaser", o => { });
    public static readonly Template Spread = new("ItemSpread", o => { });
    public static readonly Template Rebound = new("ItemRebound", o => { });
    public static readonly Template HomingMissile = new("ItemHomingMissile", o => { });
    public static readonly Template TwinMissile = new("ItemTwinMissile", o => { });
    public static readonly Template GroundMissile = new("ItemGroundMissile", o => { });
    public static readonly Template OneUp = new("ItemOneUp", o => { });
}
