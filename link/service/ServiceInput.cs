/*
 * Copies a decoded record of the console's service into the ControllerInput that ControllerService
 * has found by the byte at DeviceAt. Absent parts still take up their bytes behind a flag of 0, so
 * only the number of touch entries changes the length. Read checks that length before its first
 * change, then moves one reader from TimeAt through to the motion, lending it to ReadTouches on
 * the way.
 */
namespace Shardwake.Link;

/// <summary>Reads the reports of controllers that the console's own service manages.</summary>
static class ServiceInput
{
    public const int DeviceAt = 4;
    /// <summary>
    /// 23 bytes up to the touches and 30 of motion behind them make 53; with two entries a record
    /// needs 81.
    /// </summary>
    const int TimeAt = 5, TouchCountAt = 22, TouchLength = 14, LengthWithoutTouches = 53;

    /// <summary>Where each button of a report goes. The last two are crossed.</summary>
    static readonly int[] buttons = [0, 1, 2, 4, 3];

    /// <summary>Nothing changes if it isn't whole.</summary>
    public static void Read(ControllerInput input, ReadOnlySpan<byte> record, long now)
    {
        if (record.Length <= TouchCountAt) return;
        int entries = record[TouchCountAt], present = 0;
        if (record.Length < LengthWithoutTouches + entries * TouchLength) return;
        // There may be more entries than MaxTouches, as long as those present fit into the arrays.
        for (int i = 0; i < entries; i++) present += record[TouchCountAt + 1 + i * TouchLength] != 0 ? 1 : 0;
        if (present > ControllerInput.MaxTouches) return;

        input.countPacketsReceived++;
        input.version = record[0];
        var reader = new Reader(record, TimeAt);
        ushort time = reader.ReadUint16();
        input.uiOrientation = (Orientation)reader.ReadByte();
        int pressed = reader.ReadByte();
        for (int i = 0; i < buttons.Length; i++) input.SetButton(buttons[i], (pressed >> i & 1) != 0);

        bool hasDisc = reader.ReadBoolByte();
        // Read even if the flag is 0, or all that follows would shift.
        var disc = new Vector2(reader.ReadFloat(), reader.ReadFloat());
        input.SetDisc(hasDisc ? disc : null, reader.ReadFloat());
        // Steps over the count of touches, already taken by its index.
        reader.ReadByte();
        ReadTouches(input, entries, ref reader, now);

        bool hasAcceleration = reader.ReadBoolByte();
        var acceleration = new Vector3(reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat());
        bool hasRotation = reader.ReadBoolByte();
        var rotation = new Quaternion(reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat());
        input.AddMotion(new(hasAcceleration ? acceleration : null, hasRotation ? rotation : null, time));
    }

    /// <summary>
    /// Takes the reader by reference, so that Read goes on with the motion right behind the last
    /// entry. Present touches are packed to the front: if only the second entry is present, it
    /// lands at index 0.
    /// </summary>
    static void ReadTouches(ControllerInput input, int entries, ref Reader reader, long now)
    {
        int count = 0;
        for (int i = 0; i < entries; i++)
        {
            bool isPresent = reader.ReadBoolByte();
            byte finger = reader.ReadByte();
            var place = new Vector2(reader.ReadFloat(), reader.ReadFloat());
            reader.ReadFloat();
            input.smoothTouch.OnTouchInput(isPresent ? place : null, now);
            if (!isPresent) continue;
            input.touches[count] = place;
            input.touchesClamped[count] = Vector2.Clamp(place, default, Vector2.One);
            (input.fingerIDs[count], input.touchPressures[count]) = (finger, 1);
            count++;
        }
        input.SetTouchCount(count);
    }
}
