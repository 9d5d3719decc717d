namespace Shardwake;

/// <summary>Nobody is there any more: after nine seconds without input it counts down, and leads back to the title.</summary>
public sealed class ReturnCounter : Singleton<ReturnCounter>
{
    const float IdleTicks = 150, StepTicks = 16, StickReach = 0.25f;
    const int From = 10;

    [Needed] public SceneObject canvReturnMessage = null!;
    [Needed] public UIText txtCountdown = null!;

    float inpCheckTimer = IdleTicks, timer;

    /// <summary>The number that is shown; nothing while it isn't counting.</summary>
    int? visiTimer;

    /// <summary>On the title there is nothing to return from, and a cutscene needs no input.</summary>
    static bool isWaiting => game.sceneLoaderAsync.loadingInProgress
        || (MMManager.exists ? MMManager.instance.canvTitleScreen.active : CameraManager.exists && view.cutsceneActive);

    static bool isTouched => Input.player.anyHeld || Input.pointerHeld
        || MathF.Abs(Input.player.Axis(Actions.Horizontal)) >= StickReach || MathF.Abs(Input.player.Axis(Actions.Vertical)) >= StickReach;

    /// <summary>Somebody is there after all.</summary>
    public void SignorResetti()
    {
        inpCheckTimer = IdleTicks;
        visiTimer = null;
        canvReturnMessage.active = false;
    }

    protected override void OnCreated() => owner.active = canvReturnMessage.active = false;
    protected override void OnEnabled() => SignorResetti();

    protected override void OnFrame()
    {
        if (isWaiting || isTouched)
        {
            SignorResetti();
            return;
        }
        // it goes on while the game is paused
        float ticks = Time.Step * Lib.vadTimeFac;
        if ((inpCheckTimer -= ticks) > 0) return;
        if (visiTimer == null) Show(From);
        else if ((timer -= ticks) > 0) return;
        else if (visiTimer > 0) Show(visiTimer.Value - 1);
        else Return();
    }

    void Show(int number)
    {
        (visiTimer, timer) = (number, StepTicks);
        txtCountdown.text = number.ToString();
        canvReturnMessage.active = true;
    }

    void Return()
    {
        SignorResetti();
        if (DemoEndCard.exists && DemoEndCard.instance.isActive) DemoEndCard.instance.Hide();
        DemoEndCard.LeaveDemo();
    }
}
