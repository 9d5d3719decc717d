/*
 * Finds models by name through reflection and draws them on sheets. Both public ways to draw, one
 * model from four sides or many from one, end in the private Sheet, which has Build turn the
 * models into objects and Portrait take each in a world of its own. Portrait works on the copies
 * from Still, so nothing in a built object acts. The caller owns the finished bitmap.
 */
using System.Reflection;
using SkiaSharp;

namespace Shardwake.Tools;

/// <summary>Pictures of single models and of the objects put together from them, lit as in play.</summary>
static class Models
{
    static readonly Vector3[] sides = [new(20, -145, 0), new(0, 180, 0), new(0, 90, 0), new(89, 180, 0)];

    /// <summary>
    /// All meshes, templates and kinds of scenery in the game that fit: "Gradship", "EnemyModels.Gradship" or "EnemyModels.*".
    /// </summary>
    public static (string name, object model)[] Find(string wanted) =>
    [
        .. from type in typeof(SceneList).Assembly.GetTypes()
           from member in type.GetMembers(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
           from found in Members(member)
           where wanted == found.name || wanted == $"{type.Name}.{found.name}" || wanted == type.Name + ".*"
           select found,
    ];

    /// <summary>
    /// Takes static readonly fields by their exact type; a dictionary gives a model for each entry,
    /// named by its key. Values are read before Find compares names, so a search touches all these
    /// fields, and runs their types' initialisers, whatever is wanted.
    /// </summary>
    static IEnumerable<(string name, object model)> Members(MemberInfo member)
    {
        if (member is not FieldInfo { IsInitOnly: true } field) return [];
        if (field.FieldType == typeof(Mesh) || field.FieldType == typeof(Template)) return [(field.Name, field.GetValue(null)!)];
        return field.FieldType == typeof(Dictionary<string, SceneryKind>)
            ? ((Dictionary<string, SceneryKind>)field.GetValue(null)!).Select(kind => (kind.Key, (object)kind.Value))
            : [];
    }

    public static SKBitmap FourSides(object model) =>
        Sheet([.. sides.Select(side => ("", model, side))], columns: 2, width: 640, height: 360);

    public static SKBitmap Sheet((string name, object model)[] models) =>
        Sheet([.. models.Select(m => (m.name, m.model, sides[0]))], columns: 5, width: 320, height: 180);

    static SKBitmap Sheet((string title, object model, Vector3 turn)[] pictures, int columns, int width, int height)
    {
        var built = Build(pictures.Select(picture => picture.model));
        // Rounded up: 7 models in 5 columns take 2 rows, while 3 models make a sheet only 3 wide.
        int rows = (pictures.Length + columns - 1) / columns;
        var sheet = new SKBitmap(Math.Min(columns, pictures.Length) * width, rows * height);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        using var font = new SKFont(SKTypeface.Default, 15);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        // small pictures leave out details
        using var snapshot = new Snapshot(width * 2, height * 2);
        for (int i = 0; i < pictures.Length; i++)
        {
            float x = i % columns * width, y = i / columns * height;
            var (picture, triangles) = Portrait(snapshot, built[i], pictures[i].turn);
            canvas.DrawBitmap(picture, SKRect.Create(x, y, width, height), new SKSamplingOptions(SKFilterMode.Linear));
            // Portrait hands over a new picture each time, and this one is on the sheet by now.
            picture.Dispose();
            if (pictures[i].title != "")
                canvas.DrawText($"{pictures[i].title}  {triangles}", x + 8, y + height - 8, SKTextAlign.Left, font, paint);
        }
        return sheet;
    }

    /// <summary>In a game, for many templates ask how hard it is.</summary>
    static SceneObject[] Build(IEnumerable<object> models)
    {
        using var world = new World();
        Game.Start(world, StageTable.Continue);
        // The spread fills the array here, while the game runs; a lazy sequence would build the
        // templates after the world is gone.
        return
        [
            .. models.Select(model => model switch
            {
                Template template => template.Build(),
                SceneryKind kind => new SceneObject("Scenery").Add(new MeshRenderer(kind.mesh) { surface = kind.surface }),
                _ => new SceneObject("Model").Add(new MeshRenderer((Mesh)model)),
            }),
        ];
    }

    static (SKBitmap picture, int triangles) Portrait(Snapshot snapshot, SceneObject whole, Vector3 turn)
    {
        using var world = new World { atmosphere = { fogStart = 1e6f, fogEnd = 2e6f } };
        // Listed once, as each pass over Still would make new copies.
        MeshRenderer[] parts = [.. Still(whole)];
        foreach (var part in parts) world.Add(part.owner);
        // An object with nothing to show gets a box around the origin, which keeps size above 0.
        var box = parts.Select(part => part.bounds).DefaultIfEmpty(new Bounds(default, Vector3.One)).Aggregate((a, b) => a.Grow(b));
        // Half the diagonal of the box, whichever way it is seen. The camera stands 3 times that
        // away, so the model lies between 2 and 4 times size, well within near and far.
        float size = box.extents.Length();
        var view = Turn.Euler(turn);
        // Turned along with the camera, so the light comes from the same side in each picture.
        world.Add(new SceneObject("Sun") { localRotation = view * Turn.Euler(35, 40, 0) }.Add(new Sun { color = Color.Hex(0xffe8d0), intensity = 2 }));
        world.Add(new SceneObject("Camera")
        {
            localPosition = box.center - Vector3.Transform(Vector3.UnitZ, view) * size * 3,
            localRotation = view,
        }.Add(new Camera { fieldOfView = 36, near = size * 0.1f, far = size * 10 }));
        return (snapshot.Take(world), parts.Sum(part => part.mesh.indices.Length / 3));
    }

    /// <summary>What an object looks like, without anything that acts.</summary>
    static IEnumerable<MeshRenderer> Still(SceneObject built)
    {
        foreach (var part in built.All<MeshRenderer>().Where(IsShown))
        {
            var copy = new MeshRenderer(part.mesh) { surface = part.surface, color = part.color, emission = part.emission };
            new SceneObject(part.owner.name)
            {
                // World values, since the copy has no parent to add its own.
                localPosition = part.owner.position,
                localRotation = part.owner.rotation,
                localScale = part.owner.worldScale,
            }.Add(copy);
            yield return copy;
        }
    }

    static bool IsShown(MeshRenderer part)
    {
        // An inactive ancestor hides all below it, so the check climbs to the root.
        for (var item = part.owner; item != null; item = item.parent)
            if (!item.active) return false;
        return part.enabled;
    }
}
