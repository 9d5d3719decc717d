/*
 * Assembles the interface under one persistent root and passes a single UIManager through the
 * builders. Messages, Screens, PauseMenus and ResultPanels each store their managers in it, so a
 * later builder can read what an earlier one left there.
 */
namespace Shardwake;

/// <summary>Everything drawn over the game: built once, it outlives every scene.</summary>
public static class InterfaceObjects
{
    public static SceneObject Build()
    {
        var root = new SceneObject("Interface") { persistent = true };
        var hub = new UIManager { touchPointHandler = new TouchPointHandler() };
        var group = new UIGroup { uiManager = hub };
        root.Add(group).Add(hub).Add(hub.touchPointHandler);
        root.Add(new UIInput
        {
            horizontal = Actions.Horizontal,
            vertical = Actions.Vertical,
            up = Actions.Up,
            right = Actions.Right,
            down = Actions.Down,
            left = Actions.Left,
            submit = Actions.Confirm,
        });
        FlightPanels.Add(root, hub);
        Messages.Add(root, hub);
        // Has to follow Messages.Add: the letterbox reads the window of hub.tppManager, which the
        // radio sets. The loading box that comes back becomes the group's throbber.
        group.throbberCanvas = Screens.Add(root, hub);
        group.savingMsg = Messages.AddSaving(root.Canvas("Saving", UILayers.Notices));
        PauseMenus.Add(root, hub);
        PadPanel.Add(root);
        AccountNote.Add(root);
        ResultPanels.Add(root, hub);
        return root;
    }
}
