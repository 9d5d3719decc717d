namespace Shardwake;

/// <summary>What only some places and their bosses need.</summary>
public static partial class Sounds
{
    public const string

        // loops: the place itself
        Sandfall = "Sandfall",
        StormWind = "StormWind",
        Sea = "Sea",
        Factory = "Factory",
        LavaPour = "LavaPour",
        Wormhole = "Wormhole",
        NightWatch = "NightWatch",

        // the great wheels; the hums are loops
        WheelHum = "WheelHum",
        TubeHum = "TubeHum",
        SpinUp = "SpinUp",
        Creak = "Creak",
        BeamCharge = "BeamCharge",
        BeamFire = "BeamFire",
        FireBall = "FireBall",

        // the hive; the buzz is a loop
        HeartBeat = "HeartBeat",
        Gust = "Gust",
        Gaze = "Gaze",
        EyeOpen = "EyeOpen",
        EyeClose = "EyeClose",
        Spit = "Spit",
        MouthIdle = "MouthIdle",
        Whip = "Whip",
        Skitter = "Skitter",
        BellWake = "BellWake",
        BellExhale = "BellExhale",
        WaspBuzz = "WaspBuzz",

        // cores, and the mask of the last one
        CorePulse = "CorePulse",
        CoreShot = "CoreShot",
        CoreHit = "CoreHit",
        CorePain = "CorePain",
        CoreAway = "CoreAway",
        WaveShot = "WaveShot",
        MaskWake = "MaskWake",
        MaskPain = "MaskPain",
        MaskBreak = "MaskBreak";
}
