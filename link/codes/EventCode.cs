/*
 * Numbers the messages that travel between game and controller. EventWriter.Say writes the number
 * as the second byte of a frame, behind the place kept for the event's own number, and the payload
 * after it has no description of itself: the code alone tells a reader how to take it apart. The
 * groups below are sorted by sender, not by number, and the numbers of the groups interleave.
 * Every number from 0 to 100 is taken, so a new code can begin at 101; C# would accept a duplicate
 * without a word.
 */
namespace Shardwake.Link;

/// <summary>What an event says.</summary>
public enum EventCode : byte
{
    // only the game sends these
    AppConnected = 0, StateOfConsole = 1, PlayerOrder = 4, PlayerCount = 5, Dialog = 7, DialogItem = 8,
    /// <summary>
    /// DialogItemUpdate has the same layout as DialogItem, since Send_DialogItemEvent writes both;
    /// only the code tells a new item from a changed one.
    /// </summary>
    DialogItemUpdate = 9, DialogSimple = 10, DialogItemsFlush = 11, KeyboardInput = 12, MicRecordStart = 13,
    OrientationLimit = 16, Vibrate = 17, ControlsUsed = 18, SetPlayerColor = 19, SetNumButtons = 20,
    AttendTouchscreen = 21, PavoOpen = 22, PavoClose = 23, PavoSetPropertyValue = 24, PavoGetPropertyValue = 25,
    PavoSetPropertyString = 26, PavoSetText = 27, PavoGetText = 28, PavoSetAttributeString = 29,
    PavoGetAttributeString = 30, PavoSetPseudo = 31, PavoPopulate = 32, PavoDuplicateObject = 33, MicEnable = 34,
    MicOn = 35, MicOff = 36, MicRecordStop = 37, DiceShakerOpen = 38, DiceShakerClose = 39, DiceAdd = 40,
    SetControllerLEDs = 45, PavoOpenPopulate = 79, LanguageInfo = 84, ButtonSimulationSequence = 85,
    DiscSimulationSequence = 86, TouchpadSimulationSequence = 87, PavoSwitchLocalizedText = 88,
    PavoLocalizedTextFormatted = 89, OpenURLRequest = 92, PavoSetPropertyValueEx = 93, MicCommand = 94,
    /// <summary>
    /// These two are laid out by the LedEffect in their first byte, while SetControllerLEDs is a
    /// plain run of colours with light numbers.
    /// </summary>
    ControllerButtonLEDs = 95, ControllerRingLEDs = 96,

    // only controllers send these
    Ready = 41, EndGame = 42, EndPlay = 43, Withdraw = 44, QueryPlayerOrder = 46, DialogReturn = 48,
    DiscTouchLocator = 50, ButtonsTouchLocator = 51, BlobAbort = 52, LockScreenOrientation = 53,
    OrientationChanged = 54, DiscDeadzoneRadius = 55, PerfCommand = 56, PavoReturn = 57, PavoTextReturn = 58,
    PavoDragDropReturn = 59, DebugCommand = 61, DiceThrowDie = 62, BlobResize = 70, HomeMenuActivity = 80,
    LanguageRequest = 83, PavoPropertyReturn = 90, PavoAttributeReturn = 91, LogRemote = 239,

    // both send these; the two layouts may differ
    GameMenuActivity = 2, Account = 15, Name = 47, KeyboardReturn = 49, BlobRequest = 63, BlobInfo = 64, BlobBegin = 65,
    BlobEnd = 66, BlobResend = 67, BlobDone = 68, BlobNotFound = 69, BlobData = 81, ChangeAudioVolume = 82,
    /// <summary>
    /// SketchCommand has two layouts from the game: Data is followed by raw bytes, the other
    /// commands by a flag, two zero bytes and a four-byte value.
    /// </summary>
    SketchCommand = 97, SketchPoint = 98, ChangeLEDBrightnessLevel = 100,

    // neither sent nor read
    FirmwareInfo = 3, BlobPush = 6, PhysicalTagScan = 14, Heartbeat = 60, QuiraStart = 71, QuiraStop = 72,
    QuiraTrigger = 73, DiceThrow = 74, DiceBoxLidOpen = 75, DiceBoxLidClose = 76, DiceBoxLidToggle = 77,
    DiceRemove = 78, SignInPlayer = 99, Debug0 = 240, ThroughputTestStart = 243, ThroughputTestData = 244,
    ThroughputTestEnd = 245, ThroughputTestResult = 246,
}
