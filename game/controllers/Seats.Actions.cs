namespace Shardwake;

// what hands do becomes actions: the pilot's in flight, everyone's in menus
sealed partial class Seats
{
    const int ActionCount = Actions.Back + 1;
    static readonly int[] ways = [Actions.Horizontal, Actions.Vertical, Actions.Up, Actions.Right, Actions.Down, Actions.Left];

    readonly KorvoSwipeDetector swipes = new();
    readonly float[] wanted = new float[ActionCount], written = new float[ActionCount];

    /// <summary>Somebody is steering with keys, mouse or a pad: to pause with them isn't enough.</summary>
    bool isSteeredOtherwise => ui.touchPointHandler.isBeingTouched || ways.Any(way => Input.player.Axis(way) != written[way]);

    void Act()
    {
        everyone.UpdateConglomeratedInput();
        Array.Clear(wanted);
        if (system.isGameInPlay && !view.cutsceneActive) Fly();
        else if (!isHolding) Choose();
        Write();
    }

    void Fly()
    {
        // under a banner the flight can't wait yet for one who is lost
        var pilot = players.isPilotLost ? null : players.pilot;
        swipes.Update(pilot);
        var way = pilot is { isDiscInput: true } ? pilot.discLocus : Vector2.Zero;
        if (way != default) players.flownBy = pilot!.identity;
        else if (isSteeredOtherwise) players.flownBy = null;
        if (pilot == null) return;
        if (way.Length() > 1) way = Vector2.Normalize(way);
        (wanted[Actions.Horizontal], wanted[Actions.Vertical]) = (way.X, way.Y);
        wanted[Actions.Fire] = game.controllerManager.isHandHeldFlying ? 1 : 0;
        Press(Actions.Attract, pilot.GetLitButton(0));
        Press(Actions.Blade, pilot.GetLitButton(1));
        Press(Actions.GaugeShot, pilot.GetLitButton(2));
        wanted[Actions.ForceLeft] = swipes.swipeLeft ? 1 : 0;
        wanted[Actions.ForceRight] = swipes.swipeRight ? 1 : 0;
    }

    /// <summary>In menus and in scenes that tell, where blue and red are what a pad's two main buttons are.</summary>
    void Choose()
    {
        Press(Actions.Up, everyone.GetButton(PlayerButton.DpadUp));
        Press(Actions.Right, everyone.GetButton(PlayerButton.DpadRight));
        Press(Actions.Down, everyone.GetButton(PlayerButton.DpadDown));
        Press(Actions.Left, everyone.GetButton(PlayerButton.DpadLeft));
        Press(Actions.Fire, everyone.GetButton(PlayerButton.BlueButton));
        Press(Actions.Confirm, everyone.GetButton(PlayerButton.BlueButton));
        Press(Actions.Blade, everyone.GetButton(PlayerButton.RedButton));
        Press(Actions.Back, everyone.GetButton(PlayerButton.RedButton));
    }

    void Press(int action, ButtonState button) => wanted[action] = button.down ? 1 : 0;

    /// <summary>What rests is left to keys and pads.</summary>
    void Write()
    {
        for (int i = 0; i < ActionCount; i++)
            if (wanted[i] != 0 || written[i] != 0) Input.player.Set(i, written[i] = wanted[i]);
    }
}
