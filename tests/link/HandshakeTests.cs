/*
 * Follows hosts from their first packet to a slot: the exact bytes of the answers, repeated
 * restarts and the order in which slots are given out. Some packets are written by hand and others
 * come from a FakeController, but all pass through FakeNetwork, where answers need a frame to
 * arrive.
 */
namespace Shardwake.Tests;

public class HandshakeTests
{
    [Fact]
    public void HelloAndJoinAreAnsweredByteForByte()
    {
        var network = new FakeNetwork();
        var heard = new List<string>();
        network.Listen(2016, packet => heard.Add(Convert.ToHexString(packet)));
        // This hello breaks off after e0, the low byte of port 2016 (0x07e0), and brings no answer
        // there. The next one is complete. Of the two joins only the one with the hello's id, 1 2
        // 3 4, is answered.
        network.Send("10.0.0.7", 0, 0, 0, 3, (byte)'H', 1, 2, 3, 4, 0xe0);
        network.Send("10.0.0.7", 0, 1, 0, 65, 3, (byte)'H', 1, 2, 3, 4, 0xe0, 0x07, 99);
        network.Send("10.0.0.7", 2, 0, 0, 9, 9, 9, 9);
        network.Send("10.0.0.7", 2, 0, 0, 1, 2, 3, 4);
        network.Run(1);
        // 0C00 is the length of the address text, 12 letters, low byte first.
        Assert.Equal(["010C00" + Convert.ToHexString("192.168.1.20"u8) + "000001", "030100"], heard);
        Assert.Equal((true, ControllerKind.Hardware), (network.link.slots[0].isConnected, network.link.slots[0].host!.kind));

        // a phone that has slept listens elsewhere
        network.Listen(2017, packet => heard.Add("there " + Convert.ToHexString(packet[..1])));
        network.Send("10.0.0.7", 0, 1, 0, 65, 3, (byte)'H', 1, 2, 3, 4, 0xe1, 0x07, 99);
        network.Run(1);
        Assert.Equal("there 01", heard[^1]);
    }

    [Fact]
    public void AnAppGetsASlotAfterAnyNumberOfRestartsAndNobodyElseLosesHis()
    {
        var network = new FakeNetwork();
        var other = network.Add(process: 1, "10.0.0.9");
        network.Run(10);
        for (int process = 2; process < 14; process++)
        {
            var app = network.Add(process, "10.0.0.7");
            network.Run(10);
            Assert.NotNull(app.channel);
            network.controllers.Remove(app);
        }
        Assert.Equal(3, network.link.slots.connected.Count());
        Assert.Same(other.channel, network.controllers.Single().channel);
        Assert.True(network.link.slots[0].isConnected);
    }

    [Fact]
    public void SlotsThatNobodyHadGoFirstThenTheLastThatWasLeft()
    {
        var network = new FakeNetwork();
        for (int i = 1; i <= 4; i++) Assert.Equal(i - 1, Join(i));
        Leave(2);
        // Slot 2 is free again but has been used, so these four get 4 to 7.
        for (int i = 5; i <= 8; i++) Assert.Equal(i - 1, Join(i));
        Leave(5);
        // Slot 5 was left last and goes first, then 2; after that all eight are taken and the
        // eleventh gets none.
        Assert.Equal([5, 2, null], new[] { 9, 10, 11 }.Select(Join));

        int? Join(int process)
        {
            var app = network.Add(process, $"10.0.0.{process}");
            network.Run(3);
            return network.link.hosts.Find(app.hostId)?.slot?.number;
        }

        void Leave(int slot)
        {
            // The number is a slot, not a process, so the app is found through the host that holds
            // it.
            var app = network.controllers.Single(app => app.hostId == network.link.slots[slot].host!.id);
            network.controllers.Remove(app);
            app.Leave();
        }
    }
}
