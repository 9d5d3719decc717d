using System.Net;

namespace Shardwake.Link;

/// <summary>What came, from where and when.</summary>
public readonly record struct Datagram(IPAddress from, byte[] bytes, long at);
