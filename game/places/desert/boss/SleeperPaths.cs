namespace Shardwake;

/// <summary>
/// The ways of the wyrm from one mouth to another, round the left of the field, where the ship is: nobody can wait there for
/// the end. They begin inside the mouth: one hears it first.
/// </summary>
static class SleeperPaths
{
    public const float Inside = 3;

    /// <summary>How far it comes to the left, at least and at most.</summary>
    const float Near = 9.5f, Far = 14.2f;

    /// <summary>Two above the eye, two below.</summary>
    public static readonly Vector3[] Mouths = [new(7.5f, 6, 0), new(13, 5, 0), new(7.5f, -6, 0), new(13, -5, 0)];

    /// <param name="x">Of whom it is after.</param>
    public static Spline Between(int start, int end, float x) => Way(Mouths[start], Mouths[end], Math.Clamp(-x, Near, Far));

    /// <summary>A wyrm gets thinner towards its last links.</summary>
    public static float Girth(int link, int links) => MathF.Min(1, 1 - 0.14f * (link - links + 6));

    /// <summary>Lays the links along a way, turned ever more. What is still or already inside isn't there.</summary>
    public static void Thread(SceneObject[] links, Spline along, float way, float gap, float roll)
    {
        for (int i = 0; i < links.Length; i++)
        {
            float at = (way - i * gap) / along.length;
            links[i].active = at is > 0 and < 1;
            if (!links[i].active) continue;
            links[i].position = along.At(at);
            links[i].rotation = Turn.Look(along.DirectionAt(at), Vector3.UnitZ) * Turn.Euler(0, 0, roll + 2 * i);
        }
    }

    /// <summary>Round the whole field, or in a loop that keeps to its own half of it.</summary>
    static Spline Way(Vector3 start, Vector3 end, float reach)
    {
        float side = MathF.Sign(start.Y);
        bool crosses = start.Y * end.Y < 0;
        (float x, float y)[] turn = crosses
            ? [(4 - reach, 6.9f), (1 - reach, 4.2f), (-reach, 0), (1 - reach, -4.2f), (4 - reach, -6.9f)]
            : [(3 - reach, 7.2f), (-reach, 5.4f), (-reach, 3), (3 - reach, 1.6f), (1, 2.4f)];
        var inwards = new Vector3(Inside, 0, 0);
        return new Spline([start + inwards, start, .. turn.Select(at => new Vector3(at.x, at.y * side, 0)), end, end + inwards]);
    }
}
