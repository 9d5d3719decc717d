/*
 * Builds the meshes of the ship, its shards, missile, flame and effects once and keeps them for
 * the renderers to share. The player's ship is modelled with its nose along +z and its top along
 * +y, with wings, fins and engines described for one side only, and is turned into its final axes
 * at the end. PlayerTemplates repeats some of the resulting places: a wing's outer corner at
 * (0.62, -0.31, -0.92) becomes the trail at (0.92, -0.62, -0.31), so a new shape needs new numbers
 * there.
 */
namespace Shardwake;

public static class ShipModels
{
    /// <summary>Nose along -x and top along +z, as the ship's banking expects it.</summary>
    public static readonly Mesh Player = new MeshBuilder("Player")
        .Paint(Paints.White)
        .Loft(6, new(-0.75f, 0.2f, 0.16f), new(-0.55f, 0.34f, 0.24f), new(0, 0.36f, 0.26f), new(0.5f, 0.22f, 0.16f, -0.02f))
        .Loft(6, new(0.58f, 0.19f, 0.14f, -0.025f), new(1.12f, 0, 0, -0.05f))
        .Paint(Paints.Orange).Loft(6, new(0.49f, 0.2f, 0.145f, -0.02f), new(0.59f, 0.17f, 0.125f, -0.025f))
        .Paint(Paints.Slate)
        .Loft(Outline.Diamond, new(-0.7f, 0.16f, 0.1f, -0.1f), new(-0.2f, 0.26f, 0.14f, -0.1f), new(0.3f, 0.12f, 0.06f, -0.08f))
        .Mirror(Wing).Mirror(Fin).Mirror(Engine)
        .Paint(Paints.Glass)
        .Loft(Outline.Diamond, new(-0.14f, 0.1f, 0.06f, 0.12f), new(0.08f, 0.2f, 0.19f, 0.11f), new(0.28f, 0.16f, 0.14f, 0.08f),
            new(0.52f, 0, 0, 0.05f))
        .Turned(Quaternion.Inverse(Turn.Euler(-90, 180, 0)) * Turn.Euler(0, 90, 0))
        .Build();

    /// <summary>One of the four companions: a cut stone that shines from within, in a thin setting.</summary>
    public static readonly Mesh Shard = new MeshBuilder("Shard")
        .Paint(Paints.Shard, 1.6f)
        .Hull(new(0, 0.24f, 0), new(0, -0.24f, 0), new(0.15f, 0, 0), new(-0.15f, 0, 0), new(0, 0, 0.15f), new(0, 0, -0.15f))
        .Paint(Paints.White).Ring(12, 0.32f, 0.03f, 0.05f)
        .Around(4, m => m
            .Hull(new(0.29f, 0.05f, 0), new(0.29f, -0.05f, 0), new(0.29f, 0, 0.05f), new(0.29f, 0, -0.05f), new(0.4f, 0, 0),
                new(0.22f, 0, 0)))
        .Build();

    /// <summary>The sweep around the ship, as wide as its reach.</summary>
    public static readonly Mesh BulletBlade = HazeModels.Sweep("BulletBlade", Paints.PlayerFire * 3, 3.3f);

    /// <summary>
    /// Lathe pairs are a place along z and a radius: the body runs from -0.22 to its point at 0.26,
    /// so the nose is along +z. The lit cone behind it starts at -0.27 and meets the body at -0.22.
    /// One fin is described, and Around sets it four times about the axis.
    /// </summary>
    public static readonly Mesh Missile = new MeshBuilder("Missile")
        .Paint(Paints.White).Lathe(6, new(-0.22f, 0.05f), new(0.12f, 0.05f), new(0.26f, 0))
        .Paint(Paints.Orange)
        .Around(4, m => m.Hull(new(0, 0.03f, -0.08f), new(0.012f, 0.03f, -0.22f), new(-0.012f, 0.03f, -0.22f), new(0, 0.13f, -0.26f)))
        .Paint(Paints.PlayerFire, 2.5f).Lathe(6, new(-0.27f, 0), new(-0.22f, 0.04f))
        .Build();

    /// <summary>From the nozzle along +x, one unit long.</summary>
    public static readonly Mesh Flame = HazeModels.Streak("Flame", new Color(2.2f, 2.4f, 3), new Color(0.5f, 0.8f, 2), 0.16f);

    /// <summary>Lines along x as wide as the picture, and once more to their right.</summary>
    public static readonly Mesh BoostLines = BuildBoostLines();

    /// <summary>The rim of the field that pulls orbs.</summary>
    public static readonly Mesh AttractRing = new MeshBuilder("AttractRing")
        .Paint(Paints.PickUp, 1.2f).Ring(72, 13.5f, 0.12f, 0.02f)
        .Build();

    static Mesh BuildBoostLines()
    {
        // A fixed seed gives the same lines at each start. One draw more or fewer in the loop
        // changes the lines that follow.
        var dice = new Random(3);
        var lines = new MeshBuilder("BoostLines").Paint(Color.Hex(0xc8c4ff), 0.7f);
        for (int i = 0; i < 70; i++)
        {
            // Half the length, since the lathe below runs from -length to +length: the lines are 3
            // to 11 units long.
            float length = 1.5f + 4 * dice.NextSingle(), thick = 0.012f + 0.02f * dice.NextSingle();
            // Spread over one Length in x, 12 units up and down, and 1 to 9 in depth.
            var at = new Vector3((dice.NextSingle() - 0.5f) * SpeedLines.Length, (dice.NextSingle() - 0.5f) * 24, 1 + 8 * dice.NextSingle());
            // The second copy stands one Length to the right, so a shift by Length brings the same
            // picture back and scrolling can start over without a jump. The turn lays the lathe's
            // z axis along x.
            for (int copy = 0; copy < 2; copy++)
                lines.At(at + new Vector3(copy * SpeedLines.Length, 0, 0), l => l.Lathe(3, new(-length, 0), new(length * 0.6f, thick), new(length, 0)),
                    turn: new(0, 90, 0));
        }
        return lines.Build();
    }

    // wings hang down and fins stand up: from the side, a flat ship would be a line
    static void Wing(MeshBuilder m) => m.Paint(Paints.White)
        .Hull(new(0.1f, 0.04f, 0.42f), new(0.12f, 0.05f, -0.6f), new(0.12f, -0.05f, -0.6f), new(0.1f, -0.05f, 0.42f),
            new(0.54f, -0.25f, -0.5f), new(0.52f, -0.25f, -0.74f))
        .Paint(Paints.Slate)
        .Hull(new(0.2f, 0.01f, -0.1f), new(0.2f, -0.07f, -0.1f), new(0.2f, 0.01f, -0.6f), new(0.2f, -0.07f, -0.6f),
            new(0.36f, -0.1f, -0.36f), new(0.36f, -0.15f, -0.36f), new(0.36f, -0.1f, -0.6f), new(0.36f, -0.15f, -0.6f))
        .Paint(Paints.Orange)
        .Hull(new(0.47f, -0.19f, -0.33f), new(0.47f, -0.25f, -0.33f), new(0.47f, -0.2f, -0.78f), new(0.47f, -0.25f, -0.78f),
            new(0.62f, -0.31f, -0.62f), new(0.62f, -0.31f, -0.92f))
        .Paint(Paints.PlayerFire, 1.2f).Tube(3, 0.014f, new(0.17f, 0.02f, 0.22f), new(0.19f, 0.02f, -0.14f));

    /// <summary>
    /// Only the side at positive x; Mirror makes the pair. The fin rises from 0.04 to 0.44 and
    /// sweeps back to -0.98, the tail being at -z here.
    /// </summary>
    static void Fin(MeshBuilder m) => m.Paint(Paints.Orange)
        .Hull(new(0.07f, 0.06f, -0.22f), new(0.13f, 0.04f, -0.25f), new(0.09f, 0.06f, -0.7f), new(0.25f, 0.44f, -0.98f),
            new(0.24f, 0.44f, -0.84f))
        .Paint(Paints.White)
        .Hull(new(0.2f, 0.32f, -0.71f), new(0.22f, 0.31f, -0.71f), new(0.2f, 0.33f, -0.9f), new(0.23f, 0.33f, -0.9f),
            new(0.225f, 0.37f, -0.76f), new(0.235f, 0.38f, -0.93f));

    /// <summary>
    /// Mirror makes two of these, 0.2 to either side. The sections overlap along z, as the white
    /// collar from -0.74 to -0.66 does with the body's end at -0.7, so no gap shows between them.
    /// Moving the lit end at -0.93 means moving the nozzle in PlayerTemplates too.
    /// </summary>
    static void Engine(MeshBuilder m) => m.At(new(0.2f, -0.05f, 0), e => e
        .Paint(Paints.Slate).Lathe(8, new(-0.7f, 0.1f), new(-0.35f, 0.11f), new(-0.14f, 0.06f))
        .Paint(Paints.White).Lathe(8, new(-0.74f, 0.115f), new(-0.66f, 0.12f))
        .Paint(Paints.Slate).Lathe(8, new(-0.9f, 0.07f), new(-0.72f, 0.1f))
        .Paint(Paints.Thrust, 2).Lathe(8, new(-0.93f, 0.03f), new(-0.88f, 0.06f)));
}
