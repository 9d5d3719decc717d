namespace Shardwake;

/// <summary>The input players of the run. A pad that goes away while it steers pauses the flight, and so does a window that loses the focus.</summary>
[Order(Acts.Session)]
public sealed class ControllerManager : Component
{
    public InputPlayer inputPlayer => Input.players[0];
    public InputPlayer inputPlayerTwo => Input.players[1];

    /// <summary>The back buttons of the two console players; up while there is no console.</summary>
    public readonly ButtonState[] korvoBackUI = new ButtonState[2];

    /// <summary>Somebody with a controller of the network has the ship, and nobody has used anything else since.</summary>
    public bool isHandHeldFlying;

    /// <summary>That controller is lost, and nobody has used anything else since.</summary>
    public bool isHandHeldLost;

    /// <summary>Set until the player presses something, or the pad or the focus is back.</summary>
    public bool pauseForcedDueToDisconnect;

    public bool isPilotAway => pauseForcedDueToDisconnect || isHandHeldLost;

    protected override void OnCreated()
    {
        Input.padConnected += OnControllerConnected;
        Input.padLost += OnControllerDisconnected;
        World.current.focusChanged += OnFocusChanged;
    }

    protected override void OnDestroyed()
    {
        Input.padConnected -= OnControllerConnected;
        Input.padLost -= OnControllerDisconnected;
        World.current.focusChanged -= OnFocusChanged;
    }

    void OnControllerConnected() => pauseForcedDueToDisconnect = false;
    void OnControllerDisconnected() => pauseForcedDueToDisconnect |= game.controlStyle == GameManager.ControlStyle.HardwareController;
    void OnFocusChanged(bool isFocused) => pauseForcedDueToDisconnect = !isFocused;
}
