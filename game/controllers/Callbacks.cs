namespace Shardwake;

/// <summary>Who in the game waits for the answers of one controller. All are told first which player it was.</summary>
public struct Callbacks
{
    public Action<int, int>? callbackDialogResult;
    public Action<int, string>? callbackKeyboardResult, intermediateCallbackKeyboardResult;

    // pages: an element let go, any touch, how far the page is, one element dropped on another
    public Action<int, int>? callbackPavoResult;
    public Action<int, int, PageTouch>? callbackPavoTouchUpdate;
    public Action<int, PageOpenStatus>? callBackPavoOpenStatus;
    public Action<int, int, int>? callbackPavoDragDrop;

    // and what was asked about their elements; the longer ones also name the element and the number of the request
    public Action<int, int>? callbackPavoValueResult;
    public Action<int, string>? callbackPavoTextResult, callbackPavoAttributeResult;
    public Action<int, int, uint, PageProperty, ushort>? callbackPavoPropertyReturn;
    public Action<int, string, uint, ushort>? callbackPavoTextReturn;
    public Action<int, string, uint, PageAttribute, ushort>? callbackPavoAttributeReturn;

    public Action<int, float>? callbackMicPitch;
    public Action<int, float, float>? callbackMicPitchVolume;
}
