namespace Shardwake.Engine;

public sealed partial class MeshBuilder
{
    // large flat hulls look like plastic without slight differences from plate to plate
    const float Wear = 0.12f;

    public Mesh Build()
    {
        Mesh? built = null;
        foreach (float size in faces.Select(face => face.leastSize).Append(0).Distinct().Order()) built = Build(size, built);
        return built!;
    }

    /// <summary>As it looks from this size on.</summary>
    Mesh Build(float size, Mesh? coarse)
    {
        var triangles = new FlatTriangles();
        foreach (var face in faces)
        {
            if (size < face.leastSize || size >= face.endSize) continue;
            // tips and poles leave triangles without area
            if (face.cross.LengthSquared() < 1e-16f) continue;
            var normal = Vector3.Normalize(face.cross);
            var color = face.glow > 0 ? face.color : (face.color * Tone(normal, Vector3.Dot(normal, face.a))).WithAlpha(face.color.a);
            var corner = new Vertex(face.a, normal, color, face.glow);
            triangles.Add(corner, corner with { position = face.b }, corner with { position = face.c });
        }
        return new Mesh(name, triangles.vertices, triangles.indices) { isFlat = true, leastSize = size, coarse = coarse };
    }

    /// <summary>The same for all triangles of a plate.</summary>
    static float Tone(Vector3 normal, float distance)
    {
        var key = new Vector4(normal, distance) * 50;
        int hash = HashOf(key.X) * 73856093 ^ HashOf(key.Y) * 19349663 ^ HashOf(key.Z) * 83492791 ^ HashOf(key.W) * 6542989;
        return 1 - Wear * ((hash ^ hash >> 13) & 255) / 255;
    }

    static int HashOf(float value) => (int)MathF.Round(value);
}
