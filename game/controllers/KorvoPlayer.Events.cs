/*
 * Acts on each event that a controller sends. OnNetworkEventXfer reads the code, drops events that
 * are too short, and then changes this player's state, raises an event for listeners, or passes
 * the values to the parts of console. Codes without a case go on to TakeAnswer. Shortest and the
 * switch belong together: a case that reads more than one byte without looking at bytesLeft or
 * isBroken needs its length there.
 */
namespace Shardwake;

// what its controller says
public sealed partial class KorvoPlayer
{
    /// <summary>The player wants to see on the big screen where the fingers are.</summary>
    public bool doShowDiscTouchLocator { get; private set; }
    public bool doShowButtonsTouchLocator { get; private set; }

    public event Action<SketchCommand, ushort>? OnPlayerSketchCommand;
    public event Action<ushort, ushort>? OnPlayerSketchPoint;

    /// <summary>The controller has an event: the number of the packet, that of the event, and its code.</summary>
    public event Action<KorvoPlayer, int, int, EventCode>? OnPlayerNetworkEventVad;

    /// <summary>
    /// Puts this player in front, so that one handler can serve several.
    /// </summary>
    void OnNetworkEventVad(int packet, int number, EventCode code) => OnPlayerNetworkEventVad?.Invoke(this, packet, number, code);

    /// <summary>Bytes without which an event makes no sense; one that is shorter is dropped.</summary>
    static int Shortest(EventCode code) => code switch
    {
        EventCode.PavoOpen => 5,
        EventCode.PavoDragDropReturn => 8,
        EventCode.DiceThrowDie => 24,
        EventCode.SketchCommand or EventCode.SketchPoint => 4,
        EventCode.DialogReturn or EventCode.DiscDeadzoneRadius or EventCode.PavoReturn or EventCode.PavoPropertyReturn
            or EventCode.ChangeAudioVolume or EventCode.KeyboardReturn or EventCode.PavoTextReturn or EventCode.PavoAttributeReturn => 2,
        EventCode.Ready or EventCode.EndGame or EventCode.EndPlay or EventCode.Withdraw or EventCode.QueryPlayerOrder
            or EventCode.LanguageRequest => 0,
        _ => 1,
    };

    void OnNetworkEventXfer(Reader reader)
    {
        var code = (EventCode)reader.ReadByte();
        // The code is already read and doesn't count: a DialogReturn needs two bytes after it, and
        // a code that Shortest doesn't list needs one.
        if (reader.bytesLeft < Shortest(code)) return;
        switch (code)
        {
            case EventCode.Ready:
                // The data changes to playerID before playerState says Ready, so whoever waits for
                // Ready comes after the change.
                persistentData.ChangePlayer(playerID);
                playerState = PlayerState.Ready;
                break;
            case EventCode.Withdraw: playerState = PlayerState.Connected; break;
            case EventCode.EndGame: console.system.ReturnToKorvoMenu(); break;
            case EventCode.EndPlay: console.system.EndPlayReceived(); break;
            case EventCode.QueryPlayerOrder: networkEventXfer.Send_PlayerOrder(controllerIndex); break;
            case EventCode.Name: TakeName(reader); break;
            case EventCode.GameMenuActivity: TakeGameMenu((GameMenuAction)reader.ReadByte()); break;
            case EventCode.HomeMenuActivity: TakeHomeMenu((HomeMenuAction)reader.ReadByte()); break;
            case EventCode.Account: console.accounts.HandleAccountEvents(reader, networkEventXfer); break;

            // A byte from 0 to 255 becomes 0 to 1, so 51 is 0.2; the f keeps the division from
            // being one of whole numbers. TakeVolume ignores kinds from All upwards.
            case EventCode.ChangeAudioVolume: TakeVolume((VolumeKind)reader.ReadByte(), reader.ReadByte() / 255f); break;
            case EventCode.ChangeLEDBrightnessLevel: console.levels.SetBrightnessLevel(reader.ReadByte() / 255f); break;
            case EventCode.LanguageRequest: console.levels.TellLanguages(this); break;
            case EventCode.PerfCommand: console.system.ChangePerfStats((PerfCommand)reader.ReadByte()); break;
            case EventCode.DebugCommand: console.system.ChangeDebugMenu((DebugCommand)reader.ReadByte()); break;

            case EventCode.DiscTouchLocator: doShowDiscTouchLocator = reader.ReadBoolByte(); break;
            case EventCode.ButtonsTouchLocator: doShowButtonsTouchLocator = reader.ReadBoolByte(); break;
            case EventCode.DiscDeadzoneRadius: input.SetDiscDeadzoneRadius(reader.ReadFixed(4, 12)); break;
            case EventCode.OrientationChanged: TakeOrientation(reader); break;
            case EventCode.LockScreenOrientation:
                // The lock is only kept and told, even if it is the same as before; the screen
                // turns with OrientationChanged or the input.
                controller.lockedOrientation = (Orientation)reader.ReadByte();
                OnLockDeviceOrientationChanged?.Invoke(lockedTouchScreenOrientation);
                break;

            case EventCode.SketchCommand:
                // The command comes in two bytes, of which the lower one counts: 0x0103 is command
                // 3.
                OnPlayerSketchCommand?.Invoke((SketchCommand)(byte)reader.ReadUint16(), reader.ReadUint16());
                break;
            case EventCode.SketchPoint: OnPlayerSketchPoint?.Invoke(reader.ReadUint16(), reader.ReadUint16()); break;
            case EventCode.LogRemote: TakeLog((LogRemoteLevel)reader.ReadByte(), reader); break;
            default: TakeAnswer(code, reader); break;
        }
    }

    void TakeName(Reader reader)
    {
        string nickName = reader.ReadString(), lastName = reader.ReadString(), playerId = reader.ReadString();
        // All three are read before the check, so a name that breaks off changes nothing.
        if (!reader.isBroken) SetPlayerIdentity(nickName, lastName, playerId);
    }

    /// <summary>One that doesn't say how its screen is turned turns it as far as the game allows.</summary>
    void TakeOrientation(Reader reader)
    {
        // The property reads what the next line overwrites, so its value is kept here to tell a
        // change.
        var before = orientation;
        controller.orientation = (Orientation)reader.ReadByte();
        bool isUpright = orientation is Orientation.Portrait or Orientation.PortraitUpsideDown;
        bool isWide = orientation is Orientation.LandscapeLeft or Orientation.LandscapeRight;
        bool turns = console.players.controllerOrientationLimit switch
        {
            OrientationLimit.PortraitOnly => isUpright,
            OrientationLimit.LandscapeOnly => isWide,
            _ => isUpright || isWide,
        };
        // What the controller says counts even beyond the limit. If it says nothing, under
        // LandscapeOnly, LandscapeRight turns the screen along, while Portrait leaves it as it
        // was.
        var screen = reader.bytesLeft > 0 ? (Orientation)reader.ReadByte() : turns ? orientation : touchscreenOrientation;
        // Listeners hear of the controller first and still find the old touchscreenOrientation.
        if (orientation != before) OnDeviceOrientationChanged?.Invoke(orientation);
        TurnScreen(screen);
    }

    void TakeLog(LogRemoteLevel level, Reader reader)
    {
        // Other levels are dropped with their text unread.
        if (level is LogRemoteLevel.Warning or LogRemoteLevel.Error)
            console.Warn($"* * * ControllerLog {controllerIndex}: {reader.ReadString()}");
    }
}
