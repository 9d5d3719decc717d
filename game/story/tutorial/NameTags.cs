/*
 * Keeps a list of things and their tags on one canvas. Put makes a tag and places it; OnFrame
 * moves it along with its thing, and destroys it and drops the entry once the thing is no longer
 * alive.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Writes under things in the field what they are, for as long as they are there.</summary>
public sealed class NameTags : Component
{
    const float Width = 330, Height = 34, Below = 0.95f;

    static readonly Picture plate = new("Plate", 128, 8, canvas => Sketch.Band(canvas, new(0, 0, 128, 8), UIColors.Glass, 0, 0.4f));

    readonly List<(SceneObject thing, UIRect tag)> tags = [];
    [Needed] public SceneObject canvas = null!;

    public static NameTags Add(Scene scene)
    {
        var names = new NameTags();
        scene.Add("Names", o =>
        {
            names.canvas = o.Canvas("Tags", UILayers.Flight);
            o.Add(names);
        });
        return names;
    }

    /// <param name="label">Key of its name in the texts.</param>
    public void Put(SceneObject thing, string label)
    {
        var tag = canvas.Image("Tag", plate, BottomLeft, 0, 0, Width, Height).owner;
        tag.Label(label, Center, 0, 0, Width, 24).color = UIColors.Text;
        var place = tag.Get<UIRect>()!;
        place.pivot = Top;
        tags.Add((thing, place));
        // Placed at once, so the tag doesn't wait in the canvas corner for the next OnFrame.
        Follow(thing, place);
    }

    protected override void OnFrame()
    {
        // Entries are removed after the loop, since a list can't change while it is enumerated,
        // and in the same frame, so no tag is destroyed twice.
        foreach (var (thing, tag) in tags)
            if (thing.alive) Follow(thing, tag);
            else tag.owner.Destroy();
        tags.RemoveAll(entry => !entry.thing.alive);
    }

    /// <summary>
    /// Lowers the point in the world before projecting it, so the gap scales with the view.
    /// </summary>
    static void Follow(SceneObject thing, UIRect tag) =>
        tag.worldPosition = Canvas.FromScreen(Camera.main!.WorldToScreen(thing.position - new Vector3(0, Below, 0)));
}
