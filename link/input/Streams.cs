namespace Shardwake.Link;

/// <summary>What a controller sends all the time while it is asked to: a position, and the sound at its microphone.</summary>
public sealed class Streams
{
    public event Action<Vector2>? onPosDataReceived;

    /// <summary>The pitch, and the volume from 0 to 1, which may be missing.</summary>
    public event Action<float, float>? onPitchVolumeReceived;

    public float pitch { get; private set; }
    public float rmsVolume { get; private set; }

    internal bool ReadPosition(ReadOnlySpan<byte> packet)
    {
        var reader = new Reader(packet, start: 3);
        var position = reader.ReadVector2(2, 10);
        if (reader.isBroken) return false;
        onPosDataReceived?.Invoke(position);
        return true;
    }

    internal bool ReadMicrophone(ReadOnlySpan<byte> packet)
    {
        var reader = new Reader(packet, start: 3);
        bool hasVolume = reader.ReadByte() == 1;
        float height = reader.ReadInt32() / 4096f, volume = hasVolume ? reader.ReadUint16() / 65535f : 0;
        if (reader.isBroken) return false;
        (pitch, rmsVolume) = (height, volume);
        onPitchVolumeReceived?.Invoke(pitch, rmsVolume);
        return true;
    }
}
