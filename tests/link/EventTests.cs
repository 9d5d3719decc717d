/*
 * Sends events between the game and one controller over FakeNetwork and checks that they are heard
 * once and in order, on a bad network and after long silence. Each test first runs 60 frames so
 * that the controller has joined and slots[0].controller exists. After that, network.Run carries
 * the packets and moves the time.
 */
namespace Shardwake.Tests;

public class EventTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.33f, 0, 0)]
    [InlineData(0, 0.33f, 0)]
    [InlineData(0, 0, 0.33f)]
    [InlineData(0.11f, 0.11f, 0.11f)]
    public void EventsArriveOnceAndInOrderBothWaysOnABadNetwork(float lost, float doubled, float swapped)
    {
        const int Count = 300;
        var network = new FakeNetwork(lost, doubled, swapped);
        var app = network.Add(process: 1);
        List<int> atApp = [], atGame = [], answered = [], sent = [];
        app.heard += reader =>
        {
            if (reader.ReadByte() == (byte)EventCode.ButtonSimulationSequence) atApp.Add(reader.ReadInt32());
        };
        network.Run(60);
        var controller = network.link.slots[0].controller!;
        controller.channel.received += reader =>
        {
            if (reader.ReadByte() == (byte)EventCode.DialogReturn) atGame.Add(reader.ReadInt16());
        };
        controller.channel.answered += (_, id, code) =>
        {
            if (code == EventCode.ButtonSimulationSequence) answered.Add(id);
        };
        // No frame runs between these, so 300 events in each direction come in one burst.
        for (int i = 0; i < Count; i++)
        {
            sent.Add(controller.events.Send_ButtonSimulationSequence(i));
            app.Say(EventCode.DialogReturn, payload => payload.WriteInt16(i));
        }
        // This gives up after 6000 frames, 100 seconds of the network's time; the comparisons
        // below then fail on what is missing.
        for (int i = 0; i < 100 && (answered.Count < Count || atGame.Count < Count); i++) network.Run(60);
        Assert.Equal(Enumerable.Range(0, Count), atApp);
        Assert.Equal(Enumerable.Range(0, Count), atGame);
        Assert.Equal(sent, answered);
    }

    [Fact]
    public void WhoWasGivenUpHearsAgainAtOnce()
    {
        var network = new FakeNetwork();
        var app = network.Add(process: 1);
        int heard = 0;
        app.heard += reader => heard += reader.ReadByte() == (byte)EventCode.Vibrate ? 1 : 0;
        network.Run(60);
        for (int losses = 1; losses <= 60; losses++)
        {
            network.controllers.Remove(app);
            // The silence grows from 135 to 430 frames, so the return comes after a different wait
            // each time.
            network.Run(130 + 5 * losses);
            Assert.False(network.link.slots[0].isConnected);
            network.controllers.Add(app);
            app.Beat();
            network.link.slots[0].controller!.events.Send_Vibrate(VibrateStyle.YourTurn);
            network.Run(30);
            // Equal counts mean that each round's event was heard exactly once, within 30 frames
            // of the return.
            Assert.Equal(losses, heard);
        }
    }
}
