using System.Collections;

namespace Shardwake;

/// <summary>
/// A screen of the menu: a title, a column of lines, and a way back. Opening one turns the camera to its view. The player
/// begins on its first line, or comes back to the one that has led him on from here.
/// </summary>
[Order(Acts.Navigation)]
public sealed partial class MenuScreen(MenuView view) : Component
{
    /// <summary>Where Back leads.</summary>
    public SceneObject? previousCanvas;

    /// <summary>Off while a panel over the screen takes Back for itself.</summary>
    public bool allowBackwards = true;

    [Needed] public UIButton first = null!;

    /// <summary>Shown at its foot.</summary>
    public Hints hints = Hints.Usual;

    UIButton? ledOn;

    /// <summary>Nothing else to choose from lies over it.</summary>
    bool isInFront => Focus.current is not { } line || line.owner.GetInParents<MenuScreen>() == this;

    public void Open(SceneObject next)
    {
        if (AndroidManager.instance.fullRestartInProgress) return;
        ledOn = Focus.current;
        owner.active = false;
        next.active = true;
    }

    /// <summary>To a screen beside this one, which leads back where this one does.</summary>
    public void Change(MenuScreen next, UIButton line)
    {
        next.previousCanvas = previousCanvas;
        next.ledOn = line;
        Open(next.owner);
        ledOn = null;
    }

    public void GoBack()
    {
        if (AndroidManager.instance.fullRestartInProgress || previousCanvas == null) return;
        Audio.Play(Sounds.MenuBack, Camera.main!.owner);
        owner.active = false;
        previousCanvas.active = true;
    }

    protected override void OnEnabled()
    {
        MenuCamera.instance.Look(view);
        MMManager.instance.buttonBar.Show(hints);
        Focus.Select(null);
        StartRoutine(Begin());
    }

    /// <summary>A frame later: by then it is known which lines can be chosen.</summary>
    IEnumerator Begin()
    {
        yield return null;
        Focus.Select(ledOn ?? first);
        ledOn = null;
    }

    protected override void OnFrame()
    {
        if (allowBackwards && isInFront && !Focus.isBlocked && Input.player.Pressed(Actions.Back)) GoBack();
    }
}
