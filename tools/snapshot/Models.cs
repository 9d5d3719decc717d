using System.Reflection;
using Shardwake;
using SkiaSharp;

namespace Shardwake.Tools;

/// <summary>Pictures of single models, lit as in play.</summary>
static class Models
{
    static readonly Vector3[] sides = [new(20, -145, 0), new(0, 180, 0), new(0, 90, 0), new(89, 180, 0)];

    /// <summary>All Mesh members of the game that fit: "Gradship", "EnemyModels.Gradship" or "EnemyModels.*".</summary>
    public static (string name, Mesh mesh)[] Find(string wanted) =>
    [
        .. from type in typeof(SceneList).Assembly.GetTypes()
           from member in type.GetMembers(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where wanted == member.Name || wanted == $"{type.Name}.{member.Name}" || wanted == type.Name + ".*"
           let mesh = (member as FieldInfo)?.FieldType == typeof(Mesh) ? ((FieldInfo)member).GetValue(null)
               : (member as PropertyInfo)?.PropertyType == typeof(Mesh) ? ((PropertyInfo)member).GetValue(null) : null
           where mesh != null
           select (member.Name, (Mesh)mesh),
    ];

    public static SKBitmap FourSides(Mesh mesh) =>
        Sheet([.. sides.Select(side => ("", mesh, side))], columns: 2, width: 640, height: 400);

    public static SKBitmap Sheet((string name, Mesh mesh)[] models) =>
        Sheet([.. models.Select(m => ($"{m.name}  {m.mesh.indices.Length / 3}", m.mesh, sides[0]))], columns: 5, width: 320, height: 220);

    static SKBitmap Sheet((string title, Mesh mesh, Vector3 turn)[] pictures, int columns, int width, int height)
    {
        int rows = (pictures.Length + columns - 1) / columns;
        var sheet = new SKBitmap(Math.Min(columns, pictures.Length) * width, rows * height);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        using var font = new SKFont(SKTypeface.Default, 15);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var snapshot = new Snapshot(width, height);
        for (int i = 0; i < pictures.Length; i++)
        {
            float x = i % columns * width, y = i / columns * height;
            using var picture = Portrait(snapshot, pictures[i].mesh, pictures[i].turn, (float)width / height);
            canvas.DrawBitmap(picture, x, y, SKSamplingOptions.Default);
            canvas.DrawText(pictures[i].title, x + 8, y + height - 8, SKTextAlign.Left, font, paint);
        }
        return sheet;
    }

    static SKBitmap Portrait(Snapshot snapshot, Mesh mesh, Vector3 turn, float aspect)
    {
        using var world = new World { atmosphere = { fogStart = 1e6f, fogEnd = 2e6f } };
        float size = mesh.bounds.extents.Length();
        var view = Turn.Euler(turn);
        world.Add(new SceneObject("Model").Add(new MeshRenderer(mesh)));
        world.Add(new SceneObject("Sun") { localRotation = view * Turn.Euler(35, 40, 0) }.Add(new Sun { color = Color.Hex(0xffe8d0), intensity = 2 }));
        world.Add(new SceneObject("Camera")
        {
            localPosition = mesh.bounds.center - Vector3.Transform(Vector3.UnitZ, view) * size * 3,
            localRotation = view,
        }.Add(new Camera { fieldOfView = 36, near = size * 0.1f, far = size * 10, aspect = aspect }));
        return snapshot.Take(world);
    }
}
