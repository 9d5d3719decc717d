namespace Shardwake;

/// <summary>A network as it can be: it loses datagrams, doubles them and lets them overtake each other.</summary>
public sealed class BadLine(int seed, float lost, float doubled, float swapped, Action<byte[]> deliver)
{
    readonly Random random = new(seed);
    byte[]? heldBack;

    public void Send(ReadOnlySpan<byte> packet)
    {
        byte[] copy = packet.ToArray();
        float chance = random.NextSingle();
        if ((chance -= lost) < 0) return;
        if ((chance -= doubled) < 0) deliver(copy);
        else if (chance - swapped < 0 && heldBack == null)
        {
            heldBack = copy;
            return;
        }
        deliver(copy);
        if (heldBack is not { } late) return;
        heldBack = null;
        deliver(late);
    }
}
