/*
 * Holds the made-up worlds whose frame cost is measured, each a label with an action that fills
 * the world it is handed. The actions combine three builders: Crowd for many moving objects,
 * Scenery for static colliders around them, and Battle for enemies under fire.
 */
namespace Shardwake.Bench;

static class Scenes
{
    public static readonly (string name, Action<World> build)[] All =
    [
        ("300 objects with 6 components", world => Crowd(world, 300)),
        ("the same with 1000 pieces around", world =>
        {
            Scenery(world, 1000);
            Crowd(world, 300);
        }),
        ("40 enemies, 600 shots a second", world =>
        {
            Scenery(world, 1000);
            Battle(world);
        }),
    ];

    /// <summary>Every third one keeps bumping into its neighbours.</summary>
    static void Crowd(World world, int count)
    {
        var rail = world.Add(new SceneObject("rail").Add(new Drift { speed = new Vector3(4.5f, 0, 0) }));
        for (int i = 0; i < count; i++)
        {
            // Rows of 25, one unit apart: item 26 sits at (1, 1) in layer 2.
            var item = new SceneObject($"{i}") { localPosition = new Vector3(i % 25, i / 25, 0), layer = i % 3 };
            item.Add(new Body()).Add(new BoxCollider(0.6f, 0.4f, 0.4f) { isTrigger = true }).Add(new Sway { phase = i });
            // With the body, collider and sway above, these three make the six components that the
            // label promises.
            for (int k = 0; k < 3; k++) item.Add(new Count());
            rail.Child(item);
        }
    }

    static void Scenery(World world, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Alternates between y = -3 and y = 15, leaving free the rows from 0 to 11 that a
            // crowd of 300 fills.
            var at = new Vector3(i * 0.4f, i % 2 == 0 ? -3 : 15, i % 5 - 2);
            world.Add(new SceneObject("piece") { localPosition = at }.Add(new BoxCollider(3, 2, 3)));
        }
    }

    static void Battle(World world)
    {
        for (int i = 0; i < 40; i++)
        {
            var enemy = new SceneObject($"enemy {i}") { localPosition = new Vector3(20 + i % 8, i / 8 * 2, 0), layer = 13 };
            world.Add(enemy.Add(new BoxCollider(1, 0.8f, 1)).Add(new Body { isKinematic = true }).Add(new Count()));
        }
        world.Add(new SceneObject("guns").Add(new Guns()));
        Physics.SetLayersTouch(10, 10, false);
    }
}
