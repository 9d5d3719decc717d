/*
 * Build makes every sight at once, inactive and waiting to the right of the given place. OnFrame
 * then moves one at a time to the left, puts it back at its start when it is through, and goes on
 * to the next, beginning again after the last.
 */
namespace Shardwake;

/// <summary>While the rail stands, the storm races on: one ruin after the other looms in the dust and stays behind.</summary>
public sealed class StormRuins : Component
{
    const float Speed = 15, Reach = 52, Foot = -11, Depth = 21;

    static readonly Color shade = Color.White * 0.35f, dust = Color.Hex(0x261a1a);

    /// <summary>Each some pieces: how far behind the first, how large, and how turned.</summary>
    static readonly (string kind, float behind, float size, Vector3 turn)[][] sights =
    [
        [("RuinGate", 0, 1.15f, new(0, 14, 5))],
        [("RuinSkull", 0, 2.6f, new(8, 155, 10))],
        [("StoneRib", 0, 1.45f, new(0, 35, 0)), ("StoneRib", 9, 1.55f, new(0, 35, 0)), ("StoneRib", 18, 1.5f, new(0, 35, 0)),
            ("StoneRib", 27, 1.3f, new(0, 35, 0))],
        [("RuinPillar", 0, 1.4f, new(0, 20, -9)), ("RuinArch", 14, 1.7f, new(0, -20, 0)), ("RuinPillar", 27, 1.5f, new(0, 40, 6))],
    ];

    [Needed] public SceneObject[] ruins = null!;
    float middle;
    int next;

    /// <summary>They pass a place of the rail.</summary>
    public static SceneObject Build(float place)
    {
        var storm = new SceneObject("Ruins in the storm");
        return storm.Add(new StormRuins { middle = place, ruins = [.. sights.Select(Sight)] });

        SceneObject Sight((string kind, float behind, float size, Vector3 turn)[] pieces)
        {
            var sight = new SceneObject("Ruin") { localPosition = new(place + Reach, Foot, Depth), active = false };
            foreach (var (kind, behind, size, turn) in pieces)
                sight.Child(kind, at: new(behind, 0, 0), turn: turn, build: o =>
                {
                    o.localScale = new Vector3(size);
                    o.Add(new MeshRenderer(DesertScenery.Kinds[kind].mesh) { surface = Surfaces.Stone, color = shade, emission = dust });
                });
            storm.Child(sight);
            return sight;
        }
    }

    protected override void OnFrame()
    {
        var ruin = ruins[next];
        ruin.active = true;
        ruin.position -= new Vector3(Speed * Time.delta, 0, 0);
        // The further 30 let the hindmost pieces, up to 27 behind the first, pass as well; a
        // longer sight needs more. One passage is 134 units, about 9 seconds at this speed.
        if (ruin.position.X > middle - Reach - 30) return;
        ruin.active = false;
        ruin.position = ruin.position with { X = middle + Reach };
        next = (next + 1) % ruins.Length;
        // Reached only when a sight has just gone by, so the storm ends between two ruins and not
        // in the middle of one. With middle at 100 it ends once the rail is at 120 or beyond.
        owner.active = view.linkedEntCenter!.position.X < middle + 20;
    }
}
