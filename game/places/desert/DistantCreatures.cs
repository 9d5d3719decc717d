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

    static readonly Spline
        arc = new(new(612, -16, 51), new(614, -5, 50), new(616.5f, 5, 49), new(621, 12, 47.5f), new(630, 15, 45), new(639, 12, 42.5f),
            new(644, 5, 41), new(647, -5, 40), new(649, -16, 39)),
        swim = new(new(500, -22, 27), new(490, -4, 26), new(476, 8, 25), new(461, 4, 24), new(446, -3, 24), new(431, 2, 25), new(416, 9, 26),
            new(403, 0, 27), new(394, -22, 27));

    /// <summary>Arcs out of the sand and in again, behind the storm.</summary>
    public static SceneObject Wyrm() => Wyrm(new WyrmArc { path = arc }, Color.White, Color.Black);

    /// <summary>Swims through the dust, hardly more than a row of lights, until the rail is past a place.</summary>
    public static SceneObject StormWyrm(float until) =>
        Wyrm(new WyrmArc { path = swim, speed = 13, returnsUntil = until }, Color.White * 0.35f, Color.Hex(0x30221f));

    static SceneObject Wyrm(WyrmArc way, Color color, Color dust)
    {
        var wyrm = new SceneObject("Distant wyrm");
        var links = new SceneObject[Links];
        for (int i = 0; i < Links; i++)
        {
            float girth = SleeperPaths.Girth(i, Links);
            links[i] = new SceneObject("Link") { localScale = new Vector3(girth, girth, 1) * LinkSize, active = false };
            wyrm.Child(links[i].Add(new MeshRenderer(i == 0 ? SleeperModels.Head : SleeperModels.Segment) { color = color, emission = dust }));
        }
        (way.links, way.gap) = (links, 0.85f * LinkSize);
        return wyrm.Add(way);
    }
}
