/*
 * Builds the events for dialogs and for typing. A full dialog takes several calls: Send_Dialog for
 * the frame, Send_DialogItem for its lines and buttons, then Send_DialogItemsFlush. The flag
 * isDialogItemsFlushPending remembers between calls that a flush is still owed; nothing here sends
 * it unasked, so the caller must. Send_DialogSimple names its buttons by kind and does without
 * items.
 */
namespace Shardwake.Link;

// questions and the keyboard
public sealed partial class EventWriter
{
    /// <summary>Items were sent since the last flush, which shows them.</summary>
    public bool isDialogItemsFlushPending { get; private set; }

    public int Send_Dialog(string title, Vector4 color, DialogIcon icon, DialogDismiss dismiss) =>
        Send(Say(EventCode.Dialog).WriteString(title).WriteColor(color).WriteByte((int)icon).WriteByte((int)dismiss));
    public int Send_DialogSimple(string message, SimpleDialog kind, Vector4 color) =>
        Send(Say(EventCode.DialogSimple).WriteString(message).WriteByte((int)kind).WriteColor(color));

    public int Send_DialogItem(DialogItem item)
    {
        isDialogItemsFlushPending = true;
        return Send_DialogItemEvent(isNew: true, item);
    }

    /// <summary>
    /// Leaves the flag alone, so a change to an item doesn't by itself call for a flush.
    /// </summary>
    public int Send_DialogItemUpdate(DialogItem item) => Send_DialogItemEvent(isNew: false, item);

    /// <summary>
    /// Only writes and sends. New items should come through Send_DialogItem, which also sets the
    /// flag. Offsets and scales are fixed-point numbers with 12 bits after the point, so a scale of
    /// 1.5 travels as 6144.
    /// </summary>
    public int Send_DialogItemEvent(bool isNew, DialogItem item) =>
        Send(Say(isNew ? EventCode.DialogItem : EventCode.DialogItemUpdate).WriteString(item.label).WriteInt16(item.id)
            .WriteByte((int)item.textAnchor).WriteByte((int)item.kind).WriteByte((int)item.chainAnchor).WriteByte((int)item.chaining)
            .WriteFixed(item.chainOffsetVert, 20, 12).WriteFixed(item.chainOffsetHorz, 20, 12)
            .WriteFixed(item.scaleVert, 20, 12).WriteFixed(item.scaleHorz, 20, 12));

    public int Send_DialogItemsFlush()
    {
        isDialogItemsFlushPending = false;
        return Send(EventCode.DialogItemsFlush);
    }

    public int Send_KeyboardInput(
        string description, string prefill, bool doAutoCaps, int maxLen, KeyboardFilter filter,
        string onlyTheseChars, string alsoTheseChars, bool reportUpdates) =>
        Send(Say(EventCode.KeyboardInput).WriteString(description).WriteString(prefill).WriteBoolByte(doAutoCaps)
            .WriteInt16(maxLen).WriteByte((int)filter)
            .WriteString(onlyTheseChars).WriteString(alsoTheseChars).WriteBoolByte(reportUpdates));
    /// <summary>
    /// The game sends this code without a payload, to put the keyboard away; controllers use the
    /// same code for their own messages.
    /// </summary>
    public int Send_KeyboardDismiss() => Send(EventCode.KeyboardReturn);
}
