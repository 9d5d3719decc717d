namespace Shardwake;

/// <summary>What was used last is the way to steer: a controller of the network, or keys, mouse and pads.</summary>
sealed class InHand(Players players)
{
    /// <summary>They begin and end pauses.</summary>
    static readonly int[] ofPauses = [Actions.Pause, Actions.Confirm, Actions.Back];

    int usesBefore;
    bool wereKeysUsed, wasClick;

    /// <summary>A controller was used last, in flight the pilot's: others only choose in menus.</summary>
    public bool isController { get; private set; } = true;

    /// <summary>The pilot's controller was used last.</summary>
    public bool isPilots { get; private set; } = true;

    /// <summary>Somebody flies with keys, mouse or a pad, and needs nobody else; also after menus, pauses and films, where keys don't fly.</summary>
    public bool areKeysFlying;

    /// <summary>Before each frame.</summary>
    public void Update(bool isFlying)
    {
        // a key or click that begins or ends a pause doesn't fly, and both are known a frame later
        areKeysFlying |= wereKeysUsed && isFlying && !wasClick && !ofPauses.Any(HasChanged);
        wasClick = Input.pointerHeld && !ui.touchPointHandler.isBeingTouched;
        wereKeysUsed = usesBefore != Input.uses;
        usesBefore = Input.uses;
        bool isPilotActive = players.pilot is { isInUse: true };
        areKeysFlying &= !isPilotActive;
        isPilots = isPilotActive || isPilots && !wereKeysUsed;
        isController = isPilotActive || !isFlying && players.Any(player => player.isInUse) || isController && !wereKeysUsed;
    }

    static bool HasChanged(int action) => Input.player.Pressed(action) || Input.player.Released(action);
}
