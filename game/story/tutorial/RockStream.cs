/*
 * Streams a tube of tumbling rocks past a given middle towards negative X, without end. Add builds
 * them as children of one object, and OnFrame shifts them all by one shared distance. Child i
 * belongs to places[i], so the children must keep the order in which they were built.
 */
namespace Shardwake;

/// <summary>Rocks that race past, near and for ever. They leave the ship its way.</summary>
public sealed class RockStream : Component
{
    const float Length = 150, Speed = 75, Free = 3.4f;
    const int Rocks = 46;

    float way;
    readonly float[] places = new float[Rocks];

    public static SceneObject Add(Scene scene, Vector3 middle)
    {
        var stream = new RockStream();
        return scene.Add("Rock stream", o =>
        {
            o.Add(stream);
            for (int i = 0; i < Rocks; i++)
            {
                stream.places[i] = Rng.Range(0, Length);
                // The power crowds rocks towards the free core: a roll of 0.5 gives 3.4 + 26 *
                // 0.354, about 12.6.
                float angle = Rng.Range(0, MathF.Tau), far = Free + 26 * MathF.Pow(Rng.Range(0f, 1f), 1.5f);
                var mesh = i % 4 == 0 ? RockModels.Medium : i % 4 == 1 ? RockModels.Small : RockModels.Tiny;
                o.Child("Rock", at: new(0, MathF.Cos(angle) * far, MathF.Sin(angle) * far), turn: Rng.Direction() * 180,
                    build: rock => rock.Add(new MeshRenderer(mesh)).localScale = new(0.5f + far * 0.05f));
            }
        }, at: middle);
    }

    protected override void OnFrame()
    {
        way += Speed * Time.delta;
        for (int i = 0; i < Rocks; i++)
        {
            var rock = owner.children[i];
            // X falls from 110 to -40, then starts again: place 100 and way 75 make 175 % 150 =
            // 25, so X is 85.
            rock.localPosition = rock.localPosition with { X = Length - 40 - (places[i] + way) % Length };
            rock.Rotate(new Vector3(0.4f, 1.1f, 0.7f) * (Clock.ticks * (1 + i % 3)));
        }
    }
}
