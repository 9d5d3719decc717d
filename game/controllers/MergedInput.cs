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
        KorvoPlayer[] active = [.. players.Where(player => player is { isConnected: true, isReady: true, isOnControllerMenu: false })];
        foreach (var button in all)
        {
            var able = active.Where(player => Sends(player, button));
            buttons[(int)button].downVolatile = able.Any(player => player.GetButton(button).downVolatile);
            buttons[(int)button].UpdateFrameState();
            invokers[(int)button] = able.FirstOrDefault(player => player.GetButton(button).depressed);
        }
        for (int i = 0; i < KorvoPlayer.MAX_ACTION_BUTTONS; i++)
            invokers[all.Length + i] = Array.Find(active, player => player.GetActionButton(i).depressed);

        var discs = active.Where(player => Sends(player, PlayerButton.DiscButton));
        isDiscInput = discs.Any(player => player.isDiscInput);
        discVector = discs.Aggregate(Vector2.Zero, (sum, player) => sum + player.discVector) / Math.Max(active.Length, 1);
        if (active.Length > 0) buttonEvents.Check();
    }

    /// <summary>What a controller wasn't asked for doesn't count.</summary>
    static bool Sends(KorvoPlayer player, PlayerButton button) => player.optControllerInputs.HasFlag(button switch
    {
        PlayerButton.TouchScreen => OptionalInputs.Touchscreen,
        >= PlayerButton.DpadUp => OptionalInputs.Disc,
        _ => OptionalInputs.None,
    });
}
