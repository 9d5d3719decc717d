namespace Shardwake;

/// <summary>All hands as one, so that a menu can be driven from any controller. Who is in a menu of the controller itself doesn't count.</summary>
public sealed class MergedInput
{
    static readonly PlayerButton[] all = Enum.GetValues<PlayerButton>();

    readonly Players players;
    readonly ButtonState[] buttons = new ButtonState[all.Length];

    /// <summary>The first who has pressed each button in this frame, if anyone has; the last four are the action buttons.</summary>
    readonly KorvoPlayer?[] invokers = new KorvoPlayer?[all.Length + KorvoPlayer.MAX_ACTION_BUTTONS];

    public readonly ButtonEvents<MergedInput> buttonEvents;

    public MergedInput(Players players)
    {
        this.players = players;
        buttonEvents = new(this, GetButton, touchScreen: "TouchscreenButton");
    }

    /// <summary>The average of all.</summary>
    public Vector2 discVector { get; private set; }
    public bool isDiscInput { get; private set; }

    public ButtonState GetButton(PlayerButton button) => buttons[(int)button];
    public KorvoPlayer? GetInvoker(PlayerButton button) => invokers[(int)button];
    public KorvoPlayer? GetActionInvoker(int button) => invokers[all.Length + button];

    /// <summary>Once a frame, while anyone wants it.</summary>
    public void UpdateConglomeratedInput()
    {
        foreach (ref var button in buttons.AsSpan()) button.downVolatile = false;
        Array.Clear(invokers);
        (discVector, isDiscInput) = (default, false);
        int count = 0;
        foreach (var player in players)
        {
            if (player is not { isConnected: true, isReady: true, isOnControllerMenu: false }) continue;
            Add(player);
            count++;
        }
        foreach (ref var button in buttons.AsSpan()) button.UpdateFrameState();
        if (count == 0) return;
        discVector /= count;
        buttonEvents.Check();
    }

    void Add(KorvoPlayer player)
    {
        foreach (var button in all)
        {
            if (!Sends(player, button)) continue;
            var state = player.GetButton(button);
            buttons[(int)button].downVolatile |= state.downVolatile;
            if (state.depressed) invokers[(int)button] ??= player;
        }
        for (int i = 0; i < KorvoPlayer.MAX_ACTION_BUTTONS; i++)
            if (player.GetActionButton(i).depressed) invokers[all.Length + i] ??= player;
        if (!Sends(player, PlayerButton.DiscButton)) return;
        discVector += player.discVector;
        isDiscInput |= player.isDiscInput;
    }

    /// <summary>What a controller wasn't asked for doesn't count.</summary>
    static bool Sends(KorvoPlayer player, PlayerButton button) => player.optControllerInputs.HasFlag(button switch
    {
        PlayerButton.TouchScreen => OptionalInputs.Touchscreen,
        >= PlayerButton.DpadUp => OptionalInputs.Disc,
        _ => OptionalInputs.None,
    });
}
