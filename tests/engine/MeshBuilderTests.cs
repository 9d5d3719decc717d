/*
 * Checks meshes by their geometry alone: each solid of the table is built, then it and its chain
 * of coarser meshes pass through ExpectClosed, which looks at edges, winding and volume. A second
 * test looks at where small details end up on a box.
 */
namespace Shardwake.Tests;

public class MeshBuilderTests
{
    public static readonly TheoryData<string, Action<MeshBuilder>> Solids = new()
    {
        { "box", m => m.Box(new(5, 0, 0), new(1, 2, 3)) },
        { "bevelled box", m => m.Box(default, new(1, 2, 3), 0.2f) },
        { "nose first", m => m.Loft(6, new(1, 0, 0), new(0, 1, 1), new(-2, 0.5f, 0.5f, 0.2f)) },
        { "tail first", m => m.Loft(Outline.Wedge, new(-2, 0.5f, 0.5f), new(0, 1, 1), new(1, 0, 0)) },
        { "bent tube", m => m.Horn(5, 0.2f, 0.1f, new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(1, 1, -1)) },
        { "ring", m => m.Ring(12, 2, 0.3f, 0.5f) },
        { "outline with a notch", m => m.Extrude(1, new(0, 0), new(2, 0), new(2, 2), new(1, 0.5f), new(0, 2)) },
        { "plate drawn the other way", m => m.Plate(0.1f, new(0, 2), new(1, 0.5f), new(2, 2), new(2, 0), new(0, 0)) },
        { "hull", m => m.Hull(new(0, 0, 0), new(1, 0, 0), new(0, 1, 0), new(0, 0, 1), new(1, 1, 0), new(0.2f, 0.2f, 0.2f)) },
        { "rock", m => m.Rock(new(3, 3, 3), 2, seed: 4, craters: 2) },
        { "mirrored", m => m.Mirror(w => w.Box(new(2, 0, 0), Vector3.One)) },
        { "around", m => m.Around(5, w => w.Spike(new(1, 0, 0), new(3, 0, 0), 0.2f)) },
    };

    /// <summary>Each edge runs once in both directions and the solid holds a volume: no holes, no face inside out.</summary>
    [Theory]
    [MemberData(nameof(Solids))]
    public void SolidsAreClosedAndLookOutwardsFromNearAndFar(string name, Action<MeshBuilder> part)
    {
        var builder = new MeshBuilder(name);
        part(builder);
        int finer = int.MaxValue;
        for (var mesh = builder.Build(); mesh != null; mesh = mesh.coarse)
        {
            ExpectClosed(mesh);
            Assert.True(mesh.indices.Length < finer);
            finer = mesh.indices.Length;
        }
    }

    static void ExpectClosed(Mesh mesh)
    {
        var edges = new Dictionary<(Vector3, Vector3), int>();
        float volume = 0;
        for (int i = 0; i < mesh.indices.Length; i += 3)
        {
            var corners = Enumerable.Range(i, 3).Select(at => mesh.vertices[mesh.indices[at]]).ToArray();
            Vector3 a = corners[0].position, b = corners[1].position, c = corners[2].position;
            // The winding gives the face's own normal, and the stored one of the third corner may
            // lean about 8 degrees from it at most.
            Assert.True(Vector3.Dot(corners[2].normal, Vector3.Normalize(Vector3.Cross(b - a, c - a))) > 0.99f);
            // Adds six times the signed volume between this triangle and the origin; over a closed
            // surface the sum is positive if the faces look outwards.
            volume += Vector3.Dot(a, Vector3.Cross(b, c));
            foreach (var (from, to) in new[] { (a, b), (b, c), (c, a) })
            {
                // Corners are matched by exact position, not by index, so faces may have vertices
                // of their own. An edge a to b counts +1 that way and -1 back; the neighbour's b
                // to a cancels both to 0, and a hole leaves 1 and -1.
                edges[(from, to)] = edges.GetValueOrDefault((from, to)) + 1;
                edges[(to, from)] = edges.GetValueOrDefault((to, from)) - 1;
            }
        }
        Assert.True(volume > 0);
        Assert.All(edges.Values, open => Assert.Equal(0, open));
    }

    [Fact]
    public void DetailsStandOnTheSkinOfTheNewestPart()
    {
        var mesh = new MeshBuilder("tower").Box(default, new(2, 4, 2))
            .Windows(50, 0.1f, Color.White).Greebles(50, 0.1f).Build();
        var small = mesh.vertices.Where(v => v.glow > 0).ToArray();
        Assert.NotEmpty(small);
        // The box reaches 1 or 2 from its middle along a face's normal, so a glowing vertex below
        // 0.99 would be sunk in or face inwards.
        Assert.All(small, v => Assert.True(Vector3.Dot(v.normal, v.position) > 0.99f));
        Assert.InRange(mesh.bounds.extents.Y, 2.01f, 2.2f);
    }
}
