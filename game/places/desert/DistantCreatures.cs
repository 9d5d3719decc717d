namespace Shardwake;

/// <summary>What lets itself be seen long before the den: harmless, and much too large.</summary>
public static class DistantCreatures
{
    const int Links = 26;
    const float LinkSize = 3;

    static readonly Mesh eye = new MeshBuilder("DeepEye")
        .Paint(Paints.Amber, 1.6f).Ball(default, 1, 2).Shaped(p => new Vector3(p.X * 3, p.Y * 1.3f * (1 - 0.3f * p.X * p.X), p.Z))
        .Paint(Color.Hex(0x30201c)).Hull(new(0, 1.1f, -0.9f), new(0.32f, 0, -1.25f), new(-0.32f, 0, -1.25f), new(0, -1.1f, -0.9f), new(0, 0, -0.6f))
        .Build();

    static readonly Surface unfogged = Surface.Solid with { isFogged = false };

    /// <summary>A light in the deep that opens, looks up, and shuts.</summary>
    public static readonly Template DeepEye = new("DeepEye", o =>
    {
        o.localScale = new Vector3(1.5f);
        Vector3 shut = new(1, 0.02f, 1);
        o.Child("Lens", build: lens => lens.Add(new MeshRenderer(eye) { surface = unfogged }))
            .Add(new Animator(new AnimationState("Look", 4.2f, loops: true)
            {
                tracks =
                [
                    new("Lens", new(0, scale: shut), new(0.14f, scale: Vector3.One), new(0.8f, scale: Vector3.One), new(0.94f, scale: shut),
                        new(1, scale: shut)),
                ],
            }));
    });

    /// <summary>Arcs out of the sand and in again, behind the storm.</summary>
    public static SceneObject Wyrm()
    {
        var wyrm = new SceneObject("Distant wyrm");
        var links = new SceneObject[Links];
        for (int i = 0; i < Links; i++)
        {
            links[i] = new SceneObject("Link") { localScale = new Vector3(LinkSize), active = false };
            wyrm.Child(links[i].Add(new MeshRenderer(i == 0 ? SleeperModels.Head : SleeperModels.Segment)));
        }
        return wyrm.Add(new WyrmArc { links = links, gap = 0.85f * LinkSize });
    }
}
