/*
 * Turns requests of the game into messages that the event writer of the player's controller sends.
 * The inputs in use, the colour and the orientation are also remembered here as they go out. A
 * question first puts its handler into callbacks, where dialogs share one place and the keyboard
 * has two, and then sends, so the next question of that kind replaces the handler. A list of
 * buttons is a dialog followed by one item for each text.
 */
namespace Shardwake;

// what the game asks of one controller; each returns the number that the controller's answer will name
public sealed partial class KorvoPlayer
{
    /// <summary>
    /// Lights are numbered through: 0 to 3 are the buttons and 4 to 11 the ring.
    /// </summary>
    public const int MAX_ACTION_BUTTONS = 4, MAX_RING_LEDS = 8;

    /// <summary>
    /// For the button after an empty text, in place of the template's own vertical offset.
    /// </summary>
    const float Gap = -30;

    /// <summary>A button below the last one.</summary>
    public static readonly DialogItem PlainItem = new(
        "", 0, TextAnchor.MiddleCenter, DialogItemKind.Wide, TextAnchor.LowerCenter, DialogChaining.ToPrevious, 0, 0, 1, 1);

    public OptionalInputs optControllerInputs { get; private set; }
    public Color playerColor { get; private set; } = Color.White;
    public OrientationLimit controllerOrientationLimit { get; private set; }

    /// <summary>Its lights under the buttons and in the ring.</summary>
    public ControllerLights controllerLights => field ??= new(networkEventXfer);

    public int AttendTouchscreen() => networkEventXfer.Send_AttendTouchscreen();
    public int Vibrate(VibrateStyle style) => networkEventXfer.Send_Vibrate(style);
    public int SetNumActionButtonsUsed(int count) => networkEventXfer.Send_SetNumButtons(count);
    public int SendGameMenuClose() => networkEventXfer.Send_GameMenuActivity(GameMenuAction.Close);

    /// <summary>
    /// Stores and sends the whole set, not the difference, so it also replaces what the two
    /// switches below have set.
    /// </summary>
    public int SetOptionalControlsUsed(OptionalInputs inputs) => networkEventXfer.Send_ControlsUsed(optControllerInputs = inputs);
    public int SetGyroscopeInputUsed(bool isOn) => SetOptional(OptionalInputs.Gyroscope, isOn);
    public int SetAccelerometerInputUsed(bool isOn) => SetOptional(OptionalInputs.Accelerometer, isOn);

    /// <summary>
    /// Changes one input and keeps the rest: with only the accelerometer on, switching on the
    /// gyroscope sends both, and switching it off again sends the accelerometer alone.
    /// </summary>
    int SetOptional(OptionalInputs input, bool isOn) =>
        SetOptionalControlsUsed(isOn ? optControllerInputs | input : optControllerInputs & ~input);

    public int SetOrientationRestriction(OrientationLimit limit) =>
        networkEventXfer.Send_OrientationLimit(controllerOrientationLimit = limit);

    public int SetPlayerColor(Color color) => networkEventXfer.Send_SetPlayerColor((playerColor = color));

    public int SetButtonColor(int button, Color color) => SetColors([color], button);
    public int SetButtonColors(params ReadOnlySpan<Color> colors) => SetColors(colors[..Math.Min(colors.Length, MAX_ACTION_BUTTONS)], 0);
    public int SetRingColors(params ReadOnlySpan<Color> colors) =>
        SetColors(colors[..Math.Min(colors.Length, MAX_RING_LEDS)], MAX_ACTION_BUTTONS);

    /// <summary>In place of how opaque it is, each colour says which light it is for.</summary>
    int SetColors(ReadOnlySpan<Color> colors, int firstLight)
    {
        var lights = new Vector4[colors.Length];
        // Three ring colours go out with 4, 5 and 6 as their alpha; a light that isn't in the list
        // isn't mentioned.
        for (int i = 0; i < lights.Length; i++) lights[i] = colors[i].WithAlpha(firstLight + i);
        return networkEventXfer.Send_SetControllerLEDs(lights);
    }

    // ---- questions ----

    public int OpenDialog(
        string title, Action<int, int>? answered, Color background, DialogIcon icon = DialogIcon.None, DialogDismiss dismiss = DialogDismiss.None)
    {
        // Set before sending, so that the handler is in place when the answer comes; null drops
        // the one of the dialog before.
        callbacks.callbackDialogResult = answered;
        return networkEventXfer.Send_Dialog(title, background, icon, dismiss);
    }

    /// <summary>The answer is the number of the chosen item, from 0; an empty one is a gap and has none.</summary>
    /// <param name="like">Where its items stand.</param>
    public int OpenButtonListDialog(
        string title, string[] items, Action<int, int>? answered, Color background, DialogItem? like = null,
        DialogIcon icon = DialogIcon.None, DialogDismiss dismiss = DialogDismiss.None)
    {
        // Starts as the number of the dialog, which is what a list without any text returns;
        // otherwise it ends as that of the last item.
        int sent = OpenDialog(title, answered, background, icon, dismiss), id = 0;
        var plain = like ?? PlainItem;
        bool isAfterGap = false;
        foreach (string item in items)
        {
            float offset = isAfterGap ? Gap : plain.chainOffsetVert;
            // "Yes", "", "No" become items 0 and 1, the second with offset -30. Several empty
            // texts in a row make just one gap, as only the text right before counts.
            if (item != "") sent = AddDialogItem(plain with { label = item, id = id++, chainOffsetVert = offset });
            isAfterGap = item == "";
        }
        return sent;
    }

    public int AddDialogItem(DialogItem item) => networkEventXfer.Send_DialogItem(item);
    public int UpdateDialogItem(DialogItem item) => networkEventXfer.Send_DialogItemUpdate(item);

    public int OpenSimpleDialog(string query, SimpleDialog kind, Action<int, int>? answered, Color background)
    {
        callbacks.callbackDialogResult = answered;
        return networkEventXfer.Send_DialogSimple(query, kind, background);
    }

    public int OpenYesNoDialog(string query, Action<int, int> answered, Color color) => OpenSimpleDialog(query, SimpleDialog.YesNo, answered, color);
    public int OpenOKDialog(string query, Action<int, int> answered, Color color) => OpenSimpleDialog(query, SimpleDialog.OK, answered, color);
    public int OpenCancelOKDialog(string query, Action<int, int> answered, Color color) =>
        OpenSimpleDialog(query, SimpleDialog.CancelOK, answered, color);
    /// <summary>
    /// With null it also takes away the handler of the dialog before.
    /// </summary>
    public int OpenNoButtonDialog(string query, Color color) => OpenSimpleDialog(query, SimpleDialog.NoButton, null, color);

    /// <param name="typing">Told of every letter.</param>
    public int OpenKeyboard(
        string description, Action<int, string>? answered, string prefill = "", bool doAutoCaps = false, int maxLen = 0,
        KeyboardFilter filter = KeyboardFilter.Any, string onlyTheseChars = "", string alsoTheseChars = "", Action<int, string>? typing = null)
    {
        (callbacks.callbackKeyboardResult, callbacks.intermediateCallbackKeyboardResult) = (answered, typing);
        // Letters are reported only if someone listens; without typing, an earlier listener is
        // gone as well.
        return networkEventXfer.Send_KeyboardInput(
            description, prefill, doAutoCaps, maxLen, filter, onlyTheseChars, alsoTheseChars, reportUpdates: typing != null);
    }

    public int DismissKeyboard() => networkEventXfer.Send_KeyboardDismiss();
}
