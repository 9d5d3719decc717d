namespace Shardwake;

/// <summary>Signs in the field, for the player to read in flight.</summary>
public static class SignTemplates
{
    static readonly Surface
        arrow = Sign("Way on", new Stroke("M14 20L44 50L14 80L30 80L60 50L30 20Z M46 20L76 50L46 80L62 80L92 50L62 20Z")),
        warning = Sign("Danger", new Stroke("M50 10L94 86H6Z", line: 7), new Stroke("M46 36H54L52.5 62H47.5Z M46 68H54V76H46Z"));

    public static readonly Template WayOn = new("PathMarker", o =>
    {
        var look = new SpriteRenderer { size = new(1.9f), surface = arrow, color = Paints.Lamp * 1.26f };
        o.Add(new ScreenBoundsCheck()).Add(new PathMarker { rendArrow = look }).Child("Arrow", build: a => a.Add(look));
    });

    /// <summary>Asleep in a scene until a trigger wakes it; from the pool it is shown at once.</summary>
    public static readonly Template Warning = new("WarningIcon", o =>
    {
        var look = new SpriteRenderer { size = new(5), surface = warning, color = Paints.Hazard * 1.6f };
        o.Add(new WarningIcon { rendWarning = look }).Child("Sign", build: s => s.Add(look));
    });

    static Surface Sign(string name, params Stroke[] strokes) => Surface.Light with { picture = Sketch.Make(name, 256, strokes) };
}
