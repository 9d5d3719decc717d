/*
 * Builds the events that open a page on a controller's screen, change it, ask about it and fill
 * it. Those for a single element start with Of, which puts the element's hash right behind the
 * code. The questions return only an event number; what they ask for has to come back in a later
 * event from the controller. Send_PavoPopulate splits a list over several events, built one after
 * another in the shared writer, and Send_PavoOpenPopulate puts the opening of the page before
 * them.
 */
using System.Globalization;
using System.Text;

namespace Shardwake.Link;

// pages on a controller's screen; their elements and texts go by the hash of their names
public sealed partial class EventWriter
{
    /// <summary>Where a new event begins while a page is filled.</summary>
    const int LongestFill = 251;

    public int Send_PavoOpen(string fileName, bool doSendTouchUpdates) =>
        Send(Say(EventCode.PavoOpen).WriteString(fileName).WriteBoolByte(doSendTouchUpdates));
    public int Send_PavoClose() => Send(EventCode.PavoClose);

    public int Send_PavoSetValue(uint id, PageProperty property, int value) =>
        Send(Of(EventCode.PavoSetPropertyValue, id).WriteByte((int)property).WriteInt32(value));
    /// <summary>
    /// Needs a code of its own because the payload is longer: after the value come a 1 and the
    /// state.
    /// </summary>
    public int Send_PavoSetValue(uint id, PageProperty property, int value, PageState state) =>
        Send(Of(EventCode.PavoSetPropertyValueEx, id).WriteByte((int)property).WriteInt32(value).WriteByte(1).WriteByte((int)state));
    /// <summary>
    /// The trackingID is the caller's own number for the question, unlike the returned one, which
    /// belongs to the event.
    /// </summary>
    public int Send_PavoGetValue(uint id, PageProperty property, ushort trackingID) =>
        Send(Of(EventCode.PavoGetPropertyValue, id).WriteByte((int)property).WriteInt16(trackingID));
    public int Send_PavoSetString(uint id, PageProperty property, string text) =>
        Send(Of(EventCode.PavoSetPropertyString, id).WriteByte((int)property).WriteString(text));
    public int Send_PavoSetText(uint id, string text) => Send(Of(EventCode.PavoSetText, id).WriteString(text));
    public int Send_PavoGetText(uint id, ushort trackingID) => Send(Of(EventCode.PavoGetText, id).WriteInt16(trackingID));
    public int Send_PavoSetAttribute(uint id, PageAttribute attribute, string text) =>
        Send(Of(EventCode.PavoSetAttributeString, id).WriteByte((int)attribute).WriteString(text));
    public int Send_PavoGetAttribute(uint id, PageAttribute attribute, ushort trackingID) =>
        Send(Of(EventCode.PavoGetAttributeString, id).WriteByte((int)attribute).WriteInt16(trackingID));
    public int Send_PavoSetPseudo(uint id, PageState state) => Send(Of(EventCode.PavoSetPseudo, id).WriteByte((int)state));
    public int Send_PavoDuplicateObject(uint id, uint idNew) => Send(Of(EventCode.PavoDuplicateObject, id).WriteUint32(idNew));

    /// <summary>
    /// This and the next differ in one flag of the same event, written by SwitchText.
    /// </summary>
    public int Send_PavoSwitchLocalizedTextNode(uint id, uint idNew, string defaultText) => SwitchText(id, idNew, true, defaultText);
    public int Send_PavoSwitchLocalizedText(uint id, uint idNew, string defaultText) => SwitchText(id, idNew, false, defaultText);
    int SwitchText(uint id, uint idNew, bool isNode, string defaultText) =>
        Send(Of(EventCode.PavoSwitchLocalizedText, id).WriteUint32(idNew).WriteBoolByte(isNode).WriteString(defaultText));

    /// <summary>The values that fill the gaps of a text, each ended by a zero.</summary>
    public int Send_PavoLocalizedTextFormatted(uint id, params object[] values)
    {
        // The invariant culture keeps 1.5 from becoming 1,5 on some machines. A null value gives
        // an empty text, so its gap still has its zero and the later values stay in place.
        var texts = values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture) + '\0');
        byte[] block = Encoding.UTF8.GetBytes(string.Concat(texts));
        // The length is that of the encoded bytes, not of the characters: the values 7 and é give
        // a count of 2 and a length of 5, as é takes two bytes and each text has its zero.
        return Send(Of(EventCode.PavoLocalizedTextFormatted, id).WriteInt16(values.Length).WriteInt16(block.Length).WriteBytes(block));
    }

    public int Send_PavoOpenPopulate(string fileName, IReadOnlyList<PageItem> items, bool doSendTouchUpdates)
    {
        // The number of this event is dropped; the caller gets that of the last fill event.
        Send(Say(EventCode.PavoOpenPopulate).WriteString(fileName).WriteBoolByte(doSendTouchUpdates));
        return Send_PavoPopulate(items);
    }

    /// <summary>As many events as it takes. The first has the number of all items, each that of its own.</summary>
    public int Send_PavoPopulate(IReadOnlyList<PageItem> items)
    {
        int sent = 0, id;
        // The test stands at the end so that an empty list still sends one event, with both counts
        // 0.
        do
        {
            // Byte 2 has the number of all items in the first event and 0 in the later ones. Byte
            // 3 is a placeholder, since the event's own count is known only after the loop.
            var frame = Say(EventCode.PavoPopulate).WriteByte(sent == 0 ? items.Count : 0).WriteByte(0);
            int first = sent, end = frame.length;
            // Example: 20 items of 30 bytes start at byte 4. Eight of them end at 244; the ninth
            // would reach 274, so the event is cut at 244 and the ninth opens the next one. The
            // events hold 8, 8 and 4 items.
            for (; sent < items.Count; sent++)
            {
                Add(frame, items[sent]);
                // The first item of an event stays in it however long it is; without that test an
                // item too long for the limit would be tried forever. The break skips sent++, so
                // the item that didn't fit is written again in the next event.
                if (sent > first && frame.length > LongestFill) break;
                end = frame.length;
            }
            // Goes back to fill in byte 3, then sets the end behind the last item that fitted,
            // which drops the one written past the limit.
            id = Send(frame.Seek(3).WriteByte(sent - first).Seek(end));
        }
        while (sent < items.Count);
        return id;
    }

    /// <summary>
    /// An item takes 17 bytes and its text, in an order that has to stay as the controller reads
    /// it.
    /// </summary>
    static void Add(Writer frame, PageItem item) => frame.WriteUint32(item.objID).WriteUint32(item.tmpID)
        .WriteByte((int)item.kind).WriteInt32(item.property).WriteInt32(item.value).WriteString(item.text);

    Writer Of(EventCode code, uint element) => Say(code).WriteUint32(element);
}
