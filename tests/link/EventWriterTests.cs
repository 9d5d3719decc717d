/*
 * Pins down the bytes that EventWriter produces and how EventChannel treats events that still wait
 * to be sent. An EventWriter puts its events into a channel, and nothing reaches the packet
 * callback until channel.Send is called. Frames does this for a single action and cuts off what
 * precedes the event code, so tests can compare events alone. The last test keeps its own channel,
 * because it looks at returned ids, warnings and two rounds of sending.
 */
namespace Shardwake.Tests;

public class EventWriterTests
{
    /// <summary>
    /// As bytes this is ff 7f 00 ff: 0.5 * 255 = 127.5 is cut to 127, not rounded up.
    /// </summary>
    static readonly Vector4 orange = new(1, 0.5f, 0, 1);

    /// <summary>Frames from their code on; one that must be split gives several.</summary>
    public static TheoryData<string, Action<EventWriter>> events => new()
    {
        { "00 01 00 61 04 03 02 01 01 00 62", say => say.Send_AppConnected("a", 0x01020304, "b") },
        { "01 05", say => say.Send_StateOfConsole(ConsoleState.GamePaused) },
        { "01 02 00 00 00 00 00 00", say => say.Send_StateOfConsoleLaunching(ConsoleState.LaunchingApp, "", 0) },
        { "02 03", say => say.Send_GameMenuActivity(GameMenuAction.Close) },
        { "07 01 00 61 ff 7f 00 ff 03 02", say => say.Send_Dialog("a", orange, DialogIcon.Query, DialogDismiss.Close) },
        { "0a 01 00 61 01 ff 7f 00 ff", say => say.Send_DialogSimple("a", SimpleDialog.OK, orange) },
        {
            "09 01 00 61 02 01 04 20 08 01 00 10 00 00 00 f0 ff ff 00 08 00 00 00 20 00 00",
            say => say.Send_DialogItemUpdate(new("a", 258, TextAnchor.MiddleCenter, DialogItemKind.Slider, TextAnchor.LowerRight, DialogChaining.ToPanel, 1, -1, 0.5f, 2))
        },
        { "0c 00 00 00 00 01 10 00 08 00 00 00 00 01", say => say.Send_KeyboardInput("", "", true, 16, KeyboardFilter.Digit, "", "", true) },
        { "31", say => say.Send_KeyboardDismiss() },
        { "0d 00 28 00 00", say => say.Send_MicRecordStart(2.5f) },
        { "0f 05 01 00 61 01 00 62 01 00 63 00 00 01 00 64", say => say.Send_PlayerAccountInformation("a", "b", "c", "d") },
        { "13 ff 7f 00 ff", say => say.Send_SetPlayerColor(orange) },
        { "2d ff 7f 00 04", say => say.Send_SetControllerLEDs([orange with { W = 4 }]) },
        { "5f 00 0f ff 7f 00", say => say.Send_ControllerButtonLEDsAssign(0x1f, orange) },
        { "60 03 ff 00 ff 7f 00 01 ff 7f 00 80 01", say => say.Send_ControllerRingLEDsPingPong(255, LedEffect.PingPongThrob, orange, orange, 1.5f, LedWave.LowerSin) },
        { "60 07 00 00 04 ff", say => say.Send_ControllerRingCrawl(0.25f, -1) },
        { "43 05 02 03 00 07 00", say => say.Send_BlobResend(5, [3, 7]) },
        { "52 04 01 02 03 04", say => say.Send_ChangeAllAudioVolumes([1, 2, 3, 4]) },
        { "5d 04 03 02 01 31 ff ff ff ff 01 02", say => say.Send_PavoSetValue(0x01020304, PageProperty.Opacity, -1, PageState.Focus) },
        { "58 01 00 00 00 02 00 00 00 01 00 00", say => say.Send_PavoSwitchLocalizedTextNode(1, 2, "") },
        { "59 01 00 00 00 02 00 07 00 61 62 63 00 31 32 00", say => say.Send_PavoLocalizedTextFormatted(1, "abc", 12) },
        { "4f 01 00 61 01 | 20 00 00", say => say.Send_PavoOpenPopulate("a", [], true) },
        { "61 03 01 00 00 04 00 00 00", say => say.Send_SketchPenSize(4, true) },
        { "62 01 0a 00 14 00", say => say.Send_SketchPoint(10, 20, true) },
        { "28 03 06", say => say.Send_DiceD6Add(3) },
        { "5e 05 1e", say => say.Send_MicStartPitchStream(30) },
    };

    /// <summary>
    /// Numbers have their low byte first, and a text follows its length in two bytes: "a" is 01 00
    /// 61. Most fractions are sent in 4096ths, so 2.5 becomes 10240 or 00 28 00 00, and -1 becomes
    /// 00 f0 ff ff. The ring's 1.5 is in 256ths instead, 80 01. Of the button mask 0x1f only the
    /// lowest four bits are sent, 0f.
    /// </summary>
    [Theory, MemberData(nameof(events))]
    public void AnEventHasTheBytesThatControllersExpect(string expected, Action<EventWriter> say) =>
        Assert.Equal(expected, string.Join(" | ", Frames(say).Select(frame => string.Join(' ', frame.Select(part => part.ToString("x2"))))));

    [Fact]
    public void ALongPageIsFilledInSeveralEvents()
    {
        var frames = Frames(say => say.Send_PavoPopulate(new PageItem[20]));
        // Each frame has its code, the number of all items and the number in this frame; a
        // continuation says 0 for all. An empty item takes 19 bytes, so 3 + 13 * 19 = 250 and 3 +
        // 7 * 19 = 136.
        Assert.Equal([(250, 20, 13), (136, 0, 7)], frames.Select(frame => (frame.Length, (int)frame[1], (int)frame[2])));
        // An item too long to share a frame still goes out whole in its own: 3 + 19 + 300 = 322
        // bytes.
        var single = Frames(say => say.Send_PavoPopulate([new(1, 2, PageFill.Text, 3, 4, new string('x', 300))]));
        Assert.Equal([(322, 1, 1)], single.Select(frame => (frame.Length, (int)frame[1], (int)frame[2])));
    }

    [Fact]
    public void OfADraggedSliderOnlyTheNewestWaitsAndWhatIsTooLongIsRefused()
    {
        var warnings = new List<string>();
        var heard = new List<byte[]>();
        // One byte before the event code is kept here, so frame[1] is the code, frame[2] the kind
        // of volume and frame[3] its value.
        var channel = new EventChannel(1, isGuaranteed: true, packet => heard.Add(packet[3..].ToArray()), warnings.Add);
        var say = new EventWriter(channel);
        int[] ids =
        [
            say.Send_ChangeAudioVolume(VolumeKind.Music, 1), say.Send_ChangeAudioVolume(VolumeKind.Sfx, 2),
            say.Send_ChangeAudioVolume(VolumeKind.Music, 3), say.Send_SketchData(new byte[1018]), say.Send_SketchData(new byte[1019]),
        ];
        channel.Send(now: 0);
        // The second music volume takes over the id and the place of the first, which still waits.
        // Sketch data of 1018 bytes is accepted, while one byte more gives -1 and the only
        // warning.
        Assert.Equal([0, 1, 0, 2, -1], ids);
        Assert.Equal([3, 2, 0], heard.Select(frame => (int)frame[3]));
        Assert.Single(warnings);

        // all four at once outdate what waits, and one that changes later comes after them
        heard.Clear();
        say.Send_ChangeAudioVolume(VolumeKind.Music, 4);
        say.Send_ChangeAudioVolume(VolumeKind.Sfx, 5);
        say.Send_ChangeAllAudioVolumes([6, 6, 6, 6]);
        say.Send_ChangeAudioVolume(VolumeKind.Music, 7);
        channel.Send(now: 0);
        // In the event for all four, frame[3] is the first volume. Music 7 must not slip into the
        // old place of music 4, or the 6 would overwrite it.
        Assert.Equal([6, 7], heard.Select(frame => (int)frame[3]));
    }

    /// <summary>
    /// The action must finish its calls before it returns, since the channel sends just once, right
    /// after it.
    /// </summary>
    static List<byte[]> Frames(Action<EventWriter> say)
    {
        var frames = new List<byte[]>();
        var channel = new EventChannel(1, isGuaranteed: true, packet => frames.Add(packet[4..].ToArray()), _ => { });
        say(new EventWriter(channel));
        channel.Send(now: 0);
        return frames;
    }
}
