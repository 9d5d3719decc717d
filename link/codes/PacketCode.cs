namespace Shardwake.Link;

/// <summary>The first byte of a datagram, without its flags. Each answer is one higher than what it answers.</summary>
public enum PacketCode : byte
{
    Hello = 0, HelloAnswer = 1, Join = 2, Joined = 3, Leave = 4, Heartbeat = 5, Blob = 6, Input = 7, InputAnswer = 8,
    Event = 9, EventAnswer = 10, Microphone = 11, MicrophoneAnswer = 12, Position = 13, PositionAnswer = 14,
}
