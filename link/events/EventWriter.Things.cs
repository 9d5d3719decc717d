/*
 * Builds the events for the drawing canvas, the microphone and the dice. The drawing commands
 * share the layout that Sketch writes, except for raw data; points have an event of their own. The
 * microphone is switched by plain codes, while its pitch stream goes by a command byte inside one
 * code. No state is kept here, so it is up to the caller to send starts and stops in a sensible
 * order.
 */
namespace Shardwake.Link;

// the drawing canvas, the microphone and the dice
public sealed partial class EventWriter
{
    public int Send_SketchStroke(bool isRemoteCommand) => Sketch(SketchCommand.Stroke, isRemoteCommand);
    public int Send_SketchEndStroke(bool isRemoteCommand) => Sketch(SketchCommand.StrokeEnd, isRemoteCommand);
    public int Send_SketchColor(uint color, bool isRemoteCommand) => Sketch(SketchCommand.Color, isRemoteCommand, color);
    public int Send_SketchPenSize(int size, bool isRemoteCommand) => Sketch(SketchCommand.PenSize, isRemoteCommand, (uint)size);
    public int Send_SketchErase(bool isRemoteCommand) => Sketch(SketchCommand.Erase, isRemoteCommand);
    /// <summary>
    /// Has neither flag nor count: the data is the rest of the event. It must leave room in the
    /// writer for the three bytes before it.
    /// </summary>
    public int Send_SketchData(ReadOnlySpan<byte> data) =>
        Send(Say(EventCode.SketchCommand).WriteByte((int)SketchCommand.Data).WriteBytes(data));
    public int Send_SketchPoint(ushort x, ushort y, bool isRemoteCommand) =>
        Send(Say(EventCode.SketchPoint).WriteBoolByte(isRemoteCommand).WriteInt16(x).WriteInt16(y));

    /// <summary>
    /// Commands without a value send 0 in its place, so what follows the code is 8 bytes long for
    /// each of them: command, flag, two zero bytes and four of value.
    /// </summary>
    int Sketch(SketchCommand command, bool isRemoteCommand, uint value = 0) =>
        Send(Say(EventCode.SketchCommand).WriteByte((int)command).WriteBoolByte(isRemoteCommand).WriteInt16(0).WriteUint32(value));

    public int Send_MicEnable() => Send(EventCode.MicEnable);
    public int Send_MicOn(int samplesPerSecond) => Send(Say(EventCode.MicOn).WriteInt16(samplesPerSecond));
    public int Send_MicOff() => Send(EventCode.MicOff);
    /// <summary>
    /// Seconds in fixed point with 12 bits after the point: 2.5 travels as 10240.
    /// </summary>
    public int Send_MicRecordStart(float secondsMax) => Send(Say(EventCode.MicRecordStart).WriteFixed(secondsMax, 20, 12));
    public int Send_MicRecordStop() => Send(EventCode.MicRecordStop);
    /// <summary>
    /// The rate is a second byte behind the command and so ends at 255; the stop has no such byte.
    /// </summary>
    public int Send_MicStartPitchStream(byte pitchSendPerSecond) =>
        Send(EventCode.MicCommand, (byte)MicCommand.StartPitchStream, pitchSendPerSecond);
    public int Send_MicStopPitchStream() => Send(EventCode.MicCommand, (byte)MicCommand.StopPitchStream);

    public int Send_DiceShakerOpen(bool enableTouchDice) => Send(EventCode.DiceShakerOpen, (byte)(enableTouchDice ? 1 : 0));
    public int Send_DiceShakerClose() => Send(EventCode.DiceShakerClose);

    /// <summary>Pairs of bytes: how many dice, and their sides.</summary>
    public int Send_DiceAdd(ReadOnlySpan<byte> dice) => Send(EventCode.DiceAdd, dice);
    /// <summary>
    /// One pair in the form of Send_DiceAdd: a count of 3 sends 3, 6.
    /// </summary>
    public int Send_DiceD6Add(byte count) => Send(EventCode.DiceAdd, count, 6);
}
