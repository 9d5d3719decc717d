/*
 * Tests files in both directions: controllers fetch them from Assets, and a BlobReceiver puts
 * together what a controller sends. The fetching tests run over FakeNetwork with assets.Find as
 * the source. The receiver is tested without a network, by handing it events and packets directly
 * in the order that each case lists.
 */
using System.Text;

namespace Shardwake.Tests;

public class BlobTests
{
    /// <summary>
    /// Three megabytes from a fixed seed, so content and hash are the same in every run.
    /// </summary>
    static readonly byte[] big = Noise(3 << 20);

    static readonly Assets assets = new(
        new Dictionary<string, byte[]>
        {
            ["pages/flight.pavo"] = [],
            ["0/a.json"] = [],
            ["0/0/Big.PNG"] = big,
            ["1/flight.pavo"] = [],
            ["notes.txt"] = [],
        },
        warn: _ => { });

    [Fact]
    public void AControllerFetchesTheDirectoryAndThreeMegabytesOverABadNetwork()
    {
        var network = new FakeNetwork(lost: 0.1f, doubled: 0.05f, swapped: 0.05f, findFile: assets.Find);
        var app = network.Add(process: 1);
        network.Run(30);

        Assert.Equal(assets.directory.bytes, Fetch(Names.Hash(Assets.DirectoryName)));
        // Big.PNG is found by its lower-case name without its folders.
        Assert.True(big.AsSpan().SequenceEqual(Fetch(Names.HashLC("big.png"))));
        Assert.Null(Fetch(Names.HashLC("../progress.json")));

        byte[]? Fetch(uint name)
        {
            byte[]? file = null;
            // Needed beside file, because null is also a valid result: it is what a name outside
            // the assets gives.
            bool isDone = false;
            app.files!.RequestBlob(name, content => (file, isDone) = (content, true));
            for (int i = 0; i < 100 && !isDone; i++) network.Run(20);
            Assert.True(isDone);
            return file;
        }
    }

    [Fact]
    public void WhoHasNeverAnsweredGetsNoFiles()
    {
        var network = new FakeNetwork(findFile: assets.Find);
        var heard = new List<byte[]>();
        network.Listen(2016, heard.Add);
        network.Send("10.0.0.7", 0, 0, 0, 3, 0, 1, 0, 0, 0, 0xe0, 0x07);
        network.Send("10.0.0.7", 2, 0, 0, 1, 0, 0, 0);
        // This host has said hello and joined, but none of its packets shows that it heard an
        // answer. It then asks for a file and tells the game to begin.
        network.Send("10.0.0.7", [9, 0, 1, 0, (byte)EventCode.BlobRequest, 5, .. BitConverter.GetBytes(Names.HashLC("big.png")), 1]);
        network.Send("10.0.0.7", 9, 1, 1, 1, (byte)EventCode.BlobBegin, 5);
        network.Run(60);
        Assert.DoesNotContain(heard, packet => packet[0] == (byte)PacketCode.Blob);
    }

    [Fact]
    public void TheDirectoryListsWhatControllersMayFetch()
    {
        // The entries are followed by the paths, each with its length in two bytes and a zero at
        // the end; 0b is 11 for 0/0/Big.PNG. In C# \0 is a single character, so \00 is a zero byte
        // and then the digit 0.
        string expected = "MANIFEST\0\u0001\u0003\0" + Entry("big.png", big, 0) + Entry("a.json", [], 1) + Entry("flight.pavo", [], 2)
            + "\u000b\00/0/Big.PNG\0" + "\u0008\00/a.json\0" + "\u000d\01/flight.pavo\0";
        Assert.Equal(expected, Encoding.Latin1.GetString(assets.directory.bytes));
        Assert.Equal(1, assets.countFatalErrors);
        Assert.Contains($"{Names.HashLC("big.png"):X8},{Names.Hash(big):X8},   3145728,0,0/0/Big.PNG\n", assets.Listing());

        // An entry has 13 bytes: hash of the lower-case name, hash of the content, length and
        // kind.
        static string Entry(string name, byte[] content, byte kind) => Encoding.Latin1.GetString(
            [.. BitConverter.GetBytes(Names.HashLC(name)), .. BitConverter.GetBytes(Names.Hash(content)), .. BitConverter.GetBytes(content.Length), kind]);
    }

    /// <summary>What the controller says to a request: events by their code and payload, packets from their place on.</summary>
    [Theory]
    [InlineData("abc", "info 3", "0000616263 26", "end 3")]
    [InlineData("abcdef", "info 6", "0100646566 30", "0000616263 26", "end 6")]
    [InlineData("abcde", "info 3", "0000616263 26", "resize 9", "01806465 4a", "end 5")]
    [InlineData("abc", "info 100", "0000616263 26", "end 3")]
    [InlineData("missing", "info 3", "0000616263 27", "end 3")]
    [InlineData("missing", "info 3", "0100616263 27", "end 3")]
    [InlineData("failed", "info 3", "0000616263 26", "end 9")]
    [InlineData("failed", "info -1")]
    [InlineData("failed", "info 2000000000")]
    public void ARecordingIsPutTogetherFromWhateverComes(string expected, params string[] steps)
    {
        // Stays as it is unless the callback runs, so "missing" means that the receiver is still
        // waiting.
        string outcome = "missing";
        byte packets = 0;
        var channel = new EventChannel(1, isGuaranteed: true, _ => { }, _ => { });
        var receiver = new BlobReceiver(channel, new EventWriter(channel), () => 5);
        Assert.True(receiver.RequestBlob(Names.HashLC("~mic:"), file => outcome = file == null ? "failed" : Encoding.ASCII.GetString(file)));
        foreach (string[] step in steps.Select(step => step.Split(' ')))
        {
            switch (step[0])
            {
                case "info": Hear(EventCode.BlobInfo, [.. BitConverter.GetBytes(int.Parse(step[1])), 3, 0, 0, 0, 0, 0]); break;
                case "resize": Hear(EventCode.BlobResize, BitConverter.GetBytes(int.Parse(step[1]))); break;
                // The length given here decides: 3 after "info 100" gives abc, but 9 with only
                // three bytes there is a failure.
                case "end": Hear(EventCode.BlobEnd, BitConverter.GetBytes(int.Parse(step[1]))); break;
                // A packet has its piece number, the data and the low byte of the sum of all
                // before it: 01 + 00 + 64 + 65 + 66 = 130 in hex, so 30. With a wrong sum, or a
                // number beyond the announced length, the piece does not count.
                default: receiver.TakePacket(5, Convert.FromHexString(step[0] + step[1])); break;
            }
        }
        Assert.Equal((expected, expected == "missing"), (outcome, receiver.isBusy));

        void Hear(EventCode code, byte[] payload)
        {
            // Both places get the same number, since packets++ gives the value before counting up.
            // The 5 after the code matches the one passed to TakePacket.
            channel.TakeEvent([9, packets, 0, packets++, (byte)code, 5, .. payload], now: 0);
            channel.Update();
        }
    }

    static byte[] Noise(int length)
    {
        byte[] bytes = new byte[length];
        new Random(1).NextBytes(bytes);
        return bytes;
    }
}
