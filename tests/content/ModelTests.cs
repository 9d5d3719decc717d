using System.Reflection;

namespace Shardwake.Tests;

public class ModelTests
{
    /// <summary>Models are code that runs when a scene first asks for them: one that fails would fail in play.</summary>
    [Fact]
    public void EveryModelCanBeBuilt()
    {
        var models = typeof(ShipModels).Assembly.GetTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public))
            .Where(field => field.FieldType == typeof(Mesh))
            .Select(field => (field.Name, (Mesh)field.GetValue(null)!))
            .Concat(SceneryModels.Kinds.Select(kind => (kind, SceneryModels.Find(kind))));
        Assert.All(models, model =>
        {
            var (name, mesh) = model;
            Assert.True(mesh.indices.Length > 0, name);
            Assert.True(mesh.indices.Length / 3 < 16000, $"{name} has {mesh.indices.Length / 3} triangles");
            Assert.True(mesh.vertices.All(v => float.IsFinite(v.position.LengthSquared() + v.normal.LengthSquared())), name);
        });
    }
}
