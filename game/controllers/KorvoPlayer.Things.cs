/*
 * Passes requests on to the controller and brings back what its microphone hears. A recording
 * comes as a file through controller.recordings, one at a time. Pitch and volume come through an
 * event of controller.streams, to which the player listens between the start and the stop of a
 * stream, and go on to the game's handlers with the slot. Canvas and dice only send here, and the
 * handler for thrown dice is kept.
 */
namespace Shardwake;

// its microphone, its canvas, its dice
public sealed partial class KorvoPlayer
{
    /// <summary>
    /// Its hash names the file in which the recording is awaited.
    /// </summary>
    const string Recording = "~mic:";

    /// <summary>The pitch of its microphone is being sent, and some has come.</summary>
    public bool isPitchStreaming { get; private set; }
    /// <summary>
    /// A start sets it back to false and a stop leaves it, so the last pitch still counts after a
    /// stream.
    /// </summary>
    public bool hasPitchData { get; private set; }
    public float micPitch => controller.streams.pitch;

    public int EnableMicrophone() => networkEventXfer.Send_MicEnable();
    public int StartMicBuffering(int Hz = 22050) => networkEventXfer.Send_MicOn(Hz);
    public int StopMicBuffering() => networkEventXfer.Send_MicOff();

    /// <summary>False, and nothing is recorded, while another file is on its way; without success it is null.</summary>
    public bool RequestMicRecording(float secondsMax, Action<byte[]?> done)
    {
        // Asked before anything is sent, or the controller would record with nobody waiting for
        // the file.
        if (controller.recordings.isBusy) return false;
        networkEventXfer.Send_MicRecordStart(secondsMax);
        return controller.recordings.RequestBlob(Names.HashLC(Recording), done);
    }

    public int StopMicRecording() => networkEventXfer.Send_MicRecordStop();

    public int StartMicPitchStream(byte timesASecond, Action<int, float>? heard = null)
    {
        callbacks.callbackMicPitch = heard;
        return StartMicTraitsStream(timesASecond);
    }

    public int StartMicPitchVolumeStream(byte timesASecond, Action<int, float, float>? heard = null)
    {
        callbacks.callbackMicPitchVolume = heard;
        return StartMicTraitsStream(timesASecond);
    }

    public int StartMicTraitsStream(byte timesASecond)
    {
        // Subscribes only if no stream is on, or each value would be reported twice after a second
        // start; the new rate is sent either way.
        if (!isPitchStreaming) controller.streams.onPitchVolumeReceived += OnMicDataPitchReceived;
        (isPitchStreaming, hasPitchData) = (true, false);
        return networkEventXfer.Send_MicStartPitchStream(timesASecond);
    }

    public int StopMicPitchStream()
    {
        // The two handlers stay in callbacks, so StartMicTraitsStream on its own would serve them
        // again.
        controller.streams.onPitchVolumeReceived -= OnMicDataPitchReceived;
        isPitchStreaming = false;
        return networkEventXfer.Send_MicStopPitchStream();
    }

    void OnMicDataPitchReceived(float pitch, float volume)
    {
        // Set first, so that handlers already find it true.
        hasPitchData = true;
        callbacks.callbackMicPitch?.Invoke(controllerIndex, pitch);
        callbacks.callbackMicPitchVolume?.Invoke(controllerIndex, pitch, volume);
    }

    public void SubscribePosDataStream(Action<Vector2> moved) => controller.streams.onPosDataReceived += moved;
    public void UnsubscribePosDataStream(Action<Vector2> moved) => controller.streams.onPosDataReceived -= moved;

    // ---- canvas ----

    public int SketchStartStroke(bool isRemote = false) => networkEventXfer.Send_SketchStroke(isRemote);
    public int SketchEndStroke(bool isRemote = false) => networkEventXfer.Send_SketchEndStroke(isRemote);
    public int SketchStrokePoint(ushort x, ushort y, bool isRemote = false) => networkEventXfer.Send_SketchPoint(x, y, isRemote);
    public int SketchSetPenSize(int size, bool isRemote = false) => networkEventXfer.Send_SketchPenSize(Math.Clamp(size, 1, 4), isRemote);
    public int SketchEraseCanvas() => networkEventXfer.Send_SketchErase(false);

    /// <summary>It has 5 bits for red and blue, and 6 for green.</summary>
    public int SketchSetColor(Color color, bool isRemote = false)
    {
        uint argb = Measures.ArgbU32(color);
        // Red takes bits 11 to 15, green 5 to 10, blue 0 to 4: full red is 31 << 11 = 63488.
        return networkEventXfer.Send_SketchColor(Level(16, 31) << 11 | Level(8, 63) << 5 | Level(0, 31), isRemote);

        // Multiplies before it divides, as whole numbers would otherwise lose nearly everything:
        // 128 of green gives 8064 / 255 = 31 of 63.
        uint Level(int shift, uint full) => (argb >> shift & 255) * full / 255;
    }

    public int SketchSendData(ReadOnlySpan<ushort> data)
    {
        var writer = new Writer();
        foreach (ushort value in data) writer.WriteInt16(value);
        return networkEventXfer.Send_SketchData(writer.bytes);
    }

    // ---- dice ----

    Action<int, ThrownDie>? callbackDiceThrown;

    public int DiceShakerOpen(Action<int, ThrownDie>? thrown)
    {
        callbackDiceThrown = thrown;
        return networkEventXfer.Send_DiceShakerOpen(enableTouchDice: true);
    }

    public int DiceShakerClose() => networkEventXfer.Send_DiceShakerClose();
    public int DiceD6Add(byte count) => networkEventXfer.Send_DiceD6Add(count);

    /// <summary>Pairs: how many dice, and their sides.</summary>
    public int DiceAdd(params ReadOnlySpan<byte> numDiceNumSidesPairs)
    {
        // 2, 6, 1, 20 asks for two dice of six sides and one of twenty.
        if (numDiceNumSidesPairs.Length % 2 != 0) Log.Error("DiceAdd byte array length is not even!");
        return networkEventXfer.Send_DiceAdd(numDiceNumSidesPairs);
    }
}
