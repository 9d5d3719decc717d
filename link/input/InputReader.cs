/*
 * Turns one packet into the state that ControllerInput holds. Read first takes everything into
 * locals, in the order of the wire, and writes to the input only once the packet has proved long
 * enough. Button locators and touches are merely skipped on that pass: copies of the reader, a
 * struct, remember where they begin, and SetButtons and SetTouches read them again from there.
 */
namespace Shardwake.Link;

/// <summary>Reads the reports that controllers on the network send of their buttons, disc, touches and motion.</summary>
public static class InputReader
{
    const int HeadLength = 5, ButtonLocators = 128, LocatorScale = 63;

    /// <summary>
    /// The flags start at 8 because the lowest three bits of the same byte carry the orientation.
    /// </summary>
    [Flags]
    enum Has { Header = 8, Accelerometer = 16, Gyroscope = 32, Disc = 64, DiscLocator = 128 }

    /// <summary>False, and nothing has changed, if it lacks something that it announces.</summary>
    public static bool Read(ControllerInput input, ReadOnlySpan<byte> packet, long now)
    {
        if (packet.Length < HeadLength) return false;
        var reader = new Reader(packet, start: 3);
        var has = (Has)reader.ReadByte();
        int buttons = reader.ReadByte();

        // Without a header, the version that an earlier report left in the input decides how this
        // one is read.
        byte version = has.HasFlag(Has.Header) ? reader.ReadByte() : input.version;
        int touchCount = has.HasFlag(Has.Header) ? reader.ReadByte() : 0;
        if (has.HasFlag(Has.Header) && version > 2) reader.ReadByte();
        Vector3? acceleration = has.HasFlag(Has.Accelerometer) ? reader.ReadVector3(4, 12) : null;
        Quaternion? rotation = has.HasFlag(Has.Gyroscope) ? reader.ReadRotation() : null;
        Vector2? disc = !has.HasFlag(Has.Disc) ? null : input.isHardwareController ? reader.ReadVector2(2, 10) : reader.ReadVector2(4, 12);
        float pressure = has.HasFlag(Has.Disc) ? reader.ReadByte() / 255f : 0;

        var locators = reader;
        if ((buttons & ButtonLocators) != 0)
            for (int i = 1; i < ControllerInput.ButtonCount; i++)
                if ((buttons >> i & 1) != 0) reader.ReadInt16();

        // Four bytes left make one touch and eight make two; each takes three for its place and
        // one for its pressure.
        if (version == 0) touchCount = reader.bytesLeft / 3;
        var touches = reader;
        for (int i = 0; i < touchCount && !reader.isBroken; i++)
        {
            reader.ReadInt32();
            if (version > 0) reader.ReadByte();
        }
        ushort time = version >= 2 ? reader.ReadUint16() : (ushort)0;
        if (reader.isBroken || touchCount > ControllerInput.MaxTouches) return false;

        input.countPacketsReceived++;
        // Must come before SetTouches, which goes by input.version to tell whether finger IDs
        // follow.
        input.version = version;
        if (has.HasFlag(Has.Header) && version >= 2) input.uiOrientation = (Orientation)((int)has & 7);
        input.useDiscTouchLocator = has.HasFlag(Has.DiscLocator);
        input.SetDisc(disc, pressure);
        SetButtons(input, buttons, locators);
        SetTouches(input, touchCount, touches, now);
        input.AddMotion(new(acceleration, rotation, time));
        return true;
    }

    static void SetButtons(ControllerInput input, int buttons, Reader locators)
    {
        input.useButtonTouchLocator = (buttons & ButtonLocators) != 0;
        for (int i = 0; i < ControllerInput.ButtonCount; i++)
        {
            bool isDown = (buttons >> i & 1) != 0;
            input.SetButton(i, isDown);
            // Matches what Read skipped: two bytes for each pressed button but home. The others
            // keep their last offset. A signed 63 becomes 1, -63 becomes -1.
            if (isDown && i > 0 && input.useButtonTouchLocator)
                input.buttonTouchOffsets[i] = new Vector2(locators.ReadInt8(), locators.ReadInt8()) / LocatorScale;
        }
    }

    static void SetTouches(ControllerInput input, int count, Reader touches, long now)
    {
        for (int i = 0; i < count; i++)
        {
            // Two coordinates of 12 bits fill three bytes. All places come first, then all
            // pressures, then all IDs, hence the separate loops.
            input.touches[i] = touches.ReadVector2(2, 10);
            input.touchesClamped[i] =
                input.isHardwareController ? input.touches[i] : Vector2.Clamp(input.touches[i], default, Vector2.One);
        }
        for (int i = 0; i < count; i++) input.touchPressures[i] = touches.ReadByte() / 32f;
        for (int i = 0; i < count; i++) input.fingerIDs[i] = input.version == 0 ? (byte)1 : touches.ReadByte();
        input.SetTouchCount(count);
        input.smoothTouch.OnTouchInput(count > 0 ? input.touches[0] : null, now);
    }
}
