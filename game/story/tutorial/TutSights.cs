namespace Shardwake;

/// <summary>Leads the tunnel past another sight with each new subject, so that each is remembered by its place.</summary>
public sealed class TutSights : Component
{
    /// <summary>How much slower than the walls the distance passes.</summary>
    const float Drift = 0.16f;

    /// <summary>How much further than the picture is wide a thing goes before it comes again.</summary>
    const float Margin = 30;

    readonly List<(SceneObject thing, float start, float reach)> passing = [];
    readonly SceneObject[] places = new SceneObject[Sights.All.Length];

    [Needed] public TutHall hall = null!;
    [Needed] public TutLogic logic = null!;

    float way;
    Lesson? lesson;
    int wanted, shown;

    public static void Add(TutHall hall, TutLogic logic)
    {
        var made = new TutSights { hall = hall, logic = logic };
        hall.owner.Child("Sights", build: o =>
        {
            o.Add(made);
            foreach (var (i, sight) in Sights.All.Index()) o.Child(made.places[i] = made.Build(sight));
            made.places[0].active = true;
        });
    }

    SceneObject Build(Sight sight)
    {
        var place = new SceneObject("Sight") { active = false };
        foreach (var thing in sight.things)
        {
            var made = thing.build();
            (made.localPosition, made.localEulerAngles, made.localScale) = (thing.at, thing.turn, new(thing.size));
            if (thing.spin != default) made.Add(new RotateConstantly(thing.spin.X, thing.spin.Y, thing.spin.Z));
            foreach (var renderer in made.All<Renderer>()) renderer.color = (renderer.color * thing.shade).WithAlpha(renderer.color.a);
            if (!thing.stands) passing.Add((made, thing.at.X, thing.at.Z + Margin));
            place.Child(made);
        }
        return place;
    }

    protected override void OnStarted() => PaintNext();

    protected override void OnFrame()
    {
        way += hall.step * Drift;
        foreach (var (thing, start, reach) in passing)
            thing.localPosition = thing.localPosition with { X = reach - (reach - start + way) % (2 * reach) };
        if (lesson != logic.lesson) Choose();
        if (wanted > shown && !hall.isClosing) hall.Close(Show);
    }

    void Choose()
    {
        lesson = logic.lesson;
        int found = Array.FindIndex(Sights.All, sight => sight.line == lesson?.line);
        if (found >= 0) wanted = found;
    }

    /// <summary>One after the other, however fast the student is: only the next sky has been painted.</summary>
    void Show()
    {
        (shown, way) = (shown + 1, 0);
        foreach (var (i, place) in places.Index()) place.active = i == shown;
        game.ambientFader.currentAmbientProfile = Sights.All[shown].light;
        World.current.atmosphere.sky = Sights.All[shown].sky;
        PaintNext();
    }

    void PaintNext()
    {
        if (shown + 1 < Sights.All.Length) World.current.atmosphere.later = [Sights.All[shown + 1].sky];
    }
}
