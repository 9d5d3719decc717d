/*
 * Turns hex text into reports, has InputReader write them into a ControllerInput, and checks what
 * the game then finds there. Touches can be read straight after Read, while button states, samples
 * and timestamps are checked after UpdateInput, which takes over what has come since the last
 * frame. Other tests reach the same state through a fake network, or check the order of report
 * ids, the smoothing of touches and the data streams.
 */
namespace Shardwake.Tests;

public class InputTests
{
    // the fourth byte says what a report has: 8 a header, 16 acceleration, 32 rotation, 64 the disc, and the turn of the screen
    [Theory]
    [InlineData(false, "07 00 00 40 00 00 06 00 08 ff", "(0.6, 0.8) up right")]
    [InlineData(false, "07 00 00 40 00 cd 00 cd 00 ff", "(0, 0)")]
    [InlineData(true, "07 00 00 40 00 00 02 00 ff", "(0.5, 0) right")]
    [InlineData(true, "07 00 00 40 00 00 00 e0 ff", "(0, -0.5) down")]
    public void TheDiscPointsWhereTheFingerIs(bool isHardware, string packet, string expected)
    {
        // Both kinds count 1024 to the unit but pack differently. Without hardware each axis has
        // two bytes: 00 06 and 00 08 are 1.5 and 2, and the length of 2.5 is brought down to 1,
        // giving (0.6, 0.8). Hardware packs two signed 12-bit numbers into three bytes: in 00 00
        // e0 the upper one is 0xe00, or -512, so y is -0.5. In the second row both axes are about
        // 0.2, which counts as rest.
        var input = new ControllerInput(isHardware);
        Assert.True(Read(input, packet));
        input.UpdateInput(OptionalInputs.Disc);
        var pressed = new (ButtonState state, string name)[]
            { (input.bsDiscUp, "up"), (input.bsDiscDn, "down"), (input.bsDiscLt, "left"), (input.bsDiscRt, "right") };
        string seen = FormattableString.Invariant($"({input.discVector.X:0.##}, {input.discVector.Y:0.##})");
        Assert.Equal(expected, string.Join(' ', pressed.Where(way => way.state.down).Select(way => way.name).Prepend(seen)));
        Assert.Equal(input.discVector != default, input.bsDiscAny.down);
    }

    [Fact]
    public void EachFormOfAReportIsReadToItsEnd()
    {
        var input = new ControllerInput(isHardwareController: false);

        // the first form: touches take what is left, at three bytes each and one for how hard
        Assert.True(Read(input, "07 00 00 00 03 00 06 c0 20"));
        // The bytes 00 06 c0 hold the 12-bit numbers 0x600 and 0xc00, over 1024 that is 1.5 and
        // -1. The plain touch keeps them; the clamped one is held between 0 and 1.
        Assert.Equal((1, new Vector2(1.5f, -1), new Vector2(1, 0)), (input.numTouches, input.touches[0], input.touchesClamped[0]));
        Assert.Equal((1f, 1), (input.touchPressures[0], input.fingerIDs[0]));

        // the third: turned screen, motion, places of the fingers on the second and the fifth button, one touch, the time
        Assert.True(Read(input,
            "07 01 00 3c a4 03 01 63 00 10 00 f0 00 08 03 f8 1f 80 3f c1 00 7e 00 02 10 10 07 34 12"));
        Assert.Equal((Orientation.LandscapeRight, new Vector3(1, -1, 0.5f)), (input.uiOrientation, input.accelerometer));
        Assert.Equal((new Vector2(1, -1), new Vector2(0, 2)), (input.GetButtonLocus(1), input.GetButtonLocus(4)));
        Assert.Equal((new Vector2(0.5f, 0.25f), 0.5f, 7), (input.touches[0], input.touchPressures[0], input.fingerIDs[0]));

        // its form is remembered: without a header no touches, but still the time
        Assert.True(Read(input, "07 02 00 00 00 35 12"));
        input.UpdateInput(OptionalInputs.Accelerometer);
        // One UpdateInput takes over all three reports. The first carries no time and counts as 0.
        // The gyro list stays empty although the second report had a rotation, because the
        // argument asks for acceleration alone.
        Assert.Equal([0, 0x1234, 0x1235], input.inputTimestamps.Select(time => (int)time));
        Assert.Equal((0, 3, 0, false), (input.numTouches, input.accelSamples.Count, input.gyroSamples.Count, input.bsTouchscreen.down));
    }

    [Theory]
    [InlineData("07 00 00 00")]
    [InlineData("07 00 00 40 02 00 06")]
    [InlineData("07 00 00 00 86 01 01")]
    [InlineData("07 00 00 00 02 01 02 03")]
    [InlineData("07 00 00 00 02 01 02 03 04 05 06 07 08 09 0a 0b 0c")]
    [InlineData("07 00 00 08 02 01 03 01 02 03 04 05 01 02 03 04 05 01 02 03 04 05")]
    [InlineData("07 00 00 08 02 02 00 01")]
    public void AReportThatLacksWhatItAnnouncesChangesNothing(string packet)
    {
        var input = new ControllerInput(isHardwareController: false);
        Assert.False(Read(input, packet));
        input.UpdateInput(0);
        // A report is taken whole or not at all: these values must be those of an input that has
        // received nothing. Too much is refused as well, such as the twelve bytes of three touches
        // in the fifth row.
        Assert.Equal((0, 0, false, 0), ((int)input.countPacketsReceived, (int)input.version, input.GetActionButtonState(0).down, input.inputTimestamps.Count));
    }

    [Fact]
    public void APressReachesTheGameOverABadNetworkForExactlyOneFrame()
    {
        var network = new FakeNetwork(lost: 0.3f);
        var app = network.Add(process: 1);
        network.Run(60);
        var input = network.link.slots[0].controller!.input;
        int presses = 0, releases = 0;
        for (int i = 0; i < 20; i++)
        {
            app.buttons ^= 2;
            network.Run(30, () =>
            {
                presses += input.GetActionButtonState(0).depressed ? 1 : 0;
                releases += input.GetActionButtonState(0).released ? 1 : 0;
            });
        }
        // Twenty flips of the bit are ten presses and ten releases. A lost packet may delay one
        // but must not swallow it, and a repeated one must not count twice.
        Assert.Equal((10, 10), (presses, releases));
    }

    [Fact]
    public void ALateReportIsDroppedUnlessNothingElseHasComeForAWhile()
    {
        const long Second = TimeSpan.TicksPerSecond;
        Freshness strict = new(), mild = new(patience: Second / 2);
        // Ids are bytes that wrap, so the shorter way round decides: from 210 to 3 is 49 steps
        // forward and new, from 3 to 240 is 19 steps back and late. An equal id is not new either.
        var cases = new (byte id, bool isNew)[] { (210, true), (100, false), (3, true), (240, false), (30, true), (30, false), (120, true), (20, false) };
        Assert.All(cases, step => Assert.Equal(step.isNew, strict.Take(step.id, 0)));
        Assert.True(mild.Take(100, 0));
        Assert.False(mild.Take(60, Second / 3));
        Assert.True(mild.Take(60, Second));
    }

    [Fact]
    public void AFingerIsFollowedSmoothlyAndStaysWhereItWasLifted()
    {
        const long Frame = FakeNetwork.Frame;
        var touch = new TouchSmoother();
        Assert.Equal(default, touch.GetNextPosition(0));
        touch.OnTouchInput(new(0.5f, 0.5f), 0);
        Assert.Equal(new Vector2(0.5f, 0.5f), touch.GetNextPosition(0));

        long now = 0;
        // The finger jumps between 0 and 1 in each frame and ends at 1; the smoothed place lies
        // between, leaning to the latest.
        for (int i = 0; i < 30; i++) touch.OnTouchInput(new(i % 2, 0.5f), now += Frame);
        Assert.InRange(touch.GetNextPosition(now).X, 0.6f, 0.7f);

        touch.OnTouchInput(null, now);
        for (int i = 0; i < 10; i++) touch.GetNextPosition(now += Frame);
        Assert.Equal(new Vector2(1, 0.5f), touch.GetNextPosition(now));
    }

    [Fact]
    public void StreamsTellThePositionAndTheSoundAtTheMicrophone()
    {
        var network = new FakeNetwork();
        var app = network.Add(process: 1);
        network.Run(10);
        var streams = network.link.slots[0].controller!.streams;
        var heard = new List<object>();
        streams.onPosDataReceived += position => heard.Add(position);
        streams.onPitchVolumeReceived += (pitch, volume) => heard.Add((pitch, volume));
        byte id = (byte)app.hostId;
        network.Send("127.0.0.1", 13, 0, id, 0xff, 0x07, 0x80);
        network.Send("127.0.0.1", 13, 1, id, 0xff, 0x07);
        network.Send("127.0.0.1", 11, 0, id, 1, 0, 0x80, 0x1b, 0, 0xff, 0xff);
        network.Send("127.0.0.1", 11, 1, id, 2, 0, 0x80, 0x1b, 0, 0xff, 0xff);
        network.Send("127.0.0.1", 11, 1, id, 2, 0, 0, 0, 0);
        // The second position lacks a byte and is not heard. The pitch 00 80 1b 00 is 0x1b8000,
        // which over 4096 gives 440; ff ff is full volume.
        Assert.Equal([new Vector2(2047 / 1024f, -2), (440f, 1f), (440f, 0f)], heard);
    }

    static bool Read(ControllerInput input, string packet) =>
        InputReader.Read(input, Convert.FromHexString(packet.Replace(" ", "")), now: 0);
}
