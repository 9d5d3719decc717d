using System.Globalization;
using System.Text.Json;

namespace Shardwake.Link;

/// <summary>
/// Takes in the controllers that the console's own service manages. It tells of them in texts, on the game's thread, and
/// delivers everything; texts that make no sense are dropped. Nothing makes one yet: that is for whoever brings the game to
/// such a console.
/// </summary>
public sealed class ControllerService(ControllerLink link)
{
    const int LastDevice = 8, Version = 413, Connected = 2, Disconnected = -2;

    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web);

    sealed record Message<T>(T? data, Failure? error);
    sealed record Failure(string? reason);
    sealed record Ready(int numOfControllers, Device?[]? controllers);
    sealed record Device(int id, int status, int type, bool active, string? nickName, string? lastName, string? guid);
    sealed record RemoteEvent(int id, int eventCode, string? payload);

    public void OnControllerServiceReady(string json)
    {
        var message = Parse<Ready>(json);
        if (message?.error is { } error) link.Warn($"Error: {error.reason}");
        else foreach (var device in message?.data?.controllers?.Take(message.data.numOfControllers) ?? []) Connect(device);
    }

    public void OnControllerConnectionStatusChanged(string json)
    {
        var device = Parse<Device>(json)?.data;
        if (device?.status == Connected) Connect(device);
        else if (device?.status == Disconnected && Find(device.id) is { } host) link.slots.Leave(host);
    }

    public void OnRemoteEventCodeReceived(string json)
    {
        if (Parse<RemoteEvent>(json)?.data is not { } said || Decode(said.payload ?? "") is not { } payload) return;
        if (Find(said.id) is not { isConnected: true } host) return;
        host.controller!.channel.Deliver([0, 0, 0, 0, (byte)said.eventCode, .. payload]);
    }

    /// <summary>What a controller feels, as it leaves the service.</summary>
    public void OnControllerInputStateChange(string text)
    {
        if (Decode(text) is { Length: > ServiceInput.DeviceAt } record && Find(record[ServiceInput.DeviceAt]) is { isConnected: true } host)
            ServiceInput.Read(host.controller!.input, record, LinkClock.now);
    }

    /// <summary>
    /// Lets in those that are to be there from the start: their number, then each one's kind, version and host, as in
    /// "2|H,3,256|S,3,257". All of them or none.
    /// </summary>
    public void ConnectIntended(string intent)
    {
        string[][] entries = [.. intent.Split('|').Skip(1).Select(entry => entry.Split(','))];
        bool isSound = intent.StartsWith($"{entries.Length}|", StringComparison.Ordinal)
            && entries.All(entry => entry.Length == 3 && Number(entry[1]) >= 0 && IsDevice(Number(entry[2]) - Host.FirstOfService));
        if (!isSound) link.Warn($"Intent data malformed: {intent}");
        else foreach (string[] entry in entries)
        {
            var kind = entry[0].StartsWith('H') ? ControllerKind.Hardware : ControllerKind.Software;
            link.slots.Return(link.hosts.Bring(Number(entry[2]), kind, Number(entry[1])));
        }
    }

    void Connect(Device? device)
    {
        if (device is not { active: true } || !IsDevice(device.id)) return;
        // the service counts kinds from 1
        var host = link.hosts.Bring(device.id + Host.FirstOfService, (ControllerKind)(device.type - 1), Version);
        host.identity = new(device.nickName ?? "", device.lastName ?? "", device.guid ?? "");
        link.slots.Return(host);
    }

    Host? Find(int device) => IsDevice(device) ? link.hosts.Find(device + Host.FirstOfService) : null;

    static bool IsDevice(int id) => id is >= 0 and <= LastDevice;

    static int Number(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1;

    static Message<T>? Parse<T>(string json)
    {
        try
        {
            return JsonSerializer.Deserialize<Message<T>>(json, options);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Takes Base64 in either alphabet, with or without its end.</summary>
    static byte[]? Decode(string text)
    {
        text = text.TrimEnd('=').Replace('-', '+').Replace('.', '+').Replace('_', '/').Replace(',', '/');
        byte[] bytes = new byte[text.Length];
        return Convert.TryFromBase64String(text.PadRight((text.Length + 3) / 4 * 4, '='), bytes, out int length) ? bytes[..length] : null;
    }
}
