/*
 * Gives each sound group a constant name, so that a misspelt name fails to compile instead of
 * failing when it is looked up. The sound classes pass these constants to their recipes, and
 * SoundBank uses the same strings as the keys of its dictionary. The class is partial: the names
 * for places and their bosses are declared in its other half, and both halves share one set of
 * identifiers.
 */
namespace Shardwake;

/// <summary>The names of all sound groups.</summary>
public static partial class Sounds
{
    /// <summary>
    /// This is a single declaration, so names are separated by commas and only the last one ends
    /// with a semicolon. The text counts at run time, not the identifier, and the two may differ:
    /// ShotDefault stands for "PlayerShotDefault", and looking up "ShotDefault" finds nothing. A
    /// new name also needs a recipe in one of the lists that SoundBank joins; without it the code
    /// compiles, but SoundBank.Clip throws a KeyNotFoundException. Two constants with the same text
    /// compile as well, and make SoundBank throw once both have a recipe. Other assemblies copy
    /// constants when they are built, so they must be rebuilt after a text changes.
    /// </summary>
    public const string

        // the ship
        ShipSpawn = "ShipSpawn",
        ShipLeave = "ShipLeave",
        ShipHit = "ShipHit",
        ShipDeath = "ShipDeath",
        EngineHum = "EngineHum",

        // its weapons
        ShotDefault = "PlayerShotDefault",
        ShotLaser = "PlayerShotLaser",
        ShotSpread = "PlayerShotSpread",
        ShotRebound = "PlayerShotRebound",
        GaugeDefault = "PlayerGaugeDefault",
        GaugeLaser = "PlayerGaugeLaser",
        GaugeSpread = "PlayerGaugeSpread",
        GaugeRebound = "PlayerGaugeRebound",
        Charge = "PlayerCharge",
        HomingMissile = "PlayerHomingMissile",
        TwinMissile = "PlayerTwinMissile",
        GroundMissile = "PlayerGroundMissile",
        ShotImpact = "PlayerShotImpact",

        // the Force and the blade
        ForceLeft = "ForceLeft",
        ForceRight = "ForceRight",
        ForceAbsorb = "ForceAbsorb",
        Blade = "Blade",

        // what is picked up
        Orb = "Orb",
        Item = "Item",
        ForceLevel1 = "ForceLevel1",
        ForceLevel2 = "ForceLevel2",
        ForceLevel3 = "ForceLevel3",
        ForceLevel4 = "ForceLevel4",
        OneUp = "OneUp",
        OneUpVoice = "OneUpVoice",
        Rescue = "Rescue",

        // menus and notices
        MenuMove = "MenuMove",
        MenuConfirm = "MenuConfirm",
        MenuBack = "MenuBack",
        MenuStart = "MenuStart",
        Pause = "Pause",
        Resume = "Resume",
        Achievement = "Achievement",
        Message = "Message",
        Tick = "Tick",
        Marker = "Marker",
        CountBell = "CountBell",
        LogoLamp = "LogoLamp",
        LogoLake = "LogoLake",

        // enemies
        EnemyShot = "EnemyShot",
        EnemyShotHeavy = "EnemyShotHeavy",
        EnemyVolley = "EnemyVolley",
        EnemyMissile = "EnemyMissile",
        EnemyHit = "EnemyHit",
        LaserCharge = "LaserCharge",
        LaserFire = "LaserFire",
        Electric = "Electric",
        Warp = "Warp",

        // bosses
        BossCharge = "BossCharge",
        BossBeam = "BossBeam",

        // creatures
        Growl = "Growl",
        Screech = "Screech",
        Pain = "Pain",
        Bite = "Bite",
        Slither = "Slither",
        Squelch = "Squelch",
        Roar = "Roar",
        Cry = "Cry",

        // explosions
        ExplosionSmall = "ExplosionSmall",
        ExplosionMedium = "ExplosionMedium",
        ExplosionLarge = "ExplosionLarge",
        ExplosionHuge = "ExplosionHuge",
        ExplosionMetal = "ExplosionMetal",
        ExplosionRock = "ExplosionRock",
        FarBlast = "FarBlast",
        OrbBomb = "OrbBomb",

        // things that move and break
        Whoosh = "Whoosh",
        WhooshLarge = "WhooshLarge",
        Open = "Open",
        Close = "Close",
        Servo = "Servo",
        Thud = "Thud",
        Clang = "Clang",
        Crusher = "Crusher",
        RamWhine = "RamWhine",
        Blink = "Blink",
        Dig = "Dig",
        Scorch = "Scorch",
        LavaPlunge = "LavaPlunge",
        IceBreak = "IceBreak",
        IceCrack = "IceCrack",
        IcicleFall = "IcicleFall",
        RockWake = "RockWake",
        RingPassage = "RingPassage",
        Discharge = "Discharge",
        Rumble = "Rumble",

        // aboard the Lantern and in the cockpit
        Alarm = "Alarm",
        Warning = "Warning",
        Beep = "Beep",
        TerminalReceive = "TerminalReceive",
        TerminalConfirm = "TerminalConfirm",
        Step = "Step",
        CockpitStart = "CockpitStart",
        TakeOff = "TakeOff",
        LidClose = "LidClose",
        PassBy = "PassBy";
}
