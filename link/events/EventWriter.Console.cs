/*
 * Builds the events about the game's state, its players and their accounts, and about what a
 * controller should allow or do. Events of single bytes go straight to a Send with a payload; the
 * others start with Say, which rewinds the one shared writer, and chain their fields. The order of
 * the writes is the layout on the wire, so it can't be changed on this side alone. A frame has to
 * be sent before the next Say, which begins again in the same buffer.
 */
namespace Shardwake.Link;

// the game, its players, and what their controllers should do
public sealed partial class EventWriter
{
    public int Send_AppConnected(string package, uint hashOfDirectoryBlob, string consoleId) =>
        Send(Say(EventCode.AppConnected).WriteString(package).WriteUint32(hashOfDirectoryBlob).WriteString(consoleId));
    public int Send_StateOfConsole(ConsoleState state) => Send(EventCode.StateOfConsole, (byte)state);
    /// <summary>
    /// Shares its code with Send_StateOfConsole but adds two fields behind the state, so a reader
    /// has to look at the state or the length to know whether they are there.
    /// </summary>
    public int Send_StateOfConsoleLaunching(ConsoleState state, string packageTo, uint hashOfDirectoryBlob) =>
        Send(Say(EventCode.StateOfConsole).WriteByte((int)state).WriteString(packageTo).WriteUint32(hashOfDirectoryBlob));
    /// <summary>
    /// The cast leaves one byte for the place, so the order can name 0 to 255.
    /// </summary>
    public int Send_PlayerOrder(int iPlayer) => Send(EventCode.PlayerOrder, (byte)iPlayer);
    /// <summary>
    /// Goes through SendNewest, unlike its neighbours here, because an older count is worth nothing
    /// once there is a newer one.
    /// </summary>
    public int Send_PlayerCount(int numPlayers) => SendNewest(1, Say(EventCode.PlayerCount).WriteByte(numPlayers));
    public int Send_Name(string consoleName, string consoleGuid) =>
        Send(Say(EventCode.Name).WriteString(consoleName).WriteString(consoleGuid));

    public int Send_OrientationLimit(OrientationLimit limit) => Send(EventCode.OrientationLimit, (byte)limit);
    public int Send_Vibrate(VibrateStyle style) => Send(EventCode.Vibrate, (byte)style);
    public int Send_ControlsUsed(OptionalInputs controls) => Send(EventCode.ControlsUsed, (byte)controls);
    public int Send_SetPlayerColor(Vector4 color) => Send(Say(EventCode.SetPlayerColor).WriteColor(color));
    public int Send_SetNumButtons(int numButtons) => Send(EventCode.SetNumButtons, (byte)numButtons);
    public int Send_AttendTouchscreen() => Send(EventCode.AttendTouchscreen);
    public int Send_ButtonSimulationSequence(int number) => Send(Say(EventCode.ButtonSimulationSequence).WriteInt32(number));
    public int Send_DiscSimulationSequence(int number) => Send(Say(EventCode.DiscSimulationSequence).WriteInt32(number));
    public int Send_TouchpadSimulationSequence(int number) => Send(Say(EventCode.TouchpadSimulationSequence).WriteInt32(number));
    public int Send_OpenURLRequest(string url, string backup) =>
        Send(Say(EventCode.OpenURLRequest).WriteString(url).WriteString(backup));

    /// <summary>
    /// Answers a CreationRequest with two bytes: 1 for CreationConfirmation, then 1 if the account
    /// was made or 0 if not.
    /// </summary>
    public int Send_AccountConfirmCreate(bool isCreated) =>
        Send(EventCode.Account, (byte)AccountCode.CreationConfirmation, (byte)(isCreated ? 1 : 0));
    public int Send_AccountServeGUID(string guid) =>
        Send(Say(EventCode.Account).WriteByte((int)AccountCode.GuidDelivery).WriteString(guid));

    /// <summary>Its fourth text is for a hash of the password, which never leaves the game.</summary>
    public int Send_PlayerAccountInformation(string? nickName, string? lastName, string? guid, string? language) =>
        Send(Say(EventCode.Account).WriteByte((int)AccountCode.ListEntry)
            .WriteString(nickName).WriteString(lastName).WriteString(guid).WriteString("").WriteString(language));
    /// <summary>
    /// Has to follow the last Send_PlayerAccountInformation, and to be sent for an empty list too:
    /// the entries have neither a count nor a mark on the last one.
    /// </summary>
    public int Send_LastPlayer() => Send(EventCode.Account, (byte)AccountCode.ListEnd);
}
