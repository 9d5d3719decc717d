/*
 * Hands a controller's answers to the callbacks that the game has set. OnNetworkEventXfer checks
 * the length and leaves to TakeAnswer the codes it has no case for; those unknown here too are
 * dropped. Shortest vouches only for the fields that must be there, so the methods look at
 * bytesLeft or isBroken before they use the rest. TakeGameMenu may swap all of callbacks, so an
 * answer goes to whoever is set when it arrives.
 */
namespace Shardwake;

// what it answers to questions, pages and the dice; whatever an old controller leaves out has a value of its own
public sealed partial class KorvoPlayer
{
    const int NoElement = -1;

    void TakeAnswer(EventCode code, Reader reader)
    {
        switch (code)
        {
            case EventCode.DialogReturn: callbacks.callbackDialogResult?.Invoke(controllerIndex, reader.ReadInt16()); break;
            case EventCode.KeyboardReturn: TakeTyped(reader); break;
            case EventCode.DiceThrowDie: TakeDie(reader); break;
            // The guard reads the page's hash, so a status for any page but the one opened last
            // matches no case and is dropped.
            case EventCode.PavoOpen when reader.ReadUint32() == hashLCOfOpenPavo:
                callbacks.callBackPavoOpenStatus?.Invoke(controllerIndex, (PageOpenStatus)reader.ReadByte());
                break;
            case EventCode.PavoReturn: TakeTouch(reader); break;
            case EventCode.PavoDragDropReturn:
                callbacks.callbackPavoDragDrop?.Invoke(controllerIndex, reader.ReadInt32(), reader.ReadInt32());
                break;
            case EventCode.PavoPropertyReturn: TakeProperty(reader); break;
            case EventCode.PavoTextReturn: TakeText(reader); break;
            case EventCode.PavoAttributeReturn: TakeAttribute(reader); break;
        }
    }

    /// <summary>Without a word on whether it is final, it goes to whoever follows the typing, if anyone does.</summary>
    void TakeTyped(Reader reader)
    {
        string text = reader.ReadString();
        if (reader.isBroken) return;
        // A text marked as unfinished is lost if nobody follows the typing; it never reaches
        // callbackKeyboardResult.
        bool isFinal = reader.bytesLeft > 0 ? reader.ReadBoolByte() : callbacks.intermediateCallbackKeyboardResult == null;
        (isFinal ? callbacks.callbackKeyboardResult : callbacks.intermediateCallbackKeyboardResult)?.Invoke(controllerIndex, text);
    }

    void TakeTouch(Reader reader)
    {
        int element = reader.ReadInt16();
        // Seven bytes are element, page and kind of touch. With two or three the page is missing
        // and goes unchecked, and with two the touch counts as a release.
        if (reader.bytesLeft >= 4 && reader.ReadUint32() != hashLCOfOpenPavo) return;
        var touch = reader.bytesLeft > 0 ? (PageTouch)reader.ReadByte() : PageTouch.Release;
        callbacks.callbackPavoTouchUpdate?.Invoke(controllerIndex, element, touch);
        if (element != NoElement && touch == PageTouch.Release) callbacks.callbackPavoResult?.Invoke(controllerIndex, element);
    }

    void TakeProperty(Reader reader)
    {
        int value = reader.ReadInt16();
        bool isWhole = reader.bytesLeft >= 7;
        var (element, property, request) = isWhole ? (reader.ReadUint32(), (PageProperty)reader.ReadByte(), reader.ReadUint16()) : default;
        // The upper half comes last. The cast strips the sign that ReadInt16 spread: a low half of
        // 0xFFFE is -2, and with an upper half of 1 it gives 0x1FFFE, where without the cast it
        // would stay -2.
        if (isWhole && reader.bytesLeft >= 2) value = reader.ReadUint16() << 16 | (ushort)value;
        // Both hear each answer, whichever of the two has asked.
        callbacks.callbackPavoValueResult?.Invoke(controllerIndex, value);
        callbacks.callbackPavoPropertyReturn?.Invoke(controllerIndex, value, element, property, request);
    }

    void TakeText(Reader reader)
    {
        string text = reader.ReadString();
        if (reader.isBroken) return;
        var (element, request) = reader.bytesLeft >= 6 ? (reader.ReadUint32(), reader.ReadUint16()) : default;
        callbacks.callbackPavoTextResult?.Invoke(controllerIndex, text);
        callbacks.callbackPavoTextReturn?.Invoke(controllerIndex, text, element, request);
    }

    void TakeAttribute(Reader reader)
    {
        string text = reader.ReadString();
        if (reader.isBroken) return;
        var (element, attribute, request) = reader.bytesLeft >= 7
            ? (reader.ReadUint32(), (PageAttribute)reader.ReadByte(), reader.ReadUint16()) : (0, PageAttribute.Value, (ushort)0);
        callbacks.callbackPavoAttributeResult?.Invoke(controllerIndex, text);
        callbacks.callbackPavoAttributeReturn?.Invoke(controllerIndex, text, element, attribute, request);
    }

    /// <summary>
    /// The fields are read in the order of the arguments, which must stay that of the packet.
    /// </summary>
    void TakeDie(Reader reader) => callbackDiceThrown?.Invoke(controllerIndex,
        new(reader.ReadByte(), new(reader.ReadFixed(4, 12), reader.ReadFixed(4, 12)), reader.ReadVector3(12, 12), reader.ReadVector3(4, 12),
            reader.ReadRotation()));
}
