/*
 * Builds the meshes of the pick-ups once, as static fields. Item puts the common frame around a
 * sign, which each weapon or shard draws in its own callback around the origin. Rocket is shared
 * by the missile signs and turned to suit each. Swirl and OneUp are built without that frame.
 */
namespace Shardwake;

/// <summary>Pick-ups: the same green frame, and in it what one gets. They face the camera.</summary>
public static class ItemModels
{
    /// <summary>
    /// Six points, two on each axis, span an eight-sided gem 0.6 high, 0.34 wide and 0.24 deep.
    /// </summary>
    public static readonly Mesh ForceShard = Item("ForceShard", m => m
        .Paint(Paints.Shard, 1.5f)
        .Hull(new(0, 0.3f, 0), new(0.17f, 0, 0), new(-0.17f, 0, 0), new(0, -0.3f, 0), new(0, 0, 0.12f), new(0, 0, -0.12f)));

    public static readonly Mesh Laser = Item("Laser", m => m
        .Paint(Paints.PlayerFire, 1.5f).Box(default, new(0.62f, 0.09f, 0.09f))
        .Paint(Paints.White).Row(2, new(0.3f, 0, 0), b => b.Box(new(-0.15f, 0, 0), new(0.07f, 0.24f, 0.14f), 0.02f)));

    /// <summary>
    /// Only the upper outer prong is written out; Mirror adds the lower one. All start near x
    /// -0.24, where the ball hides the joint.
    /// </summary>
    public static readonly Mesh Spread = Item("Spread", m => m
        .Paint(Paints.PlayerFire, 1.5f)
        .Tube(4, 0.05f, new(-0.24f, 0, 0), new(0.28f, 0, 0))
        .Mirror(b => b.Tube(4, 0.05f, new(-0.24f, 0.03f, 0), new(0.2f, 0.23f, 0)), isUpright: true)
        .Paint(Paints.White).Ball(new(-0.24f, 0, 0), 0.09f, 0));

    public static readonly Mesh Rebound = Item("Rebound", m => m
        .Paint(Paints.PlayerFire, 1.5f)
        .Tube(4, 0.05f, new(-0.3f, 0.16f, 0), new(-0.1f, -0.16f, 0), new(0.1f, 0.16f, 0), new(0.3f, -0.16f, 0))
        .Paint(Paints.White).Mirror(b => b.Box(new(0, 0.22f, 0), new(0.5f, 0.05f, 0.14f)), isUpright: true));

    /// <summary>
    /// A turn of 90 degrees about Y lays the rocket's nose from +Z to +X, the way the ship flies.
    /// </summary>
    public static readonly Mesh HomingMissile = Item("HomingMissile", m => m
        .At(new(-0.04f, 0, 0), Rocket, turn: new(0, 90, 0), size: 1.1f)
        .Paint(Paints.PlayerFire, 1.5f).Tube(4, 0.025f, new(-0.2f, -0.24f, 0), new(0.1f, -0.26f, 0), new(0.26f, -0.1f, 0)));

    public static readonly Mesh TwinMissile = Item("TwinMissile", m => m
        .Mirror(b => b.At(new(0, 0.13f, 0), Rocket, turn: new(0, 90, 0)), isUpright: true));

    /// <summary>
    /// Here the turn is about X, so the nose points down. At size 0.9 its tip is at 0.06 - 0.3 *
    /// 0.9 = -0.21, just above the bar that stands for the ground.
    /// </summary>
    public static readonly Mesh GroundMissile = Item("GroundMissile", m => m
        .At(new(0, 0.06f, 0), Rocket, turn: new(90, 0, 0), size: 0.9f)
        .Paint(Paints.White).Box(new(0, -0.28f, 0), new(0.5f, 0.06f, 0.14f)));

    /// <summary>Light that runs around an item.</summary>
    public static readonly Mesh Swirl = new MeshBuilder("ItemSwirl")
        .Paint(Paints.PickUp, 1.1f)
        .Around(2, m => m.Horn(4, 0.035f, 0, [.. Enumerable.Range(0, 9).Select(i => Arc(-i * 14))]))
        .Build();

    /// <summary>
    /// The two white hulls are the halves of one ship and share the nose at x 0.6 and the notch at
    /// -0.12. A change to one needs the same in the other with Y negated.
    /// </summary>
    public static readonly Mesh OneUp = new MeshBuilder("OneUp")
        .Paint(Paints.PickUp, 1.3f).Ring(24, 0.75f, 0.07f, 0.14f)
        .At(new(-0.1f, 0, 0), ship => ship
            .Paint(Paints.White)
            .Hull(new(0.6f, 0, 0), new(-0.3f, 0.3f, 0), new(-0.15f, 0, 0.12f), new(-0.15f, 0, -0.12f), new(-0.12f, 0, 0))
            .Hull(new(0.6f, 0, 0), new(-0.3f, -0.3f, 0), new(-0.15f, 0, 0.12f), new(-0.15f, 0, -0.12f), new(-0.12f, 0, 0))
            .Paint(Paints.Orange).Hull(new(0, 0, -0.1f), new(-0.2f, 0.07f, -0.14f), new(-0.2f, -0.07f, -0.14f), new(-0.2f, 0, 0.1f)))
        .Build();

    static Mesh Item(string name, Action<MeshBuilder> sign) => new MeshBuilder("Item" + name)
        .Paint(Paints.Slate).Ring(8, 0.55f, 0.09f, 0.2f)
        .Paint(Paints.PickUp, 1.4f).Ring(8, 0.57f, 0.05f, 0.07f)
        .Around(4, m => m.Box(new(0.55f, 0, 0), new(0.12f, 0.16f, 0.24f), 0.03f))
        .At(default, sign)
        .Build();

    /// <summary>
    /// A point on a circle of radius 0.82. Swirl asks for 0, -14 and so on to -112 degrees, so its
    /// nine points run clockwise from (0.82, 0, 0).
    /// </summary>
    static Vector3 Arc(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector3(cos, sin, 0) * 0.82f;
    }

    /// <summary>
    /// Built along Z: the radius falls to 0 at z 0.3, the nose, and the fins sit at the other end.
    /// </summary>
    static void Rocket(MeshBuilder m) => m
        .Paint(Paints.White).Lathe(6, new(-0.24f, 0.07f), new(0.1f, 0.07f), new(0.3f, 0))
        .Paint(Paints.Orange)
        .Around(4, f => f.Hull(new(0, 0.04f, -0.06f), new(0.02f, 0.04f, -0.24f), new(-0.02f, 0.04f, -0.24f), new(0, 0.17f, -0.28f)));
}
