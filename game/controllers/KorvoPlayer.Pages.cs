/*
 * Sends what the game wants of the pages on a controller's screen, and remembers who waits for the
 * answers. Methods that ask put the callback into callbacks before they send; the Take methods
 * find it there when the answer comes, and leave it set. There is one place for each kind of
 * answer, so a second question of the same kind draws the first one's answer to the new callback
 * too. Opening a page also sets the hash by which touches and statuses of other pages are told
 * apart.
 */
namespace Shardwake;

// pages on its screen; elements go by name or number
public sealed partial class KorvoPlayer
{
    /// <summary>By the way the screen is held.</summary>
    static readonly string[] orientSuffixes4 = ["_LL", "_PP", "_PU", "_LL", "_LR", "_LL", "_LL"];

    /// <summary>
    /// The hash of the page opened last, by its name without folders. PavoClose leaves it, so what
    /// a closing page still sends is accepted.
    /// </summary>
    uint hashLCOfOpenPavo;

    public int PavoOpen(
        string fileName, Action<int, int>? released = null, Action<int, int, int>? dropped = null,
        Action<int, int, PageTouch>? touched = null, Action<int, PageOpenStatus>? opened = null) =>
        PavoOpenPopulate(fileName, null, released, dropped, touched, opened);

    /// <summary>Opens a page, filled or as it is. Each touch is told only to whoever wants to know of it.</summary>
    public int PavoOpenPopulate(
        string fileName, IReadOnlyList<PageItem>? items, Action<int, int>? released = null, Action<int, int, int>? dropped = null,
        Action<int, int, PageTouch>? touched = null, Action<int, PageOpenStatus>? opened = null)
    {
        // The wildcards go first, since the hash must be that of the name the controller gets.
        fileName = SubstituteWildcards(fileName);
        // "menus/main.pavo" counts as "main.pavo"; without a slash, LastIndexOf gives -1 and the
        // whole name counts.
        hashLCOfOpenPavo = Names.HashLC(fileName[(fileName.LastIndexOf('/') + 1)..]);
        (callbacks.callbackPavoResult, callbacks.callbackPavoDragDrop) = (released, dropped);
        (callbacks.callbackPavoTouchUpdate, callbacks.callBackPavoOpenStatus) = (touched, opened);
        // All four callbacks are replaced by now, so one left out silences what the page before
        // had set. Only null items open the page as it is; an empty list is still sent as items.
        return items == null
            ? networkEventXfer.Send_PavoOpen(fileName, touched != null) : networkEventXfer.Send_PavoOpenPopulate(fileName, items, touched != null);
    }

    public int PavoClose() => networkEventXfer.Send_PavoClose();

    public int PavoPopulate(IReadOnlyList<PageItem> items, Action<int, int>? released = null)
    {
        // Unlike opening, leaving out released keeps the one that is set.
        callbacks.callbackPavoResult = released ?? callbacks.callbackPavoResult;
        return networkEventXfer.Send_PavoPopulate(items);
    }

    public int PavoSetPropertyValue(PageId id, PageProperty property, int value) => networkEventXfer.Send_PavoSetValue(id, property, value);
    public int PavoSetPropertyValue(PageId id, PageProperty property, PageValue value) => PavoSetPropertyValue(id, property, (int)value);
    public int PavoSetPropertyValue(PageId id, PageProperty property, int value, PageState state) =>
        networkEventXfer.Send_PavoSetValue(id, property, value, state);
    public int PavoSetPropertyValue(PageId id, PageProperty property, string text) => networkEventXfer.Send_PavoSetString(id, property, text);
    public int PavoSetText(PageId id, string text) => networkEventXfer.Send_PavoSetText(id, text);
    public int PavoSetAttribute(PageId id, PageAttribute attribute, string text) => networkEventXfer.Send_PavoSetAttribute(id, attribute, text);
    public int PavoSetPseudo(PageId id, PageState state) => networkEventXfer.Send_PavoSetPseudo(id, state);
    public int PavoDuplicateObject(PageId id, PageId copy) => networkEventXfer.Send_PavoDuplicateObject(id, copy);

    // the texts that come with a page keep the case of their names
    public int PavoSwitchLocalizedTextNode(PageId id, string textName, string otherwise) =>
        networkEventXfer.Send_PavoSwitchLocalizedTextNode(id, Names.Hash(textName), otherwise);
    public int PavoSwitchLocalizedText(string textName, string newTextName, string otherwise) =>
        networkEventXfer.Send_PavoSwitchLocalizedText(Names.Hash(textName), Names.Hash(newTextName), otherwise);
    public int PavoLocalizedTextFormatted(string textName, params object[] values) =>
        networkEventXfer.Send_PavoLocalizedTextFormatted(Names.Hash(textName), values);

    // ---- questions; their answers carry the number of the request ----

    public int PavoGetValue(PageId id, PageProperty property, Action<int, int> answered)
    {
        // TakeProperty also gives the same answer to callbackPavoPropertyReturn, if one is set.
        callbacks.callbackPavoValueResult = answered;
        return networkEventXfer.Send_PavoGetValue(id, property, 0);
    }

    public int PavoGetPropertyValue(PageId id, PageProperty property, Action<int, int, uint, PageProperty, ushort> answered, ushort request = 0)
    {
        // An answer that ends after the value comes with request 0, whatever number was asked
        // with.
        callbacks.callbackPavoPropertyReturn = answered;
        return networkEventXfer.Send_PavoGetValue(id, property, request);
    }

    public int PavoGetText(PageId id, Action<int, string> answered)
    {
        callbacks.callbackPavoTextResult = answered;
        return networkEventXfer.Send_PavoGetText(id, 0);
    }

    public int PavoGetTextString(PageId id, Action<int, string, uint, ushort> answered, ushort request = 0)
    {
        // If requests 1 and 2 are under way together, both end in the later callback, which can
        // tell them apart by the number.
        callbacks.callbackPavoTextReturn = answered;
        return networkEventXfer.Send_PavoGetText(id, request);
    }

    public int PavoGetAttribute(PageId id, PageAttribute attribute, Action<int, string> answered)
    {
        callbacks.callbackPavoAttributeResult = answered;
        return networkEventXfer.Send_PavoGetAttribute(id, attribute, 0);
    }

    public int PavoGetAttributeString(PageId id, PageAttribute attribute, Action<int, string, uint, PageAttribute, ushort> answered, ushort request = 0)
    {
        callbacks.callbackPavoAttributeReturn = answered;
        return networkEventXfer.Send_PavoGetAttribute(id, attribute, request);
    }

    /// <summary>"_??" in a name becomes the way the screen is held, "_?" whether it is upright.</summary>
    string SubstituteWildcards(string fileName)
    {
        int at = fileName.IndexOf('?');
        if (at < 0) return fileName;
        Log.Warning($"Use of '?' chars in an Pavo filenames is deprecated (viz. {fileName}). "
            + "Use Pavo HTML features to handle different orientations and specify an explicit filename.");
        // A value outside the table gives null, and so "_LL".
        string suffix = orientSuffixes4.ElementAtOrDefault((int)touchscreenOrientation) ?? orientSuffixes4[0];
        // The first '?' decides for the whole name. With "_PU", "main_??" becomes "main_PU" and
        // "main_?" becomes "main_P"; without the test for a second '?', "main_??" would end as
        // "main_P?".
        return fileName.AsSpan(at + 1).StartsWith("?") ? fileName.Replace("_??", suffix) : fileName.Replace("_?", suffix[..2]);
    }
}
