namespace Shardwake;

/// <summary>What to press for something: on the keys, on the mouse alone, on a pad, and on a hand-held controller.</summary>
/// <param name="label">Key of its name in the texts.</param>
/// <param name="keys">One or the other.</param>
/// <param name="holds">It is held, not tapped.</param>
public sealed record KeyHint(string label, string[] keys, Picture mouse, Picture pad, Picture handHeld, bool holds = false)
{
    /// <summary>The action that a tap doesn't do.</summary>
    public int? heldAction { get; init; }

    static readonly Picture leftStick = Sketch.Make("Left stick", 96,
        [
            new("M50 14A36 36 0 1 0 50.1 14Z", 0x7fdcf5, 5), new("M50 30A20 20 0 1 0 50.1 30Z", 0xf2f7ff),
            new("M50 0L58 10H42Z M50 100L58 90H42Z M0 50L10 42V58Z M100 50L90 42V58Z", 0x7fdcf5),
        ]);

    static readonly int[] ways = [Actions.Up, Actions.Left, Actions.Down, Actions.Right];

    public static readonly KeyHint
        Fly = new("label_mm_b_ctrl_move", [string.Concat(ways.Select(Signs.Key))], MouseIcons.Left, leftStick, HandHeldIcons.Disc, holds: true),
        Shoot = Of("label_mm_b_ctrl_shoot", Actions.Fire, HandHeldIcons.ByItself),
        PowerShot = Of("label_mm_b_ctrl_charge", Actions.GaugeShot, HandHeldIcons.ThirdButton, holds: true),
        Attract = Of("label_mm_b_ctrl_attract", Actions.Attract, HandHeldIcons.FirstButton, holds: true),
        ShardsBack = Of("label_mm_b_ctrl_fleft", Actions.ForceLeft, HandHeldIcons.StrokeLeft),
        ShardsFront = Of("label_mm_b_ctrl_fright", Actions.ForceRight, HandHeldIcons.StrokeRight),
        Blade = Of("label_mm_b_ctrl_bulletblade", Actions.Blade, HandHeldIcons.SecondButton);

    public static readonly KeyHint[] All = [Fly, Shoot, PowerShot, Attract, ShardsBack, ShardsFront, Blade];

    static KeyHint Of(string label, int action, Picture handHeld, bool holds = false) =>
        new(label, [.. Signs.Keys(action).Take(2)], Signs.Mouse(action), Signs.Pad(action), handHeld, holds) { heldAction = holds ? action : null };
}
