/*
 * Turns two lists of radio lines into one lookup from line number to mood. A line in neither list
 * has no entry, so readers must allow for a missing key.
 */
using static Shardwake.Ziri;

namespace Shardwake;

/// <summary>Which radio lines Ziri doesn't say with her usual dry face.</summary>
public static class ZiriMoods
{
    static readonly int[]
        angry =
        [
            FlyAndDontLookBack, OurOwnSatellite, TheWallOpensItsEyes, SettlersBuiltThis, WeaveInAnEngine,
            ItHasLearnedToBuild, ItWaitedForYou, ItHuntsYou, AboveYou, ItLeaves, TheCoreCallsTheShards, ItsLastWord,
            ComeBack, BreatheThenMove,
        ],
        friendly =
        [
            LessonsAccepted, TargetsShot, FilledUp, WeaponsChosen, LessonsOver, BlinkALight, ThereYouAre, WaveBack,
            TheShardsAreAtHome, WelcomeHome, MiddleOfEverything, TheShardsSayNo, ThreeForThree, ThisWasMyPart, WeaponsFree,
            FlyAnyway, ComeHome, GateLightOn, YouGetAnotherTry, ThatIsMyPilot, EnginesAreWarm, ItWasGettingQuiet,
            NothingToAdd, GoodFlying,
        ];

    /// <summary>
    /// Must stay below the two lists, since static fields are initialised in textual order. A line
    /// listed twice, or in both lists, makes ToDictionary throw when the class is first used.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, int> ByLine =
        angry.Select(line => (line, mood: TppMessage.TPP_MOOD_ANGRY))
            .Concat(friendly.Select(line => (line, mood: TppMessage.TPP_MOOD_FRIENDLY)))
            .ToDictionary(entry => entry.line, entry => entry.mood);
}
