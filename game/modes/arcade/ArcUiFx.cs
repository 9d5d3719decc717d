/*
 * Turns the multiplier level into motion and colour. OnFrame compares arcMultiplierLevel, which
 * ArcMultiplier writes, with levelBefore: a drop starts shake, a rise starts pop and flash, and
 * each then runs out by itself. The circles and the vignette follow the level through heat, from 0
 * to 1. Add makes the images but leaves multiplier to its caller, and OnFrame needs it.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What the multiplier does to the screen: it pops up a level, shakes down one, and the higher it is the hotter it gets.</summary>
public sealed class ArcUiFx : Component
{
    const float ShakeMost = 25, PopScale = 2.5f, CircleSize = 1.3f, CircleShake = 0.05f, FlareAlpha = 0.31f, VignetteAlpha = 0.6f;
    const int TopLevel = 7;

    /// <summary>Written by the rules.</summary>
    public int arcMultiplierLevel;

    [Needed] public UIRect panel = null!, multiplier = null!;
    [Needed] public UIImage circle = null!, counterCircle = null!, flare = null!, vignette = null!;

    readonly PerlinValueRanged noise = new();
    Vector2 home;
    int levelBefore;
    /// <summary>
    /// At rest shake and flash are 0 and pop is 1; an event sets them to the other end.
    /// </summary>
    float shake, pop = 1, flash, size;

    /// <summary>The circles and the flare lie under the number in the panel, the vignette under everything.</summary>
    public static ArcUiFx Add(SceneObject canvas, SceneObject panel)
    {
        var effects = new ArcUiFx
        {
            panel = panel.Get<UIRect>()!,
            vignette = canvas.Image("Vignette", ArcadePictures.Vignette, Center, 0, 0, 1920, 1080),
            flare = panel.Image("Flare", ArcadePictures.Flare, TopLeft, -40, 12, 380, 90),
            circle = panel.Image("Circle", ArcadePictures.Circle, TopLeft, 22, 12, 100, 100),
            counterCircle = panel.Image("Counter-circle", ArcadePictures.Circle, TopLeft, 22, 12, 100, 100),
        };
        foreach (var image in new[] { effects.circle, effects.counterCircle }) Middle(image);
        // The vignette lies on the canvas, not in the panel, so OnEnabled and OnDisabled have to
        // switch it along with this component.
        effects.vignette.enabled = false;
        panel.Add(effects);
        return effects;
    }

    /// <summary>It grows and turns around its middle, not its corner.</summary>
    static void Middle(UIImage image)
    {
        var rect = image.owner.Get<UIRect>()!;
        // Makes up for the new pivot, so that the image stays where it was: a circle of 100 by 100
        // moves by (50, -50).
        rect.position += new Vector2(rect.size.X / 2, -rect.size.Y / 2);
        rect.pivot = Center;
    }

    /// <summary>
    /// Each shake is added to this place and not to the last one, so the panel cannot wander and is
    /// back home when shake reaches 0.
    /// </summary>
    protected override void OnStarted() => home = panel.position;

    /// <summary>
    /// Takes the present level as the old one, so a change made while this was off causes neither
    /// pop nor shake.
    /// </summary>
    protected override void OnEnabled()
    {
        (levelBefore, pop, flash, shake) = (arcMultiplierLevel, 1, 0, 0);
        vignette.enabled = true;
    }

    protected override void OnDisabled() => vignette.enabled = false;

    protected override void OnFrame()
    {
        if (arcMultiplierLevel < levelBefore) shake = 1;
        if (arcMultiplierLevel > levelBefore) (pop, flash) = (0, 1);
        levelBefore = arcMultiplierLevel;
        // Without the cast, whole-number division would give 0 for levels 1 to 6.
        float heat = (float)arcMultiplierLevel / TopLevel;

        Clock.Advance(ref shake, -0.2f);
        float reach = ShakeMost * shake;
        panel.position = home + new Vector2(noise.Get(200, 12, -reach, reach), noise.Get(123, 12, -reach, reach));

        Clock.Advance(ref pop, 0.2f);
        multiplier.owner.localScale = new(Mathfx.Berp(PopScale, 1, pop));

        // At level 0 the circles shrink toward nothing; at level 3 they head for 1.3 * 3 / 7,
        // about 0.56.
        size = Clock.Toward(size, CircleSize * heat, 0.25f);
        Turn(circle, 112, 5, heat);
        Turn(counterCircle, 240, -5, heat);

        Clock.Advance(ref flash, -0.08f);
        flare.color = UIColors.Accent.WithAlpha(Mathfx.Coserp(0, FlareAlpha, flash));
        vignette.color = UIColors.Accent.WithAlpha(VignetteAlpha * heat * noise.Get(100, 4, 1, 1.08f));
    }

    void Turn(UIImage image, float place, float degrees, float heat)
    {
        // Only the top level makes the circles tremble: 7 / 7 is exactly 1, so the comparison is
        // sound.
        float jitter = heat == 1 ? CircleShake : 0;
        image.owner.localScale = new(size + noise.Get(place, 30, -jitter, jitter));
        image.owner.Rotate(new Vector3(0, 0, degrees * Clock.ticks));
        image.color = UIColors.Accent.WithAlpha(noise.Get(place, 20, 0.8f, 1) * 0.5f);
    }
}
