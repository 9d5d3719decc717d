/*
 * Hands ControllerService the JSON texts, connection strings and Base64 records that it takes, and
 * checks what becomes of them in the ControllerLink. The service and the tests share that one
 * link: a controller has to be connected in a slot before events and input for its id can arrive.
 * xUnit builds the class anew for each test, so each one starts with empty slots.
 */
namespace Shardwake.Tests;

public class ControllerServiceTests
{
    readonly ControllerLink link = new(_ => null, _ => { });
    readonly ControllerService service;

    public ControllerServiceTests() => service = new(link);

    IEnumerable<int> connected => link.slots.connected.Select(slot => slot.host!.id);

    [Fact]
    public void TheServiceBringsControllersWithTheirPlayersAndTakesThemAway()
    {
        service.OnControllerServiceReady("""
            {"data": {"numOfControllers": 4, "controllers": [
                {"id": 3, "type": 1, "active": true, "nickName": "Ann", "guid": "g"}, {"id": 4}, {"id": 9, "active": true}]}}
            """);
        service.OnControllerConnectionStatusChanged("""{"data": {"id": 0, "status": 2, "type": 2, "active": true}}""");
        // The id of a host is 256 plus the id in the text, so 3 becomes 259 and 0 becomes 256.
        // Number 4 is not marked active and gets no slot, nor does number 9.
        Assert.Equal([259, 256], connected);
        Assert.Equal((new("Ann", "", "g"), ControllerKind.Hardware), (link.slots[0].host!.identity, link.slots[0].host!.kind));
        service.OnControllerConnectionStatusChanged("""{"data": {"id": 3, "status": -2}}""");
        Assert.Equal([256], connected);

        // nobody has to go for a ninth one
        for (int id = 1; id <= 8; id++) service.OnControllerConnectionStatusChanged($$$"""{"data": {"id": {{{id}}}, "status": 2, "active": true}}""");
        // Ids 0 to 7 fill the eight slots, and id 8 finds none free.
        Assert.Equal(Enumerable.Range(256, 8).Order(), connected.Order());
    }

    [Fact]
    public void WhatTheServiceTellsReachesTheGame()
    {
        service.ConnectIntended("1|H,3,257");
        var controller = link.slots[0].controller!;
        string? said = null;
        controller.channel.received += reader => said = $"{(EventCode)reader.ReadByte()} {reader.ReadInt16()}";
        // The payload is Base64 in its form for URLs and without padding: __8 stands for the bytes
        // ff ff, which are -1 as a 16-bit number.
        service.OnRemoteEventCodeReceived("""{"data": {"id": 1, "eventCode": 48, "payload": "__8"}}""");
        controller.channel.Update();
        Assert.Equal("DialogReturn -1", said);

        // home and the crossed fourth button; the disc half to the right; one finger of two entries
        byte[] record = [3, 0, 0, 0, 1, 7, 0, 3, 9, 1, .. Floats(0.5f, 0, 1), 2, 0, 0, .. Floats(9, 9, 9), 1, 5, .. Floats(1.5f, 0.5f, 9), 1, .. Floats(1, 2, 3), 0, .. Floats(0, 0, 0, 0)];
        // One missing byte at the end must discard the whole record, although all the buttons
        // before it could be read.
        service.OnControllerInputStateChange(Convert.ToBase64String(record[..^1]));
        Assert.Equal(0, controller.input.countPacketsReceived);
        service.OnControllerInputStateChange(Convert.ToBase64String(record));
        controller.input.UpdateInput(0);
        Assert.Equal([true, false, false, false, true, false, false], controller.input.buttonStates.Select(button => button.down));
        Assert.Equal((new Vector2(0.5f, 0), new Vector3(1, 2, 3)), (controller.input.discVector, controller.input.accelerometer));
        // The first of the two touch entries begins with 0 and is passed over, so its nines must
        // not turn up; the second has its x of 1.5 clamped to 1.
        Assert.Equal((1, new Vector2(1, 0.5f)), (controller.input.numTouches, controller.input.touchesClamped[0]));

        static byte[] Floats(params float[] values) => [.. values.SelectMany(BitConverter.GetBytes)];
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("[1]")]
    [InlineData("null")]
    [InlineData("""{"data": {"id": "x", "status": 2, "active": true}}""")]
    [InlineData("""{"data": {"id": 1, "eventCode": 48, "payload": "é€"}}""")]
    [InlineData("2|H,3,256")]
    [InlineData("1|H,3")]
    [InlineData("1|H,x,256")]
    public void DamagedTextsAreDropped(string text)
    {
        // Each text goes to all five entrances, not just to the one it imitates, so each must bear
        // foreign input without throwing or connecting anybody.
        service.OnControllerServiceReady(text);
        service.OnControllerConnectionStatusChanged(text);
        service.OnRemoteEventCodeReceived(text);
        service.OnControllerInputStateChange(text);
        service.ConnectIntended(text);
        Assert.Empty(connected);
    }
}
