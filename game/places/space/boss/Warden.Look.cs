namespace Shardwake;

/// <summary>The satellite where nobody fights it yet.</summary>
public static partial class Warden
{
    /// <summary>Only to look at, as it is met; the lights are its core and its turrets.</summary>
    public static (SceneObject whole, Renderer[] lights) Look()
    {
        var lights = new List<Renderer>();
        var whole = new SceneObject("Warden")
            .Add(new MeshRenderer(WardenModels.Hub) { surface = Surfaces.Hull }).Add(new MeshRenderer(WardenModels.Wheel) { surface = Surfaces.Hull });
        foreach (float half in (ReadOnlySpan<float>)[0, 180])
            whole.Child("Lid", turn: new(0, 0, half), build: o => o.Add(new MeshRenderer(WardenModels.Lid) { surface = Surfaces.Hull }));
        for (int i = 0; i < WardenModels.Turrets; i++)
        {
            var (place, turn) = OnRim(WardenModels.AngleOf(i), WardenModels.RimRadius + 0.28f);
            lights.Add(new MeshRenderer(WardenModels.TurretArmed));
            whole.Child("Turret", place, turn: turn, build: o => o.Add(lights[^1]));
        }
        return (whole, [.. lights]);
    }

    /// <summary>Far off, and black before the light. The result is its gaze, which sleeps until somebody wakes it.</summary>
    public static SceneObject Watch(Scene scene, Vector3 at)
    {
        var (whole, _) = Look();
        foreach (var look in whole.All<Renderer>()) look.color = Color.White * 0.12f;
        (whole.localPosition, whole.localScale) = (at, new Vector3(2.6f));
        scene.Add(whole);
        return scene.Add("Gaze", at: at - new Vector3(0, 0, 8), build: gaze =>
        {
            foreach (float side in (ReadOnlySpan<float>)[-1.7f, 1.7f])
                gaze.Child("Eye", at: new(side, 0, 0), build: eye => eye
                    .Add(new SpriteRenderer { size = new(1.2f, 4), color = Paints.Ember * 2 })
                    .Add(new SpriteRenderer { size = new(7, 9), color = Paints.Ember * 0.5f }));
        });
    }
}
