namespace Shardwake;

/// <summary>All that Ziri says over the radio, by name. The numbers are the keys of loc_tpp_*.json beside this file.</summary>
public static class Ziri
{
    // the simulator
    public const int
        Hello = 1, NoneOfThisIsReal = 2, ThisIsTheReactor = 3, ThereGoesTheReactor = 4, ThisIsTheTunnel = 5,
        OfferLessons = 6, AskForAnAnswer = 7, LessonsAccepted = 8, LessonsDeclined = 38;

    // lessons: what she asks for, and what she says once it is done
    public const int
        FlyToMarker = 9, MarkerReached = 10, ShootTargets = 11, TargetsShot = 12, TakeEnergy = 13, EnergyTaken = 14,
        PullOrbs = 15, OrbsPulled = 16, FillUp = 17, FilledUp = 18, BreakRock = 19, RockBroken = 20,
        ChooseWeapons = 21, WeaponsChosen = 22, GatherShards = 29, ShardsGathered = 30,
        ShardsToTheBack = 31, ShardsAreBehind = 32, ShardsToTheFront = 33, ShardsAreAhead = 34,
        DrawBlade = 35, BladeDrawn = 36, LessonsOver = 37;
    public const int
        OnLaser = 23, OnSpreadShot = 24, OnRebound = 25, OnHomingMissiles = 26, OnTwinMissiles = 27, OnGroundMissiles = 28;

    // before the flights and the bosses, in the order of the mission
    public const int
        BringTheShipBack = 48, OurOwnSatellite = 49, OrdersFromRuins = 50, ItIsAsleep = 51, IAmWhispering = 52,
        TheWallOpensItsEyes = 53, SettlersBuiltThis = 54, WeaveInAnEngine = 56, ItHasLearnedToBuild = 57, ItWaitedForYou = 58,
        ItIsBeautiful = 64, MiddleOfEverything = 65;

    // in the middle of a fight
    public const int
        TheLightHasAPulse = 55, TheLightWasAfraid = 85,
        UnknownContact = 59, ItHuntsYou = 60, AboveYou = 61, OutOfTheLava = 62, ItLeaves = 63,
        TheCoreCallsTheShards = 66, TheShardsSayNo = 67, TheShardsAreAWeave = 68;

    // the three briefings
    public const int
        TheOutpostIsSilent = 69, TheFleetIsLost = 70, ItsLastWord = 71, WeSendSomethingSmall = 72, NobodyLaunchedTheShards = 73;
    public const int
        RootsNotRuins = 74, WhatTheWeaveIs = 75, SomethingAnswers = 76, FirstTheHive = 77, ThenTheIce = 78, ThenTheForge = 79,
        CutAllThree = 80, ItMissesWhatYouCarry = 81;
    public const int ThreeForThree = 82, ThePlaceBehindTheRing = 83, ComeBack = 84;

    // the end
    public const int
        FinishIt = 39, FlyAndDontLookBack = 40, FindTheExit = 41, BlinkALight = 42, ThereYouAre = 43, ItIsSoQuiet = 44,
        WaveBack = 45, TheShardsAreAtHome = 46, WelcomeHome = 47;

    // one of each kind is drawn
    public const int
        YourShipMyNerves = 86, ComfortableDistance = 87, GreenLights = 88, KettleOn = 89, SomebodyBet = 90, RadioCheck = 91,
        ThisWasMyPart = 92, NotAScratchYet = 93, ItIsNotOurs = 94, WeaponsFree = 95;
    public static readonly int[] Openers =
    [
        YourShipMyNerves, ComfortableDistance, GreenLights, KettleOn, SomebodyBet, RadioCheck, ThisWasMyPart, NotAScratchYet,
        ItIsNotOurs, WeaponsFree,
    ];

    /// <summary>What she says on the way into a flight once the walls listen: the louder jokes are for before.</summary>
    public static readonly int[] QuietOpeners = [YourShipMyNerves, ComfortableDistance, RadioCheck, ThisWasMyPart];

    public const int ThatWasThePaint = 96, SoDidMyCoffee = 97, BreatheThenMove = 98;
    public static readonly int[] ShipDamaged = [ThatWasThePaint, SoDidMyCoffee, BreatheThenMove];

    public const int UnusualLanding = 99, SignalFound = 100, WordIWontRepeat = 101, FlyAnyway = 102, BeKindToThisOne = 103;
    public static readonly int[] ShipLost = [UnusualLanding, SignalFound, WordIWontRepeat, FlyAnyway, BeKindToThisOne];

    public const int WeHoldTheLine = 104, ComeHome = 105, GateLightOn = 106, EnoughForToday = 107, AskAboutMine = 108;
    public static readonly int[] GameOver = [WeHoldTheLine, ComeHome, GateLightOn, EnoughForToday, AskAboutMine];

    public const int ShipsAreLeft = 109, TheTankIsFull = 110, ClockIsRunning = 111, TheShardsWait = 112, YouGetAnotherTry = 113;
    public static readonly int[] ContinueOffer = [ShipsAreLeft, TheTankIsFull, ClockIsRunning, TheShardsWait, YouGetAnotherTry];

    public const int ThatIsMyPilot = 114, EnginesAreWarm = 115, YouNeverLeft = 116, ItWasGettingQuiet = 117, SameSkyNewShip = 118;
    public static readonly int[] BackToGame = [ThatIsMyPilot, EnginesAreWarm, YouNeverLeft, ItWasGettingQuiet, SameSkyNewShip];

    // after a flight
    public const int NothingToAdd = 119, GoodFlying = 120, YouCameBack = 121, ARehearsal = 122;
    /// <summary>From the worst to the best.</summary>
    public static readonly int[] Ratings = [ARehearsal, YouCameBack, GoodFlying, NothingToAdd];
}
