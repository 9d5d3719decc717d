using static Shardwake.Engine.KeyNames;

namespace Shardwake;

/// <summary>What to press for something: on the keys, with the left hand beside a mouse, on the mouse alone, on a pad, and on a hand-held controller.</summary>
/// <param name="label">Key of its name in the texts.</param>
/// <param name="holds">It is held, not tapped.</param>
public sealed record KeyHint(string label, string keys, string besideMouse, Picture mouse, Picture pad, Picture handHeld, bool holds = false)
{
    /// <summary>The action that a tap doesn't do.</summary>
    public int? heldAction { get; init; }

    static readonly Picture leftStick = Sketch.Make("Left stick", 96,
        [
            new("M50 14A36 36 0 1 0 50.1 14Z", 0x7fdcf5, 5), new("M50 30A20 20 0 1 0 50.1 30Z", 0xf2f7ff),
            new("M50 0L58 10H42Z M50 100L58 90H42Z M0 50L10 42V58Z M100 50L90 42V58Z", 0x7fdcf5),
        ]);

    static readonly Picture
        leftShoulder = Shoulder("Left shoulder", "M10 62V40C12 26 30 24 46 24V62Z"),
        rightShoulder = Shoulder("Right shoulder", "M90 62V40C88 26 70 24 54 24V62Z");

    public static readonly KeyHint
        Fly = new("label_mm_b_ctrl_move", Printed("WASD"), "", MouseIcons.Left, leftStick, HandHeldIcons.Disc, holds: true),
        Shoot = new("label_mm_b_ctrl_shoot", Printed("J"), "Space", MouseIcons.Left, MenuIcons.SouthButton, HandHeldIcons.ByItself),
        PowerShot = new("label_mm_b_ctrl_charge", Printed("K"), Printed("X"), MouseIcons.Both, MenuIcons.WestButton, HandHeldIcons.ThirdButton, holds: true) { heldAction = Actions.GaugeShot },
        Attract = new("label_mm_b_ctrl_attract", Printed("I"), Printed("V"), MouseIcons.Right, MenuIcons.NorthButton, HandHeldIcons.FirstButton, holds: true) { heldAction = Actions.Attract },
        ShardsBack = new("label_mm_b_ctrl_fleft", Printed("Q"), Printed("Q"), MouseIcons.WheelDown, leftShoulder, HandHeldIcons.StrokeLeft),
        ShardsFront = new("label_mm_b_ctrl_fright", Printed("E"), Printed("E"), MouseIcons.WheelUp, rightShoulder, HandHeldIcons.StrokeRight),
        Blade = new("label_mm_b_ctrl_bulletblade", Printed("L"), Printed("C"), MouseIcons.Wheel, MenuIcons.EastButton, HandHeldIcons.SecondButton);

    public static readonly KeyHint[] All = [Fly, Shoot, PowerShot, Attract, ShardsBack, ShardsFront, Blade];

    public string allKeys => besideMouse == "" || besideMouse == keys ? keys : $"{keys} / {besideMouse}";

    /// <summary>Both are drawn, the one that is meant is filled.</summary>
    static Picture Shoulder(string name, string filled) => Sketch.Make(name, 96,
        [new("M10 62V40C12 26 30 24 46 24V62Z M90 62V40C88 26 70 24 54 24V62Z", 0x7fdcf5, 4), new(filled, 0xf2f7ff)]);
}
