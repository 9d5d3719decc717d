namespace Shardwake;

/// <summary>A lid over the cockpit of the ship, hinged behind the pilot.</summary>
public static class Canopy
{
    static readonly Mesh lid = new MeshBuilder("Canopy")
        .Paint(Paints.Glass).AlongX(m => m
            .Loft(Outline.Diamond, new(0, 0.12f, 0.08f), new(0.22f, 0.23f, 0.21f), new(0.42f, 0.19f, 0.17f, -0.03f), new(0.68f, 0, 0, -0.06f)))
        .Paint(Paints.White).AlongX(m => m
            .Mirror(rim => rim.Tube(4, 0.01f, new(0.06f, 0, 0), new(0.118f, 0, 0.22f), new(0.098f, -0.03f, 0.42f), new(0, -0.06f, 0.68f))))
        .Build();

    /// <summary>Turn it around z to open it.</summary>
    public static SceneObject Add(SceneObject ship)
    {
        var made = new SceneObject("Canopy") { localPosition = new(-0.14f, 0.13f, 0) }.Add(new MeshRenderer(lid));
        ship.Child(made);
        return made;
    }
}
